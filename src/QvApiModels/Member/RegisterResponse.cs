namespace QvApiModels.Member;

/// <summary>The answer to POST /member/register.</summary>
public sealed class RegisterResponse
{
    public User? User { get; set; }
}
