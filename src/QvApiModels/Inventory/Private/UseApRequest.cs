namespace QvApiModels.Inventory.Private;

/// <summary>Sent to the inventory service by another service.</summary>
public sealed class UseApRequest
{
    public int ApCurrencyId { get; set; }
    public int UseCount { get; set; }

    public override string ToString() => TextForm.WithCommas(this);
}
