using LocalServer.Inventory;
using QvApiModels.ErrorCodes;
using QvMetaTable.Tables;

namespace LocalServer.Tavern;

/// <summary>The two ways of paying for a draw, and the price that replaces one of them during a sale.</summary>
internal sealed record DrawPrices(DrawPrice First, DrawPrice Second, DrawPrice OnSale)
{
    public static DrawPrices Of(HeroGachaTypeData row) => new(
        new(row.CurrencyId1, row.CurrencyAmountForOne1, row.CurrencyAmountForTen1),
        new(row.CurrencyId2, row.CurrencyAmountForOne2, row.CurrencyAmountForTen2),
        new(row.DiscountCurrencyId, row.DiscountCurrencyAmountForOne, row.DiscountCurrencyAmountForTen));

    public static DrawPrices Of(HelperGachaTypeData row) => new(
        new(row.CurrencyId1, row.CurrencyAmountForOne1, row.CurrencyAmountForTen1),
        new(row.CurrencyId2, row.CurrencyAmountForOne2, row.CurrencyAmountForTen2),
        new(row.DiscountCurrencyId, row.DiscountCurrencyAmountForOne, row.DiscountCurrencyAmountForTen));

    public static DrawPrices Of(LegendGachaTypeData row) => new(
        new(row.CurrencyId1, row.CurrencyAmountForOne1, row.CurrencyAmountForTen1),
        new(row.CurrencyId2, row.CurrencyAmountForOne2, row.CurrencyAmountForTen2),
        new(row.DiscountCurrencyId, row.DiscountCurrencyAmountForOne, row.DiscountCurrencyAmountForTen));

    /// <summary>Refuses a player who was shown another price than the one that holds now.</summary>
    public Goods For(int currencySelect, int draws, bool isSale, bool expectsSale)
    {
        Refusal.Unless(draws is 1 or 10, QvErrorCode.ECI_INVALID_COUNT, "One draw or ten.");
        DrawPrice price = currencySelect switch { 1 => First, 2 => Second, _ => default };
        Refusal.If(price.CurrencyId == 0, QvErrorCode.ECT_GACHA_CURRENCY_NOT_FOUND);
        Refusal.If(isSale != expectsSale, QvErrorCode.ECT_GACHA_SALE_NOT_INVALID);

        if (isSale && price.CurrencyId == OnSale.CurrencyId) price = OnSale;
        return Goods.Currency(price.CurrencyId, draws == 1 ? price.ForOne : price.ForTen);
    }
}
