using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A hero draw and its prices.</summary>
[CsvObject]
public sealed class HeroGachaTypeData
{
    public int Id { get; init; }
    public string? TitleString { get; init; }
    public GachaType TargetGacha { get; init; }

    /// <summary>The rows of hero_gacha_group_data.</summary>
    public int GachaGroupId { get; init; }

    /// <summary>The first of two ways to pay.</summary>
    public int CurrencyId1 { get; init; }
    public int CurrencyAmountForTen1 { get; init; }
    public int CurrencyAmountForOne1 { get; init; }
    public int CurrencyId2 { get; init; }
    public int CurrencyAmountForTen2 { get; init; }
    public int CurrencyAmountForOne2 { get; init; }
    public string? PackResource { get; init; }
    public int UnitId { get; init; }
    public string? BgResource { get; init; }

    /// <summary>The way of paying that is cheaper while the draw is on sale.</summary>
    public int DiscountCurrencyId { get; init; }
    public int DiscountCurrencyAmountForTen { get; init; }
    public int DiscountCurrencyAmountForOne { get; init; }
}
