using QvApiModels.Common;

namespace QvApiModels.Hero;

/// <summary>The answer to GET /hero/fate/get-reward.</summary>
public sealed class FateRewardResponse
{
    public FateInfo? FateData { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
