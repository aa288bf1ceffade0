/*
 * Keeps what the awakening took, what it gave and the new costumes in three lists, each nullable.
 */
using QvApiModels.Common;

namespace QvApiModels.Hero;

/// <summary>The answer to POST /hero/awake.</summary>
public sealed class AwakeResponse
{
    public long SlotId { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
    public List<HeroInventoryCostume>? NewCostumes { get; set; }
}
