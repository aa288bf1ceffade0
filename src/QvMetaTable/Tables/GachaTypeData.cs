using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A draw and its prices.</summary>
public abstract partial class GachaTypeData
{
    public int Id { get; init; }

    /// <summary>The rows of the group table that belong to the draw.</summary>
    [RowKey("hero_gacha_group_data.GachaGroupId", "helper_gacha_group_data.GachaGroupId", "legend_gacha_group_data.GachaGroupId")] public int GachaGroupId { get; init; }

    /// <summary>The first of two ways to pay.</summary>
    [RowKey("currency_data")] public int CurrencyId1 { get; init; }
    public int CurrencyAmountForTen1 { get; init; }
    public int CurrencyAmountForOne1 { get; init; }
    [RowKey("currency_data")] public int CurrencyId2 { get; init; }
    public int CurrencyAmountForTen2 { get; init; }
    public int CurrencyAmountForOne2 { get; init; }
    [RowKey("unit_data", "helper_data")] public int UnitId { get; init; }
    [LayoutName("UI/OutGame/Tavern/{0}")] public string? BgResource { get; init; }

    /// <summary>The way of paying that is cheaper while the draw is on sale.</summary>
    [RowKey("currency_data")] public int DiscountCurrencyId { get; init; }
    public int DiscountCurrencyAmountForTen { get; init; }
    public int DiscountCurrencyAmountForOne { get; init; }
}
