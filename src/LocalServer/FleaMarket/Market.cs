using LocalServer.Campaign;
using LocalServer.Inventory;
using QvApiModels.ErrorCodes;
using QvCore.Logics;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.FleaMarket;

/// <summary>One player's stalls: what they add to the account, what they earn, and who visits them.</summary>
internal sealed class Market(Player player)
{
    /// <summary>No stall can be built up further.</summary>
    public const int StallLevel = 1;

    private readonly MetaTableService _tables = player.Call.Tables;

    public MarketState State => player.State<MarketState>();

    /// <summary>Whoever holds a stall's item owns it, so that any reward can bring one.</summary>
    public IEnumerable<FleaMarketStallData> Stalls => _tables.FleaMarketStallRepository.GetValues().Where(Owns);

    public FleaMarketStallData MainStall => _tables.FleaMarketStallRepository.Get(State.MainStallId) ?? throw new Refusal(QvErrorCode.ECF_FLEA_MARKET_NO_STALL);

    /// <summary>The furthest stage that was cleared sets the income.</summary>
    public CampaignData Stage => CampaignProgress.Cleared(player) ?? throw new Refusal(QvErrorCode.ECF_FLEA_MARKET_NO_STAGE_DATA);

    public bool Owns(FleaMarketStallData stall) => player.Bag.Item(stall.StallItemId) > 0;

    /// <summary>What all owned stalls together add to a buff.</summary>
    public float Buff(GlobalBuffType type) => Logics.FleaMarket.GetBuff(_tables, Stalls.Select(stall => (stall.Id, StallLevel)), type);

    /// <summary>When the till of a sale is full.</summary>
    public long FullAt(long startedAt) => startedAt + (Logics.FleaMarket.GetMinutesUntilFull(_tables, Stalls.Count()) * Calendar.Minute);

    public List<Goods> Income(long minutes)
    {
        float bonus = player.Buff(GlobalBuffType.FleamarketAutoRewardIncresePct);
        return Goods.OfReward(_tables, Stage.AutoRewardId).ConvertAll(rate => rate with { Count = Logics.FleaMarket.GetIncome(rate.Count, minutes, bonus) });
    }

    /// <summary>Lets every visitor of a running sale leave the gifts that have become due.</summary>
    public void ReceiveGifts(Sale sale)
    {
        foreach (FleaMarketCustomerData customer in VisitorsOf(_tables.FleaMarketStallRepository.Get(sale.StallId)))
        {
            long due = MinutesOf(customer, sale) / customer.GiftRewardPerMinute;
            if (due == 0) continue;
            if (!sale.Gifts.TryGetValue(customer.Id, out List<int>? gifts)) sale.Gifts[customer.Id] = gifts = [];
            while (gifts.Count < due) gifts.Add(DrawGift(customer));
        }
    }

    /// <summary>Ends the sale that runs and gives what is in the till. Whoever was on the way with a gift walks on to the next sale.</summary>
    public List<Goods> CloseSale()
    {
        if (State.Sale is not { } sale) return [];
        ReceiveGifts(sale);
        List<Goods> takings = [.. Income(sale.MinutesAt(player.Call.NowMs)), .. Unwrap(sale.Gifts.Values.SelectMany(gifts => gifts))];
        foreach (FleaMarketCustomerData customer in VisitorsOf(_tables.FleaMarketStallRepository.Get(sale.StallId)))
            State.MinutesOnTheWay[customer.Id] = MinutesOf(customer, sale) % customer.GiftRewardPerMinute;
        State.Sale = null;
        return takings;
    }

    /// <summary>The gifts of a time that is skipped. A customer who needs twice that time comes in half of the cases.</summary>
    public List<Goods> GiftsOfSkipped(long minutes)
    {
        var gifts = new List<int>();
        foreach (FleaMarketCustomerData customer in VisitorsOf(MainStall))
        {
            long visits = (minutes + player.Call.Dice.Below(customer.GiftRewardPerMinute)) / customer.GiftRewardPerMinute;
            for (long visit = 0; visit < visits; visit++) gifts.Add(DrawGift(customer));
        }

        return Unwrap(gifts);
    }

    /// <summary>Of a gift that an update has taken away nobody knows what was in it.</summary>
    public List<Goods> Unwrap(IEnumerable<int> gifts) =>
        Goods.Sorted(_tables, gifts.Where(rewardId => _tables.RewardRepository.GetData(rewardId) != null).SelectMany(rewardId => Goods.OfReward(_tables, rewardId)));

    /// <summary>The townsfolk, and those of the stall's own customers who are no heroes or have joined the troop.</summary>
    private IEnumerable<FleaMarketCustomerData> VisitorsOf(FleaMarketStallData? stall)
    {
        var regulars = (stall?.VisitCustomers ?? [])
            .Select(visitor => _tables.FleaMarketCustomerRepository.GetOrThrow(visitor.Id))
            .Where(customer => customer.ReferenceHeroId < 1 || player.Heroes.FindByUnit(customer.ReferenceHeroId) != null);
        return _tables.FleaMarketCustomerRepository.GetPublicDatas().Union(regulars).Where(customer => customer.GiftRewardPerMinute > 0);
    }

    /// <summary>How long a customer has been on the way since the last gift of an earlier sale.</summary>
    private long MinutesOf(FleaMarketCustomerData customer, Sale sale) =>
        State.MinutesOnTheWay.GetValueOrDefault(customer.Id) + sale.MinutesAt(player.Call.NowMs);

    private int DrawGift(FleaMarketCustomerData customer) => player.Call.Dice.Pick(customer.GiftRewards ?? [], gift => gift.Rate).Id;
}
