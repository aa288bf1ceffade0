using QvApiModels.Chat;

namespace Game.Features.Chat;

/// <summary>What was said in a channel, as far as it was read: the oldest first, and nothing twice.</summary>
public sealed class ChatLog
{
    /// <summary>The id of what the player has said, until the server confirms it.</summary>
    public const string Unconfirmed = "local-temp-msg";

    /// <summary>In milliseconds, how far the player's clock may be ahead of the server's.</summary>
    private const long ClockError = 3000;

    private readonly List<ChatDelivery> _deliveries = [];
    private IReadOnlyList<Responses.ChatMessage> _heard = [];

    public IReadOnlyList<Responses.ChatMessage> Messages { get; private set; } = [];

    /// <summary>Whether the server has said anything yet.</summary>
    public bool IsRead => _heard.Count > 0;

    public bool Contains(Responses.ChatMessage message) => _heard.Any(known => known.ChatMessageId == message.ChatMessageId);

    /// <summary>Adds in any order.</summary>
    public void Add(IReadOnlyList<Responses.ChatMessage> messages)
    {
        // When the answer to the player's word was lost, the word itself still comes. What was said twice comes twice.
        foreach (var message in messages.Where(message => !Contains(message)).OrderBy(static message => message.CreatedAt))
        {
            int said = _deliveries.FindIndex(own =>
                message.UserId == own.Message.UserId && message.Message == own.Message.Message && message.CreatedAt >= own.Message.CreatedAt - ClockError);
            if (said >= 0) _deliveries.RemoveAt(said);
        }

        // Lists of the server begin with the newest; of the same moment, only the ids tell what was said first.
        _heard =
        [
            .. _heard.Concat(messages).OrderBy(static message => message.CreatedAt).ThenBy(static message => message.ChatMessageId, StringComparer.Ordinal)
                .DistinctBy(static message => message.ChatMessageId),
        ];
        Compose();
    }

    /// <summary>Adds the latest messages. If some are missing in between, what was read before is forgotten, and can be read again from here on.</summary>
    public void CatchUp(IReadOnlyList<Responses.ChatMessage> latest)
    {
        if (!latest.Any(Contains)) _heard = [];
        Add(latest);
    }

    /// <summary>Shows at once what is still on its way.</summary>
    public void Await(ChatDelivery delivery)
    {
        _deliveries.Add(delivery);
        Compose();
    }

    /// <summary>What the server has made of the player's word takes its place.</summary>
    public void Confirm(ChatDelivery delivery, Responses.ChatMessage message)
    {
        _deliveries.Remove(delivery);

        // Known already, it confirms no other word.
        _heard = [.. _heard, message];
        Add([message]);
    }

    /// <summary>What became of a message that the player has said. Null once the server has it.</summary>
    public ChatDelivery? DeliveryOf(Responses.ChatMessage message) => _deliveries.Find(own => own.Message == message);

    /// <summary>Forgets all but what nobody has heard yet.</summary>
    public void Clear()
    {
        _heard = [];
        Compose();
    }

    private void Compose() => Messages = _deliveries.Count == 0
        ? _heard
        : [.. _heard.Concat(_deliveries.Select(static own => own.Message)).OrderBy(static message => message.CreatedAt)];
}
