namespace QvApiModels.Store;

public sealed class PackageExpiry
{
    public int ShopId { get; set; }
    public long ExpiryAt { get; set; }
    public long ReceiveAt { get; set; }
}
