using QvApiModels.Common;

namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/field/result.</summary>
public sealed class AdventFieldResultResponse : IClearRewards
{
    public bool IsClear { get; set; }
    public List<RewardItem>? ClearAcquires { get; set; }

    /// <summary>What a level-up of the player gave, if this reward caused one.</summary>
    public List<RewardItem>? LevelUpAcquires { get; set; }

    public List<ItemCapacity>? LevelUpItemCapacities { get; set; }
    public RewardExp? ExpReward { get; set; }
}
