namespace QvApiModels.Inventory;

/// <summary>The body of POST /inventory/use-consumable-box.</summary>
public sealed class UseConsumableBoxRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public long SlotId { get; set; }
    public int Count { get; set; }
}
