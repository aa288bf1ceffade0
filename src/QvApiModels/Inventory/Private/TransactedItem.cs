using QvApiModels.Common;

namespace QvApiModels.Inventory.Private;

/// <summary>Something that a transaction took or gave.</summary>
public sealed class TransactedItem
{
    public Reason Reason { get; set; }
    public TransactionItemType Type { get; set; }
    public int Id { get; set; }
    public long EquippedSlotId { get; set; }
    public long SlotId { get; set; }
    public long Count { get; set; }
    public long TotalAcquiredCount { get; set; }
    public TransactionItemType ReasonType { get; set; }
    public int ReasonMetaId { get; set; }
}
