using QvApiModels.Chat.Enums;

namespace QvApiModels.Chat.Private;

/// <summary>Travels in <see cref="ChatChannel"/>.</summary>
public sealed class LastMessage
{
    public string? ChatMessageId { get; set; }
    public ChatMessageType Type { get; set; }
    public long UserId { get; set; }
    public string? Nickname { get; set; }
    public int ThumbnailMetaId { get; set; }
    public string? Message { get; set; }
}
