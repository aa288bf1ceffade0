namespace QvApiModels.Inventory.Private;

/// <summary>Sent to the inventory service by another service.</summary>
public sealed class AddMaxApRequest
{
    public int ApCurrencyId { get; set; }
    public int AddMaxCount { get; set; }
}
