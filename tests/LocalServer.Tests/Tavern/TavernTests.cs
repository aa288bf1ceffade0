using LocalServer.Inventory;
using LocalServer.Tavern;
using LocalServer.Tests.Campaign;
using LocalServer.Tests.Store;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Tavern;
using QvApiModels.Tavern.Enums;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Tests.Tavern;

/// <summary>Prices, schedules and rates of the draws. The usual start is a Wednesday: helpers are on sale, heroes are not.</summary>
public sealed class TavernTests
{
    private const int Regular = 4200001, HelperDraw = 1000, WithTickets = 1, WithDiamonds = 2;

    [Theory]
    [InlineData(0, WithTickets, 10, false, 10)]
    [InlineData(0, WithDiamonds, 1, false, 100)]
    [InlineData(3, WithDiamonds, 10, true, 720)]
    [InlineData(3, WithTickets, 1, true, 1)]            // a sale is only for diamonds
    public async Task A_draw_costs_its_price_and_turns_one_card_each(int daysLater, int currency, int draws, bool isSale, int price)
    {
        await using TestServer server = await TestServer.Start(TestServer.UsualStart.AddDays(daysLater));
        TestPlayer player = await Wealthy(server);
        Assert.Equal(isSale, (await player.Ask(TavernApi.GetList)).IsHeroGachaSale);

        var request = new HeroGachaRequest { GachaTypeId = Regular, CurrencySelect = currency, Amount = draws, IsSale = isSale };
        GachaResponse drawn = await player.Send(TavernApi.HeroGacha, request);
        Assert.Equal(price, drawn.Consumes!.Sum(paid => paid.Amount));
        Assert.Equal(draws, drawn.Acquires!.Count(got => got.Type == TransactionItemType.Hero || got.ReasonType == TransactionItemType.Hero));
        Assert.Equivalent(drawn, await player.Send(TavernApi.HeroGacha, request));
    }

