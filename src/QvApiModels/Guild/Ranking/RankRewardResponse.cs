using QvApiModels.Common;

namespace QvApiModels.Guild.Ranking;

/// <summary>The answer to POST /guild/rank/reward.</summary>
public sealed class RankRewardResponse
{
    public List<RewardItem>? RewardItems { get; set; }
}
