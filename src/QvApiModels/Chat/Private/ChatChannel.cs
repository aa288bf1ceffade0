using QvApiModels.Chat.Enums;

namespace QvApiModels.Chat.Private;

/// <summary>Data of the chat service as another service sees it.</summary>
public sealed class ChatChannel
{
    public string? ChannelId { get; set; }
    public ChannelType Type { get; set; }
    public LastMessage? LastMessage { get; set; }
    public DateTimeOffset? LastMessageAt { get; set; }
    public List<long>? UserIds { get; set; }
    public int ApproximateUserCount { get; set; }
    public string? ChannelNoticeMessage { get; set; }
}
