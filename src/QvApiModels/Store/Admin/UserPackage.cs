/*
 * Holds two purchase counts for a shop id. They are independent values, so whoever fills this must
 * set both.
 */
namespace QvApiModels.Store.Admin;

/// <summary>Travels in <see cref="UserPackageResponse"/>.</summary>
public sealed class UserPackage
{
    public int ShopId { get; set; }
    public long CriteriaTime { get; set; }
    public long EndAt { get; set; }
    public int PurchaseCount { get; set; }
    public int TotalPurchaseCount { get; set; }
}
