using Game.Services;
using Game.Services.Texts;
using Game.Ui;
using QvApiModels.Chat;
using QvEngine;
using QvEngine.Routines;
using QvMetaTable.Defines;
using QvSdk;

namespace Game.Features.Chat;

/// <content>What is said. One may speak again after a while.</content>
public sealed partial class ChatManager
{
    private const int PageLength = 20;

    private readonly ChatLog _local = new();
    private readonly ChatLog _guild = new();

    private CommunityContent? _community;
    private DateTime _lastSendTime;
    private DelayedCall? _opening;

    /// <summary>Whether the player may speak.</summary>
    public bool CanSend { get; private set; }

    private static float DelaySeconds => Game.MetaTableManager.ConstantRepository.GetFloat(ConstantKeys.ChattingDelayTimeSeconds);

    /// <summary>Who is told first when there is something new.</summary>
    public void SetCommunityContent(CommunityContent content) => _community = content;

    /// <summary>What is known of a channel, the oldest first; of the one that is looked at when none is named.</summary>
    public IReadOnlyList<Responses.ChatMessage> GetLatestChatMessages(string channelId) =>
        LogOf(channelId.Length == 0 ? CurrentChannel : channelId)?.Messages ?? [];

    /// <summary>Reads the last messages of a channel anew.</summary>
    public async Task LatestChatListAsync(string channel)
    {
        var page = await Client.Chat.LatestMessageListAsync(channel, null, PageLength);
        LogOf(channel)?.Replace(page);
    }

    /// <summary>Reads what was said in a channel before a message.</summary>
    public async Task PrevChatListAsync(string channel, string? beforeMessage)
    {
        var page = await Client.Chat.MessageListAsync(channel, beforeMessage, PageLength);
        LogOf(channel)?.Add(page);
    }

    /// <summary>The line was cut: reads what was said meanwhile in the channels that somebody has read.</summary>
    public async Task CatchUp()
    {
        try
        {
            foreach (string channel in _enteredAllChannels.Where(channel => LogOf(channel) is { Messages.Count: > 0 }).ToArray()) await LatestChatListAsync(channel);
            Refresh();
        }
        catch (Exception fault) when (fault is QvSdkException or InvalidOperationException)
        {
            Log.Info($"The chat could not catch up: {fault.Message}");
        }
    }

    public void OnRecvChatMessage(Responses.ChatMessage message)
    {
        if (LogOf(message.ChannelId) is not { } log || log.Contains(message)) return;
        log.Add([message]);
        Refresh();
    }

    /// <summary>Says something. It is seen at once, and taken back if the server does not pass it on. Returns whether it did.</summary>
    public async Task<bool> SendChatMessage(Responses.ChatMessage chatMessage)
    {
        LogOf(chatMessage.ChannelId)?.AddUnconfirmed(chatMessage);
        Refresh();
        try
        {
            OnRecvChatMessage(await Client.Chat.SendAsync(chatMessage.ChannelId, chatMessage.MessageType, chatMessage.Message));
            return true;
        }
        catch (QvSdkException fault)
        {
            string why = fault is QvApiException refusal ? UIUtils.GetErrorCodeString(refusal.ResultCode) : fault.ErrorText ?? "";
            Game.PopupManager.OpenMessagePopup($"{LocalText.GetString("SYS_MSG_CHATTING_ERROR")}\n{why}".TrimEnd());
            LogOf(chatMessage.ChannelId)?.RemoveUnconfirmed();
            Refresh();
            return false;
        }
    }

    public void RemoveAllChatMessage()
    {
        RemoveLocalChatMessage();
        RemoveGuildChatMessage();
    }

    public void RemoveLocalChatMessage() => _local.Clear();

    public void RemoveGuildChatMessage() => _guild.Clear();

    /// <summary>The player has spoken, and lets others speak for a while.</summary>
    public void SetLastSendInfo()
    {
        _lastSendTime = Util.GetCurrentDateTime();
        CanSend = false;
        _opening?.Cancel();
        _opening = CallLater(DelaySeconds, EnableSend);
    }

    public void EnableSend() => CanSend = true;

    /// <summary>How many seconds until the player may speak again.</summary>
    public float GetNextSendRestTime() =>
        CanSend ? 0 : Math.Max(0, (float)(_lastSendTime.AddSeconds(DelaySeconds) - Util.GetCurrentDateTime()).TotalSeconds);
}