    [Theory]
    [InlineData(7, WithDiamonds, 1, false, QvErrorCode.ECT_GACHA_TYPE_NOT_FOUND)]
    [InlineData(Regular, 3, 1, false, QvErrorCode.ECT_GACHA_CURRENCY_NOT_FOUND)]
    [InlineData(Regular, WithDiamonds, -10, false, QvErrorCode.ECI_INVALID_COUNT)]
    [InlineData(Regular, WithDiamonds, 100, false, QvErrorCode.ECI_INVALID_COUNT)]
    [InlineData(Regular, WithDiamonds, 1, true, QvErrorCode.ECT_GACHA_SALE_NOT_INVALID)]
    [InlineData(Regular, WithTickets, 10, false, QvErrorCode.ECI_INSUFFICIENT_ITEM_COUNT)]
    public async Task A_wrong_order_is_refused(int draw, int currency, int draws, bool isSale, int code)
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await server.NewShopper();
        await player.Refused(code, TavernApi.HeroGacha, new HeroGachaRequest { GachaTypeId = draw, CurrencySelect = currency, Amount = draws, IsSale = isSale });
    }

    [Fact]
    public async Task The_tavern_serves_nobody_before_the_campaign_opens_it()
    {
        await using TestServer server = await TestServer.Start();
        var request = new HeroGachaRequest { GachaTypeId = Regular, CurrencySelect = WithDiamonds, Amount = 1 };
        await (await server.NewPlayer()).Refused(QvErrorCode.ECC_CONTENTSUNLOCK_FAIL_STAGE, TavernApi.HeroGacha, request);
    }

    [Fact]
    public async Task The_next_pick_up_opens_when_the_last_one_closes()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Wealthy(server);
        GachaSchedule schedule = (await player.Ask(TavernApi.GetList)).PickUp!;
        (GachaScheduleData open, GachaScheduleData next) = (schedule.OpenSchedules!.Single(), schedule.NextSchedules!.Single());
        Assert.Equal(open.EndDate, next.StartDate);

        server.Clock.Now = next.StartDate.AddMilliseconds(-1);
        await player.Send(TavernApi.HeroGacha, Draw(open.Id, isSale: true));
        await player.Refused(QvErrorCode.ECT_GACHA_BEFORE_START_DATE, TavernApi.HeroGacha, Draw(next.Id, isSale: false));

        server.Clock.Now = next.StartDate;
        Assert.Equal(next.Id, (await player.Ask(TavernApi.GetTypeList, (int)GachaDataType.Hero)).OpenSchedules!.Single().Id);
        await player.Send(TavernApi.HeroGacha, Draw(next.Id, isSale: false));
        await player.Refused(QvErrorCode.ECT_GACHA_AFTER_END_DATE, TavernApi.HeroGacha, Draw(open.Id, isSale: false));

        static HeroGachaRequest Draw(int id, bool isSale) => new() { GachaTypeId = id, CurrencySelect = WithDiamonds, Amount = 1, IsSale = isSale };
    }

    [Fact]
    public async Task Helper_and_legend_draws_answer_one_entry_for_each_card()
    {
        await using TestServer server = await TestServer.Start();
        TestPlayer player = await Wealthy(server);
        GachaSchedule legends = (await player.Ask(TavernApi.GetList)).Legend!;

        GachaResponse helpers = await player.Send(TavernApi.HelperGacha, Wish(helperId: 1));
        Assert.Equal((560, 10), (helpers.Consumes!.Single().Amount, helpers.Acquires!.Count));
        await player.Refused(QvErrorCode.ECT_GACHA_CUSTOM_MISMATCH, TavernApi.HelperGacha, Wish(helperId: 99));

        Assert.Equal(2, legends.OpenSchedules!.Count);
        foreach (GachaScheduleData pack in legends.OpenSchedules)
        {
            LegendGachaResponse drawn = await player.Send(TavernApi.LegendGacha, Draw(pack));
            Assert.Equal((10, 10), (drawn.Acquires!.Count(got => got.Type != TransactionItemType.HeroCostume), drawn.Grades!.Count));
        }

        Assert.Equal(20, player.Look(static inside => inside.Tally(QuestObject.SummonHero)));
        await player.Refused(QvErrorCode.ECT_GACHA_BEFORE_START_DATE, TavernApi.LegendGacha, Draw(legends.NextSchedules!.Single()));

        static HelperGachaRequest Wish(int helperId) => new() { GachaTypeId = HelperDraw, CurrencySelect = WithDiamonds, Amount = 10, HelperId = helperId, IsSale = true };
        static LegendGachaRequest Draw(GachaScheduleData pack) => new() { GachaTypeId = pack.Id, CurrencySelect = WithDiamonds, Amount = 10 };
    }

    [Fact]
    public async Task The_secure_dice_keep_the_published_rates()
    {
        await using TestServer server = await TestServer.Start();
        var tables = server.Tables;
        var regular = tables.HeroGachaTypeRepository.GetOrThrow(Regular);
        var pickUp = tables.HeroGachaTypeRepository.GetOrThrow(4200101);
        var legend = tables.LegendGachaTypeRepository.GetOrThrow(4300001);
        var (helper, wish) = (tables.HelperGachaTypeRepository.GetOrThrow(HelperDraw), tables.HelperGachaCustomRepository.GetByHelerId(9)!);

        Holds(0.04, () => (int)tables.UnitRepository.GetOrThrow(Odds().Hero(regular).Id).BirthGrade == 5);
        Holds(0.11, () => Odds().Hero(regular).Id == 1018);
        Holds(0.016, () => Odds().Hero(regular).Id == 1030); // who joined late comes less often
        Holds(0.02, () => Odds().Hero(pickUp).Id == pickUp.UnitId);
        Holds(0.03, () => Odds().Helper(helper, wish) == Goods.Helper(9));
        Holds(0.02, () => Odds().Legend(legend).GachaId == legend.UnitId);

        // Nobody has waited yet, so chance alone decides.
        Odds Odds() => new(tables, SecureDice.Shared, new DrawCounts());

        // Eight standard deviations: chance alone fails this once in 10^14 runs.
        static void Holds(double rate, Func<bool> draw)
        {
            const int Draws = 40_000;
            double margin = 8 * Math.Sqrt(Draws * rate * (1 - rate));
            Assert.InRange(Enumerable.Range(0, Draws).Count(_ => draw()), (Draws * rate) - margin, (Draws * rate) + margin);
        }
    }

    [Fact]
    public async Task The_first_call_brings_somebody_new_with_four_stars_or_with_five_as_often_as_any_other()
    {
        const int Known = 1003;
        await using TestServer server = await TestServer.Start();
        HeroGachaTypeData regular = server.Tables.HeroGachaTypeRepository.GetOrThrow(Regular);
        var stars = new List<int>();
        for (int i = 0; i < 5_000; i++)
        {
            int hero = new Odds(server.Tables, SecureDice.Shared, new DrawCounts()).FirstHero(regular, static unit => unit == Known).Id;
            Assert.NotEqual(Known, hero);
            stars.Add((int)server.Tables.UnitRepository.GetOrThrow(hero).BirthGrade);
        }

        Assert.Equal([4, 5], stars.Distinct().Order());
        Assert.InRange(stars.Count(static grade => grade == 5), 90, 310);
    }

    [Fact]
    public async Task The_first_call_leaves_out_who_joins_everybody_on_the_road()
    {
        const int Fern = 1004, Other = 1003, TavernStage = 2000003;
        await using TestServer server = await TestServer.Start();
        var odds = Logics.Draws.GetHeroOdds(server.Tables, server.Tables.HeroGachaTypeRepository.GetOrThrow(Regular).GachaGroupId);
        List<Goods> guests = [.. odds.Pools.SelectMany(static pool => pool.Prizes).Select(static prize => prize.CharTableId)
            .Where(unit => unit is not (Fern or Other) && server.Tables.UnitRepository.GetOrThrow(unit).BirthGrade == BirthGrade.Star4).Select(static unit => Goods.Hero(unit))];
        for (int i = 0; i < 20; i++)
        {
            TestPlayer player = await server.NewPlayer();
            player.SkipTo(TavernStage);
            player.Arrange(inside => inside.Grant(TransactionReason.Test, [.. guests, Goods.Currency(Currencies.FreeDiamonds, 1000)]));
            GachaResponse drawn = await player.Send(TavernApi.HeroGacha, new HeroGachaRequest { GachaTypeId = Regular, CurrencySelect = WithDiamonds, Amount = 1 });
            Assert.DoesNotContain(drawn.Acquires!, static got => got.Type == TransactionItemType.Hero && got.MetaId == Fern);
        }
    }

    [Fact]
    public async Task A_million_draws_bring_each_hero_as_often_as_the_notice_says()
    {
        const int Draws = 1_000_000;
        await using TestServer server = await TestServer.Start();
        HeroGachaTypeData regular = server.Tables.HeroGachaTypeRepository.GetOrThrow(Regular);
        var came = new Dictionary<int, int>();
        var odds = new Odds(server.Tables, SecureDice.Shared, new DrawCounts());
        for (int i = 0; i < Draws; i++)
        {
            int hero = odds.Hero(regular).Id;
            came[hero] = came.GetValueOrDefault(hero) + 1;
        }

        var notice = Logics.Draws.GetHeroOdds(server.Tables, regular.GachaGroupId);
        Assert.DoesNotContain(notice.Pools, static pool => pool.CertainAt > 0);
        var told = notice.Pools.SelectMany(pool => pool.Prizes, (pool, prize) => (prize.CharTableId, Rate: notice.PercentOf(pool, prize) / 100))
            .GroupBy(static line => line.CharTableId, static line => (double)line.Rate).ToDictionary(static hero => hero.Key, static hero => hero.Sum());
        Assert.Equal(1, told.Values.Sum(), 5);
        Assert.Equal(told.Where(static hero => hero.Value > 0).Select(static hero => hero.Key).Order(), came.Keys.Order());
        foreach (var (hero, rate) in told) Assert.InRange(came.GetValueOrDefault(hero), (Draws * rate) - Margin(rate), (Draws * rate) + Margin(rate));

        // Eight standard deviations: chance alone fails this once in 10^14 runs.
        static double Margin(double rate) => 8 * Math.Sqrt(Draws * rate * (1 - rate));
    }

    [Fact]
    public async Task The_unluckiest_player_gets_the_guest_and_the_legend_when_the_notice_says()
    {
        await using TestServer server = await TestServer.Start();
        var tables = server.Tables;
        var odds = new Odds(tables, new WorstDice(), new DrawCounts());
        HeroGachaTypeData guest = tables.HeroGachaTypeRepository.GetOrThrow(4200101), otherGuest = tables.HeroGachaTypeRepository.GetOrThrow(4200102);
        LegendGachaTypeData legend = tables.LegendGachaTypeRepository.GetOrThrow(4300001);
        var published = Logics.Draws.GetHeroOdds(tables, guest.GachaGroupId);
        Assert.Equal((100, 2f), (published.Pools[0].CertainAt, published.PercentOf(published.Pools[0])));

        for (int draw = 1; draw <= 200; draw++)
        {
            Assert.Equal(draw % 100 == 0, odds.Hero(guest).Id == guest.UnitId);
            Assert.Equal(draw % 100 == 0, odds.Legend(legend).GachaId == legend.UnitId);
            if (draw == 99) Assert.NotEqual(otherGuest.UnitId, odds.Hero(otherGuest).Id);
        }
    }

    private static async Task<TestPlayer> Wealthy(TestServer server)
    {
        TestPlayer player = await server.NewShopper();
        player.Arrange(inside => inside.Grant(TransactionReason.Test, Goods.Currency(Currencies.FreeDiamonds, 10_000), Goods.Currency(9100016, 10)));
        return player;
    }

    /// <summary>Always falls on the last choice: one less than a multiple of every sum of weights.</summary>
    private sealed class WorstDice : Dice
    {
        protected override ulong Next() => (232_792_560UL * 10_000) - 1;
    }
}
