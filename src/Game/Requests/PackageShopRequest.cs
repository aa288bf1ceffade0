/*
 * Lists packages, checks and completes purchases, and collects what a period package gives. Each
 * method wraps one call of the store client and passes it to the inherited Send or SendAsync,
 * which deliver the answer through a callback, a task or both. The two lookups of packages and
 * expiries ask for repeats in the background, and the diamond purchase alone reports a failure to
 * its callback.
 */
using QvApiModels.Store;
using QvSdk;

namespace Game.Requests;

/// <summary>Packages for money and for diamonds. Each answer is null once its request has failed and the player was told.</summary>
public sealed class PackageShopRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public Task<PackageListResponse?> ListAsync() =>
        SendAsync(new Order<PackageListResponse>(nameof(ListAsync), () => Client.Store.ListAsync()) { BackgroundRepeats = BackOffTries });

    /// <summary>
    /// The answer comes only through the callback; there is no task to await.
    /// </summary>
    public void PurchaseValidateAsync(int shopId, Action<PurchaseValidateResponse>? done) => Send(() => Client.Store.PurchaseValidateAsync(shopId), done);

    public Task<PurchaseValidateResponse?> PurchaseValidateV2Async(int shopId, StoreType storeType, string? productId, List<int>? productNums) =>
        SendAsync(() => Client.Store.PurchaseValidateV2Async(shopId, storeType, productId, productNums));

    public Task<PackagePurchaseCountResponse?> PackagePurchaseCountASync(int shopId, Action<PackagePurchaseCountResponse>? done) =>
        SendAsync(() => Client.Store.PackagePurchaseCountASync(shopId), done);

    /// <summary>
    /// The transaction id comes from the caller and is captured once, so a retry sends the same
    /// one.
    /// </summary>
    public Task<PeriodPackageReceiveResponse?> PeriodPackageReceiveAsync(int shopId, string? transactionId, Action<PeriodPackageReceiveResponse>? done) =>
        SendAsync(() => Client.Store.PeriodPackageReceiveAsync(shopId, transactionId), done);

    /// <summary>
    /// The repeats count only when nobody waits for the answer; a waiting player hears of the first
    /// failure.
    /// </summary>
    public Task<PackageExpiryResponse?> PackageExpiriesAsync(Action<PackageExpiryResponse>? done) =>
        SendAsync(new Order<PackageExpiryResponse>(nameof(PackageExpiriesAsync), () => Client.Store.PackageExpiriesAsync(), done) { BackgroundRepeats = BackOffTries });

    /// <summary>
    /// The fields are read from the request each time the call runs, not copied beforehand. Leave
    /// the object unchanged until the answer is in, or a retry would send a different purchase.
    /// </summary>
    public Task<CashPackagePurchaseResponse?> PurchaseCashTypeAsync(CashPackagePurchaseRequest request, Action<CashPackagePurchaseResponse>? done) => SendAsync(
        () => Client.Store.PurchaseCashTypeAsync(
            request.PackageProductId,
            request.StoreProductId,
            request.TransactionId,
            request.StoreType,
            request.PayId,
            request.AppId,
            request.VeskMemberId,
            request.Receipt,
            request.ErrorCode,
            request.WrongMember),
        done);

    /// <param name="request">Carries the action's transaction id.</param>
    /// <param name="done">Gets null when the purchase failed; a retry by the player brings a second answer.</param>
    public Task<PackagePurchaseResponse?> PurchaseCurrencyTypeAsync(PackagePurchaseRequest request, Action<PackagePurchaseResponse?>? done) =>
        SendAsync(new Order<PackagePurchaseResponse>(
            nameof(PurchaseCurrencyTypeAsync), () => Client.Store.PurchaseAsync(request.PackageProductId, request.TransactionId, request.StoreType), done)
        {
            EndsWithNull = true,
        });
}
