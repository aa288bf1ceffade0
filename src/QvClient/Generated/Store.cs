/*
 * Joins two kinds of shop behind one client: packages, addressed by shop or package product id,
 * and shops with stock, addressed by ShopType. Package purchases send their details in a request
 * object. The stock calls keep only the transaction id there and pass the shop type, goods and
 * slot as arguments beside it.
 */
using QvApiModels.Endpoints;
using QvApiModels.Store;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of the shops and the package shop.</summary>
public sealed class Store(QvClientImpl client)
{
    public Task<PackageListResponse> ListAsync() => client.CallAsync(StoreApi.List);

    public Task<PurchaseValidateResponse> PurchaseValidateAsync(int shopId) => client.CallAsync(StoreApi.PurchaseValidate, shopId);

    /// <summary>
    /// Answers with the same type as the older form, but sends a request object instead of a bare
    /// shop id, which makes room for the store type, product id and custom items.
    /// </summary>
    public Task<PurchaseValidateResponse> PurchaseValidateV2Async(int shopId, StoreType storeType, string? productId, List<int>? customItemIds) =>
        client.SendAsync(StoreApi.PurchaseValidateV2, new() { ShopId = shopId, StoreType = storeType, ProductId = productId, CustomItemIds = customItemIds });

    /// <summary>
    /// Six of the strings stand next to each other and all may be null, so two swapped arguments
    /// still compile. Named arguments at the call site guard against that.
    /// </summary>
    public Task<CashPackagePurchaseResponse> PurchaseCashTypeAsync(
        int packageProductId, string? storeProductId, string? transactionId, StoreType storeType, string? payId, string? appId, string? veskMemberId,
        string? receipt, string? errorCode, string? wrongMember) =>
        client.SendAsync(StoreApi.PurchaseCashType, new()
        {
            PackageProductId = packageProductId,
            StoreProductId = storeProductId,
            TransactionId = transactionId,
            StoreType = storeType,
            PayId = payId,
            AppId = appId,
            VeskMemberId = veskMemberId,
            Receipt = receipt,
            ErrorCode = errorCode,
            WrongMember = wrongMember,
        });

    public Task<PackagePurchaseResponse> PurchaseAsync(int packageProductId, string? transactionId, StoreType storeType) =>
        client.SendAsync(StoreApi.Purchase, new() { PackageProductId = packageProductId, TransactionId = transactionId, StoreType = storeType });

    public Task<PackageExpiryResponse> PackageExpiriesAsync() => client.CallAsync(StoreApi.PackageExpiries);

    public Task<PeriodPackageReceiveResponse> PeriodPackageReceiveAsync(int shopId, string? transactionId) =>
        client.SendAsync(StoreApi.PeriodPackageReceive, new() { ShopId = shopId, TransactionId = transactionId });

    /// <summary>
    /// The capital S in the suffix is part of the public name; correcting it breaks callers.
    /// </summary>
    public Task<PackagePurchaseCountResponse> PackagePurchaseCountASync(int shopId) => client.CallAsync(StoreApi.PackagePurchaseCount, shopId);

    public Task<DisplayStand> DisplayAsync(ShopType shopType) => client.CallAsync(StoreApi.Display, shopType);

    public Task<RefreshResponse> RefreshAsync(ShopType shopType, string? transactionId) =>
        client.SendAsync(StoreApi.Refresh, new() { TransactionId = transactionId }, shopType);

    /// <summary>
    /// Shares its name with the package purchase, and the first argument's type picks between them:
    /// an int buys a package, a ShopType buys from stock. The last three arguments are positional,
    /// so goods 7 in slot 2 must be passed on as 7, 2; swapped, they would still compile.
    /// </summary>
    public Task<PurchaseResponse> PurchaseAsync(ShopType shopType, int goodsId, int productSlot, string? transactionId) =>
        client.SendAsync(StoreApi.PurchaseStock, new() { TransactionId = transactionId }, shopType, goodsId, productSlot);
}
