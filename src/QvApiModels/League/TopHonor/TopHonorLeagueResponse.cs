/*
 * Shows a point total and a rank out of TotalUser, with the opponents on offer; Opponents starts
 * empty, not null.
 */
namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/league.</summary>
public sealed class TopHonorLeagueResponse
{
    public long Point { get; set; }
    public long Rank { get; set; }
    public long TotalUser { get; set; }
    public List<TopHonorLeagueOpponent>? Opponents { get; set; } = [];
    public int RenewCount { get; set; }
    public int RewardGroupId { get; set; }
}
