using QvApiModels.Common;

namespace QvApiModels.Hero;

/// <summary>The answer to POST /hero/first-growth-reward.</summary>
public sealed class HeroFirstGrowthRewardResponse : IClearRewards
{
    public int GrowthScore { get; set; }
    public List<RewardItem>? ClearAcquires { get; set; }

    /// <summary>What a level-up of the player gave, if this reward caused one.</summary>
    public List<RewardItem>? LevelUpAcquires { get; set; }

    public List<ItemCapacity>? LevelUpItemCapacities { get; set; }
    public RewardExp? ExpReward { get; set; }
}
