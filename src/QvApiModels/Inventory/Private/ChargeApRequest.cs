namespace QvApiModels.Inventory.Private;

/// <summary>Sent to the inventory service by another service.</summary>
public sealed class ChargeApRequest
{
    public int ApCurrencyId { get; set; }
    public int ChargeCount { get; set; }
}
