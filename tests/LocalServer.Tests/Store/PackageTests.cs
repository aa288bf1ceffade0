/*
 * Plays the part of a client against a local server and checks what the package shop sells,
 * refuses and hands out. Diamonds are paid in a single Purchase request. A money purchase takes
 * two steps: the server first allows the order, then gets a report with a signed receipt. Limits,
 * relays, offers and subscriptions depend on time, so the tests move the server's clock, often to
 * one millisecond before a boundary and then onto it. Each test starts its own server, so no state
 * passes from one to another.
 */
using System.Security.Cryptography;
using LocalServer.Inventory;
using LocalServer.Store;
using LocalServer.Tests.Missions;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Store;
using static LocalServer.Tests.Store.Shopping;
using LoginRequest = QvApiModels.Auth.LoginRequest;
using MemberKey = QvApiModels.Auth.MemberKey;

namespace LocalServer.Tests.Store;

/// <summary>Limits, offers, subscriptions and payments of the package shop.</summary>
public sealed class PackageTests
{
    /// <summary>
    /// Relay steps must be bought in this order. The first two go through Purchase, the third is
    /// paid with money, and the last is the present that opens after it.
    /// </summary>
    private const int Starter = 1001, FirstStep = 1002, SecondStep = 1003, ThirdStep = 1004, LastStep = 1005, Basket = 1006, OfferOfLevel12 = 1010, Letters = 1014;
    private const int LegendTicket = 9100018;
    private const int DailyGift = 1023, SmithyBundle = 1026, SmallDiamonds = 1045, LargeDiamonds = 1050, EnergyRefill = 1101;

    /// <summary>
    /// Each price stands for one purchase, so the length of the array is also the limit.
    /// EnergyRefill grows dearer within a day: 40, 60, then 90 four times, six purchases in all.
    /// </summary>
    [Theory]
    [InlineData(DailyGift, new[] { 0 }, 1)]
    [InlineData(SmithyBundle, new[] { 300, 300 }, 5)]               // from Wednesday to Monday
    [InlineData(EnergyRefill, new[] { 40, 60, 90, 90, 90, 90 }, 1)]
    public async Task A_limit_holds_until_its_period_ends(int package, int[] prices, int daysToWait)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Wealthy(server);

        foreach (int price in prices)
        {
            PackagePurchaseResponse bought = await player.Send(StoreApi.Purchase, Order(package));
            Assert.Equal(price, bought.Consumes!.Sum(paid => paid.Amount));
            Assert.NotEmpty(bought.Acquires!);
        }

