using System.Numerics;
using Game.Features.Chat;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Chats;
using QvApiModels.Auth;
using QvApiModels.Chat;
using QvApiModels.Chat.Enums;
using QvApiModels.Chat.Private;
using QvApiModels.Json;
using QvApiModels.Member;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Widgets;
using QvSdk;

namespace Play.Tests.Data;

/// <summary>The chat with a real server behind it, whose made-up players talk.</summary>
[Collection(nameof(SignedInGame))]
public sealed class ChatTest : IDisposable
{
    private readonly SignedInGame _game = new();

    private static ChatManager Chat => GameService.Instance.ChatManager;

    private static CommunityContent Community => ContentBase.OfScene<CommunityContent>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public async Task One_reads_speaks_once_in_a_while_and_need_not_hear_everybody()
    {
        Enter();
        Assert.NotEmpty(Community.ChatMessages);
        Assert.Equal(UIUtils.GetLocalChannelCodeString(Chat.ResLocalChannel.LocalChannelCode) + "/001", Community.GetChannelName());

        var sending = Community.SendChatMessages("Good morning!");
        Assert.Equal(ChatLog.Unconfirmed, Chat.GetLatestChatMessages("")[^1].ChatMessageId);
        Assert.False(await Community.SendChatMessages("And again!"));
        _game.Until(() => sending.IsCompleted && Community.ChatMessages.Any(static row => row.Type == ChatMessageListItem.MessageType.RIGHT && row.ChatMessageId != ChatLog.Unconfirmed));
        Assert.Single(Community.ChatMessages, static row => row.Type == ChatMessageListItem.MessageType.RIGHT);

        var other = Community.ChatMessages.First(static row => row.Type == ChatMessageListItem.MessageType.LEFT);
        Assert.NotEmpty(other.Name);
        _ = Chat.AddBlacklist(new() { User = new() { UserId = other.UserId!.Value, Level = 3 } });
        _game.Until(() => Community.ChatMessages.All(row => row.UserId != other.UserId));
        _ = Chat.ReleaseBlacklist(other.UserId.Value);
        _game.Until(() => Community.ChatMessages.Any(row => row.UserId == other.UserId));
    }

    [Fact]
    public void Somebody_whose_account_is_gone_can_be_taken_off_the_list_of_the_blocked()
    {
        Enter();
        var neighbour = _game.Get(Neighbour().Member.GetProfileAsync).Profile!;
        _game.Get(async () =>
        {
            await Chat.AddBlacklist(neighbour);
            return true;
        });
        _game.Arrange(player => player.Call.FindPlayer(neighbour.User!.UserId)!.Account.State = User.STATE_DEL);
        GameService.Instance.PopupManager.OpenBlackListPopup(SignedInGame.Data.User.Profile!);
        _game.Tap("UserBlackListItem");
        _game.Until(static () => Chat.BlackList.Count == 0);
    }

    [Fact]
    public async Task One_moves_to_another_channel_and_hears_what_is_said_there()
    {
        Enter();
        string before = Chat.LocalChannel;
        var moving = Community.OnJoinGlobalLocalChannelAsync(LocalChannelCode.JP, 1);
        _game.Until(() => moving.IsCompleted);
        Assert.Equal(0, await moving);
        Assert.NotEqual(before, Chat.LocalChannel);
        Assert.Equal(Chat.LocalChannel, Community.CurrentChannelId);
        Assert.EndsWith("/002", Community.GetChannelName(), StringComparison.Ordinal);
        _game.Until(() => Says(Community.GetChannelName()));

        moving = Community.OnJoinGlobalLocalChannelAsync(LocalChannelCode.JP, 99);
        _game.Until(() => moving.IsCompleted);
        Assert.NotEqual(0, await moving);
        Assert.EndsWith("/002", Community.GetChannelName(), StringComparison.Ordinal);

        Chat.OnRecvChatMessage(new() { ChannelId = Chat.LocalChannel, ChatMessageId = "~", UserId = 1, Message = "Psst!", CreatedAt = long.MaxValue / 10_000_000 });
        _game.Until(static () => Community.ChatMessages.Any(static row => row.Body == "Psst!"));
    }

    [Fact]
    public async Task Who_changes_the_channel_in_the_guilds_chat_still_has_the_way_back_and_who_signs_out_leaves_their_seat()
    {
        Enter();
        var entering = Community.InitializeGuildAsync();
        _game.Until(() => entering.IsCompleted);
        var moving = Community.OnJoinGlobalLocalChannelAsync(LocalChannelCode.JP, 1);
        _game.Until(() => moving.IsCompleted);
        Assert.Equal((0, false), (await moving, Community.IsLobby));

        var client = GameService.Instance.NetworkHandler.Client!;
        string channel = Chat.LocalChannel;
        _ = Chat.SendChatMessage(new() { ChannelId = channel, ChatMessageId = ChatLog.Unconfirmed, Message = "Not heard yet" });
        Assert.NotEmpty(Chat.GetLatestChatMessages(channel));
        bool isDone = false;
        var leaving = Chat.Disconnect(() => isDone = true);
        Assert.True(isDone);
        Assert.Empty(Chat.GetLatestChatMessages(channel));
        _game.Until(() => leaving.IsCompleted);
        Assert.True(_game.Get(client.Chat.EnteredGroupListAsync).LocalChannel is null or "");
    }

