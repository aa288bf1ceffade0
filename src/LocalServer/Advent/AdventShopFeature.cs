using LocalServer.Inventory;
using QvApiModels.Advent;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Advent;

/// <summary>The shop for ancient coins, which never closes, and that of the season, which stays until the next. Both restock with each season.</summary>
internal sealed class AdventShopFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(HelperApi.ShopList, List);
        routes.Map(HelperApi.AncientShopPurchase, BuyAncient).Needs(ContentsType.Advent);
        routes.Map(HelperApi.AdventShopPurchase, BuySeasonal).Needs(ContentsType.Advent);
    }

    private static AdventShopResponse List(Call call)
    {
        Parade parade = Parade.Of(call.Player);
        return new AdventShopResponse
        {
            AncientCoinShopCount = Bought(AncientShop(call)),
            AdventShops = [new AdventShop { AdventLobbyId = parade.Season.Row.Id, EndAt = parade.Season.EndsAt, Count = Bought(SeasonShop(parade)) }],
        };

        List<KeyValuePair<int, int>> Bought(AdventShopData shop) =>
            [.. parade.Progress.Purchases.Where(count => call.Tables.AdventShopProductRepository.Get(count.Key)?.GroupNum == shop.ProductGroupNum)];
    }

    private static AncientShopPurchaseResponse BuyAncient(Call call, AncientShopPurchaseRequest request)
    {
        Sale sale = Buy(Parade.Of(call.Player), AncientShop(call), request.ProductId, TransactionReason.AdventAncientShopPurchase);
        return new AncientShopPurchaseResponse { Consumes = sale.Paid, Acquires = sale.Got, Count = sale.Count };
    }

    private static AdventShopPurchaseResponse BuySeasonal(Call call, AdventShopPurchaseReqeust request)
    {
        Parade parade = Parade.Of(call.Player);
        Refusal.If(call.Tables.AdventLobbyRepository.Get(request.AdventLobbyId) == null, QvErrorCode.ECA_ADVENT_STORE_NOT_FOUND);
        Refusal.Unless(request.AdventLobbyId == parade.Season.Row.Id, QvErrorCode.ECA_ADVENT_STORE_END_AT);
        Sale sale = Buy(parade, SeasonShop(parade), request.ProductId, TransactionReason.AdventShopPurchase);
        return new AdventShopPurchaseResponse { AdventLobbyId = request.AdventLobbyId, Consumes = sale.Paid, Acquires = sale.Got, Count = sale.Count };
    }

    private static AdventShopData AncientShop(Call call) =>
        call.Tables.AdventShopRepository.GetDefaultData() ?? throw new Refusal(QvErrorCode.ECA_ADVENT_STORE_NOT_FOUND);

    private static AdventShopData SeasonShop(Parade parade) => parade.Player.Call.Tables.AdventShopRepository.GetOrThrow(parade.Season.Row.ShopId);

    private static Sale Buy(Parade parade, AdventShopData shop, int productId, TransactionReason reason)
    {
        Player player = parade.Player;
        AdventShopProductData? product = player.Call.Tables.AdventShopProductRepository.Get(productId);
        Refusal.Unless(product?.GroupNum == shop.ProductGroupNum, QvErrorCode.ECA_ADVENT_STORE_PRODUCT_NOT_FOUND);
        int count = parade.Progress.Purchases.GetValueOrDefault(productId) + 1;
        Refusal.If(product.GoodsExchangeCount > 0 && count > product.GoodsExchangeCount, QvErrorCode.ECA_ADVENT_PURCHASE_OVER_AMOUNT);

        List<RewardItem> paid = player.Pay(reason, Goods.Of(product.PriceType, product.PriceId, product.PriceValue));
        Receipt receipt = player.Grant(reason, Goods.Of(product.GoodsType, product.GoodsId, product.GoodsAmount));
        parade.Progress.Purchases[productId] = count;
        player.Did(QuestObject.ShopAdventPurchase, 1, productId);
        return new Sale(paid, receipt.All, KeyValuePair.Create(productId, count));
    }

    private sealed record Sale(List<RewardItem> Paid, List<RewardItem> Got, KeyValuePair<int, int> Count);
}
