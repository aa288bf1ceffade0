namespace QvApiModels.Inventory.Private;

/// <summary>The inventory service's answer to another service.</summary>
public sealed class ItemResponse
{
    public int Id { get; set; }
    public int Value { get; set; }
    public int ConsumeType { get; set; }
}
