using LocalServer.Events;
using LocalServer.Inventory;
using LocalServer.Missions;
using LocalServer.Postbox;
using LocalServer.Store;
using LocalServer.Tests.Campaign;
using LocalServer.Tests.Store;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using EventType = QvMetaTable.Defines.EventType;

namespace LocalServer.Tests;

/// <summary>The game's time when somebody sets the machine's clock.</summary>
public sealed class GameClockTests : IDisposable
{
    private const int DailyGift = 1023;

    /// <summary>Of a game that was made before all dates here, whenever this checkout was: no clock is believed that shows a time before.</summary>
    private readonly string _package = Directory.CreateTempSubdirectory("package-test").FullName;

    public GameClockTests() => Directory.SetLastWriteTimeUtc(_package, TestServer.UsualStart.UtcDateTime.AddDays(-1));

    public void Dispose() => Directory.Delete(_package);

    [Fact]
    public async Task Setting_the_clock_back_and_forth_brings_no_day_twice()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await player.Send(StoreApi.Purchase, Shopping.Order(DailyGift));
        server.Clock.Advance(TimeSpan.FromDays(1));
        await player.Send(StoreApi.Purchase, Shopping.Order(DailyGift));

        foreach (int days in new[] { -1, 1, -1, 1 })
        {
            server.Clock.Advance(TimeSpan.FromDays(days));
            await server.Restart();
            await player.Refused(QvErrorCode.ECS_STORE_OVER_PACKAGE_PURCHASE_COUNT, StoreApi.Purchase, Shopping.Order(DailyGift));
        }

