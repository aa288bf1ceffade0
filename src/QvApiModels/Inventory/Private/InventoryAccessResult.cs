namespace QvApiModels.Inventory.Private;

/// <summary>The inventory service's answer to another service.</summary>
public sealed class InventoryAccessResult
{
    public string? TransactionId { get; set; }
    public List<InventoryAccess>? Changed { get; set; } = [];
}
