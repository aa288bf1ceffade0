using QvApiModels.Chat.Enums;

namespace QvApiModels.Chat.Private;

/// <summary>Sent to the chat service by another service.</summary>
public sealed class CreateChannelRequest
{
    public ChannelType ChannelType { get; set; }
    public long FirstUserId { get; set; }
}
