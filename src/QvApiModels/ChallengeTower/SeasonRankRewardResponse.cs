using QvApiModels.Common;

namespace QvApiModels.ChallengeTower;

/// <summary>The answer to POST /challenge-tower/stage/ranks/season-reward.</summary>
public sealed class SeasonRankRewardResponse
{
    public string? TransactionId { get; set; }
    public int MyRanking { get; set; }

    /// <summary>The player's place as a percentage of all who took part.</summary>
    public float MyPercentileRank { get; set; }

    public List<RewardItem>? Acquires { get; set; }
}
