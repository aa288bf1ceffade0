using QvApiModels.Common;

namespace QvApiModels.ChallengeTower;

/// <summary>The answer to POST /challenge-tower/stage/continue.</summary>
public sealed class ContinueStageResponse
{
    /// <summary>How often this battle has been continued.</summary>
    public int ContinueCount { get; set; }

    public List<RewardItem>? Consumes { get; set; }
}
