using QvApiModels.Common;

namespace QvApiModels.Campaign;

/// <summary>The answer to POST /campaign/stage/continue.</summary>
public sealed class ContinueStageResponse
{
    /// <summary>How often this battle has been continued.</summary>
    public int ContinueCount { get; set; }

    public List<RewardItem>? Consumes { get; set; }
}
