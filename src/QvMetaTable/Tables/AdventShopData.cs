using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An advent shop: the one that is always open, or the one of a season.</summary>
[CsvObject]
public sealed class AdventShopData
{
    public int Id { get; init; }
    public AdventShopType ShopType { get; init; }

    /// <summary>The articles of the shop in advent_shop_product_data.</summary>
    [RowKey("advent_shop_product_data.GroupNum")] public int ProductGroupNum { get; init; }
    public RewardType ShopPriceType { get; init; }
    [RowKey("currency_data")] public int ShopPriceId { get; init; }
    [StringKey] public string? StrName { get; init; }
}
