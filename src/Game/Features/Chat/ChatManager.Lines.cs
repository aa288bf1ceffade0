using System.Text.Json;
using Game.Ui;
using QvApiModels.Chat;
using QvApiModels.Chat.Enums;
using QvApiModels.Chat.Private;
using QvApiModels.Json;
using QvApiModels.Member;
using QvEngine;

namespace Game.Features.Chat;

/// <content>The messages as they are read.</content>
public sealed partial class ChatManager
{
    /// <summary>Who speaks in the channels that were read; null for who is unknown.</summary>
    private readonly Dictionary<long, ChatProfile?> _people = [];

    /// <summary>
    /// What the player reads in a channel, the oldest first. News that this version does not know and people who are blocked are left out; news
    /// about them is not.
    /// </summary>
    public async Task<IReadOnlyList<ChatLine>> GetLinesAsync(string channelId)
    {
        var log = LogOf(channelId);
        var lines = (log?.Messages ?? []).Select(message => ToLine(message, log?.DeliveryOf(message) is { HasFailed: true }))
            .OfType<ChatLine>().Where(line => line.IsNews || !ContainsBlackList(line.UserId)).ToList();
        await MeetPeople(lines);
        return lines.ConvertAll(line =>
        {
            var person = _people.GetValueOrDefault(line.UserId);
            return line with { Person = person, Text = line.IsNews ? ToSentence(line.Message, person?.Nickname) : line.Text };
        });
    }

    /// <summary>Asks who they are, but for those who are known. Without that the messages can still be read.</summary>
    private async Task MeetPeople(List<ChatLine> lines)
    {
        var strangers = lines.Select(static line => line.UserId).Where(id => !_people.ContainsKey(id)).Distinct().ToList();
        try
        {
            var found = await GetChatProfilesAsync(strangers);
            foreach (long id in strangers) _people[id] = found.FirstOrDefault(person => person.UserId == id);
        }
        catch (Exception fault) when (IsOutage(fault))
        {
            Log.Info($"The chat does not know who speaks: {fault.Message}");
        }
    }

    private static ChatLine? ToLine(Responses.ChatMessage message, bool hasFailed)
    {
        if (message.MessageType != ChatMessageType.SYSTEM) return new ChatLine(message, message.UserId, null, message.Message ?? "", false, hasFailed);
        string text = ToSentence(message, null);
        if (text.Length == 0) return null;
        return new ChatLine(message, UserOf(ReadNews(message)) ?? message.UserId, null, text, true, false);
    }

    /// <summary>In the words of the player's language, with the name that somebody has now, or had then if they have none any more.</summary>
    private static string ToSentence(Responses.ChatMessage message, string? nickname)
    {
        if (ReadNews(message) is not { } news) return "";
        string? name = nickname is null or User.NoName && news.Parameters is [_, { } then, ..] ? then.ToString() : nickname;
        return UIUtils.ParseSystemChatMsg(name ?? "", news);
    }

    /// <summary>Whether the player's guild says that they are no member any more.</summary>
    private bool TellsOfOwnEnd(Responses.ChatMessage message) => message.MessageType == ChatMessageType.SYSTEM && message.ChannelId == GuildChannel
        && ReadNews(message) is { Type: SystemMessageSchema.MessageType.ExitChannel } news && UserOf(news) == Game.DataManager.User.UserId;

    private static SystemMessageSchema? ReadNews(Responses.ChatMessage message)
    {
        try
        {
            return WireJson.Read<SystemMessageSchema>(message.Message ?? "");
        }
        catch (JsonException)
        {
            // One line that cannot be read must not take the others away.
            return null;
        }
    }

    private static long? UserOf(SystemMessageSchema? news) => news?.Parameters is [{ } first, ..] && long.TryParse(first.ToString(), out long id) ? id : null;
}
