using LocalServer.Events;
using LocalServer.Inventory;
using LocalServer.Postbox;
using LocalServer.Store;
using LocalServer.Tests.Campaign;
using LocalServer.Tests.Store;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;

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
        }
    }
}
