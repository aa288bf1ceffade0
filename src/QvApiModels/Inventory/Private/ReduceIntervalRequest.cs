namespace QvApiModels.Inventory.Private;

/// <summary>Sent to the inventory service by another service.</summary>
public sealed class ReduceIntervalRequest
{
    public int ApCurrencyId { get; set; }
    public long NextInterval { get; set; }
}
