using Game.Features.Guilds;
using Game.Services;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Rows.Chats;
using QvApiModels.Chat;
using QvApiModels.Chat.Enums;
using QvEngine;
using ChannelData = Game.Ui.Rows.Chats.ChatChannelListItem.ChatChanelListItemData;
using ChannelType = Game.Ui.Rows.Chats.ChatChannelListItem.ChanelType;
using MessageData = Game.Ui.Rows.Chats.ChatMessageListItem.ChatMessageListItemData;
using MessageType = Game.Ui.Rows.Chats.ChatMessageListItem.MessageType;

namespace Game.Features.Chat;

/// <summary>What the player reads in the chat. One enters it as a place of the lobby, or from the guild.</summary>
public sealed class CommunityContent : ContentBase
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5), Silence = TimeSpan.FromMinutes(5);

    private CommunityPage? _view;
    private int _build;

    public string CurrentChannelId => ChatManager.CurrentChannel;

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<MessageData> ChatMessages { get; private set; } = [];

    public IReadOnlyList<ChannelData> ChatChannels { get; private set; } = [];

    /// <summary>Whether the chat stands here as a place of the lobby.</summary>
    public bool IsLobby { get; private set; } = true;

    /// <summary>Whether the player looks at the channel of a language, which can be changed.</summary>
    public bool IsLocalChannel => CurrentChannelId == ChatManager.LocalChannel;

    private bool IsSeen => _view != null && _view.IsActiveAndEnabled;

    /// <summary>Opens the chat of the player's language, as a place of the lobby.</summary>
    public Task InitializeGlobalAsync() => Open(true, static chat => chat.LocalChannel);

    /// <summary>Opens the guild's chat.</summary>
    public Task InitializeGuildAsync() => Open(false, static chat => chat.GuildChannel);

    /// <summary>Switches to another channel.</summary>
    public void SelectChanel(int index)
    {
        string id = ChatChannels[index].ChannelId;
        if (id != CurrentChannelId)
        {
            if (!ChatManager.SetChannel(id))
            {
                ToastManager.ShowSystemMsgStringId("Sys_Msg_Development");
                return;
            }

            _ = RefreshMessages();
        }

        if (_view != null) _view.CloseChannels();
    }

    /// <summary>There is something new: builds the rows again, and shows them if somebody looks.</summary>
    public async Task RefreshMessages()
    {
        if (!IsSeen) return;
        if (await SetData() && IsSeen) _view!.UpdateView();
    }

    /// <summary>Reads what was said before. The view stays where it is.</summary>
    public async Task UpdatePrevChatMessagesAsync()
    {
        string channel = CurrentChannelId;
        if (ChatMessages is not [var first, ..]) return;
        try
        {
            await ChatManager.PrevChatListAsync(channel, first.ChatMessageId);
        }
        catch (Exception fault) when (ChatManager.IsOutage(fault))
        {
            ChatManager.TellOf(fault);
            return;
        }

        if (channel != CurrentChannelId || !await SetData() || !IsSeen) return;
        int place = ChatMessages.ToList().FindIndex(row => row.ChatMessageId == first.ChatMessageId);
        if (place > 0) _view!.InsertUpdateChatMessageView(place - 1);
    }

    /// <summary>Says something in the channel that is looked at. Returns whether it was passed on; nothing is while others have the word.</summary>
    public async Task<bool> SendChatMessages(string message)
    {
        if (!ChatManager.CanSend) return false;
        var sending = ChatManager.SendChatMessage(new Responses.ChatMessage
        {
            UserId = DataManager.User.UserId,
            ChannelId = CurrentChannelId,
            ChatMessageId = ChatLog.Unconfirmed,
            Message = message,
            MessageType = ChatMessageType.TEXT,
            CreatedAt = Util.GetCurrentTimeStampMilliseconds(),
        });
        ChatManager.SetLastSendInfo();
        return await sending;
    }

    /// <summary>Whether nobody had spoken for a while when this was said.</summary>
    public bool IsOverTimeByLastMessage(int index) =>
        index > 0 && ChatMessages[index].RecieveAt is var time && ChatMessages[index - 1].RecieveAt is var before && time.Date == before.Date && time - before > Silence;

    /// <summary>What stands over the messages.</summary>
    public string GetChannelName() => ChatChannels.FirstOrDefault(channel => channel.ChannelId == CurrentChannelId)?.Name ?? "";

    /// <summary>What was said last in a channel.</summary>
    public async Task<string> GetLastMessage(string channelId) => await ChatManager.GetLinesAsync(channelId) is [.., var last] ? last.Text : "";

    /// <summary>Moves to another channel of a language, and shows it where the chat stands. Returns 0, or why the server refused it.</summary>
    public async Task<int> OnJoinGlobalLocalChannelAsync(LocalChannelCode code, int channelNumber)
    {
        int result = await ChatManager.OnJoinLocalChannelAsync(code, channelNumber, true);
        if (result == 0) await Open(IsLobby, static chat => chat.LocalChannel);
        return result;
    }

    public void OpenLanguageChannelListPopup() => PopupManager.OpenPopup(PopupId.ChatChannellist, popup =>
    {
        popup.OnInitialize(this);
        _ = ((LanguageChannelListPopup)popup).StartContent(ChatManager.ResLocalChannel.LocalChannelCode);
    });

    /// <summary>The player looks at the game again: what was said meanwhile may have been missed.</summary>
    protected override void OnFocusChanged(bool hasFocus)
    {
        if (hasFocus && IsSeen) _ = ReadAgain();
    }

    internal void SetRows(IReadOnlyList<ChannelData> channels, IReadOnlyList<MessageData> messages) => (ChatChannels, ChatMessages) = (channels, messages);

    private async Task Open(bool isLobby, Func<ChatManager, string> choose)
    {
        // When this fails the player is asked for another try, and needs their hands for it.
        await DataManager.Guild.GetGuildAsync();
        if (IsGone) return;
        var wait = NetworkHandler.BeginWait();
        try
        {
            await ChatManager.OnInitializeAsync().WaitAsync(Patience);
            if (IsGone) return;
            if (ChatManager.GuildChannel.Length > 0 && !DataManager.Guild.IsInGuildState())
            {
                // They were sent away, and the guild's channel is closed to them.
                GuildContent.LeadOut();
                await ChatManager.OnReSubscribeAsync(null);
                if (!isLobby) return;
            }

            ChatManager.SetCommunityContent(this);
            ChatManager.SetChannel(choose(ChatManager));
            foreach (string channel in ChatManager.EnteredAllChannels) await ChatManager.LatestChatListAsync(channel);
            if (!await SetData()) return;
        }
        catch (TimeoutException)
        {
            PopupManager.OpenMessagePopup(LocalText.GetSystemString("SYS_MSG_NETWORK_UNSTABLE"));
            return;
        }
        catch (Exception fault) when (ChatManager.IsOutage(fault))
        {
            ChatManager.TellOf(fault);
            return;
        }
        finally
        {
            wait.Dispose();
        }

        if (!IsGone) Open(isLobby);
    }

    /// <summary>Opens with what was read already.</summary>
    internal void Open(bool isLobby)
    {
        IsLobby = isLobby;
        if (IsSeen)
        {
            // From another channel, while the page is open.
            _view!.UpdateView();
            return;
        }

        PageManager.OpenPage(PageId.Community, page =>
        {
            _view = (CommunityPage)page;
            _view.OnInitialize(this);
        });
    }

    private async Task ReadAgain()
    {
        try
        {
            await ChatManager.LatestChatListAsync(CurrentChannelId);
            await RefreshMessages();
        }
        catch (Exception fault) when (ChatManager.IsOutage(fault))
        {
            Log.Info($"The chat could not be read again: {fault.Message}");
        }
    }

    /// <summary>Builds all rows. Returns false if somebody began after this and will show more, or nobody is there any more.</summary>
    private async Task<bool> SetData()
    {
        int build = ++_build;
        var lines = await ChatManager.GetLinesAsync(CurrentChannelId);
        if (IsGone || build != _build) return false;
        SetRows([.. GetChannels()], [.. lines.Select(ToRow)]);
        return true;
    }

    private IEnumerable<ChannelData> GetChannels()
    {
        var local = ChatManager.ResLocalChannel;
        yield return new()
        {
            Index = 0,
            Type = ChannelType.CHANEL,
            ChannelId = ChatManager.LocalChannel,
            Name = $"{UIUtils.GetLocalChannelCodeString(local.LocalChannelCode)}/{local.ChannelNumber + 1:D3}",
        };
        if (ChatManager.GuildChannel.Length > 0)
            yield return new() { Index = 1, Type = ChannelType.GUILD, ChannelId = ChatManager.GuildChannel, Name = DataManager.Guild.GuildAndUser?.GuildName ?? "" };
    }

    private MessageData ToRow(ChatLine line, int index) => new()
    {
        Index = index,
        UserId = line.UserId,
        ChanelId = line.Message.ChannelId ?? "",
        ChatMessageId = line.Message.ChatMessageId ?? "",
        // Emojis come from the left, whoever sends them.
        Type = line.IsNews ? MessageType.SYSTEM
            : line.UserId == DataManager.User.UserId && line.Message.MessageType == ChatMessageType.TEXT ? MessageType.RIGHT : MessageType.LEFT,
        Name = line.Person?.Nickname ?? "",
        Grade = line.Message.ChannelId == ChatManager.GuildChannel ? ChatMessageSpoken.GetGuildGrade(line.UserId) : "",
        Insignia = line.Person?.Insignia,
        Body = line.Text,
        RecieveAt = UIUtils.GetDateTimeByMilliseconds(line.Message.CreatedAt),
        SendAgain = line.HasFailed ? () => _ = ChatManager.SendAgain(line.Message) : null,
    };
}
