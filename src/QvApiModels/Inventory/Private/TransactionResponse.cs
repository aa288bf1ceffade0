namespace QvApiModels.Inventory.Private;

/// <summary>The inventory service's answer to another service.</summary>
public sealed class TransactionResponse
{
    public string? TransactionId { get; set; }
    public List<InventoryAccess>? Changed { get; set; }
    public List<TransactedItem>? Acquires { get; set; }
    public List<TransactedItem>? Consumes { get; set; }
}
