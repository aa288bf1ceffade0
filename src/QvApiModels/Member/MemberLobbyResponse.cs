namespace QvApiModels.Member;

/// <summary>The answer to GET /member/lobby/.</summary>
public sealed class MemberLobbyResponse
{
    public Profile? Profile { get; set; }
}
