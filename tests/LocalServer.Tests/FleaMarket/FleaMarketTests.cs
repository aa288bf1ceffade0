using LocalServer.Inventory;
using LocalServer.Tests.Store;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.FleaMarket;
using QvApiModels.Inventory.Private;
using GlobalBuffType = QvMetaTable.Defines.GlobalBuffType;

namespace LocalServer.Tests.FleaMarket;

/// <summary>Stalls, and the three ways to their income. The bakery is free, adds 2 % and is full after eight hours.</summary>
public sealed class FleaMarketTests
{
    private const int Bakery = 1, TeaStall = 2, FlowerStall = 3, Mayor = 6, Coupons = 9100012, TwoHoursOfGold = 9200433, SoulDustTime = 9200435, Chest = 9200501;

    [Fact]
    public async Task A_stall_is_unlocked_paid_once_and_gives_its_buff()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewShopper();
        await player.Refused(QvErrorCode.ECF_FLEA_MARKET_NO_STALL, FleaMarketApi.StartCollect, default);
        await player.Refused(QvErrorCode.ECF_FLEA_MARKET_NO_STALL, FleaMarketApi.FastCollect, new FastAutoCollectRequest());
        await player.Refused(QvErrorCode.ECF_FLEA_MARKET_NO_STALL, FleaMarketApi.SetMainStall, default, FlowerStall);
        await player.Refused(QvErrorCode.ECF_FLEA_MARKET_NOT_FOUND_STALL_DATA, FleaMarketApi.PurchaseStall, default, 99);
        await player.Refused(QvErrorCode.ECF_FLEA_MARKET_STALL_NOT_AVAILABLE, FleaMarketApi.PurchaseStall, default, FlowerStall);

