using QvApiModels.Common;

namespace QvApiModels.SkyIsland;

/// <summary>The answer to POST /skyisland/stage/continue.</summary>
public sealed class ContinueStageResponse
{
    /// <summary>How often this battle has been continued.</summary>
    public int ContinueCount { get; set; }

    public List<RewardItem>? Consumes { get; set; }
}
