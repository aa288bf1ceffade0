/*
 * Answers the package shop's requests for everything but payments with money, which need an order
 * and a signed receipt. Each handler makes a Packages for the calling player, which applies the
 * rules for sales, limits and contents to the stored PackageState, and turns what that says into a
 * response or a Refusal. A purchase checks, prices and composes before it pays and delivers, so a
 * refusal in those first steps leaves the price unpaid.
 */
using LocalServer.Inventory;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Store;
using PackageShopData = QvMetaTable.Tables.PackageShopData;
using PriceType = QvMetaTable.Defines.PriceType;

namespace LocalServer.Store;

/// <summary>The package shop's list, the packages that are free or cost a currency, and the daily part of subscriptions.</summary>
internal sealed class PackageFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(StoreApi.List, List);
        routes.Map(StoreApi.PackagePurchaseCount, Count);
        routes.Map(StoreApi.Purchase, Purchase);
        routes.Map(StoreApi.PackageExpiries, Subscriptions);
        routes.Map(StoreApi.PeriodPackageReceive, ReceiveDailyPart);
        routes.ExtraEnergy.Add(SeasonPass.ExtraEnergy);
        // Deliver mails leftovers too, but a player who buys nothing more gets them only through
        // this.
        routes.OnPostboxOpened.Add(static player => new Packages(player).MailUnfetched());
    }

    private static PackageListResponse List(Call call)
    {
        var packages = new Packages(call.Player);
        var stands = new List<PackageDisplayStand>();
        foreach (PackageShopData package in call.Tables.PackageShopRepository.GetValues())
        {
            // Asking is not a mere read: for an offer just earned, SaleOf stores the present time
            // as its start, so listing it sets its SaleMinute running.
            if (packages.SaleOf(package) is { } sale)
                stands.Add(new PackageDisplayStand { Id = package.Id, StartDate = sale.Start, EndDate = sale.End, PurchaseCount = packages.CountOf(package) });
        }

        return new PackageListResponse { Packages = stands, CurrentTime = call.NowMs };
    }

    private static PackagePurchaseCountResponse Count(Call call)
    {
        var packages = new Packages(call.Player);
        PackageShopData package = packages.Get(call.Path<int>(0));
        return new PackagePurchaseCountResponse { ShopId = package.Id, PurchaseCount = packages.CountOf(package), CurrentTime = call.NowMs };
    }

    private static PackagePurchaseResponse Purchase(Call call, PackagePurchaseRequest request)
    {
        var packages = new Packages(call.Player);
        PackageShopData package = packages.Get(request.PackageProductId);
        int obstacle = packages.ObstacleTo(package);
        Refusal.If(obstacle != 0, obstacle);
        // The count must be read before Deliver raises it: a first purchase is priced with 0, the
        // second with 1.
        Goods[] price = PriceOf(package, packages.CountOf(package));
        // Without picks a custom package composes to null, so it is refused here.
        List<int> products = packages.Compose(package, picks: null) ?? throw new Refusal(QvErrorCode.ECS_STORE_NOT_FOUND_PACKAGE_PRODUCT_DATA);

        var consumes = call.Player.Pay(TransactionReason.StorePackageProvide, price);
        var acquires = packages.Deliver(package, products, TransactionReason.StorePackageProvide, call.NowMs);
        return new PackagePurchaseResponse { ShopId = package.Id, PurchaseCount = packages.CountOf(package), Consumes = consumes, Acquires = acquires };
    }

    /// <summary>
    /// Cash falls through to the refusal, as does a rising price that has no entry for this count.
    /// </summary>
    private static Goods[] PriceOf(PackageShopData package, int boughtSoFar) => package.PriceType switch
    {
        PriceType.Free => [],
        PriceType.Currency => [Goods.Currency(package.PriceTypeId, package.PriceAmount)],
        PriceType.CurrencyAndCharge when package.GetChargePrice(boughtSoFar) is { } price => [Goods.Currency(package.PriceTypeId, price)],
        _ => throw new Refusal(QvErrorCode.ECS_STORE_INVALID_PRICE_TYPE_CURRENCY),
    };

    private static PackageExpiryResponse Subscriptions(Call call) =>
        new() { PackageExpiries = [.. new Packages(call.Player).RunningSubscriptions.Select(each => each.Tell(call))] };

    private static PeriodPackageReceiveResponse ReceiveDailyPart(Call call, PeriodPackageReceiveRequest request)
    {
        var packages = new Packages(call.Player);
        // A package that has left the shop is refused here; its remaining parts go by mail.
        PackageShopData package = packages.Get(request.ShopId);
        Subscription subscription = packages.RunningSubscription(package.Id) ?? throw new Refusal(QvErrorCode.ECS_STORE_INVALID_PERIOD);
        Refusal.If(subscription.PartsDue(call.Today) == 0, QvErrorCode.ECS_STORE_PERIOD_REWARD_ALREADY_RECEIVE);

        // Take runs first and its result decides what Parts grants; Tell follows, so the answer
        // shows the subscription after the taking.
        Receipt receipt = call.Player.Grant(TransactionReason.StorePackageReceivePeriod, subscription.Parts(subscription.Take(call)));
        return new PeriodPackageReceiveResponse { Acquires = receipt.All, PackageExpiry = subscription.Tell(call) };
    }
}
