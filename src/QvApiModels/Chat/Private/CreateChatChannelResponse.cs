using QvApiModels.Chat.Enums;

namespace QvApiModels.Chat.Private;

/// <summary>The chat service's answer to another service.</summary>
public sealed class CreateChatChannelResponse
{
    public string? ChannelId { get; set; }
    public ChannelType Type { get; set; }
}
