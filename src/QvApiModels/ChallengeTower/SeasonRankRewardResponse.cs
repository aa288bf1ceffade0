using QvApiModels.Common;

namespace QvApiModels.ChallengeTower;

/// <summary>The answer to POST /challenge-tower/stage/ranks/season-reward.</summary>
public sealed class SeasonRankRewardResponse
{
    public string? TransactionId { get; set; }
    public int MyRanking { get; set; }
    public float MyPercentileRank { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
