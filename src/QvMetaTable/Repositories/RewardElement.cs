using QvMetaTable.Defines;

namespace QvMetaTable.Repositories;

/// <summary>One entry of a reward.</summary>
public sealed class RewardElement(RewardType rewardType, int itemId, int itemCount, bool isMainReward)
{
    public RewardType RewardType { get; } = rewardType;

    /// <summary>The currency, item, hero, helper or costume, by the type.</summary>
    public int ItemId { get; } = itemId;
    public int ItemCount { get; } = itemCount;
    public bool IsMainReward { get; } = isMainReward;
}
