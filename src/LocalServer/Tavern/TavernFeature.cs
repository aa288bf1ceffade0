using LocalServer.Campaign;
using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.Endpoints;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory.Private;
using QvApiModels.Tavern;
using QvApiModels.Tavern.Enums;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Tavern;

/// <summary>The tavern's draws. Each prize is granted by itself, because the client turns one card for each entry of the answer.</summary>
internal sealed class TavernFeature : IFeature
{
    public void Map(Routes routes)
    {
        routes.Map(TavernApi.GetList, List);
        routes.Map(TavernApi.GetTypeList, ListOfType);
        routes.Map(TavernApi.HeroGacha, DrawHeroes).Needs(ContentsType.Tavern);
        routes.Map(TavernApi.HelperGacha, DrawHelpers).Needs(ContentsType.TavernHelper);
        routes.Map(TavernApi.LegendGacha, DrawLegends).Needs(ContentsType.Tavern);
    }

    private static GachaScheduleResponse List(Call call)
    {
        var schedule = new DrawSchedule(call);
        return new GachaScheduleResponse
        {
            PickUp = schedule.PickUps,
            Legend = schedule.Legends,
            IsHeroGachaSale = schedule.IsHeroSale,
            IsHelperGachaSale = schedule.IsHelperSale,
        };
    }

    private static GachaSchedule ListOfType(Call call) => call.Path<GachaDataType>(0) switch
    {
        GachaDataType.Hero => new DrawSchedule(call).PickUps,
        GachaDataType.Legend => new DrawSchedule(call).Legends,
        _ => new GachaSchedule { OpenSchedules = [], NextSchedules = [] },
    };

    private static GachaResponse DrawHeroes(Call call, HeroGachaRequest request)
    {
        HeroGachaTypeData draw = call.Tables.HeroGachaTypeRepository.Get(request.GachaTypeId) ?? throw new Refusal(QvErrorCode.ECT_GACHA_TYPE_NOT_FOUND);
        var schedule = new DrawSchedule(call);
        bool isPickUp = draw.TargetGacha == GachaType.Pickup;
        bool isSale = isPickUp ? OpenEntry(schedule.PickUps, draw.Id).IsSale : schedule.IsHeroSale;
        TransactionReason reason = isPickUp ? TransactionReason.TavernHeroGachaPickUp : TransactionReason.TavernHeroGachaCommon;

        var consumes = call.Player.Pay(reason, PriceOf(draw, request.CurrencySelect, request.Amount, isSale, request.IsSale));
        var odds = new Odds(call.Tables, call.Dice, call.Player.State<DrawCounts>());
        bool isFirst = !isPickUp && !odds.HasCalled(draw);
        var acquires = GrantEach(call, reason, Enumerable.Range(0, request.Amount).Select(
            i => isFirst && i == 0 ? odds.FirstHero(draw, IsKnown) : odds.Hero(draw)));
        call.Player.Did(QuestObject.SummonHero, request.Amount, draw.Id);
        return new GachaResponse { Consumes = consumes, Acquires = acquires };

        // Who joins everybody on the road must not use up the first call.
        bool IsKnown(int unit) => call.Player.Heroes.FindByUnit(unit) != null || CampaignProgress.WillBring(call.Player, unit);
    }

    private static GachaResponse DrawHelpers(Call call, HelperGachaRequest request)
    {
        const TransactionReason Reason = TransactionReason.TavernHelperGachaCommon;
        HelperGachaTypeData draw = call.Tables.HelperGachaTypeRepository.Get(request.GachaTypeId) ?? throw new Refusal(QvErrorCode.ECT_GACHA_TYPE_NOT_FOUND);
        HelperGachaCustomData wish = call.Tables.HelperGachaCustomRepository.GetByHelerId(request.HelperId) ?? throw new Refusal(QvErrorCode.ECT_GACHA_CUSTOM_MISMATCH);
        bool isSale = new DrawSchedule(call).IsHelperSale;

        var consumes = call.Player.Pay(Reason, PriceOf(draw, request.CurrencySelect, request.Amount, isSale, request.IsSale));
        var odds = new Odds(call.Tables, call.Dice, call.Player.State<DrawCounts>());
        return new GachaResponse { Consumes = consumes, Acquires = GrantEach(call, Reason, Enumerable.Range(0, request.Amount).Select(_ => odds.Helper(draw, wish))) };
    }

