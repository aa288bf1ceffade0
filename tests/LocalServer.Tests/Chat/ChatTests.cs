using System.Net.WebSockets;
using System.Text;
using System.Text.Json;
using LocalServer.Chat;
using LocalServer.People;
using QvApiModels.Chat;
using QvApiModels.Chat.Enums;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Notification;

namespace LocalServer.Tests.Chat;

public sealed class ChatTests
{
    [Theory]
    [InlineData(LocalChannelCode.KR)]
    [InlineData(LocalChannelCode.EN)]
    [InlineData(LocalChannelCode.JP)]
    [InlineData(LocalChannelCode.TW)]
    [InlineData(LocalChannelCode.CN)]
    public async Task The_town_and_the_guild_talk_and_history_comes_in_pages(LocalChannelCode code)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        string town = (await player.Send(ChatApi.JoinLocalChannel, new() { Code = code })).ChannelId!;
        foreach (long member in (long[])[player.Id, Crowd.IdOf(1), Crowd.IdOf(2), Crowd.IdOf(3)])
            player.Arrange(inside => new ChatRoom(inside.Call, "lodge").Enter(member));

        foreach (string channel in (string[])[town, "lodge"])
        {
            List<Responses.ChatMessage> all = (await player.Ask(ChatApi.ListLatestMessage, channel, "")).Messages!;
            Assert.True(all.Count > 5 && all.TrueForAll(message => Crowd.Has(message.UserId) && message.CreatedAt <= server.Clock.NowMs));
            Assert.Equal(all[2..4].Select(message => message.Message), (await player.Ask(ChatApi.ListMessage, channel, all[1].ChatMessageId, 2)).Messages!.Select(message => message.Message));

            await player.Send(ChatApi.Send, new() { ChannelId = channel, Message = "Hello" });
            Responses.ListLatestMessageResponse news = await player.Ask(ChatApi.ListLatestMessage, channel, all[0].ChatMessageId);
            Assert.Equal(("Hello", true), (Assert.Single(news.Messages!).Message, news.ConnectAfter));
        }
    }

    [Fact]
    public async Task Nobody_says_again_what_was_said_a_moment_ago()
    {
        const int Turns = 300, Apart = 10;
        const long Turn = 6 * Calendar.Minute;
        await using TestServer server = await TestServer.Start();
        var chatter = new Chatter(server.Server.Realm.Options.PackageFolder);
        string[] talk = [.. Enumerable.Range(1, Turns).Select(turn => string.Join('|', chatter
            .Between((turn * Turn) - 1, ((turn + 1) * Turn) - 1, "local-EN-1", LocalChannelCode.EN, LocalChannel.Find("local-EN-1"), [], suited: people => people.Distinct())
            .Select(line => line.Text)))];
        Assert.All(Enumerable.Range(0, Turns - Apart), first => Assert.Distinct(talk[first..(first + Apart)]));
    }

    [Fact]
    public async Task Nobody_repeats_themselves_because_somebody_joined_the_guild()
    {
        await using TestServer server = await TestServer.Start();
        var chatter = new Chatter(server.Server.Realm.Options.PackageFolder);
        Assert.Equal(TimesOf([1, 2, 3]), TimesOf([1, 2, 3, 4]));

        long[] TimesOf(List<long> members) =>
            [.. chatter.Between(0, Calendar.Day, "lodge", LocalChannelCode.EN, null, members, suited: people => people).Select(line => line.At)];
    }

    [Fact]
    public async Task Whoever_chose_a_channel_is_there_again_the_next_day()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        Responses.LocalChannel first = await player.Send(ChatApi.JoinLocalChannel, new() { Code = LocalChannelCode.EN });
        Responses.LocalChannel chosen = await player.Send(ChatApi.JoinLocalChannel, new() { Code = LocalChannelCode.JP, ChannelNumber = 2, Manual = true });
        await player.Ask(ChatApi.ExitLocalChannel);
        Responses.LocalChannel next = await player.Send(ChatApi.JoinLocalChannel, new() { Code = LocalChannelCode.EN });
        Assert.Equal(("local-EN-1", "local-JP-3", "local-JP-3"), (first.ChannelId, chosen.ChannelId, next.ChannelId));
    }

    [Fact]
    public async Task A_channel_chosen_in_the_games_own_language_is_left_with_that_language()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await player.Send(ChatApi.JoinLocalChannel, new() { Code = LocalChannelCode.KR });
        await player.Send(ChatApi.JoinLocalChannel, new() { Code = LocalChannelCode.KR, ChannelNumber = 2, Manual = true });
        Responses.LocalChannel same = await player.Send(ChatApi.JoinLocalChannel, new() { Code = LocalChannelCode.KR });
        Responses.LocalChannel japanese = await player.Send(ChatApi.JoinLocalChannel, new() { Code = LocalChannelCode.JP });
        Assert.Equal(("local-KR-3", "local-JP-1"), (same.ChannelId, japanese.ChannelId));
    }

    [Fact]
    public async Task A_group_is_closed_to_strangers_on_both_channels_and_a_second_login_is_told()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer member = await server.NewPlayer(), stranger = await server.Login("stranger");
        member.Arrange(inside => new ChatRoom(inside.Call, "lodge").Enter(member.Id));
        await stranger.Refused(QvErrorCode.ECC_NOT_CHANNEL_MEMBER, ChatApi.ListLatestMessage, default, "lodge", "");
        await stranger.Refused(QvErrorCode.ECC_NOT_CHANNEL_MEMBER, ChatApi.Send, new() { ChannelId = "lodge", Message = "Hi" });
        await member.Refused(QvErrorCode.EC_INVALID_REQUEST, ChatApi.Send, new() { ChannelId = "lodge", Message = "{}", MessageType = ChatMessageType.SYSTEM });
        await Assert.ThrowsAsync<WebSocketException>(() => Listen(server, "no session"));
        using ClientWebSocket inside = await Listen(server, member.SessionId), outside = await Listen(server, stranger.SessionId);

        await member.Send(ChatApi.Send, new() { ChannelId = "lodge", Message = "Our plan" });
        await server.Login("stranger");

        Assert.Contains("Our plan", await Next(inside), StringComparison.Ordinal);
        Assert.Contains(SystemNotification.NotificationTopicPersonal(stranger.SessionId), await Next(outside), StringComparison.Ordinal);
    }

    private static async Task<ClientWebSocket> Listen(TestServer server, string sessionId)
    {
        var socket = new ClientWebSocket();
        socket.Options.SetRequestHeader("Cookie", "QVCK-SESSION-ID=" + sessionId);
        socket.Options.SetRequestHeader(Endpoint.DoorHeader, server.Server.Key);
        await socket.ConnectAsync(new Uri(server.Server.Address.Replace("http", "ws", StringComparison.Ordinal)), CancellationToken.None);
        string own = SystemNotification.NotificationTopicPersonal(sessionId);
        var order = new { action = "subscribetopic", data = JsonSerializer.Serialize(new { Topics = (string[])["Chat:lodge", own] }) };
        await socket.SendAsync(JsonSerializer.SerializeToUtf8Bytes(order), WebSocketMessageType.Text, true, CancellationToken.None);
        // The channel acknowledges nothing.
        using var patience = new CancellationTokenSource(Patience.Long);
        while (!server.Server.Realm.Push.Topics.Contains(own)) await Task.Delay(5, patience.Token);
        return socket;
    }

    private static async Task<string> Next(ClientWebSocket socket)
    {
        using var patience = new CancellationTokenSource(Patience.Long);
        byte[] frame = new byte[4096];
        return Encoding.UTF8.GetString(frame, 0, (await socket.ReceiveAsync(frame, patience.Token)).Count);
    }
}
