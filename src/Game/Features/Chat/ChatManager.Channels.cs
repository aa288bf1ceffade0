using QvApiModels.Chat;
using QvApiModels.Chat.Enums;
using QvApiModels.Json;
using QvSdk;

namespace Game.Features.Chat;

/// <content>The channels: one of the player's language, and that of the guild.</content>
public sealed partial class ChatManager
{
    private List<string> _enteredAllChannels = [];
    private List<string> _listensTo = [];

    /// <summary>The id of the language's channel.</summary>
    public string LocalChannel { get; private set; } = "";

    /// <summary>The id of the guild's channel; empty for who has none.</summary>
    public string GuildChannel { get; private set; } = "";

    /// <summary>The one that the player looks at.</summary>
    public string CurrentChannel { get; private set; } = "";

    /// <summary>The language's channel as the server described it when the player came in.</summary>
    public Responses.LocalChannel ResLocalChannel { get; private set; } = new();

    public IReadOnlyList<string> EnteredAllChannels => _enteredAllChannels;

    public static Task<List<LocalChannelCode>> GetLocalChannelCodesAsync() => Client.Chat.GetLocalChannelCodesAsync();

    public static Task<List<Responses.LocalChannel>> GetLocalChannelsAsync(LocalChannelCode code) => Client.Chat.GetLocalChannelsAsync(code);

    /// <summary>Moves to another channel of a language. Returns 0, or why the server refused it; then the player stays where they are.</summary>
    public async Task<int> OnJoinLocalChannelAsync(LocalChannelCode channelCode, int channelNumber, bool manual)
    {
        try
        {
            await InTurn(async () =>
            {
                ResLocalChannel = await Client.Chat.JoinLocalChannelAsync(channelCode, channelNumber, manual);
                await ReadChannels();
            });
            SetChannel(ResLocalChannel.ChannelId ?? "");
            return 0;
        }
        catch (QvApiException refusal)
        {
            return refusal.ResultCode;
        }
    }

    /// <summary>The player has come into a guild or left one.</summary>
    public void SetGuildChannel()
    {
        var own = Game.DataManager.Guild.GuildAndUser;
        string? wanted = own is { AvailableJoinAt: null } ? own.ChatChannelId : null;
        GuildChannel = _enteredAllChannels.Find(id => id == wanted) ?? "";
    }

    /// <summary>Looks at a channel. Returns whether the player sits in it.</summary>
    public bool SetChannel(string channel)
    {
        if (!_enteredAllChannels.Contains(channel)) return false;
        CurrentChannel = channel;
        return true;
    }

    private async Task ReadChannels()
    {
        var entered = await Client.Chat.EnteredGroupListAsync();
        LocalChannel = entered.LocalChannel ?? "";
        _enteredAllChannels = [.. entered.EnteredGroupChannels ?? []];
        if (LocalChannel.Length > 0 && !_enteredAllChannels.Contains(LocalChannel)) _enteredAllChannels.Add(LocalChannel);
        SetGuildChannel();
        Listen();
        if (_enteredAllChannels.Contains(CurrentChannel)) return;

        // The one that the player looked at is closed to them.
        CurrentChannel = LocalChannel;
        Refresh();
    }

    /// <summary>Listens to the channels that the player sits in, and to no other.</summary>
    private void Listen()
    {
        var line = Notification;
        List<string> topics = _enteredAllChannels.ConvertAll(Notification.ChatTopic);
        line.UnsubscribeTopic([.. _listensTo.Except(topics)]);
        line.SubscribeTopic([.. topics.Except(_listensTo)], (_, json) =>
        {
            if (WireJson.Read<Responses.ChatMessage>(json) is { } message) OnRecvChatMessage(message);
        });
        _listensTo = topics;
    }
}
