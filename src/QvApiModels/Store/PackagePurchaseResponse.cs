/*
 * Reports what was gained and spent with the package's purchase count; either list may be null.
 */
using QvApiModels.Common;

namespace QvApiModels.Store;

/// <summary>The answer to POST /store/package/purchase.</summary>
public sealed class PackagePurchaseResponse
{
    public List<RewardItem>? Acquires { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public int ShopId { get; set; }
    public int PurchaseCount { get; set; }
}
