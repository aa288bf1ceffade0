namespace QvApiModels.Inventory.Admin;

/// <summary>The inventory service's answer to an administration tool.</summary>
public sealed class InventoryItemListResponse
{
    public List<InventoryItem>? Items { get; set; }
}
