using QvCore.Models;
using QvMetaTable;
using QvMetaTable.Tables;

namespace QvCore.Logics;

/// <content>The odds and prices of the tavern's draws.</content>
public static partial class Logics
{
    /// <summary>What the draws can bring, by the groups and pools of their tables.</summary>
    public static class Draws
    {
        /// <param name="gachaGroupId">The group of a row of hero_gacha_type_data.</param>
        public static DrawOdds<HeroGachaData> GetHeroOdds(MetaTableService tables, int gachaGroupId) => new(
            [
                .. (tables.HeroGachaGroupRepository.GetListByGroupId(gachaGroupId) ?? []).Select(row => new DrawPool<HeroGachaData>(
                    row.Id, row.Rate, row.MaxCountRate, StartsAnew: true, tables.HeroGachaRepository.GetHeroGachaDatasByGachaNum(row.GachaNum) ?? [])),
            ],
            prize => prize.Rate);

        /// <param name="gachaGroupId">The group of a row of helper_gacha_type_data.</param>
        /// <param name="wish">The helper for whom the player draws.</param>
        public static DrawOdds<HelperGachaData> GetHelperOdds(MetaTableService tables, int gachaGroupId, HelperGachaCustomData wish) => new(
            [
                .. (tables.HelperGachaGroupRepository.GetHelperCustomGroupList(gachaGroupId, wish.CustomGroupId) ?? []).Select(row => new DrawPool<HelperGachaData>(
                    row.Id, row.Rate, row.MaxCountRate, StartsAnew: true, tables.HelperGachaRepository.GetHelperGachaDatasByGachaNum(row.GachaNum) ?? [])),
            ],
            prize => prize.Rate);

        /// <param name="gachaGroupId">The group of a row of legend_gacha_type_data.</param>
        public static DrawOdds<LegendGachaData> GetLegendOdds(MetaTableService tables, int gachaGroupId) => new(
            [
                .. (tables.LegendGachaGroupRepository.GetListByGroupId(gachaGroupId) ?? []).Select(row => new DrawPool<LegendGachaData>(
                    row.Id, row.Rate, row.MaxCountRate, row.IsCountReset, tables.LegendGachaRepository.GetLegendGachaDatasByGachaNum(row.GachaNum) ?? [])),
            ],
            prize => prize.Rate);

        /// <summary>The price of one draw or of ten. A sale replaces the price in one of the two currencies.</summary>
        /// <param name="way">1 or 2, as the draw's row numbers the ways to pay.</param>
        /// <returns>Null for a way that the draw does not have.</returns>
        public static Price? GetPrice(GachaTypeData draw, int way, bool isTen, bool isSale)
        {
            (int id, int one, int ten) = way switch
            {
                1 => (draw.CurrencyId1, draw.CurrencyAmountForOne1, draw.CurrencyAmountForTen1),
                2 => (draw.CurrencyId2, draw.CurrencyAmountForOne2, draw.CurrencyAmountForTen2),
                _ => default,
            };
            if (id == 0) return null;
            if (isSale && id == draw.DiscountCurrencyId) (one, ten) = (draw.DiscountCurrencyAmountForOne, draw.DiscountCurrencyAmountForTen);
            return Price.Currency(id, isTen ? ten : one);
        }
    }
}
