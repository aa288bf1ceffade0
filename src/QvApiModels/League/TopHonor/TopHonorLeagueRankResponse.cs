/*
 * Sends the ranking rows, with UserRank as a row of the same type outside the list; it may be
 * null.
 */
namespace QvApiModels.League.TopHonor;

/// <summary>The answer to GET /league/top-honor/league/ranking.</summary>
public sealed class TopHonorLeagueRankResponse
{
    public TopHonorRankingList? UserRank { get; set; }
    public List<TopHonorRankingList>? RankingList { get; set; } = [];
    public int RewardGroupId { get; set; }
}