    [Fact]
    public void Two_people_talk_and_a_line_that_was_cut_loses_nothing_and_brings_nothing_twice()
    {
        Enter();
        var game = GameService.Instance;
        var other = Neighbour();
        _game.Get(() => other.Chat.JoinLocalChannelAsync(Chat.ResLocalChannel.LocalChannelCode, Chat.ResLocalChannel.ChannelNumber, true));
        var line = game.NetworkHandler.Client!.Impl.WebSocketClient;
        string[] words = ["Hello!", "<b>안녕</b> {0}", "Are you there?", new('w', 300), "Still here?"];
        for (int i = 0; i < words.Length; i++)
        {
            if (i == words.Length - 1) _game.RestartServer();
            if (i % 2 == 1) line.OnApplicationPause(true);
            _game.Get(() => other.Chat.SendAsync(Chat.LocalChannel, ChatMessageType.TEXT, words[i]));
            if (i % 2 == 1) line.OnApplicationPause(false);
            _game.Until(() => Community.ChatMessages.Any(row => row.Body == words[i] && row.Name == "Neighbour"));
        }

        Assert.Equal(words, Community.ChatMessages.Where(static row => row.Name == "Neighbour").Select(static row => row.Body));
        _game.Until(() => ScreenSearch.Find(words[2], out _) != null);
        _game.Tap("_chatInputField");
        // What nobody should have to read is masked before it leaves the device.
        const string Masked = "Oh ****!";
        InputFeed.Text("Oh shit!");
        _game.Tap("_goActiveSend");
        Assert.DoesNotContain(Chat.GetLatestChatMessages(""), static message => message.Message?.Contains("shit", StringComparison.Ordinal) == true);
        _game.Tap("_chatInputField");
        InputFeed.Text("Too early");
        InputFeed.KeyDown(Key.Enter);
        InputFeed.KeyUp(Key.Enter);
        QvEngine.FrameLoop.Step();
        Assert.False(Chat.CanSend);
        Assert.Equal("Too early", ScreenSearch.Find("_chatInputField", out _)!.Get<InputField>()!.Value);
        _game.Until(static () => ScreenSearch.Find(Masked, out _) != null && Chat.GetLatestChatMessages("")[^1].ChatMessageId != ChatLog.Unconfirmed);
        var heard = _game.Get(() => other.Chat.LatestMessageListAsync(Chat.LocalChannel, null, 5));
        Assert.Contains(heard, static message => message.Message == Masked);
    }

    [Fact]
    public void A_line_that_did_not_arrive_says_so_and_is_said_once_when_it_is_sent_again()
    {
        Enter();
        var client = GameService.Instance.NetworkHandler.Client!.Impl;
        string host = client.Host;
        client.Host = "http://127.0.0.1:9";
        Assert.False(_game.Get(() => Community.SendChatMessages("Hear me!")));
        _game.Until(static () => GameService.Instance.PopupManager.GetTopPopup() is { IsOpened: true });
        GameService.Instance.PopupManager.CloseAll();
        Chat.OnRecvChatMessage(new() { ChannelId = Chat.LocalChannel, ChatMessageId = "~", UserId = 1, Message = "Psst!", CreatedAt = Chat.GetLatestChatMessages("")[^1].CreatedAt + 1 });
        _game.Until(static () => Community.ChatMessages.Any(static row => row.Body == "Psst!"));
        Assert.Single(Community.ChatMessages, static row => row.SendAgain != null);

        client.Host = host;
        _game.Tap("_btnSendAgain");
        _game.Until(static () => Community.ChatMessages.All(static row => row.SendAgain == null && row.ChatMessageId != ChatLog.Unconfirmed));
        _game.Get(async () =>
        {
            await Chat.LatestChatListAsync(Chat.LocalChannel);
            return true;
        });
        Assert.Single(Chat.GetLatestChatMessages(""), static message => message.Message == "Hear me!");
    }

    [Fact]
    public void The_wheel_leads_back_to_what_was_said_before()
    {
        Enter();
        var chat = GameService.Instance.NetworkHandler.Client!.Chat;
        for (int i = 0; i < 40; i++) _game.Get(() => chat.SendAsync(Chat.LocalChannel, ChatMessageType.TEXT, $"Line {i}"));
        Chat.RemoveAllChatMessage();
        Enter();
        Assert.DoesNotContain(Community.ChatMessages, static row => row.Body == "Line 5");
        _game.Until(static () =>
        {
            InputFeed.Wheel(Vector2.Zero, 1);
            return Community.ChatMessages.Any(static row => row.Body == "Line 5");
        });
        Assert.Equal(Community.ChatMessages.Select(static row => row.ChatMessageId).Distinct().Count(), Community.ChatMessages.Count);
    }

