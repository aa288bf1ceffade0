namespace QvApiModels.Member;

/// <summary>The body of POST /member/chat/profiles.</summary>
public sealed class ChatProfilesRequest
{
    public List<long>? UserIds { get; set; }
}
