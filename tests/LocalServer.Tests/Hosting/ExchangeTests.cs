using System.Net;
using System.Net.WebSockets;
using System.Text;
using System.Text.Json;
using LocalServer.Inventory;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Hero;
using QvApiModels.Inventory;
using QvApiModels.Inventory.Private;
using QvSdk;

namespace LocalServer.Tests.Hosting;

public sealed class ExchangeTests
{
    private const int GoldPouch = 9200421;

    [Fact]
    public async Task A_repeated_transaction_gets_its_first_answer_also_after_a_restart_and_side_by_side()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        long slot = player.Look(inside => inside.Grant(TransactionReason.Test, Goods.Item(GoldPouch, 5)).Acquires[0].SlotId);
        byte[] use = JsonSerializer.SerializeToUtf8Bytes(new UseRequest { TransactionId = "once", SlotId = slot, Count = 1 });

        string[] answers = await Task.WhenAll(Enumerable.Range(0, 8).Select(_ => player.Raw(InventoryApi.Use, use)));
        await server.Restart();

        Assert.Equal(await player.Raw(InventoryApi.Use, use), Assert.Single(answers.Distinct()));
        Assert.Equal(4, player.Look(inside => inside.Bag.Item(GoldPouch)));
    }

    [Fact]
    public async Task A_repeated_action_has_one_effect_even_if_the_request_has_no_transaction_id_or_a_new_one()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        long slot = player.Look(inside => inside.Grant(TransactionReason.Test, Goods.Item(GoldPouch, 5), Goods.Currency(Currencies.Gold, 1_000_000)).Acquires[0].SlotId);
        long hero = player.Look(inside => inside.Heroes.All[0].Id);
        var client = new QvClient(server.Server.Address, "", null, LogLevel.ERROR) { Impl = { SessionId = player.SessionId } };

        var levelUp = new PlayerAction();
        LevelupResponse first = await levelUp.Run(() => client.Hero.LevelUpAsync(hero, 1));
        LevelupResponse second = await levelUp.Run(() => client.Hero.LevelUpAsync(hero, 1));
        Assert.Equal(first.ToString(), second.ToString());
        Assert.Equal(2, player.Look(inside => inside.Heroes.All[0].Level));

        var useTwo = new PlayerAction();
        for (int attempt = 0; attempt < 2; attempt++)
        {
            await useTwo.Run(async () =>
            {
                await client.Inventory.UseAsync(Guid.NewGuid().ToString(), slot, 1);
                await client.Inventory.UseAsync(Guid.NewGuid().ToString(), slot, 1);
            });
        }

        Assert.Equal(3, player.Look(inside => inside.Bag.Item(GoldPouch)));
    }

    [Fact]
    public async Task A_call_that_fails_half_way_changes_nothing_and_tells_nothing()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        long slot = player.Look(inside => inside.Grant(TransactionReason.Test, Goods.Item(GoldPouch, 1)).Acquires[0].SlotId);
        server.Server.Realm.Routes.OnDeed.Add((_, _) => throw new InvalidOperationException("secret insides"));

        string answer = await player.Raw(InventoryApi.Use, JsonSerializer.SerializeToUtf8Bytes(new UseRequest { TransactionId = "t", SlotId = slot, Count = 1 }));

        Assert.Contains($"\"ResultCode\":{QvErrorCode.EC_GENERAL}", answer, StringComparison.Ordinal);
        Assert.DoesNotContain("secret", answer, StringComparison.Ordinal);
        Assert.Contains("secret insides", Assert.Single(server.Faults), StringComparison.Ordinal);
        Assert.Equal(1, player.Look(inside => inside.Bag.Item(GoldPouch)));
        server.Faults.Clear();
    }

    [Fact]
    public async Task What_fails_after_a_call_was_stored_hides_neither_its_answer_nor_the_rest()
    {
        await using TestServer server = await TestServer.Start();
        bool isRestDone = false;
        int answer = server.Inside(call =>
        {
            call.AfterCommit(static () => throw new IOException("no room"));
            call.AfterCommit(() => isRestDone = true);
            return 5;
        });
        Assert.Equal((5, true), (answer, isRestDone));
        Assert.Contains("no room", Assert.Single(server.Faults), StringComparison.Ordinal);
        server.Faults.Clear();
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[1]")]
    [InlineData("""{"TransactionId":"t","Count":"many"}""")]
    [InlineData("""{"TransactionId":"t","Count":99999999999}""")]
    [InlineData("""{"Count":1}""")]
    public async Task A_body_of_the_wrong_shape_is_refused(string body)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        Assert.Contains($"\"ResultCode\":{QvErrorCode.EC_INVALID_REQUEST}", await player.Raw(InventoryApi.Use, Encoding.UTF8.GetBytes(body)), StringComparison.Ordinal);
    }

    [Theory]
    [InlineData(10, "AAAAAAAAAAAAAAAAAAAAAA==")]    // damaged on its way
    [InlineData(2 << 20, null)]
    public async Task A_damaged_or_endless_body_is_refused(int length, string? checksum)
    {
        await using TestServer server = await TestServer.Start();
        using var request = new HttpRequestMessage(HttpMethod.Post, server.Server.Address + AuthApi.Login.Path) { Content = new ByteArrayContent(new byte[length]) };
        DoorKey.Show(request);
        // The server's refusal then comes before the body is sent, and cannot be lost in a broken connection.
        request.Headers.ExpectContinue = true;
        if (checksum != null) request.Content.Headers.Add("Content-MD5", checksum);
        using var http = new HttpClient(new SocketsHttpHandler { Expect100ContinueTimeout = TimeSpan.FromMinutes(1) });

        using HttpResponseMessage response = await http.SendAsync(request);

        Assert.Contains($"\"ResultCode\":{QvErrorCode.EG_BAD_HTTP_REQUEST}", await response.Content.ReadAsStringAsync(), StringComparison.Ordinal);
        Assert.Equal(TestServer.UsualStart, response.Headers.Date);
    }

    [Theory]
    [InlineData("Host", "example.invalid")]
    [InlineData("Origin", "http://example.invalid")]
    public async Task A_web_page_cannot_reach_the_server(string header, string value)
    {
        await using TestServer server = await TestServer.Start();
        using var request = new HttpRequestMessage(HttpMethod.Post, server.Server.Address + AuthApi.Login.Path);
        request.Headers.Add(header, value);
        Assert.Equal(HttpStatusCode.Forbidden, (await server.Http.SendAsync(request)).StatusCode);
        Assert.StartsWith("http://127.0.0.1:", server.Server.Address, StringComparison.Ordinal);
    }

    [Fact]
    public async Task Nobody_else_on_the_computer_gets_in()
    {
        await using TestServer server = await TestServer.Start();
        string olderKey = server.Server.Key!;
        await server.Restart();
        using var stranger = new HttpClient();
        using var socket = new ClientWebSocket();
        foreach (string? key in (string?[])[null, "", olderKey])
        {
            stranger.DefaultRequestHeaders.Remove(Endpoint.DoorHeader);
            if (key != null) stranger.DefaultRequestHeaders.Add(Endpoint.DoorHeader, key);
            using var login = new StringContent("""{"AccessToken":"stranger","Region":0}""");
            Assert.Equal(HttpStatusCode.Forbidden, (await stranger.PostAsync(server.Server.Address + AuthApi.Login.Path, login)).StatusCode);
            Assert.Equal(HttpStatusCode.Forbidden, (await stranger.GetAsync(server.Server.Address + StaticFiles.AppConfig)).StatusCode);
        }

        TestPlayer player = await server.NewPlayer();
        socket.Options.SetRequestHeader("Cookie", "QVCK-SESSION-ID=" + player.SessionId);
        socket.Options.CollectHttpResponseDetails = true;
        await Assert.ThrowsAsync<WebSocketException>(() => socket.ConnectAsync(new Uri(server.Server.Address.Replace("http", "ws", StringComparison.Ordinal)), CancellationToken.None));
        Assert.Equal(HttpStatusCode.Forbidden, socket.HttpStatusCode);
    }

    [Fact]
    public async Task A_second_server_cannot_open_the_same_file()
    {
        await using TestServer server = await TestServer.Start();
        await Assert.ThrowsAsync<IOException>(() => GameServer.StartAsync(server.Server.Realm.Options));
    }
}
