namespace QvApiModels.Chat.Admin;

/// <summary>Sent to the chat service by an administration tool.</summary>
public sealed class AddGroupChannelIdRequest
{
    public long UserId { get; set; }
    public string? ChannelId { get; set; }
}
