namespace QvApiModels.Member;

/// <summary>The answer to GET /member/vesk/{0}/user.</summary>
public sealed class UserResponse
{
    public User? User { get; set; }
}
