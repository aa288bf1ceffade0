using QvApiModels.Chat.Enums;

namespace QvApiModels.Chat.Admin;

/// <summary>Travels in <see cref="ChatListResponse"/>.</summary>
public sealed class AdminChatMessage
{
    public long UserId { get; set; }
    public ChatMessageType MessageType { get; set; }
    public string? Message { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
}
