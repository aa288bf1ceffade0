/*
 * Sends requests through the static HTTP helper to a fake server and compares what the server
 * recorded, or the exception that came back. xUnit makes a new instance for each test, so the
 * server and its list of requests start empty, and Dispose closes the server afterwards.
 */
using QvSdk.Tamo.Http;

namespace QvSdk.Tests;

/// <summary>The base library's plain HTTP client.</summary>
public sealed class TamoHttpTest : IDisposable
{
    private readonly FakeServer _server = new();

    public void Dispose() => _server.Dispose();

    [Fact]
    public async Task A_form_fills_the_path_and_then_the_query_or_the_body()
    {
        await TamoHttp.Get(_server.Host + "/users/{id}", Form(("id", "../7"), ("new", true))).CallTaskAsync();
        // The id goes into the path and the null entry is dropped, so no field is left for the
        // body and dummy=dummy is sent instead.
        await TamoHttp.Post(_server.Host + "/{id}", Form(("id", 7), ("left", null))).CallMonoAsync();
        await TamoHttp.Post(_server.Host, Form(("name", "a&b"))).CallTaskAsync();
        await TamoHttp.Patch(_server.Host, "{}").CallTaskAsync();
        Assert.Equal(
            ["GET /users/..%2F7?new=true ", "POST /7 dummy=dummy", "POST / name=a%26b", "PATCH / {}"],
            _server.Requests.Select(request => $"{request.Verb} {request.Target} {request.Body}"));
        // The value is split off at the first equals sign and decoded after that, so x=%26 becomes
        // x=&; the bare name is skipped.
        Assert.Equal(new Dictionary<string, string> { ["a"] = "x=&" }, TamoHttpUtil.ParseUrlParams("/page?a=x=%26&bare"));
    }

    [Fact]
    public async Task Headers_without_a_value_are_left_out()
    {
        TamoHttp.Response answer = await TamoHttp.Get(_server.Host).SetHeaders(Form(("x-count", 3), ("x-empty", ""))).CallTaskAsync();
        // The first two names come from the client itself, and the comparison holds their order as
        // well.
        Assert.Equal(["x-platform", "x-app-version", "x-count"], _server.Requests.Single().Headers.Keys.Where(name => name[0] == 'x'));
        Assert.Equal(0, (int)answer.ToJToken()!["ResultCode"]!);
    }

    [Fact]
    public async Task An_error_status_and_a_dead_host_fail_in_their_own_ways()
    {
        _server.Answer = exchange => exchange.Reply(404, "gone");
        TamoHttpException status = await Assert.ThrowsAsync<TamoHttpException>(TamoHttp.Delete(_server.Host).CallTaskAsync);
        Assert.Equal((404, "gone"), (status.ResponseCode, status.Text));

        using var dead = new FakeServer(listening: false);
        TamoNetworkException silence = await Assert.ThrowsAsync<TamoNetworkException>(TamoHttp.Get(dead.Host).CallTaskAsync);
        Assert.Equal(TamoNetworkException.Outcome.ConnectionError, silence.Result);
    }

    private static Dictionary<string, object?> Form(params (string Name, object? Value)[] entries) => entries.ToDictionary();
}
