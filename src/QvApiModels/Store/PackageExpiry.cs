namespace QvApiModels.Store;

/// <summary>A bought package that pays out day by day.</summary>
public sealed class PackageExpiry
{
    public int ShopId { get; set; }
    public long ExpiryAt { get; set; }

    /// <summary>When a day's share was last taken.</summary>
    public long ReceiveAt { get; set; }
}
