namespace QvApiModels.Inventory;

/// <summary>The body of POST /inventory/use-consumable-select-box.</summary>
public sealed class UseConsumableSelectBoxRequest : ITransactional
{
    public string? TransactionId { get; set; }
    public long SlotId { get; set; }
    public int Count { get; set; }
    public List<int>? SelectionList { get; set; }
}
