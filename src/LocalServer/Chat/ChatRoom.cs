using System.Text.Json;
using LocalServer.Campaign;
using LocalServer.People;
using QvApiModels.Chat;
using QvApiModels.Chat.Enums;
using QvApiModels.Chat.Private;
using QvApiModels.Json;
using QvMetaTable.Defines;

namespace LocalServer.Chat;

/// <summary>A chat channel during one call. A feature with a channel of its own, such as a guild, lets its members in and out here.</summary>
internal sealed class ChatRoom(Call call, string id)
{
    public const string TopicPrefix = "Chat:";
    private const int MostKept = 200;
    private readonly RoomState _state = call.World<RoomState>(id);

    /// <summary>The oldest first, with all that made-up players have said until now.</summary>
    public IReadOnlyList<Responses.ChatMessage> Messages
    {
        get
        {
            CatchUp(call.NowMs);
            return _state.Messages;
        }
    }

    /// <summary>Too few made-up members to talk.</summary>
    private bool AreFew => _state.Voices.Count < Chatter.MostVoices;

    public static bool IsOpenTo(Player player, string channelId)
    {
        ChatSeat seat = player.State<ChatSeat>();
        return LocalChannel.Find(channelId) != null || seat.Groups.Contains(channelId) || seat.Partners.ContainsKey(channelId);
    }

    /// <summary>Brings what made-up players say to those who are listening. Runs on a timer's thread, where nothing may escape.</summary>
    public static void LetOthersTalk(Realm realm)
    {
        try
        {
            foreach (string topic in realm.Push.Topics.Where(topic => topic.StartsWith(TopicPrefix, StringComparison.Ordinal)))
                realm.Run(call => new ChatRoom(call, topic[TopicPrefix.Length..]).Messages);
        }
        catch (Exception fault)
        {
            realm.Options.LogError($"The chat's small talk failed: {fault}");
        }
    }

    /// <summary>Makes a real or a made-up player a member. Made-up ones talk now and then.</summary>
    public void Enter(long userId)
    {
        if (Crowd.Has(userId))
        {
            if (!_state.Voices.Contains(userId)) _state.Voices.Add(userId);
        }
        else if (call.FindPlayer(userId)?.State<ChatSeat>() is { } seat && !seat.Groups.Contains(id))
        {
            seat.Groups.Add(id);
            _state.Language ??= LocalChannel.Find(seat.LocalChannel)?.Code;
        }
    }

    /// <summary>Somebody comes in at that time, and the others hear of it. What was said before was said without them.</summary>
    public void Join(long userId, long at)
    {
        CatchUp(at);
        if (AreFew) _state.TalkedUntil = Math.Max(_state.TalkedUntil, at);
        Enter(userId);
        Announce(SystemMessageSchema.MessageType.JoinChannel, userId, at: at);
    }

    public void Leave(long userId)
    {
        _state.Voices.Remove(userId);
        if (call.FindPlayer(userId)?.State<ChatSeat>().Groups.Remove(id) == true) call.AfterCommit(() => call.Realm.Push.Silence(userId, TopicPrefix + id));
    }

    /// <summary>A line of the system about a member. The detail is "BAN" or "MYSELF" for who leaves, and the number of blocks for a puzzle.</summary>
    public void Announce(SystemMessageSchema.MessageType what, long userId, object? detail = null, long? at = null)
    {
        var notice = new SystemMessageSchema { Type = what, Parameters = [userId, call.People.Find(userId)?.Nickname, detail] };
        Say(userId, ChatMessageType.SYSTEM, JsonSerializer.Serialize(notice, WireJson.Options), at);
    }

    /// <param name="at">Now, when it is not named.</param>
    public Responses.ChatMessage Say(long userId, ChatMessageType type, string text, long? at = null)
    {
        CatchUp(at ?? call.NowMs);
        return Append(userId, type, text, at ?? call.NowMs);
    }

    public void LearnLanguageOf(Player reader) => _state.Language ??= LocalChannel.Find(reader.State<ChatSeat>().LocalChannel)?.Code;

    /// <summary>Writes down what made-up players have said since somebody last looked.</summary>
    private void CatchUp(long until)
    {
        LocalChannel? local = LocalChannel.Find(id);
        if ((local?.Code ?? _state.Language) is not { } language || (local == null && AreFew)) return;
        Chatter chatter = call.Derived(_ => new Chatter(call.Realm.Options.PackageFolder));
        foreach ((long at, long userId, string text) in chatter.Between(_state.TalkedUntil, until, id, language, local, _state.Voices, Suited))
        {
            Append(userId, ChatMessageType.TEXT, text, at);
            _state.TalkedUntil = at;
        }

        // Who has come as far as the chat. Those with the same face or nearly the same name would be taken for one.
        IEnumerable<long> Suited(IEnumerable<long> people) => people
            .Where(userId => CampaignProgress.Of(call, Crowd.PlaceOf(userId), call.People.Age).HasOpened(ContentsType.Chat)).Select(call.People.Get)
            .DistinctBy(person => person.Account.ThumbnailId).DistinctBy(person => person.Nickname[..2]).Select(person => person.UserId);
    }

    private Responses.ChatMessage Append(long userId, ChatMessageType type, string text, long at)
    {
        var message = new Responses.ChatMessage
        {
            ChannelId = id,
            ChatMessageId = $"{++_state.LastNumber:D12}",
            UserId = userId,
            MessageType = type,
            Message = text,
            CreatedAt = Math.Max(at, _state.Messages.LastOrDefault()?.CreatedAt ?? 0),
        };
        _state.Messages.Add(message);
        if (_state.Messages.Count > MostKept) _state.Messages.RemoveAt(0);
        call.AfterCommit(() => call.Realm.Push.Publish(TopicPrefix + id, message));
        return message;
    }
}
