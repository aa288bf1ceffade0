namespace QvApiModels.League.Admin;

/// <summary>The league service's answer to an administration tool.</summary>
public sealed class TopHonorLeagueRankWithScoreResponse
{
    public long UserId { get; set; }
    public long Rank { get; set; }
    public long Score { get; set; }
}
