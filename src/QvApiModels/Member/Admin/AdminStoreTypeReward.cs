using QvApiModels.Common;

namespace QvApiModels.Member.Admin;

/// <summary>Travels in <see cref="AdminStoreRewardRequest"/> and <see cref="AdminStoreRewardResponse"/>.</summary>
public sealed class AdminStoreTypeReward
{
    public TransactionItemType Type { get; set; }
    public int RewardId { get; set; }
    public int RewardCount { get; set; }
}
