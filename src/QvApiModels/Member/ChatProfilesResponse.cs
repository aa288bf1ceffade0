namespace QvApiModels.Member;

/// <summary>The answer to POST /member/chat/profiles.</summary>
public sealed class ChatProfilesResponse
{
    public List<ChatProfile>? ChatProfiles { get; set; }
}
