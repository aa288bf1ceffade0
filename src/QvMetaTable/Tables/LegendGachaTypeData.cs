using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A legend draw, its prices and its looks.</summary>
[CsvObject]
public sealed partial class LegendGachaTypeData
{
    public int Id { get; init; }

    /// <summary>The rows of legend_gacha_group_data.</summary>
    public int GachaGroupId { get; init; }

    /// <summary>The first of two ways to pay.</summary>
    public int CurrencyId1 { get; init; }
    public int CurrencyAmountForTen1 { get; init; }
    public int CurrencyAmountForOne1 { get; init; }
    public int CurrencyId2 { get; init; }
    public int CurrencyAmountForTen2 { get; init; }
    public int CurrencyAmountForOne2 { get; init; }
    public int UnitId { get; init; }
    public string? BgResource { get; init; }
    public string? TouchResource { get; init; }

    /// <summary>A picture on the content host, one for each language.</summary>
    public string? WebLogoImage { get; init; }
    public string? Bgm { get; init; }

    /// <summary>The way of paying that is cheaper while the draw is on sale.</summary>
    public int DiscountCurrencyId { get; init; }
    public int DiscountCurrencyAmountForTen { get; init; }
    public int DiscountCurrencyAmountForOne { get; init; }
}
