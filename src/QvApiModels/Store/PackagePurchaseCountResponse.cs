/*
 * Repeats the shop id beside the count, so the answer can be understood without its request path.
 */
namespace QvApiModels.Store;

/// <summary>The answer to GET /store/package/purchase-count/{0}.</summary>
public sealed class PackagePurchaseCountResponse
{
    public int ShopId { get; set; }
    public int PurchaseCount { get; set; }
    public long CurrentTime { get; set; }
}
