using QvApiModels.Common;

namespace QvApiModels.Mission.MiniGame;

/// <summary>The answer to POST /mission/minigame/reward/accumulate.</summary>
public sealed class MiniGameAccumulateRewardResponse : IClearRewards
{
    public List<int>? CumulativeRewards { get; set; }
    public List<RewardItem>? ClearAcquires { get; set; }

    /// <summary>What a level-up of the player gave, if this reward caused one.</summary>
    public List<RewardItem>? LevelUpAcquires { get; set; }

    public List<ItemCapacity>? LevelUpItemCapacities { get; set; }
    public RewardExp? ExpReward { get; set; }
}
