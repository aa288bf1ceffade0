/*
 * Gives a hero's promote count before and after, so the number of promotions is their difference,
 * with the items spent and gained.
 */
using QvApiModels.Common;

namespace QvApiModels.Hero;

/// <summary>The answer to POST /hero/promote.</summary>
public sealed class PromoteResponse
{
    public long SlotId { get; set; }
    public int OriginalPromoteCount { get; set; }
    public int NewPromoteCount { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
