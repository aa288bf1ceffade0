namespace QvApiModels.Common;

/// <summary>An answer that lists what was won apart from what the levels reached by it have brought.</summary>
public interface IClearRewards
{
    List<RewardItem>? ClearAcquires { get; set; }

    List<RewardItem>? LevelUpAcquires { get; set; }

    List<ItemCapacity>? LevelUpItemCapacities { get; set; }

    RewardExp? ExpReward { get; set; }
}
