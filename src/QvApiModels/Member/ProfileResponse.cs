namespace QvApiModels.Member;

/// <summary>The answer to GET /member/profile and GET /member/{0}/profile.</summary>
public sealed class ProfileResponse
{
    public Profile? Profile { get; set; }
}
