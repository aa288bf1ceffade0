using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>An article of a shop.</summary>
[CsvObject]
public sealed partial class ShopProductData
{
    public int Id { get; init; }
    public RewardType GoodsType { get; init; }
    public int GoodsId { get; init; }
    public int GoodsValue { get; init; }
    public int Priceid { get; init; }
    public int PriceValue { get; init; }
}
