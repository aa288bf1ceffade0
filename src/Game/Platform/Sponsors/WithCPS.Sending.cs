using System.Text;
using System.Text.Json;
using QvEngine;

namespace Game.Platform.Sponsors;

/// <content>The way to the service and back.</content>
public sealed partial class WithCPS
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(10);
    private static readonly JsonSerializerOptions Format = new() { PropertyNameCaseInsensitive = true };

    /// <summary>Sends one request. The body tells who the player is, so only the address is logged.</summary>
    /// <exception cref="CPSApiException">The service refused.</exception>
    /// <exception cref="CPSNetworkException">There was no answer that can be used.</exception>
    public async Task<CPSResponseBase<T>> SendAsync<T>(string url, string method, string body)
    {
        using var request = new HttpRequestMessage(new HttpMethod(method), url) { Content = new StringContent(body, Encoding.UTF8, "application/json") };
        request.Headers.Add("game_key", settings.GameKey);
        Log.Info($"Call CPS {url}");
        var (status, text) = await Exchange(request);
        if (status is >= 400 and not (400 or 500)) throw Failure(NetworkErrorType.WEB_REQUEST_HTTP_ERROR, $"HTTP {status}", status, text);
        if (text == "") throw Failure(NetworkErrorType.HTTP_RESPONSE_EMPTY, $"HTTP {status}", status, text);

        CPSResponseBase<T> answer;
        try
        {
            answer = JsonSerializer.Deserialize<CPSResponseBase<T>>(text, Format) ?? throw new JsonException("It is null.");
        }
        catch (JsonException fault)
        {
            throw Failure(status == 400 ? NetworkErrorType.BAD_REQUEST : NetworkErrorType.WEB_REQUEST_NETWORK_ERROR, $"{fault.Message}(DataProcessingError)", status, text);
        }

        if (answer.Sc == 0) throw Failure(NetworkErrorType.CPS_SERVER_DOWN, "CPS SERVER DOWN sc : 0", status, text);
        return answer.ResultCode == (int)CPSResultCode.Success ? answer : throw new CPSApiException(answer.ResultCode);
    }

    private async Task<(int Status, string Text)> Exchange(HttpRequestMessage request)
    {
        using var limit = new CancellationTokenSource(Patience);
        try
        {
            using var response = await http.SendAsync(request, limit.Token);
            return ((int)response.StatusCode, await response.Content.ReadAsStringAsync(limit.Token));
        }
        catch (HttpRequestException fault)
        {
            throw Failure(NetworkErrorType.WEB_REQUEST_NETWORK_ERROR, fault.Message, 0, "");
        }
        catch (OperationCanceledException fault)
        {
            throw Failure(NetworkErrorType.WEB_REQUEST_FAIL, fault.Message, 0, "");
        }
    }

    private static CPSNetworkException Failure(NetworkErrorType type, string message, int status, string text) => new((int)type, message, status, text);
}
