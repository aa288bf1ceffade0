using QvApiModels.Common;

namespace QvApiModels.Expedition;

public sealed class ExpeditionReward
{
    public TransactionItemType Type { get; set; }
    public int RewardId { get; set; }
    public long RewardAmount { get; set; }
}