    [Fact]
    public void Of_the_same_moment_what_was_said_first_stands_first()
    {
        var log = new ChatLog();
        log.Add([.. new[] { "0012", "0011", "0010" }.Select(static id => new Responses.ChatMessage { ChatMessageId = id, CreatedAt = 5 })]);
        Assert.Equal(["0010", "0011", "0012"], log.Messages.Select(static message => message.ChatMessageId));
    }

    [Fact]
    public void The_same_word_said_twice_waits_for_its_own_echo()
    {
        var log = new ChatLog();
        ChatDelivery first = new(Say(ChatLog.Unconfirmed, 5000)), second = new(Say(ChatLog.Unconfirmed, 8100));
        log.Await(first);
        log.Await(second);
        log.Confirm(first, Say("1", 6000));
        log.CatchUp([Say("1", 6000)]);
        Assert.Equal(["1", ChatLog.Unconfirmed], log.Messages.Select(static message => message.ChatMessageId));
        log.CatchUp([Say("2", 8200), Say("1", 6000)]);
        Assert.Equal(["1", "2"], log.Messages.Select(static message => message.ChatMessageId));

        static Responses.ChatMessage Say(string id, long time) => new() { ChatMessageId = id, Message = "gg", CreatedAt = time };
    }

    [Fact]
    public void News_that_cannot_be_read_takes_no_other_line_away()
    {
        Enter();
        string joined = WireJson.ToText(new SystemMessageSchema { Type = SystemMessageSchema.MessageType.JoinChannel, Parameters = [7L, "Ada", null] });
        foreach (string news in new[] { "{", "null", """{"Type":99}""", joined })
            Chat.OnRecvChatMessage(new() { ChannelId = Chat.LocalChannel, ChatMessageId = news, MessageType = ChatMessageType.SYSTEM, Message = news });
        _game.Until(static () => Community.ChatMessages.Any(static row => row.Type == ChatMessageListItem.MessageType.SYSTEM));
        Assert.Single(Community.ChatMessages, static row => row.Type == ChatMessageListItem.MessageType.SYSTEM);
        Assert.True(Community.ChatMessages.Count > 1);
    }

    [Fact]
    public void News_of_somebody_whose_account_is_gone_keep_the_name()
    {
        Enter();
        long gone = _game.Get(Neighbour().Member.GetProfileAsync).Profile!.User!.UserId;
        _game.Arrange(player => player.Call.FindPlayer(gone)!.Account.Nickname = User.NoName);
        string left = WireJson.ToText(new SystemMessageSchema { Type = SystemMessageSchema.MessageType.ExitChannel, Parameters = [gone, "Ada", "MYSELF"] });
        Chat.OnRecvChatMessage(new() { ChannelId = Chat.LocalChannel, ChatMessageId = left, MessageType = ChatMessageType.SYSTEM, Message = left });
        _game.Until(static () => Community.ChatMessages.Any(static row => row.Type == ChatMessageListItem.MessageType.SYSTEM && row.Body.Contains("Ada", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_second_login_elsewhere_ends_this_one_and_other_notices_do_not()
    {
        _game.Arrive();
        SignedInGame.ShowLayerAbove();
        ChatManager.OnNotice("qv-system.broadcast", """{"NotiType":1}""");
        ChatManager.OnNotice("qv-system.user.session.x", "{");
        Assert.False(GameService.Instance.GamePopupManager.IsOpenPopup(PopupId.CommonMessageSystemOnTop));
        ChatManager.OnNotice("qv-system.user.session.x", """{"NotiType":1}""");
        Assert.True(GameService.Instance.GamePopupManager.IsOpenPopup(PopupId.CommonMessageSystemOnTop));
    }

    private static bool Says(string text)
    {
        var texts = new List<Text>();
        GameService.Instance.PageManager.CurrentPage!.GameObject.GetAllInChildren(texts);
        return texts.Exists(shown => shown.Value == text);
    }

    /// <summary>Somebody else, with a device of their own.</summary>
    private QvClient Neighbour()
    {
        var server = GameService.Instance.CDNConfig.GetServerInfo()!;
        var other = new QvClient(server.Domain, server.Chat, server.Storage, null, LogLevel.WARN);
        _game.Get(() => other.Auth.LoginAsync("neighbour", StoreType.Android, "1.0.0", 0, "{}"));
        _game.Get(() => other.Member.RegisterAsync("Neighbour", 0));
        return other;
    }

    private void Enter()
    {
        _game.Arrive();
        _game.OpenStage();
        _ = Community.InitializeGlobalAsync();
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is CommunityPage { IsOpened: true });
    }
}
