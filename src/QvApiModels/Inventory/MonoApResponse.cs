namespace QvApiModels.Inventory;

/// <summary>The answer to GET /inventory/ap/mono-current.</summary>
public sealed class MonoApResponse
{
    public ApResponse.ApItem? ApItem { get; set; }
    public long CurrentTime { get; set; }
}
