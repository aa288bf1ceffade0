/*
 * Nests one season's ranking outcome in a single object, the only data its request adds to the
 * base message.
 */
namespace QvApiModels.Logs.Mq.ChallengeTower;

/// <summary>Travels in <see cref="ChallengeTowerSeasonRankResultLogRequest"/>.</summary>
public sealed class ChallengeTowerSeasonRankResultExtra
{
    public long Season { get; set; }
    public long Ranking { get; set; }
    public float PercentileRank { get; set; }
    public List<int>? RewardIds { get; set; }
}
