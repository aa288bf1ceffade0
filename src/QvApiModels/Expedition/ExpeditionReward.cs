using QvApiModels.Common;

namespace QvApiModels.Expedition;

/// <summary>One line of what an expedition brought home.</summary>
public sealed class ExpeditionReward
{
    public TransactionItemType Type { get; set; }
    public int RewardId { get; set; }
    public long RewardAmount { get; set; }
}
