namespace QvApiModels.Inventory.Admin;

/// <summary>Data of the inventory service as an administration tool sees it.</summary>
public sealed class InventoryExchangeManager
{
    public string? Type { get; set; }
    public long Version { get; set; }
    public int MailId { get; set; }
    public List<InventoryExchangeManagerData>? ExchangeDatas { get; set; }
}
