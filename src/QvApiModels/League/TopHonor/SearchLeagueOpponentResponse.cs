/*
 * Returns the opponents found with what the search consumed; Opponents starts as an empty list,
 * while Consumes starts as null.
 */
using QvApiModels.Common;

namespace QvApiModels.League.TopHonor;

/// <summary>The answer to POST /league/top-honor/league/find-opponent.</summary>
public sealed class SearchLeagueOpponentResponse
{
    public List<TopHonorLeagueOpponent>? Opponents { get; set; } = [];
    public List<RewardItem>? Consumes { get; set; }
    public int RenewCount { get; set; }
    public int RewardGroupId { get; set; }
}
