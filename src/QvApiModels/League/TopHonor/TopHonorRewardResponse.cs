using QvApiModels.Common;

namespace QvApiModels.League.TopHonor;

/// <summary>The answer to POST /league/top-honor/reward/.</summary>
public sealed class TopHonorRewardResponse
{
    public List<RewardItem>? Acquires { get; set; }
}
