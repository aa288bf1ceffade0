using LocalServer.Inventory;
using LocalServer.Store;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.FleaMarket;
using QvApiModels.Inventory.Private;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.FleaMarket;

/// <summary>The flea market's income: what time brings, and what a player takes at once for diamonds or with an item.</summary>
internal sealed class SaleFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(FleaMarketApi.GetCurrentCollect, Current);
        routes.Map(FleaMarketApi.StartCollect, Start);
        routes.Map(FleaMarketApi.FinishCollect, Finish);
        routes.Map(FleaMarketApi.GetFastCollect, FastCollectionsOfToday);
        routes.Map(FleaMarketApi.FastCollect, CollectFast);
        routes.Map(FleaMarketApi.ItemUseFastCollect, CollectWithItem);
    }

    private static AutoCollectResponse Current(Call call)
    {
        var market = new Market(call.Player);
        return new AutoCollectResponse { CurrentAutoCollection = market.State.Sale is { } sale ? Describe(call, market, sale) : null };
    }

    /// <summary>A sale that runs already goes on, so that a repeated request loses nothing.</summary>
    private static AutoCollectStartResponse Start(Call call)
    {
        var market = new Market(call.Player);
        market.State.Sale ??= new Sale { StallId = market.MainStall.Id, StartedAt = call.NowMs, FullAt = market.FullAt(call.NowMs) };
        return new AutoCollectStartResponse { CurrentAutoCollection = Describe(call, market, market.State.Sale) };
    }

    /// <summary>An empty till is no fault: the client collects before every change of the main stall.</summary>
    private static AutoCollectFinishResponse Finish(Call call, AutoCollectFinishRequest request)
    {
        List<RewardItem> collected = Collect(call, TransactionReason.FleaMarketAutoCollect, new Market(call.Player).CloseSale());
        if (collected.Count > 0) call.Player.Did(QuestObject.FleamarketRewardCount);
        return new AutoCollectFinishResponse { TransactionId = request.TransactionId, ChangedItems = collected };
    }

    private static GetFastAutoCollectResponse FastCollectionsOfToday(Call call) =>
        new() { TodayFastAutoRewardCount = UsedToday(call), FastAutoRewardResetAt = Period.OfDay(call.Today).End, ServerTime = call.NowMs };

    private static FastAutoCollectResponse CollectFast(Call call, FastAutoCollectRequest request)
    {
        const TransactionReason Reason = TransactionReason.FleaMarketFastAutoReward;
        var market = new Market(call.Player);
        int count = UsedToday(call) + 1;
        Price price = Logics.Prices.GetFastCollection(call.Tables.ConstantRepository, count - 1)
            ?? throw new Refusal(QvErrorCode.ECF_FLEA_MARKET_NOT_TIME_TO_FINISH, "No more today.");

        int minutes = call.Tables.ConstantRepository.GetInt(ConstantKeys.FastAutoReward_GetTime) + SeasonPass.AddOn(call.Player, SeasonPassAddFuntionType.FleamarketFastAutoRewardTimeAdd);
        List<Goods> takings = TakingsOf(market, ConsumeType.FastAutoRewardAll, minutes);
        var consumes = call.Player.Pay(Reason, Goods.Of(price));
        (market.State.FastDay, market.State.FastCollections) = (call.Today, count);
        call.Player.Did(QuestObject.FleamarketRewardCount);
        return new FastAutoCollectResponse
        {
            TransactionId = request.TransactionId,
            TodayFastAutoRewardCount = count,
            FastAutoRewardResetAt = Period.OfDay(call.Today).End,
            ServerTime = call.NowMs,
            Consumes = consumes,
            Acquires = Collect(call, Reason, takings),
        };
    }

    private static ItemUseFastAutoCollectResponse CollectWithItem(Call call, ItemUseFastAutoCollectRequest request)
    {
        const TransactionReason Reason = TransactionReason.FleaMarketFastAutoReward;
        int itemId = call.Player.Bag.ItemInSlot(request.SlotId);
        Refusal.If(itemId == 0 || itemId != request.ItemId, QvErrorCode.ECI_ITEM_NOT_FOUND_IN_INVENTORY);
        Refusal.If(request.Count < 1 || request.Count > call.Tables.ConstantRepository.GetInt(ConstantKeys.FastAutoRewardMaxUseCount), QvErrorCode.ECI_INVALID_COUNT);

        ItemData item = call.Tables.ItemRepository.GetOrThrow(itemId);
        var consumes = call.Player.Pay(Reason, Goods.Item(itemId, request.Count));
        List<Goods> takings = TakingsOf(new Market(call.Player), item.ConsumeType, (long)item.Value * request.Count);

        // Early stages earn no soul dust: the item is kept for later, not spent on nothing.
        bool isByChance = item.ConsumeType == ConsumeType.FastAutoRewardCustomerGift;
        Refusal.If(takings.Count == 0 && !isByChance, QvErrorCode.ECF_FLEA_MARKET_NOT_FOUND_REWARD_DATA);
        call.Player.Did(QuestObject.InventoryItemUse, request.Count, itemId);
        if (item.ConsumeType == ConsumeType.FastAutoRewardAll) call.Player.Did(QuestObject.FleamarketRewardCount);
        return new ItemUseFastAutoCollectResponse
        {
            TransactionId = request.TransactionId,
            SlotId = request.SlotId,
            Consumes = consumes,
            Acquires = Collect(call, Reason, takings),
        };
    }

    private static int UsedToday(Call call)
    {
        MarketState state = call.Player.State<MarketState>();
        return state.FastDay >= call.Today ? state.FastCollections : 0;
    }

    private static List<Goods> TakingsOf(Market market, ConsumeType kind, long minutes)
    {
        Refusal.If(market.State.MainStallId == 0, QvErrorCode.ECF_FLEA_MARKET_NO_STALL);
        return kind switch
        {
            ConsumeType.FastAutoRewardAll => [.. market.Income(minutes), .. market.GiftsOfSkipped(minutes)],
            ConsumeType.FastAutoRewardGold => IncomeIn(Currencies.Gold),
            ConsumeType.FastAutoRewardHeroExp => IncomeIn(Currencies.HeroExp),
            ConsumeType.FastAutoRewardSoulPiece => IncomeIn(Currencies.SoulDust),
            ConsumeType.FastAutoRewardCustomerGift => market.GiftsOfSkipped(minutes),
            _ => throw new Refusal(QvErrorCode.ECI_ITEM_TYPE_MISMATCH),
        };

        List<Goods> IncomeIn(int currencyId) => market.Income(minutes).FindAll(goods => goods.Id == currencyId);
    }

    private static List<RewardItem> Collect(Call call, TransactionReason reason, List<Goods> takings)
    {
        call.Player.Did(QuestObject.FleamarketGold, takings.Where(goods => goods.Id == Currencies.Gold).Sum(goods => goods.Count));
        call.Player.Did(QuestObject.FleamarketCostExp, takings.Where(goods => goods.Id == Currencies.HeroExp).Sum(goods => goods.Count));
        return call.Player.Grant(reason, takings).All;
    }

    private static AutoCollection Describe(Call call, Market market, Sale sale)
    {
        market.ReceiveGifts(sale);
        return new AutoCollection
        {
            StartedAt = sale.StartedAt,
            CompletedAt = sale.FullAt,
            ServerTime = call.NowMs,
            StageId = market.Stage.Id,
            AcquiresStall = market.Income(sale.MinutesAt(call.NowMs)).ConvertAll(goods => goods.Preview()),
            AcquiresCustomerPublics = GiftsOf(townsfolk: true),
            AcquiresCustomers = GiftsOf(townsfolk: false),
        };

        Dictionary<int, List<RewardItem>> GiftsOf(bool townsfolk) => sale.Gifts
            .Where(entry => call.Tables.FleaMarketCustomerRepository.GetPublicDatas().Any(customer => customer.Id == entry.Key) == townsfolk)
            .ToDictionary(entry => entry.Key, entry => market.Unwrap(entry.Value).ConvertAll(goods => goods.Preview()));
    }
}
