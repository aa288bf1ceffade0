using QvApiModels.Chat.Enums;

namespace QvApiModels.Chat;

/// <summary>The body of POST /chat/send.</summary>
public sealed class SendChatRequest
{
    [Required] public string? ChannelId { get; set; }
    [Required] public ChatMessageType MessageType { get; set; }
    [Required] public string? Message { get; set; }
}
