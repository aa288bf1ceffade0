using QvApiModels.Common;

namespace QvApiModels.ChallengeTower;

/// <summary>The answer to POST /challenge-tower/stage/clear.</summary>
public sealed class StageClearResponse : IClearRewards
{
    public int StageId { get; set; }
    public Stage? CurrentClearedStage { get; set; }

    /// <summary>The server's verdict on the battle.</summary>
    public bool Verified { get; set; }

    public string? TransactionId { get; set; }
    public List<RewardItem>? ClearAcquires { get; set; }

    /// <summary>What a level-up of the player gave, if this reward caused one.</summary>
    public List<RewardItem>? LevelUpAcquires { get; set; }

    public List<ItemCapacity>? LevelUpItemCapacities { get; set; }
    public RewardExp? ExpReward { get; set; }
}
