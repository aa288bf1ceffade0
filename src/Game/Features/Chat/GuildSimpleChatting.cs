using Game.Lobby;
using Game.Shell;
using Game.Ui;
using Game.Ui.Rows.Chats;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using LineData = Game.Ui.Rows.Chats.ChatSimpleMessageListItem.ItemData;
using LineType = Game.Ui.Rows.Chats.ChatSimpleMessageListItem.MessageType;

namespace Game.Features.Chat;

/// <summary>The small chat in the guild's rooms, the newest line below. A tap opens the whole of it.</summary>
public sealed class GuildSimpleChatting : ContentViewBase
{
    [Bind] private Button _btnRect;
    [Bind] private ListView _lsLoopChat;
    [Bind] private Text _txtNobody;

    private int _build;

    private static ChatManager Chat => GameService.Instance.ChatManager;

    protected override void OnStarted() => _btnRect.Clicked += OnClick_Chat;

    protected override void OnShown()
    {
        Chat.ActionRefreshMessage += UpdateView;
        _ = Read();
    }

    protected override void OnHidden() => Chat.ActionRefreshMessage -= UpdateView;

    private static LineData ToData(ChatLine line, int index) => new()
    {
        Index = index,
        UserId = line.UserId,
        ChanelId = line.Message.ChannelId ?? "",
        ChatMessageId = line.Message.ChatMessageId ?? "",
        Type = line.IsNews ? LineType.SYSTEM : LineType.TEXT,
        Name = line.Person?.Nickname ?? "",
        Body = line.Text,
        RecieveAt = UIUtils.GetDateTimeByMilliseconds(line.Message.CreatedAt),
        Grade = DataManager.Guild.GetGuildUserGrade(line.UserId),
    };

    private static void OnClick_Chat() => LobbyScene.Run(static lobby => _ = lobby.Enter(ContentBase.OfScene<CommunityContent>().InitializeGuildAsync));

    /// <summary>Without the chat the guild is just as open.</summary>
    private async Task Read()
    {
        // In a showing nobody has signed in.
        if (GameService.Instance.NetworkHandler.Client is null) return;
        try
        {
            await Chat.OnInitializeAsync();
            if (Chat.GuildChannel.Length == 0) await Chat.OnReSubscribeAsync(null);
            if (Chat.GuildChannel.Length > 0) await Chat.LatestChatListAsync(Chat.GuildChannel);
        }
        catch (Exception fault) when (ChatManager.IsOutage(fault) || fault is InvalidOperationException)
        {
            Log.Info($"The guild's chat stays silent: {fault.Message}");
            if (this != null) _txtNobody.GameObject.SetActive(_lsLoopChat.Count == 0);
            return;
        }

        UpdateView();
    }

    private void UpdateView() => _ = Show();

    private async Task Show()
    {
        int build = ++_build;
        if (Chat.GuildChannel.Length == 0) return;
        var lines = await Chat.GetLinesAsync(Chat.GuildChannel);
        if (this == null || build != _build) return;
        LineData[] rows = [.. lines.Where(static line => line.Message.ChatMessageId != ChatLog.Unconfirmed).Select(ToData)];
        _txtNobody.GameObject.SetActive(rows.Length == 0);
        _lsLoopChat.Init<ChatSimpleMessageListItem>(rows.Length, (row, index) => row.UpdateView(rows[index]));
        _lsLoopChat.RefillFromEnd();
    }
}
