using QvApiModels.Common;

namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/field/continue.</summary>
public sealed class AdventFieldContinueResponse
{
    /// <summary>How often this battle has been continued.</summary>
    public int ContinueCount { get; set; }

    public List<RewardItem>? Consumes { get; set; }
}
