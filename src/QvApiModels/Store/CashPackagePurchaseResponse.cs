/*
 * Repeats the four members of PackagePurchaseResponse and adds payment details and totals. The two
 * types share no base, so a change to the common members must be made in both.
 */
using QvApiModels.Common;

namespace QvApiModels.Store;

/// <summary>The answer to POST /store/package/purchase-type-cash.</summary>
public sealed class CashPackagePurchaseResponse
{
    public List<RewardItem>? Acquires { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public int ShopId { get; set; }
    public int PurchaseCount { get; set; }
    public string? Receipt { get; set; }
    public string? PayId { get; set; }
    public int TotalPurchaseCount { get; set; }
    public int TotalPriceAmountKrw { get; set; }
}
