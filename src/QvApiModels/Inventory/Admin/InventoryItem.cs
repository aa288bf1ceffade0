/*
 * Describes one item entry of an inventory, where ItemType is a plain int, unlike the
 * TransactionItemType of InventoryExchangeManagerData, and is read together with ItemMetaId.
 */
namespace QvApiModels.Inventory.Admin;

/// <summary>Travels in <see cref="InventoryItemListResponse"/>.</summary>
public sealed class InventoryItem
{
    public string? HashKey { get; set; }
    public long SlotId { get; set; }
    public int ItemType { get; set; }
    public int ItemMetaId { get; set; }
    public long Count { get; set; }
    public long TotalAcquiredCount { get; set; }
    public DateTime CreatedAt { get; set; }
    public DateTime UpdatedAt { get; set; }
}
