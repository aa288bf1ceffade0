/*
 * Describes the calls for buying packages and for the shops that sell by type. Package calls
 * mostly carry their choice in the body, while shop calls put the shop type in the path. Numbered
 * places must be filled in order before a path can be used.
 */
using QvApiModels.Store;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of the shops and the package shop.</summary>
public static class StoreApi
{
    public static readonly Endpoint<Nothing, PackageListResponse> List =
        new("GET", "/store/package/list");

    public static readonly Endpoint<Nothing, PurchaseValidateResponse> PurchaseValidate =
        new("GET", "/store/package/purchase-validate/{0}");

    /// <summary>
    /// Gives the same answer type as PurchaseValidate, but sends its input in a body instead of at
    /// the end of the path.
    /// </summary>
    public static readonly Endpoint<PurchaseValidateRequest, PurchaseValidateResponse> PurchaseValidateV2 =
        new("POST", "/store/package/purchase-validate");

    public static readonly Endpoint<CashPackagePurchaseRequest, CashPackagePurchaseResponse> PurchaseCashType =
        new("POST", "/store/package/purchase-type-cash");

    public static readonly Endpoint<PackagePurchaseRequest, PackagePurchaseResponse> Purchase =
        new("POST", "/store/package/purchase");

    public static readonly Endpoint<Nothing, PackageExpiryResponse> PackageExpiries =
        new("GET", "/store/package/expiries");

    public static readonly Endpoint<PeriodPackageReceiveRequest, PeriodPackageReceiveResponse> PeriodPackageReceive =
        new("POST", "/store/package/period-receive");

    public static readonly Endpoint<Nothing, PackagePurchaseCountResponse> PackagePurchaseCount =
        new("GET", "/store/package/purchase-count/{0}");

    public static readonly Endpoint<Nothing, DisplayStand> Display =
        new("GET", "/store/shop-type/{0}");

    public static readonly Endpoint<RefreshRequest, RefreshResponse> Refresh =
        new("POST", "/store/shop-type/{0}/refresh");

    /// <summary>
    /// With the values 3, 20 and 1 the path becomes
    /// /store/shop-type/3/goods-id/20/product-slot/1/purchase; swapping two of them still gives a
    /// well-formed path, but for other goods.
    /// </summary>
    public static readonly Endpoint<PurchaseRequest, PurchaseResponse> PurchaseStock =
        new("POST", "/store/shop-type/{0}/goods-id/{1}/product-slot/{2}/purchase");
}
