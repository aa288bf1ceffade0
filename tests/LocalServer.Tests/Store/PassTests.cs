/*
 * Checks to which run a paid pass belongs when payments are late, doubled or close to the end of a
 * run. The same tests go over the season's pass and the pass of an event; the package id tells
 * TrackOf and EndOf which of the two to read. ReachAllSteps prepares a player with points and
 * tells when the run ends, the tests then order, pay and move the clock, and AssertPasses walks
 * through the following runs.
 */
using LocalServer.Events;
using LocalServer.Missions;
using LocalServer.Tests.Missions;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Store;
using static LocalServer.Tests.Store.Shopping;
using EventType = QvMetaTable.Defines.EventType;

namespace LocalServer.Tests.Store;

/// <summary>For which run a pass holds: that of the season, and that of an event.</summary>
public sealed class PassTests
{
    private const int KitePackage = 1040, SmallDiamonds = 1045;

    /// <summary>The game was lost before it could report the payments, and the next runs have begun.</summary>
    [Theory]
    [InlineData(SeasonPassPackage)]
    [InlineData(KitePackage)]
    public async Task A_pass_that_was_paid_in_time_holds_in_its_run_however_late_it_is_reported(int package)
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer player, long end) = await ReachAllSteps(server, package);
        List<CashPackagePurchaseRequest> payments = [];
        // Near the end, but early enough for the pass to be still on offer.
        server.Clock.MoveTo(end - (3 * Calendar.Hour));
        for (int payment = 0; payment < 3; payment++)
        {
            // Three orders in a row are possible because none of the payments has been reported
            // yet. Each receipt keeps the time of payment, which later decides the run.
            Assert.True(await player.MayBuy(package));
            payments.Add(Report(package, paidAt: server.Clock.NowMs));
        }

        server.Clock.MoveTo(end + (9 * Calendar.Hour));
        await server.Restart();
        // The ended run mails its free rewards. They are taken out first, so that the next mail
        // holds only what the late payment adds.
        List<RewardItem> free = await player.EmptyPostbox();
        Assert.Equal((0, false), PassOf(player, package));

        // The count stays 0 because the payment belongs to the ended run; the pass of the present
        // run remains unbought.
        Assert.Equal(0, (await player.Send(StoreApi.PurchaseCashType, payments[0])).PurchaseCount);
        Assert.Equal((0, false), PassOf(player, package));
        List<RewardItem> paid = await player.EmptyPostbox();
        Assert.NotEmpty(free);
        Assert.True(paid.Count > free.Count / 2);
        // The request is used again without a transaction id, so the payment itself must be known
        // as settled: -1 comes back and no mail follows.
        payments[0].TransactionId = null;
        Assert.Equal(-1, (await player.Send(StoreApi.PurchaseCashType, payments[0])).ShopId);
        Assert.Empty(await player.EmptyPostbox());

        // What was paid for the same run again holds in this one, and in the next.
        foreach (CashPackagePurchaseRequest payment in payments[1..]) await player.Send(StoreApi.PurchaseCashType, payment);
        await AssertPasses(server, player, package, runs: 2);
    }

    /// <summary>The report of the first payment was still on its way when the player ordered and paid again.</summary>
    [Theory]
    [InlineData(SeasonPassPackage)]
    [InlineData(KitePackage)]
    public async Task A_pass_that_was_paid_twice_in_one_run_holds_in_the_next_one_too(int package)
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer player, _) = await ReachAllSteps(server, package);
        // The second order is accepted because the first is not yet paid in the server's eyes.
        for (int order = 0; order < 2; order++) Assert.True(await player.MayBuy(package));
        for (int payment = 0; payment < 2; payment++) await player.Send(StoreApi.PurchaseCashType, Report(package));
        await AssertPasses(server, player, package, runs: 2);
    }

    /// <summary>Paid a minute later, it would count for a run that the player has not seen.</summary>
    [Theory]
    [InlineData(SeasonPassPackage)]
    [InlineData(KitePackage)]
    public async Task No_pass_is_offered_whose_run_may_end_before_it_is_paid(int package)
    {
        await using TestServer server = await TestServer.Start();
        (TestPlayer player, long end) = await ReachAllSteps(server, package);
        // One millisecond more than five minutes are left, the last moment at which the pass is
        // offered. At exactly five minutes it vanishes from the list and orders are refused.
        server.Clock.MoveTo(end - (5 * Calendar.Minute) - 1);
        Assert.NotNull(await player.Listed(package));
        Assert.True(await player.MayBuy(package));
        server.Clock.Advance(TimeSpan.FromMilliseconds(1));
        Assert.Null(await player.Listed(package));
        await player.Refused(QvErrorCode.ECS_STORE_INVALID_PACKAGE_PURCHASE_TIME, StoreApi.PurchaseValidateV2, Question(package));
        // Only the pass is held back; a package without a run can still be ordered.
        Assert.True(await player.MayBuy(SmallDiamonds));
        server.Clock.MoveTo(end);
        Assert.True(await player.MayBuy(package));
    }

    /// <summary>Moves on from run to run until none of those that were paid for is left.</summary>
    private static async Task AssertPasses(TestServer server, TestPlayer player, int package, int runs)
    {
        // With runs at 2, passes 0 and 1 must be bought and closed to orders, and pass 2 unbought
        // and open. The extra round proves that the payments do not reach further.
        for (int run = 0; run <= runs; run++)
        {
            Assert.Equal(run < runs, PassOf(player, package).IsBought);
            Assert.Equal(run < runs, !await player.MayBuy(package));
            // EndOf reads the run that is current now, so each round moves exactly to the start of
            // the next.
            server.Clock.MoveTo(EndOf(player, package));
        }
    }

    private static async Task<(TestPlayer Player, long End)> ReachAllSteps(TestServer server, int package)
    {
        TestPlayer player = await server.NewShopper();
        server.Clock.Advance(TimeSpan.FromDays(1));
        // Points are set directly instead of being earned, so that rewards are due on the track
        // when the run ends.
        player.Arrange(inside => TrackOf(inside, package).Points = 3000);
        return (player, EndOf(player, package));
    }

    private static (int Points, bool IsBought) PassOf(TestPlayer player, int package) =>
        player.Look(inside => (TrackOf(inside, package).Points, TrackOf(inside, package).IsBought));

    /// <summary>
    /// Both kinds of pass keep their points and purchase in a PassTrack, which lets the tests treat
    /// them alike.
    /// </summary>
    private static PassTrack TrackOf(Player inside, int package) => package == SeasonPassPackage ? SeasonProgress.Get(inside).Track : KitesOf(inside).Run.Pass!;

    private static long EndOf(TestPlayer player, int package) =>
        player.Look(inside => package == SeasonPassPackage ? SeasonProgress.Get(inside).Season.Period.End : KitesOf(inside).Period.End);

    private static RunningEvent KitesOf(Player inside) => new EventBook(inside).Get(EventType.EventSeasonPass, 4);
}
