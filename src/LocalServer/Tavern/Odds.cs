using LocalServer.Inventory;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace LocalServer.Tavern;

/// <summary>A single draw, just as the rate notices tell it: first a row of the group by its rate, then a row of that row's pool.</summary>
internal sealed class Odds(MetaTableService tables, Dice dice)
{
    public Goods Hero(HeroGachaTypeData draw)
    {
        HeroGachaGroupData grade = dice.Pick(tables.HeroGachaGroupRepository.GetListByGroupId(draw.GachaGroupId) ?? [], row => row.Rate);
        return Goods.Hero(dice.Pick(tables.HeroGachaRepository.GetHeroGachaDatasByGachaNum(grade.GachaNum) ?? [], row => row.Rate).CharTableId);
    }

    public Goods Helper(HelperGachaTypeData draw, HelperGachaCustomData wish)
    {
        HelperGachaGroupData group = dice.Pick(tables.HelperGachaGroupRepository.GetHelperCustomGroupList(draw.GachaGroupId, wish.CustomGroupId) ?? [], row => row.Rate);
        HelperGachaData prize = dice.Pick(tables.HelperGachaRepository.GetHelperGachaDatasByGachaNum(group.GachaNum) ?? [], row => row.Rate);
        return prize.GachaType switch
        {
            HelperGachaType.CustomHelper => Goods.Helper(wish.HelperId),
            HelperGachaType.Currency => Goods.Currency(prize.GachaId, prize.GachaAmount),
            _ => Goods.Item(prize.GachaId, prize.GachaAmount),
        };
    }

    public LegendGachaData Legend(LegendGachaTypeData draw)
    {
        LegendGachaGroupData group = dice.Pick(tables.LegendGachaGroupRepository.GetListByGroupId(draw.GachaGroupId) ?? [], row => row.Rate);
        return dice.Pick(tables.LegendGachaRepository.GetLegendGachaDatasByGachaNum(group.GachaNum) ?? [], row => row.Rate);
    }
}
