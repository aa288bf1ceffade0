using QvApiModels.Common;

namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/rank/reward.</summary>
public sealed class AdventSeasonRewardResponse : IClearRewards
{
    public int AdventPointRewardId { get; set; }
    public List<RewardItem>? ClearAcquires { get; set; }

    /// <summary>What a level-up of the player gave, if this reward caused one.</summary>
    public List<RewardItem>? LevelUpAcquires { get; set; }

    public List<ItemCapacity>? LevelUpItemCapacities { get; set; }
    public RewardExp? ExpReward { get; set; }
    public bool SeasonReward { get; set; }
}
