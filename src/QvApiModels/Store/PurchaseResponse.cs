/*
 * Returns a single Stock, not the whole stand; ShopType and the stock's ProductSlot tell the
 * reader which offer it concerns.
 */
using QvApiModels.Common;

namespace QvApiModels.Store;

/// <summary>The answer to POST /store/shop-type/{0}/goods-id/{1}/product-slot/{2}/purchase.</summary>
public sealed class PurchaseResponse
{
    public string? TransactionId { get; set; }
    public ShopType ShopType { get; set; }
    public Stock? Stock { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