        player.Arrange(inside => inside.Account.Level = 14);
        await player.Refused(QvErrorCode.ECI_INSUFFICIENT_ITEM_COUNT, FleaMarketApi.PurchaseStall, default, FlowerStall);
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(Coupons, 200)));
        Assert.Equal(80, (await player.Ask(FleaMarketApi.PurchaseStall, FlowerStall)).Consumes!.Single().Amount);
        Assert.Empty((await player.Ask(FleaMarketApi.PurchaseStall, FlowerStall)).Consumes!);

        await player.Ask(FleaMarketApi.SetMainStall, FlowerStall);
        GetStallResponse stalls = await player.Ask(FleaMarketApi.GetStalls);
        Assert.Equal((FlowerStall, true), (stalls.MainStall!.Id, stalls.Stalls!.Single().Value.IsMain));
        Assert.Equal(4, player.Look(inside => inside.Buff(GlobalBuffType.APChargeTimeDecreasePct)), 0.001);
    }

    [Fact]
    public async Task The_till_fills_for_eight_hours_and_pays_what_it_showed_once()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Baker(server);
        long started = (await player.Ask(FleaMarketApi.StartCollect)).CurrentAutoCollection!.StartedAt;

        server.Clock.Advance(TimeSpan.FromDays(3));
        AutoCollection shown = (await player.Ask(FleaMarketApi.StartCollect)).CurrentAutoCollection!;
        Assert.Equal((started, started + (8 * Calendar.Hour), Shopping.ShoppersStage), (shown.StartedAt, shown.CompletedAt, shown.StageId));
        Assert.Equal(GoldOf(server, minutes: 480), Totals(shown.AcquiresStall!)[Currencies.Gold]);
        Assert.Equal(6, shown.AcquiresCustomerPublics!.Count);
        Assert.Equal([11, 13], shown.AcquiresCustomers!.Keys);      // Rosa has not joined the troop

        var gifts = shown.AcquiresCustomerPublics.Concat(shown.AcquiresCustomers).SelectMany(customer => customer.Value);
        AutoCollectFinishResponse collected = await player.Send(FleaMarketApi.FinishCollect, new AutoCollectFinishRequest());
        Assert.Equal(Totals([.. shown.AcquiresStall!, .. gifts]), Totals(collected.ChangedItems!));
        Assert.Empty((await player.Send(FleaMarketApi.FinishCollect, new AutoCollectFinishRequest())).ChangedItems!);
        Assert.Null((await player.Ask(FleaMarketApi.GetCurrentCollect)).CurrentAutoCollection);
    }

    /// <summary>The mayor comes every eight hours, in however many sales they were spent.</summary>
    [Fact]
    public async Task Emptying_the_till_sends_nobody_home()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Baker(server);
        var visits = new List<bool>();
        for (int sale = 0; sale < 6; sale++)
        {
            await player.Ask(FleaMarketApi.StartCollect);
            server.Clock.Advance(TimeSpan.FromHours(3));
            visits.Add((await player.Ask(FleaMarketApi.GetCurrentCollect)).CurrentAutoCollection!.AcquiresCustomerPublics!.ContainsKey(Mayor));
            await player.Send(FleaMarketApi.FinishCollect, new AutoCollectFinishRequest());
        }

        Assert.Equal([false, false, true, false, false, true], visits);
    }

    /// <summary>A second stall lets the till fill for ten hours, and adds 4 % to all that is in it.</summary>
    [Theory]
    [InlineData(7, 10)]
    [InlineData(9, 8)]      // what is full stays full
    public async Task A_new_stall_prolongs_the_sale_that_runs(int hoursBefore, int hours)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Baker(server);
        player.Arrange(inside => inside.Account.Level = 14);
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(Currencies.Gold, 100_000)));
        await player.Ask(FleaMarketApi.StartCollect);
        server.Clock.Advance(TimeSpan.FromHours(hoursBefore));
        await player.Ask(FleaMarketApi.PurchaseStall, TeaStall);
        server.Clock.Advance(TimeSpan.FromDays(1));

        AutoCollection sale = (await player.Ask(FleaMarketApi.GetCurrentCollect)).CurrentAutoCollection!;
        Assert.Equal(hours * Calendar.Hour, sale.CompletedAt - sale.StartedAt);
        Assert.Equal(GoldOf(server, hours * 60, bonus: 6), Totals(sale.AcquiresStall!)[Currencies.Gold]);
    }

    [Fact]
    public async Task Changing_the_stall_brings_no_gifts_for_the_time_gone_by()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Baker(server);
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Item(9200702, 1)));
        await player.Ask(FleaMarketApi.StartCollect);

        server.Clock.Advance(TimeSpan.FromDays(1));
        await player.Ask(FleaMarketApi.SetMainStall, TeaStall);
        Assert.Equal([11, 13], (await player.Ask(FleaMarketApi.GetCurrentCollect)).CurrentAutoCollection!.AcquiresCustomers!.Keys);
    }

    [Fact]
    public async Task Fast_collections_grow_dearer_run_out_and_last_longer_with_the_pass()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Baker(server);
        await player.BuyForMoney(Shopping.SeasonPassPackage);
        long leastGold = GoldOf(server, minutes: 180);

        foreach (int price in new[] { 0, 15, 25, 40 })
        {
            FastAutoCollectResponse fast = await player.Send(FleaMarketApi.FastCollect, new FastAutoCollectRequest());
            Assert.Equal(price, fast.Consumes!.Sum(paid => paid.Amount));
            Assert.InRange(Totals(fast.Acquires!)[Currencies.Gold], leastGold, leastGold + 1200);   // customers may add to it
        }

        await player.Refused(QvErrorCode.ECF_FLEA_MARKET_NOT_TIME_TO_FINISH, FleaMarketApi.FastCollect, new FastAutoCollectRequest());
        server.Clock.MoveTo((await player.Ask(FleaMarketApi.GetFastCollect)).FastAutoRewardResetAt);
        Assert.Equal(0, (await player.Ask(FleaMarketApi.GetFastCollect)).TodayFastAutoRewardCount);
    }

    [Fact]
    public async Task An_item_brings_its_minutes_of_its_own_kind()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Baker(server);
        List<RewardItem> held = player.Look(inside => inside.Grant(TransactionReason.Test, Goods.Item(TwoHoursOfGold, 3), Goods.Item(Chest, 1), Goods.Item(SoulDustTime, 1)).All);

        await player.Refused(QvErrorCode.ECI_INVALID_COUNT, FleaMarketApi.ItemUseFastCollect, Use(held[0], -1));
        await player.Refused(QvErrorCode.ECI_INSUFFICIENT_ITEM_COUNT, FleaMarketApi.ItemUseFastCollect, Use(held[0], 4));
        await player.Refused(QvErrorCode.ECI_ITEM_TYPE_MISMATCH, FleaMarketApi.ItemUseFastCollect, Use(held[1], 1));
        await player.Refused(QvErrorCode.ECF_FLEA_MARKET_NOT_FOUND_REWARD_DATA, FleaMarketApi.ItemUseFastCollect, Use(held[2], 1));   // early stages earn none

        RewardItem gold = (await player.Send(FleaMarketApi.ItemUseFastCollect, Use(held[0], 3))).Acquires!.Single();
        Assert.Equal(GoldOf(server, minutes: 360), gold.Amount);

        static ItemUseFastAutoCollectRequest Use(RewardItem stack, int count) => new() { SlotId = stack.SlotId, ItemId = stack.MetaId, Count = count };
    }

    private static async Task<TestPlayer> Baker(TestServer server)
    {
        TestPlayer player = await server.NewShopper();
        await player.Ask(FleaMarketApi.PurchaseStall, Bakery);
        await player.Ask(FleaMarketApi.SetMainStall, Bakery);
        return player;
    }

    private static long GoldOf(TestServer server, int minutes, int bonus = 2)
    {
        int rewardId = server.Tables.CampaignRepository.GetOrThrow(Shopping.ShoppersStage).AutoRewardId;
        return Goods.OfReward(server.Tables, rewardId, minutes).Single(goods => goods.Id == Currencies.Gold).Count * (100 + bonus) / 100;
    }

    private static Dictionary<int, long> Totals(IEnumerable<RewardItem> items) =>
        items.GroupBy(item => item.MetaId).ToDictionary(same => same.Key, same => same.Sum(item => item.Amount));
}
