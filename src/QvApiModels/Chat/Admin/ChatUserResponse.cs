using QvApiModels.Chat.Enums;

namespace QvApiModels.Chat.Admin;

/// <summary>The chat service's answer to an administration tool.</summary>
public sealed class ChatUserResponse
{
    public long UserId { get; set; }
    public LocalChannelCode? LocalChannelCode { get; set; }
    public int EnteredLocalChannelNumber { get; set; }
    public string? EnteredLocalChannelId { get; set; }
    public List<string>? EnteredGroupChannelIds { get; set; }
    public List<string>? LastMessageChannelIds { get; set; }
    public int? VersionNumber { get; set; }
}
