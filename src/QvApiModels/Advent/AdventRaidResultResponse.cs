using QvApiModels.Common;

namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/raid/result.</summary>
public sealed class AdventRaidResultResponse : IClearRewards
{
    public bool IsClear { get; set; }
    public List<RewardItem>? ClearAcquires { get; set; }

    /// <summary>What a level-up of the player gave, if this reward caused one.</summary>
    public List<RewardItem>? LevelUpAcquires { get; set; }

    public List<ItemCapacity>? LevelUpItemCapacities { get; set; }
    public RewardExp? ExpReward { get; set; }
    public long RankPoint { get; set; }
    public long TotalPoint { get; set; }
    public long DifficultyPoint { get; set; }
    public long TurnPoint { get; set; }
    public long AttackCountPoint { get; set; }
    public long ComboPoint { get; set; }
    public long RestorePoint { get; set; }
}
