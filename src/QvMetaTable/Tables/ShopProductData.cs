using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An article of a shop.</summary>
[CsvObject]
public sealed partial class ShopProductData
{
    public int Id { get; init; }
    public RewardType GoodsType { get; init; }
    [RowKey("item_data", "unit_data", "helper_data")] public int GoodsId { get; init; }
    public int GoodsValue { get; init; }
    [RowKey("currency_data")] public int Priceid { get; init; }
    public int PriceValue { get; init; }
}