    private static LegendGachaResponse DrawLegends(Call call, LegendGachaRequest request)
    {
        const TransactionReason Reason = TransactionReason.TavernLegendHeroGacha;
        LegendGachaTypeData draw = call.Tables.LegendGachaTypeRepository.Get(request.GachaTypeId)
            ?? throw new Refusal(QvErrorCode.ECT_LEGEND_HERO_GACHA_INVALID_GACHA_TYPE_ID);
        bool isSale = OpenEntry(new DrawSchedule(call).Legends, draw.Id).IsSale;

        var consumes = call.Player.Pay(Reason, PriceOf(draw, request.CurrencySelect, request.Amount, isSale, request.IsSale));
        var odds = new Odds(call.Tables, call.Dice, call.Player.State<DrawCounts>());
        var (acquires, grades) = (new List<RewardItem>(), new List<LegendGachaGrade>());
        foreach (LegendGachaData prize in Enumerable.Range(0, request.Amount).Select(_ => odds.Legend(draw)).ToList())
        {
            List<RewardItem> got = call.Player.Grant(Reason, Goods.Of(prize.GachaType, prize.GachaId, prize.GachaAmount)).All;
            acquires.AddRange(got);

            // Clothes come with their hero. Pieces of which the last promotion needs only some shine twice: the rest are coins.
            grades.AddRange(Enumerable.Repeat(GradeOf(prize.GachaGrade), got.Count(static entry => entry.Type != TransactionItemType.HeroCostume)));
        }

        // A legend is a hero, too.
        call.Player.Did(QuestObject.SummonHero, request.Amount, draw.Id);
        call.Player.Did(QuestObject.SummonHeroLegend, request.Amount, draw.Id);
        return new LegendGachaResponse { Consumes = consumes, Acquires = acquires, Grades = grades };
    }

    /// <summary>Refuses a player who was shown another price than the one that holds now.</summary>
    private static Goods PriceOf(GachaTypeData draw, int currencySelect, int draws, bool isSale, bool expectsSale)
    {
        Refusal.Unless(draws is 1 or 10, QvErrorCode.ECI_INVALID_COUNT, "One draw or ten.");
        Price price = Logics.Draws.GetPrice(draw, currencySelect, isTen: draws == 10, isSale) ?? throw new Refusal(QvErrorCode.ECT_GACHA_CURRENCY_NOT_FOUND);
        Refusal.If(isSale != expectsSale, QvErrorCode.ECT_GACHA_SALE_NOT_INVALID);
        return Goods.Of(price);
    }

    private static GachaScheduleData OpenEntry(GachaSchedule schedule, int id)
    {
        if (schedule.OpenSchedules?.Find(entry => entry.Id == id) is { } open) return open;
        bool isComing = schedule.NextSchedules?.Exists(entry => entry.Id == id) == true;
        throw new Refusal(isComing ? QvErrorCode.ECT_GACHA_BEFORE_START_DATE : QvErrorCode.ECT_GACHA_AFTER_END_DATE);
    }

    private static List<RewardItem> GrantEach(Call call, TransactionReason reason, IEnumerable<Goods> prizes) =>
        [.. prizes.SelectMany(prize => call.Player.Grant(reason, prize).All)];

    private static LegendGachaGrade GradeOf(GachaGrade grade) => grade switch
    {
        GachaGrade.Rare => LegendGachaGrade.Rare,
        GachaGrade.Unique => LegendGachaGrade.Unique,
        GachaGrade.Legend => LegendGachaGrade.Legend,
        _ => LegendGachaGrade.None,
    };
}
