namespace QvApiModels.Chat.Admin;

/// <summary>Data of the chat service as an administration tool sees it.</summary>
public sealed class ChatListRequest
{
    public string? ChannelId { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }
}
