namespace QvApiModels.Common;

public sealed class RewardItem
{
    public TransactionItemType Type { get; set; }
    public int MetaId { get; set; }
    public long SlotId { get; set; }
    public long EquippedSlotId { get; set; }
    public long Amount { get; set; }
    public long TotalAcquiredCount { get; set; }
    public TransactionItemType ReasonType { get; set; }
    public int ReasonMetaId { get; set; }
}
