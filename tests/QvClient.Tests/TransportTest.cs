/*
 * Drives a real client against a fake server and checks both ends: the requests that the server
 * recorded, and the value or exception that the caller receives. A test sets the server's Answer,
 * makes a call and then reads Requests or the client's state; Answer can be replaced between
 * calls, and the newest one counts. Most failure cases share FailsOnceAndRecovers, which also
 * proves that the client is still usable afterwards and has not repeated the request by itself.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using QvApiModels.Common;
using QvApiModels.Event.Enums;
using QvApiModels.Store;
using QvSdk.Constants;

namespace QvSdk.Tests;

/// <summary>What goes over the wire, and what the caller gets when things go wrong.</summary>
public sealed class TransportTest : IDisposable
{
    /// <summary>
    /// Five thousand million does not fit in 32 bits, so a count that is read as an int anywhere on
    /// the way would show.
    /// </summary>
    private const string Gold = """{"ResultCode":0,"Value":5000000000}""";
    private const string DateHeader = "Date: Sun, 01 Mar 2026 10:00:00 GMT\r\n";

    private readonly FakeServer _server = new();
    private readonly QvClient _client;

    public TransportTest() => _client = _server.NewClient();

    private Exchange Last => _server.Requests.Last();

    public void Dispose() => _server.Dispose();

    [Fact]
    public async Task Arguments_are_written_as_the_server_reads_them()
    {
        // A space becomes a plus and the hex digits are in lower case, while -._~ stay as they
        // are; the Korean letter turns into its three UTF-8 bytes.
        await _client.Guild.SearchGuildAsync("a b&c=/-._~등", -1);
        // A null argument does not drop the parameter: it leaves an empty value here and an empty
        // last path segment in the next call.
        await _client.Guild.ListGuildUserAsync(null);
        await _client.Guild.GetGuildAsync(null);
        await _client.Mission.GetUserEventMissionsAsync(EventType.FindWay, 3, false);
        await _client.Store.PurchaseAsync(ShopType.Guild, 12, 0, "t");
        await _client.Notice.GetTypeNoticeAsync(Region.Language.CHT);
        // A list repeats its name for each item, giving id=1&id=2, and keeps its place before the
        // queries added later.
        var many = HttpRequest.Create("/many", "GET").AddQuery("id", [1, 2]).AddQueries(new Dictionary<string, string> { ["name"] = "a b" });
        await _client.Impl.CallStaticResourceAsync<JsonElement>(many.AddHeaders(new Dictionary<string, string> { ["From"] = "here" }));
        Assert.Equal("here", Last.Headers["From"]);
        Assert.Equal(
            [
                "/guild/search?name=a+b%26c%3d%2f-._~%eb%93%b1&maxCount=-1",
                "/guild/user/list?guildId=",
                "/guild/",
                "/event/FindWay/3?isChoiceEvent=False",
                "/store/shop-type/Guild/goods-id/12/product-slot/0/purchase",
                "/files/notice/type_notice_cht.json",
                "/files/many?id=1&id=2&name=a+b",
            ],
            _server.Requests.Select(request => request.Target));
        // A file request has no such header at all, whereas a game call before login sends "Bearer
        // " with nothing after it, as the session test shows.
        Assert.DoesNotContain("Authorization", Last.Headers);
    }

    [Fact]
    public async Task A_body_is_fixed_when_the_call_is_made_and_has_its_checksum()
    {
        List<long> ids = [1];
        Task call = _client.Member.GetChatProfilesAsync(ids);
        // The list grows while the call may still be under way. The body must hold the single id
        // that was there when the method was called, so it has to be serialized before the method
        // first yields.
        ids.Add(2);
        await call;
        Assert.Equal("""{"UserIds":[1]}""", Last.Body);
        Assert.Equal("application/json", Last.Headers["Content-Type"]);
        // The checksum is taken over the UTF-8 bytes of the body as received, so it fails if the
        // client hashes anything but the text it sends.
        Assert.Equal(Convert.ToBase64String(MD5.HashData(Encoding.UTF8.GetBytes(Last.Body))), Last.Headers["Content-MD5"]);

        await _client.Postbox.ReceiveManyAsync();
        Assert.DoesNotContain("Content-MD5", Last.Headers);
    }

    [Fact]
    public async Task Every_attempt_of_an_action_names_its_calls_alike()
    {
        var action = new PlayerAction();
        for (int attempt = 0; attempt < 2; attempt++)
        {
            // Both rounds use the same PlayerAction, which is what lets the second attempt repeat
            // the ids of the first.
            await action.Run(async () =>
            {
                await _client.Hero.LevelUpAsync(1, 1);
                await _client.Hero.ListAsync();
                await _client.Hero.LevelUpAsync(1, 1);
            });
        }

        // This call has the same arguments but stands outside the action, so it must get an id of
        // its own.
        await _client.Hero.LevelUpAsync(1, 1);
        string?[] ids = [.. _server.Requests.Select(request => request.Headers.GetValueOrDefault("Action-Id"))];
        Assert.Equal(ids[..3], ids[3..6]);
        Assert.Null(ids[1]);
        // The four distinct values are the two level-ups within the action, the null of the list
        // call and the level-up outside. Two equal calls in one attempt therefore have different
        // ids.
        Assert.Equal(4, ids.Distinct().Count());
    }

    [Fact]
    public async Task Only_a_good_login_changes_the_session()
    {
        await _client.Auth.LoginAsync("token");
        await LogIn(200, """{"Value":{"SessionId":"first"}}""");
        await _client.Auth.LogoutAsync();
        // The refused answer carries a session id too, and it must not replace the first one.
        await Assert.ThrowsAsync<QvApiException>(() => LogIn(200, """{"ResultCode":103,"Value":{"SessionId":"second"}}"""));
        // A success code without a Value is a damaged answer, and it leaves the session as it was.
        await Assert.ThrowsAsync<JsonException>(() => LogIn(200, """{"ResultCode":0}"""));
        await _client.Member.GetProfileAsync();
        // In order: a login overload that sends the still empty session, the full login without
        // the header, the logout, the two failed logins, and the profile. The last entry shows
        // that neither the logout nor the failures cleared the session.
        Assert.Equal(
            ["Bearer ", null, "Bearer first", null, null, "Bearer first"],
            _server.Requests.Select(request => request.Headers.GetValueOrDefault("Authorization")));
    }

    [Fact]
    public async Task The_session_id_reaches_no_log_and_no_exception()
    {
        const string Session = "s3cr3t-of-this-test";
        // The small first letter and the spaces around the colon check that the masking does not
        // hang on one exact spelling.
        await LogIn(200, $$$"""{"Value":{"sessionId" : "{{{Session}}}","User":{"Nickname":"LoggedAllTheSame"} } }""");
        // The answer breaks off inside the session id, so the value must be masked even without
        // its closing quote.
        await Assert.ThrowsAnyAsync<JsonException>(() => LogIn(200, $$"""{"Value":{"SessionId":"{{Session}}"""));
        _server.Answer = exchange => exchange.Reply(502, "Could not pass on " + exchange.Headers["Authorization"]);
        QvSdkException failure = await Assert.ThrowsAsync<QvSdkException>(_client.Member.GetProfileAsync);

        // The server echoes the header it was sent, so the id has to be masked in the exception's
        // text as well.
        Assert.Equal("Could not pass on Bearer ***", failure.DownloadHandlerText);
        // The nickname comes from the same answer as the session id. Finding it proves that the
        // answer was logged, without which the next check would pass on an empty log.
        Assert.Contains("LoggedAllTheSame", TestLog.Text);
        Assert.DoesNotContain(Session, TestLog.Text);
    }

    [Theory]
    [InlineData(200)]
    [InlineData(400)]
    [InlineData(500)]
    public async Task A_refusal_carries_its_code_and_still_sets_the_clock(int status)
    {
        _server.Answer = exchange => exchange.Reply(status, """{"ResultCode":1007,"Value":null,"ErrorMessage":"no","TraceId":"t1"}""", DateHeader);
        QvApiException refusal = await Assert.ThrowsAsync<QvApiException>(AskForGold);
        // The exception reports 200 for all three statuses, and Type repeats the result code.
        Assert.Equal((1007, 1007, 200L, "no", "t1"), (refusal.ResultCode, refusal.Type, refusal.ResponseCode, refusal.ErrorMessage, refusal.TraceId));
        // DateTime equality ignores the kind, so UTC is checked separately.
        Assert.Equal((new DateTime(2026, 3, 1, 10, 0, 0), DateTimeKind.Utc), (_client.LatestResponseDateTime, _client.LatestResponseDateTime?.Kind));
    }

    [Fact]
    public async Task The_clock_follows_the_game_server_alone()
    {
        _server.Answer = exchange => exchange.Reply(200, Gold, DateHeader);
        await AskForGold();
        // Both answers carry an unreadable date, which would clear the clock if it were looked at:
        // one is a good answer from the files, the other a 503 from the game server.
        _server.Answer = exchange => exchange.Reply(exchange.Target.Contains("/files/") ? 200 : 503, Gold, "Date: never\r\n");
        await _client.Maintenance.GetMaintenanceExtraAsync();
        await Assert.ThrowsAsync<QvSdkException>(AskForGold);
        Assert.NotNull(_client.LatestResponseDateTime);

        _server.Answer = exchange => exchange.Reply(200, Gold, "Date: never\r\n");
        await AskForGold();
        // A good game answer with an unreadable date clears the clock rather than keeping the old
        // time.
        Assert.Null(_client.LatestResponseDateTime);
    }

    /// <summary>
    /// A 404 fails even with a perfect body. An empty body is judged by its status: at 503 it is an
    /// HTTP error, at 500 or 200 an empty response.
    /// </summary>
    [Theory]
    [InlineData(404, Gold, SdkErrorType.WEB_REQUEST_HTTP_ERROR)]
    [InlineData(503, "", SdkErrorType.WEB_REQUEST_HTTP_ERROR)]
    [InlineData(500, """{"title":"Gateway broken"}""", SdkErrorType.WEB_REQUEST_HTTP_ERROR)]      // reads as result code 0
    [InlineData(500, "", SdkErrorType.HTTP_RESPONSE_EMPTY)]
    [InlineData(200, "", SdkErrorType.HTTP_RESPONSE_EMPTY)]
    public async Task A_bad_status_or_no_body_is_one_failure(int status, string body, int type)
    {
        QvSdkException failure = await FailsOnceAndRecovers<QvSdkException>(exchange => exchange.Reply(status, body));
        Assert.Equal((type, status, body), (failure.Type, failure.ResponseCode, failure.DownloadHandlerText));
    }

    /// <summary>
    /// The cases are no JSON, a string where a number belongs, JSON that is cut off, and a valid
    /// null with no object in it.
    /// </summary>
    [Theory]
    [InlineData("<html>Please log in to the hotel's network</html>")]
    [InlineData("""{"ResultCode":0,"Value":"many"}""")]
    [InlineData("""{"ResultCode":0,"Val""")]
    [InlineData("null")]
    public Task A_damaged_answer_is_one_failure(string body) => FailsOnceAndRecovers<JsonException>(exchange => exchange.Reply(200, body));

    /// <summary>
    /// The second case promises 500 bytes and closes after one, so the failure comes while the body
    /// is being read.
    /// </summary>
    [Theory]
    [InlineData("not HTTP at all\r\n\r\n")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 500\r\n\r\n{")]
    public async Task A_line_that_breaks_is_one_failure(string lastWords) =>
        Assert.Equal(SdkErrorType.WEB_REQUEST_NETWORK_ERROR, (await FailsOnceAndRecovers<QvSdkException>(exchange => exchange.HangUp(lastWords))).Type);

    [Fact]
    public async Task A_purchase_whose_answer_is_lost_is_not_sent_again()
    {
        // This first call may leave an open connection for the purchase to reuse. An HTTP stack
        // may quietly resend on a reused connection that closes before any answer, and here that
        // would buy twice.
        await _client.FleaMarket.GetStallsAsync();
        _server.Answer = exchange => exchange.HangUp();
        await Assert.ThrowsAsync<QvSdkException>(() => _client.FleaMarket.PurchaseStallAsync(2));
        Assert.Single(_server.Requests, request => request.Verb == "POST");
    }

    [Theory]
    [InlineData("")]
    [InlineData("HTTP/1.1 200 OK\r\nContent-Length: 500\r\n\r\n{")]       // the time covers the body too
    public async Task A_server_that_falls_silent_is_given_up(string lastWords)
    {
        // Write sends the words and leaves the connection open, so nothing but the client's own
        // timeout can end the call. Targets ending in /1 are answered as usual for the recovery
        // below.
        _server.Answer = exchange => exchange.Target.EndsWith("/1", StringComparison.Ordinal) ? exchange.Reply(200, Gold) : exchange.Write(lastWords);
        _client.Impl.Timeout = TimeSpan.FromMilliseconds(200);
        // The outer wait is a guard: if the client's timeout did not work, the test would fail
        // after a minute instead of hanging.
        QvSdkException failure = await Assert.ThrowsAsync<QvSdkException>(() => _client.Inventory.CurrencyCountAsync(2).WaitAsync(Patience.Long));
        Assert.Equal((SdkErrorType.WEB_REQUEST_NETWORK_ERROR, "Request timeout"), (failure.Type, failure.ErrorText));

        // The timeout must be adjustable after a request has gone out, and the long one keeps a
        // slow machine from failing the next call.
        _client.Impl.Timeout = Patience.Long;
        Assert.Equal(5_000_000_000, await AskForGold());
    }

    [Fact]
    public async Task A_dead_server_is_a_failure_until_it_is_back()
    {
        using var dead = new FakeServer(listening: false);
        QvClient client = dead.NewClient();
        Assert.Equal(SdkErrorType.WEB_REQUEST_NETWORK_ERROR, (await Assert.ThrowsAsync<QvSdkException>(client.Auth.LogoutAsync)).Type);
        // The same client object is used before and after, so it must not hold on to the failed
        // connection.
        dead.Listen();
        await client.Auth.LogoutAsync();
        Assert.Single(dead.Requests);
    }

    [Fact]
    public void What_goes_wrong_before_the_send_comes_through_the_task()
    {
        _client.Impl.SessionId = "id\r\nX-Admin: yes";
        // The exception is read without awaiting, so the task must already have failed when the
        // call returns; a throw from the call itself would fail the test. Task.Exception is an
        // AggregateException, hence the InnerException.
        Assert.IsType<ArgumentException>(AskForGold().Exception?.InnerException);
    }

    private Task<long> AskForGold() => _client.Inventory.CurrencyCountAsync(1);

    private async Task LogIn(int status, string answer)
    {
        Func<Exchange, Task> usual = _server.Answer;
        // The new answer wraps the former one and is asked first, so a later LogIn overrides an
        // earlier one while other targets keep their answers.
        _server.Answer = exchange => exchange.Target == "/auth/login" ? exchange.Reply(status, answer) : usual(exchange);
        await _client.Auth.LoginAsync("token", null, "1.0.0", 0, null);
    }

    private async Task<T> FailsOnceAndRecovers<T>(Func<Exchange, Task> fault)
        where T : Exception
    {
        _server.Answer = fault;
        // Subclasses are accepted, since a JSON reader may throw a type derived from
        // JsonException.
        T failure = await Assert.ThrowsAnyAsync<T>(AskForGold);
        _server.Answer = exchange => exchange.Reply(200, Gold);
        Assert.Equal(5_000_000_000, await AskForGold());
        // One request for the failure and one for the recovery; a silent retry would make it
        // three.
        Assert.Equal(2, _server.Requests.Count);
        return failure;
    }
}
