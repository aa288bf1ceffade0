using QvApiModels.Common;

namespace LocalServer.Inventory;

/// <summary>What a grant came to, in the forms that answers want.</summary>
internal sealed class Receipt
{
    public List<RewardItem> Acquires { get; } = [];

    /// <summary>The rewards of the levels that the experience brought.</summary>
    public List<RewardItem> LevelUpAcquires { get; } = [];

    public List<ItemCapacity> LevelUpItemCapacities { get; } = [];

    /// <summary>Without experience, both levels are the same.</summary>
    public required RewardExp ExpReward { get; init; }

    /// <summary>For an answer that has one list only: the client must hear of the level's rewards too.</summary>
    public List<RewardItem> All => [.. Acquires, .. LevelUpAcquires];

    /// <summary>Fills an answer that has all the lists.</summary>
    public TAnswer Into<TAnswer>(TAnswer answer) where TAnswer : IClearRewards
    {
        answer.ClearAcquires = Acquires;
        answer.LevelUpAcquires = LevelUpAcquires;
        answer.LevelUpItemCapacities = LevelUpItemCapacities;
        answer.ExpReward = ExpReward;
        return answer;
    }
}
