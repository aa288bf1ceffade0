namespace QvApiModels.Inventory;

/// <summary>The answer to GET /inventory/advertisement/.</summary>
public sealed class AdvertisementResponse
{
    /// <summary>How many are left.</summary>
    public int RemainCount { get; set; }

    public long NextTime { get; set; }
}
