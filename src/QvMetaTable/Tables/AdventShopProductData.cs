using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An article of an advent shop.</summary>
[CsvObject]
public sealed class AdventShopProductData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public int Order { get; init; }
    public AdventGoodsDisplayType GoodsDisplayType { get; init; }
    [RowKey("advent_spine_position_data")] public int SpinePositionId { get; init; }
    public RewardType GoodsType { get; init; }
    [RowKey("item_data", "unit_data")] public int GoodsId { get; init; }
    public int GoodsAmount { get; init; }
    public int GoodsExchangeCount { get; init; }
    public RewardType PriceType { get; init; }
    [RowKey("currency_data")] public int PriceId { get; init; }
    public int PriceValue { get; init; }
}
