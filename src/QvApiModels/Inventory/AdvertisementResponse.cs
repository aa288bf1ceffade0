namespace QvApiModels.Inventory;

/// <summary>The answer to GET /inventory/advertisement/.</summary>
public sealed class AdvertisementResponse
{
    public int RemainCount { get; set; }
    public long NextTime { get; set; }
}
