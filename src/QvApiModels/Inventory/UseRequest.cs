namespace QvApiModels.Inventory;

/// <summary>The body of POST /inventory/use.</summary>
public sealed class UseRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public long SlotId { get; set; }
    public int Count { get; set; }
}
