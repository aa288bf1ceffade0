namespace QvApiModels.Chat.Admin;

/// <summary>The chat service's answer to an administration tool.</summary>
public sealed class ChatListResponse
{
    public List<AdminChatMessage>? ChatMessages { get; set; }
}
