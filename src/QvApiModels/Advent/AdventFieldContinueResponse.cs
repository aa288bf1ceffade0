using QvApiModels.Common;

namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/field/continue.</summary>
public sealed class AdventFieldContinueResponse
{
    public int ContinueCount { get; set; }
    public List<RewardItem>? Consumes { get; set; }
}
