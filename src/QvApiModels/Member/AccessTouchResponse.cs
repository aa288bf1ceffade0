namespace QvApiModels.Member;

/// <summary>The answer to POST /member/access/touch.</summary>
public sealed class AccessTouchResponse
{
    public int FirstCAccessDayCount { get; set; }
}