        Assert.Equal(server.Clock.NowMs, (await player.Ask(InventoryApi.CurrentAp)).CurrentTime);
    }

    [Fact]
    public async Task A_battle_is_won_that_took_as_long_as_the_clock_was_set_back()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        server.Clock.Advance(TimeSpan.FromMinutes(-1));
        await player.WinStage(CampaignSteps.FirstStage);
    }

    /// <summary>One start with a wrong month must not end what was bought for a month.</summary>
    [Fact]
    public async Task A_clock_that_was_weeks_ahead_ends_nothing_that_was_bought_for_a_time()
    {
        const int Letters = 1014;
        await using TestServer server = await TestServer.Start(package: _package);
        TestPlayer player = (await server.NewPlayer()).SkipTo(CampaignSteps.LastStage);
        await player.BuyForMoney(Shopping.SeasonPassPackage);
        await player.BuyForMoney(Letters);
        await player.Send(StoreApi.PeriodPackageReceive, new() { ShopId = Letters });

        server.Clock.Advance(TimeSpan.FromDays(46));
        await server.Restart();
        await player.Send(StoreApi.Purchase, Shopping.Order(DailyGift));
        Assert.False(player.Look(SeasonPass.IsBought));

        server.Clock.Now = TestServer.UsualStart.AddDays(1);
        await server.Restart();
        Assert.Contains("wrong", Assert.Single(server.Faults));
        server.Faults.Clear();
        Assert.Equal(server.Clock.NowMs, (await player.Ask(InventoryApi.CurrentAp)).CurrentTime);
        Assert.True(player.Look(SeasonPass.IsBought));
        for (int day = 1; day < 30; day++)
        {
            await player.Send(StoreApi.PeriodPackageReceive, new() { ShopId = Letters });
            server.Clock.Advance(TimeSpan.FromDays(1));
        }

        await player.Refused(QvErrorCode.ECS_STORE_INVALID_PERIOD, StoreApi.PeriodPackageReceive, new() { ShopId = Letters });
    }

    [Fact]
    public async Task A_subscription_pays_no_more_than_its_parts_however_often_the_date_leaps()
    {
        const int Letters = 1014;
        await using TestServer server = await TestServer.Start(package: _package);
        TestPlayer player = await server.NewPlayer();
        await player.BuyForMoney(Letters);
        long before = player.Look(inside => inside.Bag.Currency(Currencies.FreeDiamonds));
        for (int trip = 0; trip < 4; trip++)
        {
            foreach (int days in new[] { 0, 8 })
            {
                server.Clock.Now = TestServer.UsualStart.AddDays(days);
                await server.Restart();
                server.Faults.Clear();
                if ((await player.Ask(StoreApi.PackageExpiries)).PackageExpiries!.Single().ReceiveAt < server.Clock.NowMs)
                    await player.Send(StoreApi.PeriodPackageReceive, new() { ShopId = Letters });
                else
                    await player.Refused(QvErrorCode.ECS_STORE_PERIOD_REWARD_ALREADY_RECEIVE, StoreApi.PeriodPackageReceive, new() { ShopId = Letters });
            }
        }

        Assert.Equal(9 * 60, player.Look(inside => inside.Bag.Currency(Currencies.FreeDiamonds)) - before);
    }

    /// <summary>One start with the date a few days ahead, or some weeks, over the end of the month.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(12)]
    public async Task A_season_pass_and_its_points_outlast_a_wrong_date(int daysAhead)
    {
        DateTimeOffset start = TestServer.UsualStart.AddDays(18);   // 28 March
        await using TestServer server = await TestServer.Start(start, _package);
        TestPlayer player = (await server.NewPlayer()).SkipTo(CampaignSteps.LastStage);
        await player.BuyForMoney(Shopping.SeasonPassPackage);
        player.Arrange(inside => SeasonProgress.Get(inside).AddPoints(280));

        server.Clock.Advance(TimeSpan.FromDays(daysAhead));
        await server.Restart();
        Assert.Equal((0, false), Pass());

        server.Clock.Now = start.AddMinutes(5);
        await server.Restart();
        server.Faults.Clear();
        Assert.Equal((280, true), Pass());
        server.Clock.Advance(TimeSpan.FromDays(4));
        Assert.Equal((0, false), Pass());

        (int, bool) Pass() => player.Look(inside => (SeasonProgress.Get(inside).Track.Points, SeasonPass.IsBought(inside)));
    }

    /// <summary>Nobody pays for a month that a wrong date has begun: the pass holds in the true one, and only there.</summary>
    [Theory]
    [InlineData(0, 56)]
    [InlineData(18, 12)]
    public async Task A_season_pass_that_was_bought_under_a_wrong_date_holds_in_the_true_month(int day, int daysAhead)
    {
        DateTimeOffset start = TestServer.UsualStart.AddDays(day);
        await using TestServer server = await TestServer.Start(start, _package);
        TestPlayer player = (await server.NewPlayer()).SkipTo(CampaignSteps.LastStage);
        Assert.Equal((false, false), Pass());
        server.Clock.Advance(TimeSpan.FromDays(daysAhead));
        await server.Restart();
        await player.BuyForMoney(Shopping.SeasonPassPackage);

        server.Clock.Now = start.AddMinutes(5);
        await server.Restart();
        server.Faults.Clear();
        Assert.Equal((true, true), Pass());
        server.Clock.Now = TestServer.UsualStart.AddDays(25);   // 4 April
        Assert.Equal((false, false), Pass());

        (bool, bool) Pass() => player.Look(inside => (SeasonProgress.Get(inside).Track.IsBought, SeasonPass.IsBought(inside)));
    }

    [Fact]
    public async Task Two_season_passes_that_were_bought_under_a_wrong_date_hold_for_two_months()
    {
        await using TestServer server = await TestServer.Start(package: _package);
        TestPlayer player = (await server.NewPlayer()).SkipTo(CampaignSteps.LastStage);
        Assert.False(IsBought());
        foreach (int daysAhead in new[] { 50, 55 })
        {
            server.Clock.Now = TestServer.UsualStart.AddDays(daysAhead);
            await server.Restart();
            await player.BuyForMoney(Shopping.SeasonPassPackage);
        }

        foreach ((int day, bool isBought) in new[] { (1, true), (31, true), (61, false), (91, false) })
        {
            server.Clock.Now = TestServer.UsualStart.AddDays(day);
            await server.Restart();
            server.Faults.Clear();
            Assert.Equal(isBought, IsBought());
        }

        bool IsBought() => player.Look(static inside => SeasonProgress.Get(inside).Track.IsBought && SeasonPass.IsBought(inside));
    }

    [Fact]
    public async Task An_event_s_pass_outlasts_a_wrong_date_and_holds_in_the_true_run()
    {
        const int Kites = 4, KitePackage = 1040;
        DateTimeOffset start = TestServer.UsualStart.AddDays(1);
        await using TestServer server = await TestServer.Start(package: _package);
        TestPlayer player = (await server.NewPlayer()).SkipTo(CampaignSteps.LastStage);
        server.Clock.Now = start;
        player.Arrange(static inside => Pass(inside).Points = 140);

        server.Clock.Advance(TimeSpan.FromDays(20));
        await server.Restart();
        Assert.Equal((0, false), player.Look(static inside => (Pass(inside).Points, Pass(inside).IsBought)));
        await player.BuyForMoney(KitePackage);

        server.Clock.Now = start.AddMinutes(5);
        await server.Restart();
        server.Faults.Clear();
        Assert.Equal((140, true), player.Look(static inside => (Pass(inside).Points, Pass(inside).IsBought)));

        static PassTrack Pass(Player inside) => new EventBook(inside).Get(EventType.EventSeasonPass, Kites).Run.Pass!;
    }

    /// <summary>The letter of welcome, which lasts for 90 days.</summary>
    /// <param name="days">On which days the game is played, counted from the true date.</param>
    [Theory]
    [InlineData(true, -2620, 0)]    // a small computer without a battery for its clock
    [InlineData(false, -2620, 0)]   // the same, and the clock is put right while the game runs
    [InlineData(true, 0, 365, 1)]
    public async Task A_letter_outlasts_a_wrong_date_and_still_expires(bool restarts, params int[] days)
    {
        await using TestServer server = await TestServer.Start(TestServer.UsualStart.AddDays(days[0]), _package);
        TestPlayer player = await server.NewPlayer();
        player.Arrange(static inside => inside.Mail.Send(1));
        foreach (int day in days)
        {
            server.Clock.Now = TestServer.UsualStart.AddDays(day);
            if (restarts) await server.Restart();
            Assert.False(Assert.Single((await player.Ask(PostboxApi.List)).List!).AlreadyReceived);
        }

        server.Faults.Clear();
        for (int day = days[^1]; day < 100; day++)
        {
            server.Clock.Now = TestServer.UsualStart.AddDays(day);
            await player.Ask(PostboxApi.List);
        }

        Assert.Empty(player.Look(inside => inside.State<MailState>().Letters));
    }

    /// <summary>Somebody has played for weeks with a wrong year. All that they have stays, and nothing makes them wait for that year.</summary>
    [Fact]
    public async Task A_clock_that_was_years_ahead_takes_nothing_and_holds_nothing_back()
    {
        await using TestServer server = await TestServer.Start(package: _package);
        TestPlayer player = (await server.NewPlayer()).SkipTo(CampaignSteps.LastStage);
        await player.Send(StoreApi.Purchase, Shopping.Order(DailyGift));
        server.Clock.Advance(TimeSpan.FromDays(9 * 365));
        for (int day = 0; day < 3; day++)
        {
            await Live();
            server.Clock.Advance(TimeSpan.FromDays(1));
        }

        player.Arrange(inside => inside.Mail.Send(1));
        int energy = player.Look(inside => inside.Energies.Count(Currencies.CampaignEnergy));
        player.Arrange(inside => inside.Pay(TransactionReason.Test, Goods.Energy(Currencies.CampaignEnergy, energy)));
        long gold = player.Look(inside => inside.Bag.Currency(Currencies.Gold));

        server.Clock.Now = TestServer.UsualStart.AddDays(2);
        await server.Restart();
        Assert.Contains("wrong", Assert.Single(server.Faults));
        server.Faults.Clear();
        Assert.Equal(server.Clock.NowMs, (await player.Ask(InventoryApi.CurrentAp)).CurrentTime);
        Assert.Equal(gold, player.Look(inside => inside.Bag.Currency(Currencies.Gold)));
        Assert.True(player.Look(inside => inside.State<MailState>().Letters[^1].ExpiresAt) > server.Clock.NowMs);
        await Live();
        server.Clock.Advance(TimeSpan.FromDays(1));
        Assert.True(player.Look(inside => inside.Energies.Count(Currencies.CampaignEnergy)) >= energy);

        // A battery that has run empty is no reason to go back in time.
        server.Clock.Now = DateTimeOffset.UnixEpoch;
        await server.Restart();
        Assert.True((await player.Ask(InventoryApi.CurrentAp)).CurrentTime > TestServer.UsualStart.ToUnixTimeMilliseconds());

        async Task Live()
        {
            await player.Send(StoreApi.Purchase, Shopping.Order(DailyGift));
            await player.Ask(HelperApi.AttendanceInfo);
            Assert.Equal(server.Clock.NowMs, player.Look(inside => inside.State<AttendanceState>().AttendedAt));
            string watch = Guid.NewGuid().ToString();
            await player.Send(InventoryApi.Prepare, new() { TransactionId = watch });
            Assert.Equal(4, (await player.Send(InventoryApi.Reward, new() { TransactionId = watch })).RemainCount);
        }
    }
}
