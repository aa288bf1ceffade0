namespace QvApiModels.Inventory.Admin;

/// <summary>Sent to the inventory service by an administration tool.</summary>
public sealed class AddApRequest
{
    public long UserId { get; set; }
    public int MetaVersion { get; set; }
    public int ApCurrencyId { get; set; }
    public int Amount { get; set; }
}
