using LocalServer.Auth;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Store;
using MemberKey = QvApiModels.Auth.MemberKey;
using PackageShopData = QvMetaTable.Tables.PackageShopData;
using PriceType = QvMetaTable.Defines.PriceType;
using QuestObject = QvMetaTable.Defines.QuestObject;

namespace LocalServer.Store;

/// <summary>
/// Packages that cost money: first an order is allowed, then its receipt is reported. A receipt that the store has signed brings the product that
/// it names to whoever paid, once.
/// </summary>
internal sealed class CashFeature : IFeature
{
    /// <summary>In a report: a payment that was left unfinished earlier, of which the client knows only the store's product. In an answer: there is nothing more to give.</summary>
    private const int NoPackage = -1;

    public void Map(Routes routes)
    {
        routes.Map(StoreApi.PurchaseValidate, call => Allow(call, new Packages(call.Player).Get(call.Path<int>(0)), picks: null));
        routes.Map(StoreApi.PurchaseValidateV2, Validate);
        routes.Map(StoreApi.PurchaseCashType, Settle);
    }

    private static PurchaseValidateResponse Validate(Call call, PurchaseValidateRequest request) =>
        Allow(call, Identify(call, request.ShopId, request.StoreType, request.ProductId), request.CustomItemIds);

    private static PurchaseValidateResponse Allow(Call call, PackageShopData package, List<int>? picks)
    {
        Refusal.Unless(package.PriceType == PriceType.Cash, QvErrorCode.ECS_STORE_INVALID_PRICE_TYPE_CASH);
        Refusal.Unless(StoreKeys.Knows(call.Realm.Options, call.Player.Account.StoreName), QvErrorCode.ECS_STORE_VESK_UNAVAILABLE, "The key of the player's store is not in the server's folder.");
        var packages = new Packages(call.Player);
        int obstacle = packages.ObstacleTo(package);
        Refusal.If(obstacle != 0, obstacle);
        List<int>? products = packages.Compose(package, picks);
        if (products != null)
        {
            call.Player.State<PackageState>().Order(package.Id, new PackageOrder { MachineMs = call.MachineMs, Products = products });
        }

        return new PurchaseValidateResponse { ShopId = package.Id, Validate = products != null };
    }

    private static CashPackagePurchaseResponse Settle(Call call, CashPackagePurchaseRequest request)
    {
        StoreReceipt? receipt = StoreKeys.Check(call.Realm.Options, request.Receipt);
        bool isGenuine = receipt != null && receipt.PayId == request.PayId && receipt.ProductId == request.StoreProductId;
        Refusal.Unless(isGenuine, QvErrorCode.ECS_STORE_VESK_PURCHASE_VALIDATE_FAIL, "The store has signed no such receipt.");
        var answer = new CashPackagePurchaseResponse { ShopId = NoPackage, PurchaseCount = NoPackage, Receipt = request.Receipt, PayId = request.PayId };
        if (call.Find<SettledReceipt>(receipt!.PayId) != null) return answer;

        // Two accounts of one computer share its store, and the client reports whatever that has open.
        bool isTheirs = string.IsNullOrEmpty(request.WrongMember) && (receipt.Payer == null || IsOf(call.Player, receipt.Payer));
        Refusal.Unless(isTheirs, QvErrorCode.ECS_STORE_VESK_PURCHASE_VALIDATE_FAIL, "Another member has paid for this.");

        PackageShopData package = Identify(call, request.PackageProductId, request.StoreType, request.StoreProductId);
        PackageState state = call.Player.State<PackageState>();
        var packages = new Packages(call.Player);
        // What was paid for is delivered, even if its sale has ended in between or a power cut has taken the order with it.
        PackageOrder? order = state.TakeOrder(package.Id, receipt.PaidAt);
        List<int> products = order?.Products ?? packages.ComposeUnasked(package);

        SettledReceipt settled = call.World<SettledReceipt>(receipt.PayId);
        (settled.PackageId, settled.SettledAt) = (package.Id, call.NowMs);

        // The store closes the payment when it hears of this, and nothing reports it again. So it must outlast a power cut, and even the file itself.
        call.Changes.MustBeOnDisk = true;
        call.AfterCommit(call.Realm.KeepCopy);
        state.CashPurchases++;
        state.WonSpent += package.PriceAmount;

        answer.Acquires = packages.Deliver(package, products, TransactionReason.StorePackageProvideCashMobile, TimeOf(call, receipt, order));
        answer.Consumes = [];
        answer.ShopId = package.Id;
        answer.PurchaseCount = packages.CountOf(package);
        answer.TotalPurchaseCount = state.CashPurchases;
        answer.TotalPriceAmountKrw = (int)Math.Min(state.WonSpent, int.MaxValue);
        call.Player.Did(QuestObject.CashPurchase, 1, package.Id);
        return answer;
    }

    /// <summary>When it was paid, by the game's time. The store's clock is that of the player's machine; if it is wrong, the order tells as much.</summary>
    private static long TimeOf(Call call, StoreReceipt receipt, PackageOrder? order)
    {
        bool isTrue = order == null || (order.MachineMs <= receipt.PaidAt && receipt.PaidAt <= call.MachineMs);
        return Math.Min(isTrue ? receipt.PaidAt : order!.MachineMs, call.MachineMs) + call.NowMs - call.MachineMs;
    }

    private static bool IsOf(Player player, string payer) =>
        Membership.All(player.Call).Any(entry => MemberKey.PayerOf(entry.Key) == payer && entry.Member.Has(player));

    /// <summary>The package that has this product id in this store, so that a cheap product never pays for a dear package.</summary>
    private static PackageShopData Identify(Call call, int packageId, StoreType store, string? productId)
    {
        Refusal.If(string.IsNullOrEmpty(productId), QvErrorCode.ECS_STORE_VESK_SHOP_ID_NOT_EXIST);
        var table = call.Tables.PackageShopRepository;
        PackageShopData? package = store switch
        {
            StoreType.Android or StoreType.Editor => table.GetDataByGooglePlayKey(productId),
            StoreType.Apple => table.GetDataByAppStoreKey(productId),
            StoreType.OneStore => table.GetDataByOneStoreKey(productId),
            StoreType.Huawei => table.GetDataByHuaweiKey(productId),
            _ => throw new Refusal(QvErrorCode.ECS_STORE_INVALID_STORE_TYPE),
        };
        Refusal.If(package == null || (packageId != NoPackage && packageId != package.Id), QvErrorCode.ECS_STORE_VESK_SHOP_ID_NOT_EXIST);
        return package;
    }
}
