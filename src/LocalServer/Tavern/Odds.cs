using System.Globalization;
using LocalServer.Inventory;
using QvCore.Logics;
using QvCore.Models;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Tavern;

/// <summary>A single draw, just as the rate notices tell it: first a pool, by certainty or by its rate, then one of its prizes.</summary>
internal sealed class Odds(MetaTableService tables, Dice dice, DrawCounts counts)
{
    public Goods Hero(HeroGachaTypeData draw) => Goods.Hero(Draw(NameOf(draw), Logics.Draws.GetHeroOdds(tables, draw.GachaGroupId)).CharTableId);

    /// <summary>
    /// Nobody's first call brings somebody they know: one who is rare and new comes in place of whom chance had sent, unless chance was as kind.
    /// The notice of the chances says so.
    /// </summary>
    public Goods FirstHero(HeroGachaTypeData draw, Func<int, bool> isKnown)
    {
        Goods byChance = Hero(draw);
        if (IsRareAndNew(byChance.Id)) return byChance;
        List<HeroGachaData> guests =
        [
            .. Logics.Draws.GetHeroOdds(tables, draw.GachaGroupId).Pools.SelectMany(static pool => pool.Prizes)
                .Where(prize => IsRareAndNew(prize.CharTableId) && GradeOf(prize.CharTableId) == BirthGrade.Star4),
        ];
        return guests.Count > 0 ? Goods.Hero(dice.Pick(guests).CharTableId) : byChance;

        bool IsRareAndNew(int unit) => GradeOf(unit) >= BirthGrade.Star4 && !isKnown(unit);
        BirthGrade GradeOf(int unit) => tables.UnitRepository.GetOrThrow(unit).BirthGrade;
    }

    public bool HasCalled(HeroGachaTypeData draw) => counts.Offers.ContainsKey(NameOf(draw));

    public Goods Helper(HelperGachaTypeData draw, HelperGachaCustomData wish)
    {
        HelperGachaData prize = Draw($"{NameOf(draw)}:{NameOf(wish.HelperId)}", Logics.Draws.GetHelperOdds(tables, draw.GachaGroupId, wish));
        return prize.GachaType switch
        {
            HelperGachaType.CustomHelper => Goods.Helper(wish.HelperId),
            HelperGachaType.Currency => Goods.Currency(prize.GachaId, prize.GachaAmount),
            _ => Goods.Item(prize.GachaId, prize.GachaAmount),
        };
    }

    public LegendGachaData Legend(LegendGachaTypeData draw) => Draw(NameOf(draw), Logics.Draws.GetLegendOdds(tables, draw.GachaGroupId));

    private static string NameOf(GachaTypeData draw) => NameOf(draw.Id);

    private static string NameOf(int id) => id.ToString(CultureInfo.InvariantCulture);

    private TPrize Draw<TPrize>(string offer, DrawOdds<TPrize> odds)
    {
        Dictionary<int, int> waits = counts.Of(offer);
        DrawPool<TPrize> pool = odds.FindCertain(waits) ?? dice.Pick(odds.Pools, pool => pool.Rate);
        odds.Count(waits, pool);
        return dice.Pick(pool.Prizes, odds.RateOf);
    }
}
