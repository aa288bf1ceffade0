using System.Text.Json;
using Game.Features.Guilds;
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
    private const float SecondsBetweenTries = 10;

    /// <summary>A server to which the line is back needs a moment until it passes everything on again.</summary>
    private const float SecondsUntilHeard = 1;

    /// <summary>By channel.</summary>
    private readonly Dictionary<string, ChatLog> _logs = [];

    private CommunityContent? _community;
    private DateTime _lastSendTime;
    private DelayedCall? _opening;
    private DelayedCall? _catchingUp;

    /// <summary>Whether the player may speak.</summary>
    public bool CanSend { get; private set; }

    private static float DelaySeconds => Game.MetaTableManager.ConstantRepository.GetFloat(ConstantKeys.ChattingDelayTimeSeconds);

    /// <summary>Who is told first when there is something new.</summary>
    public void SetCommunityContent(CommunityContent content) => _community = content;

    /// <summary>What is known of a channel, the oldest first; of the one that is looked at when none is named.</summary>
    public IReadOnlyList<Responses.ChatMessage> GetLatestChatMessages(string channelId) =>
        LogOf(channelId.Length == 0 ? CurrentChannel : channelId)?.Messages ?? [];

    /// <summary>Reads the last messages of a channel.</summary>
    public async Task LatestChatListAsync(string channel)
    {
        var page = await Client.Chat.LatestMessageListAsync(channel, null, PageLength);
        LogOf(channel)?.CatchUp(page);
    }

    /// <summary>Reads what was said in a channel before a message.</summary>
    public async Task PrevChatListAsync(string channel, string? beforeMessage)
    {
        var page = await Client.Chat.MessageListAsync(channel, beforeMessage, PageLength);
        LogOf(channel)?.Add(page);
    }

    /// <summary>The line was cut: reads what was said meanwhile in the channels that somebody has read.</summary>
    private async Task CatchUp()
    {
        try
        {
            foreach (string channel in _enteredAllChannels.Where(channel => LogOf(channel) is { IsRead: true }).ToArray()) await LatestChatListAsync(channel);
            Refresh();
        }
        catch (Exception fault) when (IsOutage(fault) || fault is InvalidOperationException)
        {
            Log.Info($"The chat could not catch up: {fault.Message}");
            CatchUpIn(SecondsBetweenTries);
        }
    }

    private void CatchUpIn(float seconds)
    {
        _catchingUp?.Cancel();
        _catchingUp = CallLater(seconds, () => _ = CatchUp());
    }

    public void OnRecvChatMessage(Responses.ChatMessage message)
    {
        if (LogOf(message.ChannelId) is not { } log || log.Contains(message)) return;
        log.Add([message]);
        Refresh();
        if (TellsOfOwnEnd(message) && Game.SceneController.LobbyScene != null) _ = ContentBase.OfScene<GuildContent>().LeaveUnlessMember();
    }

    /// <summary>Says something. It is seen at once, and keeps its place if it does not arrive. Returns whether it did.</summary>
    public Task<bool> SendChatMessage(Responses.ChatMessage chatMessage)
    {
        var delivery = new ChatDelivery(chatMessage);
        LogOf(chatMessage.ChannelId)?.Await(delivery);
        return Deliver(delivery);
    }

    /// <summary>Says once more what did not arrive.</summary>
    public async Task SendAgain(Responses.ChatMessage chatMessage)
    {
        if (LogOf(chatMessage.ChannelId)?.DeliveryOf(chatMessage) is { HasFailed: true } delivery) await Deliver(delivery);
    }

    /// <summary>Whether the server refused, could not be reached, or somebody else answered in its place, such as a hotel's network.</summary>
    public static bool IsOutage(Exception fault) => fault is QvSdkException or JsonException;

    /// <summary>Tells the player that the chat did not do what they wanted, and why.</summary>
    /// <param name="mayRefuse">The server may have a good reason, which then stands alone: nothing went wrong.</param>
    public static void TellOf(Exception fault, bool mayRefuse = false)
    {
        Log.Warning($"The chat: {fault.Message}");
        string why = fault switch
        {
            QvApiException refusal => LocalText.GetString(UIUtils.GetErrorCodeString(refusal.ResultCode)),
            QvSdkException { ErrorText: { } text } => text,
            _ => "",
        };
        Game.PopupManager.OpenMessagePopup(mayRefuse && fault is QvApiException ? why : $"{LocalText.GetString("SYS_MSG_CHATTING_ERROR")}\n{why}".TrimEnd());
    }

    private async Task<bool> Deliver(ChatDelivery delivery)
    {
        var sending = delivery.Send(Client);
        Refresh();
        try
        {
            var message = await sending;
            LogOf(delivery.Message.ChannelId)?.Confirm(delivery, message);
            return true;
        }
        catch (Exception fault) when (IsOutage(fault))
        {
            TellOf(fault);
            return false;
        }
        finally
        {
            Refresh();
        }
    }

    public void RemoveAllChatMessage()
    {
        RemoveLocalChatMessage();
        RemoveGuildChatMessage();
        _people.Clear();
    }

    public void RemoveLocalChatMessage() => LogOf(LocalChannel)?.Clear();

    public void RemoveGuildChatMessage() => LogOf(GuildChannel)?.Clear();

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
