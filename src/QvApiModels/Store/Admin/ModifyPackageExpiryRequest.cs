namespace QvApiModels.Store.Admin;

/// <summary>Sent to the store service by an administration tool.</summary>
public sealed class ModifyPackageExpiryRequest
{
    public long UserId { get; set; }
    public int ShopId { get; set; }
    public long ExpiryAt { get; set; }
}
