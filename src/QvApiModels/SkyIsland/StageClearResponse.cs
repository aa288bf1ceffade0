using QvApiModels.Common;

namespace QvApiModels.SkyIsland;

/// <summary>The answer to POST /skyisland/stage/clear.</summary>
public sealed class StageClearResponse : IClearRewards
{
    public int StageId { get; set; }
    public List<int>? ClearedStages { get; set; }

    /// <summary>The server's verdict on the battle.</summary>
    public bool Verified { get; set; }

    public string? TransactionId { get; set; }
    public List<RewardItem>? ClearAcquires { get; set; }

    /// <summary>What a level-up of the player gave, if this reward caused one.</summary>
    public List<RewardItem>? LevelUpAcquires { get; set; }

    public List<ItemCapacity>? LevelUpItemCapacities { get; set; }
    public RewardExp? ExpReward { get; set; }
    public List<CursedHero>? CursedHeroes { get; set; }
}
