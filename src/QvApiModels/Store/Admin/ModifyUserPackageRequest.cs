namespace QvApiModels.Store.Admin;

/// <summary>Sent to the store service by an administration tool.</summary>
public sealed class ModifyUserPackageRequest
{
    public long UserId { get; set; }
    public long ShopId { get; set; }
    public int Count { get; set; }
    public long EndAt { get; set; }
}
