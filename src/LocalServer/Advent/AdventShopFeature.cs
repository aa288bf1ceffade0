using LocalServer.Inventory;
using QvApiModels.Advent;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Advent;

/// <summary>The stall for ancient coins, which never closes and restocks with each new season, and one for each season that still sells.</summary>
internal sealed class AdventShopFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(HelperApi.ShopList, List);
        routes.Map(HelperApi.AncientShopPurchase, BuyAncient).Needs(ContentsType.Advent);
        routes.Map(HelperApi.AdventShopPurchase, BuySeasonal).Needs(ContentsType.Advent);
    }

    private static AdventShopResponse List(Call call) => new()
    {
        AncientCoinShopCount = [.. CoinPurchases(call.Player)],
        AdventShops = [.. Parade.Of(call.Player).Where(parade => ShopOf(parade) != null)
            .Select(parade => new AdventShop { AdventLobbyId = parade.Season.Row.Id, EndAt = parade.Season.Stall.End, Count = [.. parade.Progress.Purchases] })],
    };

    private static AncientShopPurchaseResponse BuyAncient(Call call, AncientShopPurchaseRequest request)
    {
        AdventShopData? shop = call.Tables.AdventShopRepository.GetDefaultData();
        Sale sale = Buy(call.Player, shop, CoinPurchases(call.Player), request.ProductId, TransactionReason.AdventAncientShopPurchase);
        return new AncientShopPurchaseResponse { Consumes = sale.Paid, Acquires = sale.Got, Count = sale.Count };
    }

    private static AdventShopPurchaseResponse BuySeasonal(Call call, AdventShopPurchaseReqeust request)
    {
        Refusal.If(call.Tables.AdventLobbyRepository.Get(request.AdventLobbyId) == null, QvErrorCode.ECA_ADVENT_STORE_NOT_FOUND);
        Parade parade = Parade.Find(call.Player, request.AdventLobbyId) ?? throw new Refusal(QvErrorCode.ECA_ADVENT_STORE_END_AT);
        Sale sale = Buy(call.Player, ShopOf(parade), parade.Progress.Purchases, request.ProductId, TransactionReason.AdventShopPurchase);
        return new AdventShopPurchaseResponse { AdventLobbyId = request.AdventLobbyId, Consumes = sale.Paid, Acquires = sale.Got, Count = sale.Count };
    }

    /// <summary>Null for a season that sells nothing.</summary>
    private static AdventShopData? ShopOf(Parade parade) => parade.Player.Call.Tables.AdventShopRepository.Get(parade.Season.Row.ShopId);

    private static Dictionary<int, int> CoinPurchases(Player player)
    {
        AdventProgress state = player.State<AdventProgress>();
        int season = AdventSeason.Latest(player.Call).Number;
        if (state.RestockedSeason != season) state.CoinPurchases.Clear();
        state.RestockedSeason = season;
        return state.CoinPurchases;
    }

    private static Sale Buy(Player player, AdventShopData? shop, Dictionary<int, int> purchases, int productId, TransactionReason reason)
    {
        Refusal.If(shop == null, QvErrorCode.ECA_ADVENT_STORE_NOT_FOUND);
        AdventShopProductData? product = player.Call.Tables.AdventShopProductRepository.Get(productId);
        Refusal.Unless(product?.GroupNum == shop.ProductGroupNum, QvErrorCode.ECA_ADVENT_STORE_PRODUCT_NOT_FOUND);
        int count = purchases.GetValueOrDefault(productId) + 1;
        Refusal.If(product.GoodsExchangeCount > 0 && count > product.GoodsExchangeCount, QvErrorCode.ECA_ADVENT_PURCHASE_OVER_AMOUNT);

        List<RewardItem> paid = player.Pay(reason, Goods.Of(product.PriceType, product.PriceId, product.PriceValue));
        Receipt receipt = player.Grant(reason, Goods.Of(product.GoodsType, product.GoodsId, product.GoodsAmount));
        purchases[productId] = count;
        player.Did(QuestObject.ShopAdventPurchase, 1, productId);
        return new Sale(paid, receipt.All, KeyValuePair.Create(productId, count));
    }

    private sealed record Sale(List<RewardItem> Paid, List<RewardItem> Got, KeyValuePair<int, int> Count);
}
