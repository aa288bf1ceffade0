using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A set of products from which a place of a shop draws.</summary>
[CsvObject]
public sealed class ShopBundleData
{
    public int Id { get; init; }
    [Plain] public int BundleId { get; init; }
    public int ProductSlot { get; init; }
    [RowKey("shop_product_data")] public int ProductId01 { get; init; }
    [RowKey("shop_product_data")] public int ProductId02 { get; init; }
    [RowKey("shop_product_data")] public int ProductId03 { get; init; }
    [RowKey("shop_product_data")] public int ProductId04 { get; init; }
    [RowKey("shop_product_data")] public int ProductId05 { get; init; }
    [RowKey("shop_product_data")] public int ProductId06 { get; init; }
    [RowKey("shop_product_data")] public int ProductId07 { get; init; }
    [RowKey("shop_product_data")] public int ProductId08 { get; init; }
    [RowKey("shop_product_data")] public int ProductId09 { get; init; }
    [RowKey("shop_product_data")] public int ProductId10 { get; init; }
}
