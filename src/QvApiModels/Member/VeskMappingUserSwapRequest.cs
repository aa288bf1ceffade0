namespace QvApiModels.Member;

/// <summary>The body of POST /member/vesk/user/swap.</summary>
public class VeskMappingUserSwapRequest
{
    public string? VeskAccessToken { get; set; }
    public ConflictVeskMember? ConflictVeskMember { get; set; }
}
