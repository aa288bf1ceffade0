/*
 * Describes one currency entry of an inventory; Count and TotalAcquiredCount are held separately,
 * so neither can be worked out from the other.
 */
namespace QvApiModels.Inventory.Admin;

/// <summary>Travels in <see cref="InventoryCurrencyListResponse"/>.</summary>
public sealed class InventoryCurrency
{
    public string? HashKey { get; set; }
    public long SlotId { get; set; }
    public int CurrencyId { get; set; }
    public long Count { get; set; }
    public long TotalAcquiredCount { get; set; }
    public int ItemVersion { get; set; }
    public DateTime CreatedAt { get; set; }
    public DateTime UpdatedAt { get; set; }
}
