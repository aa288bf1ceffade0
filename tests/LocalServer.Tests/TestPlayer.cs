using System.Globalization;
using System.Net.Http.Headers;
using System.Text.Json;
using QvApiModels;
using QvApiModels.Endpoints;
using QvApiModels.Json;

namespace LocalServer.Tests;

/// <summary>Talks to a <see cref="TestServer"/> over HTTP, by the rows of the endpoint table. Arguments fill the path, then the query.</summary>
internal sealed class TestPlayer(TestServer server)
{
    public long Id { get; set; }

    public string SessionId { get; set; } = "";

    /// <summary>What the client's transport sends with a call that changes something. Without it each call is an action of its own.</summary>
    private string? ActionId { get; set; }

    public Task<TAnswer> Ask<TAnswer>(Endpoint<Nothing, TAnswer> endpoint, params object?[] arguments) => Send(endpoint, default, arguments);

    public async Task<TAnswer> Send<TBody, TAnswer>(Endpoint<TBody, TAnswer> endpoint, TBody body, params object?[] arguments)
    {
        QvResponse<TAnswer> answer = await Try(endpoint, body, arguments);
        Assert.True(answer.ResultCode == 0, $"{endpoint}: code {answer.ResultCode}, {answer.ErrorMessage}\n{string.Join('\n', server.Faults)}");
        return answer.Value!;
    }

    /// <summary>As a client whose first answer was lost: the same action once more.</summary>
    public async Task<TAnswer> SendTwice<TBody, TAnswer>(Endpoint<TBody, TAnswer> endpoint, TBody body, params object?[] arguments)
    {
        ActionId = Guid.NewGuid().ToString();
        TAnswer first = await Send(endpoint, body, arguments);
        Assert.Equivalent(first, await Send(endpoint, body, arguments));
        ActionId = null;
        return first;
    }

    public async Task Refused<TBody, TAnswer>(int code, Endpoint<TBody, TAnswer> endpoint, TBody body, params object?[] arguments) =>
        Assert.Equal(code, (await Try(endpoint, body, arguments)).ResultCode);

    /// <summary>A body without a transaction id gets one, and keeps it: sending the same object again is a retry.</summary>
    public async Task<QvResponse<TAnswer>> Try<TBody, TAnswer>(Endpoint<TBody, TAnswer> endpoint, TBody body, params object?[] arguments)
    {
        if (body is ITransactional { TransactionId: null })
            typeof(TBody).GetProperty(nameof(ITransactional.TransactionId))!.SetValue(body, Guid.NewGuid().ToString());
        byte[]? json = body is Nothing ? null : JsonSerializer.SerializeToUtf8Bytes(body, WireJson.Options);
        return JsonSerializer.Deserialize<QvResponse<TAnswer>>(await Raw(endpoint, json, arguments), WireJson.Options)!;
    }

    /// <summary>Any bytes as the body, and the answer as it came.</summary>
    public async Task<string> Raw(Endpoint endpoint, byte[]? body, params object?[] arguments)
    {
        string[] texts = Array.ConvertAll(arguments, argument => Uri.EscapeDataString(Convert.ToString(argument, CultureInfo.InvariantCulture) ?? ""));
        string path = string.Format(CultureInfo.InvariantCulture, endpoint.Path, texts);
        string query = string.Join('&', endpoint.Query.Zip(texts.Skip(endpoint.Path.Count('{')), (name, value) => $"{name}={value}"));
        using var request = new HttpRequestMessage(new HttpMethod(endpoint.Verb), server.Server.Address + path + (query == "" ? "" : "?" + query));
        request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", SessionId);
        if (ActionId != null) request.Headers.Add(Endpoint.ActionHeader, ActionId);
        if (body != null) request.Content = new ByteArrayContent(body);
        using HttpResponseMessage response = await server.Http.SendAsync(request);
        string answer = await response.Content.ReadAsStringAsync();
        Assert.True(answer != "", $"{endpoint}: status {response.StatusCode} without a body.");
        return answer;
    }

    /// <summary>Lets as much time pass as a long battle takes.</summary>
    public void FightOn() => server.Clock.Run(TimeSpan.FromMinutes(1));

    /// <summary>Changes the player from inside the server.</summary>
    public void Arrange(Action<Player> change) => Look(player =>
    {
        change(player);
        return 0;
    });

    public T Look<T>(Func<Player, T> read) => server.Inside(call => read(call.Player = call.FindPlayer(Id)!));
}
