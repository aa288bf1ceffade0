using LocalServer.Inventory;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Event;
using QvApiModels.Inventory.Private;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Events;

/// <summary>The shops of the trade events. Their shelves are full again with every run.</summary>
internal sealed class TradeFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(MissionApi.GetUserTradeShop, List);
        routes.Map(MissionApi.Trade, Trade);
    }

    private static EventTradeShopListReponse List(Call call)
    {
        RunningEvent running = EventOf(call, call.Query<int>("groupNum"));
        return new EventTradeShopListReponse
        {
            EventTradeShopProducts = ArticlesOf(running)
                .ConvertAll(article => new EventTradeShopProduct { MetaId = article.Id, Count = running.Run.Bought.GetValueOrDefault(article.Id) }),
        };
    }

    private static EventTradeResultResponse Trade(Call call, Request.EventTradeShopPurchaseRequest request)
    {
        RunningEvent running = EventOf(call, request.GroupNum);
        EventTradeShopData? article = ArticlesOf(running).Find(each => each.Id == request.MetaId);
        Refusal.If(article == null, QvErrorCode.ECM_MISSION_EVENT_TRADE_NOT_FOUND_ID);
        int count = running.Run.Bought[article.Id] = running.Run.Bought.GetValueOrDefault(article.Id) + 1;
        bool isOwnedCostume = article.ProductType == ProductType.HeroCostume && call.Player.Heroes.FindCostume(article.ProductId) != null;
        Refusal.If(count > article.TradeMaxAmount || isOwnedCostume, QvErrorCode.ECM_MISSION_EVENT_TRADE_OVER_COUNT);

        return new EventTradeResultResponse
        {
            MetaId = article.Id,
            Count = count,
            Consumes = call.Player.Pay(TransactionReason.MissionEventTrade, Goods.Currency(article.TradeCurrencyId, article.TradeAmount)),
            Acquires = call.Player.Grant(TransactionReason.MissionEventTrade, Goods.Of(article.ProductType, article.ProductId, article.ProductAmount)).All,
        };
    }

    /// <summary>The list is asked for by the event's group and a trade by the shop's; the tables keep the two the same.</summary>
    private static RunningEvent EventOf(Call call, int group) =>
        new EventBook(call.Player).All().Find(running => EventRules.IsTrade(running.Type) && running.Group == group)
        ?? throw new Refusal(QvErrorCode.ECM_MISSION_EVENT_NOT_FOUND);

    private static List<EventTradeShopData> ArticlesOf(RunningEvent running) =>
        running.Player.Call.Tables.EventTradeShopRepository.GetGroupDatas(running.Row.TradeShopGroupNum) ?? [];
}
