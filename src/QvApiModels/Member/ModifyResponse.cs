namespace QvApiModels.Member;

/// <summary>The answer to POST /member/modify.</summary>
public sealed class ModifyResponse
{
    public User? User { get; set; }
}
