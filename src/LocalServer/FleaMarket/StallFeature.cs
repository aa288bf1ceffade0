using LocalServer.Campaign;
using LocalServer.Inventory;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.FleaMarket;
using QvApiModels.Inventory.Private;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.FleaMarket;

/// <summary>Buying stalls and choosing the one that is open.</summary>
internal sealed class StallFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(FleaMarketApi.GetStalls, List);
        routes.Map(FleaMarketApi.PurchaseStall, Purchase).Needs(ContentsType.FleaMarket);
        routes.Map(FleaMarketApi.SetMainStall, SetMain);
        routes.Buffs.Add((player, type) => new Market(player).Buff(type));
    }

    private static GetStallResponse List(Call call)
    {
        var market = new Market(call.Player);
        Dictionary<int, Stall> stalls = Describe(market);
        return new GetStallResponse { Stalls = stalls, MainStall = stalls.GetValueOrDefault(market.State.MainStallId) };
    }

    private static PurchaseResponse Purchase(Call call)
    {
        var market = new Market(call.Player);
        FleaMarketStallData stall = StallOf(call);
        if (market.Owns(stall)) return new PurchaseResponse { Stalls = Describe(market), Consumes = [], Acquires = [] };
        Refusal.Unless(Logics.Unlocks.CanBuy(stall, call.Player.Level, call.Player.State<CampaignState>().ClearedStageId), QvErrorCode.ECF_FLEA_MARKET_STALL_NOT_AVAILABLE);

        // A stall may make energy come back faster, which must not work backwards.
        call.Player.Energies.Settle();
        var consumes = call.Player.Pay(TransactionReason.FleaMarketPurchaseStall, Goods.Currency(stall.BuyCurrencyId, stall.BuyCurrencyAmount));
        Receipt receipt = call.Player.Grant(TransactionReason.FleaMarketPurchaseStall, Goods.Item(stall.StallItemId, 1));
        if (market.State.Sale is { } sale && call.NowMs < sale.FullAt) sale.FullAt = market.FullAt(sale.StartedAt);
        call.Player.Did(QuestObject.FleamarketCollection, 1, stall.Id);
        return new PurchaseResponse { Stalls = Describe(market), Consumes = consumes, Acquires = receipt.All };
    }

    private static SetMainStallResponse SetMain(Call call)
    {
        var market = new Market(call.Player);
        FleaMarketStallData stall = StallOf(call);
        Refusal.Unless(market.Owns(stall), QvErrorCode.ECF_FLEA_MARKET_NO_STALL);

        market.State.MainStallId = stall.Id;
        return new SetMainStallResponse { MainStall = Describe(market)[stall.Id] };
    }

    private static FleaMarketStallData StallOf(Call call) =>
        call.Tables.FleaMarketStallRepository.Get(call.Path<int>(0)) ?? throw new Refusal(QvErrorCode.ECF_FLEA_MARKET_NOT_FOUND_STALL_DATA);

    private static Dictionary<int, Stall> Describe(Market market) =>
        market.Stalls.ToDictionary(stall => stall.Id, stall => new Stall { Id = stall.Id, IsMain = stall.Id == market.State.MainStallId, Level = Market.StallLevel });
}
