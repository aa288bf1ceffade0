namespace QvApiModels.Inventory.Private;

/// <summary>The inventory service's answer to another service.</summary>
public sealed class AddMaxApResponse : ApResponse
{
    public int OriginalMaxApCount { get; set; }
    public int NewMaxApCount { get; set; }
}
