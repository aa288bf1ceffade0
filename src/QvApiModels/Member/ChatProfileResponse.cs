namespace QvApiModels.Member;

/// <summary>The answer to GET /member/chat/profile.</summary>
public sealed class ChatProfileResponse
{
    public ChatProfile? ChatProfile { get; set; }
}
