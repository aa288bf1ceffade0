/*
 * Carries one CSV row for an article: what is sold, the currency and amount it is traded for, and
 * how it is displayed. EventData.TradeShopGroupNum selects a shop's articles by GroupNum.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An article of an event's trade shop.</summary>
[CsvObject]
public sealed class EventTradeShopData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public ProductType ProductType { get; init; }
    /// <summary>
    /// The id may belong to any of three tables, so it identifies a product only together with
    /// ProductType.
    /// </summary>
    [RowKey("item_data", "unit_data", "unit_costume_data")] public int ProductId { get; init; }
    public int ProductAmount { get; init; }
    public int OrderNum { get; init; }
    public ItemDisplayType ItemDisplayType { get; init; }
    public bool LimitedBadge { get; init; }
    [SpriteName] public string? ResourceName { get; init; }
    [RowKey("currency_data")] public int TradeCurrencyId { get; init; }
    public int TradeAmount { get; init; }
    public int TradeMaxAmount { get; init; }

    /// <summary>Place and size of the animation.</summary>
    public float PosX { get; init; }
    public float PosY { get; init; }
    public float Scale { get; init; }
}
