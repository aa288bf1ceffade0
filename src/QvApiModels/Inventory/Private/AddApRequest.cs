namespace QvApiModels.Inventory.Private;

/// <summary>Sent to the inventory service by another service.</summary>
public sealed class AddApRequest
{
    public int ApCurrencyId { get; set; }
    public int AddCount { get; set; }
}
