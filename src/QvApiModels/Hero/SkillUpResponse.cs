/*
 * Gives all of a hero's skill levels before and after, with the items spent and gained.
 */
using QvApiModels.Common;

namespace QvApiModels.Hero;

/// <summary>The answer to POST /hero/skill-up.</summary>
public sealed class SkillUpResponse
{
    public long SlotId { get; set; }
    /// <summary>
    /// Compare the two arrays index by index: with the order of HeroInventoryUnit.SkillLevels, [3,
    /// 1] becoming [4, 1] means the active skill rose by one.
    /// </summary>
    public int[]? OriginalSkillLevels { get; set; }
    public int[]? NewSkillLevels { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
