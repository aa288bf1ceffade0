using QvApiModels.Chat;

namespace Game.Features.Chat;

/// <summary>What was said in a channel, as far as it was read: the oldest first, and nothing twice.</summary>
public sealed class ChatLog
{
    /// <summary>The id of what the player has just said, until the server confirms it.</summary>
    public const string Unconfirmed = "local-temp-msg";

    public IReadOnlyList<Responses.ChatMessage> Messages { get; private set; } = [];

    public bool Contains(Responses.ChatMessage message) => Messages.Any(known => known.ChatMessageId == message.ChatMessageId);

    /// <summary>Adds in any order. The player's own word gives way to what comes from the server.</summary>
    public void Add(IEnumerable<Responses.ChatMessage> messages) =>
        Messages = [.. Confirmed.Concat(messages).OrderBy(static message => message.CreatedAt).DistinctBy(static message => message.ChatMessageId)];

    /// <summary>Forgets all that was read before.</summary>
    public void Replace(IEnumerable<Responses.ChatMessage> messages)
    {
        Clear();
        Add(messages);
    }

    /// <summary>Shows at once what is still on its way.</summary>
    public void AddUnconfirmed(Responses.ChatMessage message) => Messages = [.. Confirmed, message];

    public void RemoveUnconfirmed() => Messages = [.. Confirmed];

    public void Clear() => Messages = [];

    private IEnumerable<Responses.ChatMessage> Confirmed => Messages.Where(static message => message.ChatMessageId != Unconfirmed);
}
