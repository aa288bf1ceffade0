using QvApiModels.Chat.Enums;

namespace QvApiModels.Chat;

/// <summary>The body of POST /chat/send-to-user.</summary>
public sealed class SendChatToUserRequest
{
    [Required] public long UserId { get; set; }
    [Required] public ChatMessageType MessageType { get; set; }
    [Required] public string? Message { get; set; }
}
