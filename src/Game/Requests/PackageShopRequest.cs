using QvApiModels.Store;
using QvSdk;

namespace Game.Requests;

/// <summary>Packages for money and for diamonds.</summary>
public sealed class PackageShopRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public Task<PackageListResponse?> ListAsync() => SendAsync(new Order<PackageListResponse>(nameof(ListAsync), () => Client.Store.ListAsync()));

    public void PurchaseValidateV2Async(int shopId, StoreType storeType, string? productId, List<int>? productNums, Action<PurchaseValidateResponse>? done) =>
        Send(() => Client.Store.PurchaseValidateV2Async(shopId, storeType, productId, productNums), done);

    public void PackagePurchaseCountASync(int shopId, Action<PackagePurchaseCountResponse>? done) =>
        Send(() => Client.Store.PackagePurchaseCountASync(shopId), done);

    public void PeriodPackageReceiveAsync(int shopId, string? transactionId, Action<PeriodPackageReceiveResponse>? done) =>
        Send(() => Client.Store.PeriodPackageReceiveAsync(shopId, transactionId), done);

    public void PackageExpiriesAsync(Action<PackageExpiryResponse>? done) => Send(() => Client.Store.PackageExpiriesAsync(), done);

    public void PurchaseCashTypeAsync(CashPackagePurchaseRequest request, Action<CashPackagePurchaseResponse>? done) => Send(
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

    /// <param name="done">Gets null when the purchase failed; a retry by the player brings a second answer.</param>
    public void PurchaseCurrencyTypeAsync(PackagePurchaseRequest request, Action<PackagePurchaseResponse?>? done) =>
        Send(new Order<PackagePurchaseResponse>(
            nameof(PurchaseCurrencyTypeAsync), () => Client.Store.PurchaseAsync(request.PackageProductId, request.TransactionId, request.StoreType), done)
        {
            EndsWithNull = true,
        });
}