        // The last millisecond of the period: the count must still stand and a further order must
        // fail. One millisecond later the count begins again, so the next purchase answers 1 and
        // not prices.Length + 1.
        server.Clock.MoveTo(Calendar.StartOfDay(Calendar.DayOf(server.Clock.NowMs) + daysToWait) - 1);
        Assert.Equal(prices.Length, (await player.Ask(StoreApi.PackagePurchaseCount, package)).PurchaseCount);
        await player.Refused(QvErrorCode.ECS_STORE_OVER_PACKAGE_PURCHASE_COUNT, StoreApi.Purchase, Order(package));
        server.Clock.Advance(TimeSpan.FromMilliseconds(1));
        Assert.Equal(1, (await player.Send(StoreApi.Purchase, Order(package))).PurchaseCount);
    }

    /// <summary>
    /// The rows are an unknown id, a package sold for money only, an offer not yet earned, and a
    /// relay step whose forerunner was not bought.
    /// </summary>
    [Theory]
    [InlineData(-1, QvErrorCode.ECS_STORE_NOT_FOUND_PACKAGE_SHOP_DATA)]
    [InlineData(LargeDiamonds, QvErrorCode.ECS_STORE_INVALID_PRICE_TYPE_CURRENCY)]
    [InlineData(OfferOfLevel12, QvErrorCode.ECS_STORE_INVALID_PACKAGE_PURCHASE_TIME)]
    [InlineData(SecondStep, QvErrorCode.ECS_STORE_INVALID_RELAY_BEFORE_PACKAGE_NOT_YET)]
    public async Task What_is_not_on_sale_for_diamonds_is_refused(int package, int code)
    {
        await using TestServer server = await TestServer.Start();
        // The player has plenty of diamonds, so a lack of them cannot be what causes the refusal.
        await (await Wealthy(server)).Refused(code, StoreApi.Purchase, Order(package));
    }

    [Fact]
    public async Task A_relay_goes_step_by_step_and_begins_anew_each_week()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Wealthy(server);
        await player.Send(StoreApi.Purchase, Order(FirstStep));
        await player.Send(StoreApi.Purchase, Order(SecondStep));

        // EndDate is exclusive: at that very moment the new week has begun and the count is back
        // to 0.
        server.Clock.MoveTo((await player.Listed(SecondStep))!.EndDate);
        Assert.Equal(0, (await player.Listed(SecondStep))!.PurchaseCount);
        // The new week has forgotten the first step as well, so the second is locked again
        // although both were bought before.
        await player.Refused(QvErrorCode.ECS_STORE_INVALID_RELAY_BEFORE_PACKAGE_NOT_YET, StoreApi.Purchase, Order(SecondStep));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task The_present_behind_a_step_that_was_paid_for_comes_by_mail_once_unless_it_was_fetched(bool isFetched)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Wealthy(server);
        // Buys the three steps before the present. The present is then due, but no mail may come
        // while its week still runs.
        await Walk();
        if (isFetched) await player.Send(StoreApi.Purchase, Order(LastStep));
        Assert.Empty(await player.EmptyPostbox());

        server.Clock.MoveTo((await player.Listed(LastStep))!.EndDate);
        await Walk();
        // The present of the second week is fetched in both cases, so a ticket in the mail can
        // only stem from the first week.
        await player.Send(StoreApi.Purchase, Order(LastStep));
        // Emptying the postbox here also lets the last check show that the second week's end sends
        // nothing, neither a late present nor the first one again.
        Assert.Equal(isFetched ? 0 : 1, (await player.EmptyPostbox()).AmountOf(LegendTicket));
        server.Clock.MoveTo((await player.Listed(LastStep))!.EndDate);
        Assert.Empty(await player.EmptyPostbox());

        async Task Walk()
        {
            foreach (int step in new[] { FirstStep, SecondStep }) await player.Send(StoreApi.Purchase, Order(step));
            await player.BuyForMoney(ThirdStep);
        }
    }

    [Fact]
    public async Task An_earned_offer_lasts_two_days_and_never_returns()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Wealthy(server);
        Assert.Null(await player.Listed(OfferOfLevel12));

        // Level 13 passes over 12, and the offer must appear all the same. Its two days count from
        // the moment it is first seen at that level, as the clock has not moved.
        player.Arrange(inside => inside.Account.Level = 13);
        PackageDisplayStand offer = (await player.Listed(OfferOfLevel12))!;
        Assert.Equal((server.Clock.NowMs, server.Clock.NowMs + (2 * Calendar.Day)), (offer.StartDate, offer.EndDate));

        // The end is exclusive here too. The player still has the level, but that does not open
        // the offer a second time.
        server.Clock.MoveTo(offer.EndDate);
        Assert.Null(await player.Listed(OfferOfLevel12));
        await player.Refused(QvErrorCode.ECS_STORE_INVALID_PACKAGE_PURCHASE_TIME, StoreApi.Purchase, Order(OfferOfLevel12));
    }

    [Fact]
    public async Task Money_buys_only_what_the_store_has_sold_and_each_receipt_counts_once()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        // LargeDiamonds is properly ordered first, so the next refusal comes from the mismatch:
        // the report names that package, while its product and receipt are those of SmallDiamonds.
        Assert.True(await player.MayBuy(LargeDiamonds));
        CashPackagePurchaseRequest cheap = Report(SmallDiamonds);
        cheap.PackageProductId = LargeDiamonds;
        await player.Refused(QvErrorCode.ECS_STORE_VESK_SHOP_ID_NOT_EXIST, StoreApi.PurchaseCashType, cheap);

        // A payment that was left unfinished is reported later, by the store's product alone.
        Assert.True(await player.MayBuy(Starter));
        // The order has to outlive a restart, because the report for it comes only afterwards.
        await server.Restart();
        CashPackagePurchaseRequest unfinished = Report(Starter, "3");
        // With -1 for the package, the server must find it through StoreProductId; the answer
        // below names Starter again.
        unfinished.PackageProductId = -1;

        // Nobody but the store says what was paid for.
        using var forger = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        // Each of the three breaks one tie: forged is signed with a foreign key, swapped holds a
        // receipt for another product, and other claims payment 4 with the receipt of payment 3.
        CashPackagePurchaseRequest forged = Report(Starter, "3"), swapped = Report(Starter, "3"), other = Report(Starter, "4");
        forged.Receipt = new StoreReceipt("3", forged.StoreProductId!, 0).Sign(forger);
        swapped.Receipt = Report(SmallDiamonds, "3").Receipt;
        other.Receipt = unfinished.Receipt;
        foreach (CashPackagePurchaseRequest wrong in new[] { forged, swapped, other })
            await player.Refused(QvErrorCode.ECS_STORE_VESK_PURCHASE_VALIDATE_FAIL, StoreApi.PurchaseCashType, wrong);

        // Sent after the false reports about the same payment id, which shows that a refused
        // report does not use the id up.
        CashPackagePurchaseResponse paid = await player.Send(StoreApi.PurchaseCashType, unfinished);
        Assert.Equal((Starter, 1, 4500), (paid.ShopId, paid.PurchaseCount, paid.TotalPriceAmountKrw));

        // A repeated report is answered without an error, but with -1 and no goods. The payment id
        // comes back, so the client can tell which payment is settled.
        CashPackagePurchaseResponse again = await player.Send(StoreApi.PurchaseCashType, Report(Starter, "3"));
        Assert.Equal((-1, -1, null, "3"), (again.ShopId, again.PurchaseCount, again.Acquires, again.PayId));
        // 300 diamonds are there once and not twice, so the repeat has granted nothing.
        Assert.Equal(300, player.Look(inside => inside.Bag.Currency(Currencies.BoughtDiamonds)));
        await player.Refused(QvErrorCode.ECS_STORE_OVER_PACKAGE_PURCHASE_COUNT, StoreApi.PurchaseValidate, default, Starter);
    }

    /// <summary>Somebody plays here from a folder of their own, whose store's key nobody has copied to the server.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Nobody_orders_in_a_store_that_the_server_does_not_know(bool isKnown)
    {
        await using TestServer server = await TestServer.Start();
        using var stranger = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        TestPlayer player = await server.NewPlayer();
        // The login names the store by its key. In this raw string two dollar signs make single
        // braces plain JSON and double braces the inserted value.
        string info = $$"""{ "STORE": "{{StoreReceipt.NameOf(isKnown ? TestServer.StoreKey : stranger)}}" }""";
        // The new login opens another session, and later requests must carry its id for the store
        // named here to apply.
        player.SessionId = (await player.Send(AuthApi.Login, new LoginRequest { AccessToken = "token of player 1", ExtraInfo = info })).SessionId!;
        // The known key goes through the same login, so the refusal of the stranger is due to the
        // key and not to the form of ExtraInfo.
        if (isKnown) Assert.True(await player.MayBuy(SmallDiamonds));
        else await player.Refused(QvErrorCode.ECS_STORE_VESK_UNAVAILABLE, StoreApi.PurchaseValidateV2, Question(SmallDiamonds));
    }

    /// <summary>The store closes a payment as soon as the game says that it was delivered, so that must be on the disk by then.</summary>
    [Fact]
    public async Task What_was_paid_for_is_safe_from_a_power_cut()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        List<string> statements = [];
        // SQLite hands over the text of each statement from here on. The hook is set after the
        // player was made, so the list begins with the purchase.
        SQLitePCL.raw.sqlite3_trace(server.Server.Realm.Database.Handle, (_, statement) => statements.Add(statement), null);
        await player.BuyForMoney(SmallDiamonds);

        // FULL makes SQLite wait for the disk at each commit. If either statement is missing, its
        // index is -1 and the range below cannot be built, so the test fails then too.
        int safe = statements.FindIndex(statement => statement.Contains("synchronous = FULL")), quick = statements.FindIndex(statement => statement.Contains("synchronous = NORMAL"));
        Assert.Contains(statements[safe..quick], statement => statement.Contains("SettledReceipt"));
        // The commit is what waits for the disk, so NORMAL may return only after it.
        Assert.Equal("COMMIT", statements[quick - 1]);
    }

    /// <summary>The player changed the basket in the store, lost the game after paying, and changed the next one too.</summary>
    [Fact]
    public async Task Each_payment_brings_what_was_picked_for_it()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        // Four orders and two payments: each payment follows the second order of its pair. The
        // first and third baskets were changed before paying and must not be delivered.
        await Pick([1, 2, 6]);
        CashPackagePurchaseRequest lost = await Pick([1, 3, 7]);
        await Pick([1, 4, 8]);
        CashPackagePurchaseRequest last = await Pick([1, 5, 9]);
        lost.PackageProductId = -1;
        // The lost payment was made after the order of 1, 3, 7 and before that of 1, 4, 8. Its
        // time therefore leads to the second basket, though two newer orders exist by now.
        Assert.Equal([9100004, 9100010, 9100001], await Pay(lost));
        Assert.Equal([9100004, 9100018, 9200601], await Pay(last));

        // A power cut has taken the order: the payment still brings something of each kind.
        player.Arrange(static inside => inside.State<PackageState>().Orders.Clear());
        Assert.Equal(3, (await Pay(Report(Basket))).Count());

        async Task<CashPackagePurchaseRequest> Pick(List<int> picks)
        {
            Assert.True(await player.MayBuy(Basket, picks));
            server.Clock.Advance(TimeSpan.FromSeconds(5));
            // The payment is dated one millisecond back, so it lies after its own order and
            // strictly before the next, which is placed at the present moment.
            return Report(Basket, paidAt: server.Clock.NowMs - 1);
        }

        async Task<IEnumerable<int>> Pay(CashPackagePurchaseRequest payment) =>
            (await player.Send(StoreApi.PurchaseCashType, payment)).Acquires!.Select(static got => got.MetaId);
    }

    /// <summary>Two accounts of one computer share its store, which tells each of them of all that is open.</summary>
    [Fact]
    public async Task Only_the_account_that_paid_gets_the_goods()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer juno = await server.Login("juno"), berta = await server.Login("berta");
        // Both have an open order for the same package, so berta is not refused for want of one.
        Assert.True(await juno.MayBuy(SmallDiamonds) && await berta.MayBuy(SmallDiamonds));
        CashPackagePurchaseRequest payment = Report(SmallDiamonds, "5"), told = Report(SmallDiamonds, "6");
        // This receipt carries the real store's signature and names juno as payer. Its signature
        // is good in berta's hands too, so only the payer can tell the two accounts apart.
        payment.Receipt = new StoreReceipt("5", payment.StoreProductId!, 0, MemberKey.PayerOf(MemberKey.Of("juno"))).Sign(TestServer.StoreKey);
        // Here the receipt names no payer, and the WrongMember field of the report itself must
        // lead to the refusal.
        told.WrongMember = "100001";

        await berta.Refused(QvErrorCode.ECS_STORE_VESK_PURCHASE_VALIDATE_FAIL, StoreApi.PurchaseCashType, payment);
        await berta.Refused(QvErrorCode.ECS_STORE_VESK_PURCHASE_VALIDATE_FAIL, StoreApi.PurchaseCashType, told);
        // The refusals have not used up the payment: the same report still brings juno the goods.
        Assert.NotEmpty((await juno.Send(StoreApi.PurchaseCashType, payment)).Acquires!);
    }

    [Fact]
    public async Task A_custom_package_brings_one_pick_of_each_group()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();

        // The groups are 1, then 2 to 5, then 6 to 9. The refused lists are missing, too short,
        // two picks of one group, the same pick twice, one pick too many, and an unknown number.
        foreach (List<int>? picks in new List<int>?[] { null, [1, 2], [1, 2, 3], [1, 2, 2], [1, 2, 6, 7], [1, 2, 99] })
            Assert.False(await player.MayBuy(Basket, picks));
        // The goods come in the order of the picks: 1 gives 9100004, 5 gives 9100018 and 8 gives
        // 9100003.
        Assert.Equal([9100004, 9100018, 9100003], (await player.BuyForMoney(Basket, [1, 5, 8])).Acquires!.Select(got => got.MetaId));
    }

    [Fact]
    public async Task A_subscription_pays_once_on_each_of_its_days()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await player.BuyForMoney(Letters);
        // No second order is allowed while the subscription runs; the last line of the test shows
        // that it is open again afterwards.
        Assert.False(await player.MayBuy(Letters));
        Assert.Equal(Letters, (await player.Ask(StoreApi.PackageExpiries)).PackageExpiries!.Single().ShopId);

        // The first part is due on the day of purchase itself, so the loop fetches on days 0 to
        // 29. A second claim on the same day fails until the clock moves on.
        for (int day = 0; day < 30; day++)
        {
            Assert.Equal(60, (await player.Send(StoreApi.PeriodPackageReceive, Claim())).Acquires!.Single().Amount);
            await player.Refused(QvErrorCode.ECS_STORE_PERIOD_REWARD_ALREADY_RECEIVE, StoreApi.PeriodPackageReceive, Claim());
            server.Clock.Advance(TimeSpan.FromDays(1));
        }

        // After the thirtieth part the error is a different one: the subscription is over, not
        // merely fetched for today.
        await player.Refused(QvErrorCode.ECS_STORE_INVALID_PERIOD, StoreApi.PeriodPackageReceive, Claim());
        Assert.True(await player.MayBuy(Letters));

        static PeriodPackageReceiveRequest Claim() => new() { ShopId = Letters };
    }

    [Fact]
    public async Task A_subscription_bought_just_before_midnight_loses_no_day()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        // One millisecond before midnight, so the day of purchase is practically gone when the
        // package is paid.
        server.Clock.MoveTo(Calendar.StartOfDay(Calendar.DayOf(server.Clock.NowMs) + 1) - 1);
        await player.BuyForMoney(Letters);
        // The clock moves before each claim, so the parts are fetched on days 1 to 30 after the
        // purchase. All 30 must still be there, and day 31 is the first to be refused.
        for (int day = 0; day < 30; day++)
        {
            server.Clock.Advance(TimeSpan.FromDays(1));
            await player.Send(StoreApi.PeriodPackageReceive, new PeriodPackageReceiveRequest { ShopId = Letters });
        }

        server.Clock.Advance(TimeSpan.FromDays(1));
        await player.Refused(QvErrorCode.ECS_STORE_INVALID_PERIOD, StoreApi.PeriodPackageReceive, new PeriodPackageReceiveRequest { ShopId = Letters });
    }

    /// <summary>The report of the first payment was still on its way when the player ordered and paid again.</summary>
    [Fact]
    public async Task Two_payments_for_one_subscription_bring_the_parts_of_both()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        // Both orders are allowed because an order alone does not start a subscription; only the
        // reported payment does.
        for (int order = 0; order < 2; order++) Assert.True(await player.MayBuy(Letters));
        for (int payment = 0; payment < 2; payment++) await player.Send(StoreApi.PurchaseCashType, Report(Letters));
        // The second subscription lengthens the first: 60 days with 60 diamonds each, not 30 days
        // with 120.
        for (int day = 0; day < 60; day++)
        {
            Assert.Equal(60, (await player.Send(StoreApi.PeriodPackageReceive, new PeriodPackageReceiveRequest { ShopId = Letters })).Acquires!.Single().Amount);
            server.Clock.Advance(TimeSpan.FromDays(1));
        }

        await player.Refused(QvErrorCode.ECS_STORE_INVALID_PERIOD, StoreApi.PeriodPackageReceive, new PeriodPackageReceiveRequest { ShopId = Letters });
    }

    /// <summary>Of 30 parts of 60 diamonds, four are fetched on the fourth day after the purchase.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Parts_that_were_not_fetched_wait_and_come_by_mail_in_the_end(bool buysAgain)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        await player.BuyForMoney(Letters);
        server.Clock.Advance(TimeSpan.FromDays(4));
        // One claim gathers the parts of four days, 240 diamonds, and leaves 26 of the 30 parts.
        Assert.Equal(4 * 60, (await player.Send(StoreApi.PeriodPackageReceive, new PeriodPackageReceiveRequest { ShopId = Letters })).Acquires!.Single().Amount);

        server.Clock.Advance(TimeSpan.FromDays(26));
        Assert.Empty(await Diamonds());     // the last day is still on
        server.Clock.Advance(TimeSpan.FromDays(1));
        // A new purchase must not swallow or renew the old parts; they come by mail either way.
        if (buysAgain) await player.BuyForMoney(Letters);
        // Diamonds only lists the letters and takes nothing out. Looking twice must show the same
        // single amount of 1560, so opening the postbox again does not send a second letter.
        for (int opening = 0; opening < 2; opening++) Assert.Equal([26 * 60], await Diamonds());

        async Task<List<long>> Diamonds() =>
            [.. (await player.Ask(PostboxApi.List)).List!.SelectMany(letter => letter.Rewards!).Where(reward => reward.MetaId == Currencies.FreeDiamonds).Select(reward => reward.Amount)];
    }

    [Fact]
    public async Task The_season_pass_and_its_island_tickets_end_with_the_month()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewPlayer();
        int usual = Tickets();
        // Takes away as many tickets as the player can hold, so that the count after the purchase
        // shows only what the pass has brought.
        player.Arrange(inside => inside.Energies.Change(SeasonPass.IslandEnergy, -usual));

        await player.BuyForMoney(SeasonPassPackage);
        // The pass raises the capacity by two and also hands out two tickets at once.
        Assert.Equal((usual + 2, 2), (Tickets(), player.Look(inside => inside.Energies.Count(SeasonPass.IslandEnergy))));
        Assert.False(await player.MayBuy(SeasonPassPackage));

        // The first moment of the next month, in UTC.
        server.Clock.Now = new DateTimeOffset(2027, 4, 1, 0, 0, 0, TimeSpan.Zero);
        Assert.False(player.Look(SeasonPass.IsBought));
        Assert.True(await player.MayBuy(SeasonPassPackage));

        // Reads how many tickets the player can hold, not how many there are.
        int Tickets() => player.Look(inside => inside.Energies.Capacity(SeasonPass.IslandEnergy));
    }

    private static async Task<TestPlayer> Wealthy(TestServer server)
    {
        TestPlayer player = await server.NewPlayer();
        // 5000 covers the dearest series of purchases here, which is 900 for four SmithyBundle
        // orders at 300 less the free ones.
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(Currencies.FreeDiamonds, 5000)));
        return player;
    }
}
