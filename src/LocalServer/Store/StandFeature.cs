using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Store;
using QvCore.Logics;
using QvCore.Models;
using ContentsType = QvMetaTable.Defines.ContentsType;
using QuestObject = QvMetaTable.Defines.QuestObject;
using RewardType = QvMetaTable.Defines.RewardType;
using TableShopType = QvMetaTable.Defines.ShopType;

namespace LocalServer.Store;

/// <summary>The four shops that take the game's own currencies. Each place of a stand sells once, until the stand is filled anew.</summary>
internal sealed class StandFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(StoreApi.Display, Display).Needs(ContentsType.Store);
        routes.Map(StoreApi.Refresh, Refresh).Needs(ContentsType.Store);
        routes.Map(StoreApi.PurchaseStock, Purchase).Needs(ContentsType.Store);
    }

    private static DisplayStand Display(Call call)
    {
        Shop shop = ShopOf(call);
        return Describe(call, shop, shop.Visit());
    }

    private static RefreshResponse Refresh(Call call, RefreshRequest request)
    {
        Shop shop = ShopOf(call);
        bool isSeen = shop.Seen != null;
        Stand stand = shop.Visit();

        // The day's new goods are free, so nobody pays for others before having seen them.
        if (!isSeen) return Answer([]);

        Price price = Logics.Prices.GetShopRenewal(call.Tables.ShopRenewCostRepository, shop.Row, stand.RenewCount)
            ?? throw new Refusal(QvErrorCode.ECS_STORE_RENEW_COUNT_EXCEED);

        var consumes = call.Player.Pay(TransactionReason.StoreStockRefresh, Goods.Of(price));
        stand.RenewCount++;
        shop.Fill(stand);
        return Answer(consumes);

        RefreshResponse Answer(List<RewardItem> paid) => new() { TransactionId = request.TransactionId, DisplayStand = Describe(call, shop, stand), Consumes = paid };
    }

    private static PurchaseResponse Purchase(Call call, PurchaseRequest request)
    {
        Shop shop = ShopOf(call);
        (int goodsId, int slot) = (call.Path<int>(1), call.Path<int>(2));

        // A stand that was filled anew may ask another price for the same goods, so only one that the player has seen sells.
        Stand stand = shop.Seen ?? throw new Refusal(QvErrorCode.ECS_STORE_INVALID_PACKAGE_PURCHASE_TIME);
        Shelf? shelf = stand.Shelves.Find(each => each.Slot == slot);
        var product = shelf == null ? null : call.Tables.ShopProductRepository.Get(shelf.ProductId);
        Refusal.If(shelf == null || product?.GoodsId != goodsId, QvErrorCode.ECS_STORE_NOT_FOUND_PACKAGE_PRODUCT_DATA);
        bool isOwnedHelper = product.GoodsType == RewardType.Helper && call.Player.Heroes.HasHelper(goodsId);
        Refusal.If(shelf.IsSold || isOwnedHelper, QvErrorCode.ECS_STORE_OVER_PACKAGE_PURCHASE_COUNT);

        var consumes = call.Player.Pay(TransactionReason.StoreStockPurchase, Goods.Currency(product.Priceid, product.PriceValue));
        Receipt receipt = call.Player.Grant(TransactionReason.StoreStockPurchase, Goods.Of(product.GoodsType, goodsId, product.GoodsValue));
        shelf.IsSold = true;
        if (DeedOf(shop.Row.ShopType) is { } deed) call.Player.Did(deed);
        return new PurchaseResponse
        {
            TransactionId = request.TransactionId,
            ShopType = (ShopType)shop.Row.ShopType,
            Stock = Describe(call, stand, shelf),
            Consumes = consumes,
            Acquires = receipt.All,
        };
    }

    private static Shop ShopOf(Call call)
    {
        var row = call.Tables.ShopRepository.Get((TableShopType)call.Path<ShopType>(0)) ?? throw new Refusal(QvErrorCode.ECS_STORE_INVALID_STORE_TYPE);
        return new Shop(call.Player, row);
    }

    private static QuestObject? DeedOf(TableShopType type) => type switch
    {
        TableShopType.Normal => QuestObject.ShopNormalPurchase,
        TableShopType.Guild => QuestObject.ShopGuildPurchase,
        TableShopType.League => QuestObject.ShopLeaguePurchase,
        _ => null,
    };

    private static DisplayStand Describe(Call call, Shop shop, Stand stand) => new()
    {
        ShopType = (ShopType)shop.Row.ShopType,
        Stocks = stand.Shelves.ConvertAll(shelf => Describe(call, stand, shelf)),
        NextAutoRefreshAt = stand.EndsAt,
        RenewCount = stand.RenewCount,
    };

    private static Stock Describe(Call call, Stand stand, Shelf shelf)
    {
        var product = call.Tables.ShopProductRepository.GetOrThrow(shelf.ProductId);
        return new Stock
        {
            BundleId = stand.BundleId,
            ProductSlot = shelf.Slot,
            StockType = Goods.Of(product.GoodsType, product.GoodsId, product.GoodsValue).Type,
            ProductId = product.Id,
            GoodsCurrencyId = product.GoodsId,
            GoodsAmount = shelf.IsSold ? 0 : product.GoodsValue,
            CurrencyId = product.Priceid,
            CurrenyAmount = product.PriceValue,
        };
    }
}
