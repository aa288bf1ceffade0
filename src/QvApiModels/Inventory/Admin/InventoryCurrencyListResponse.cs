namespace QvApiModels.Inventory.Admin;

/// <summary>The inventory service's answer to an administration tool.</summary>
public sealed class InventoryCurrencyListResponse
{
    public List<InventoryCurrency>? Currencies { get; set; }
}
