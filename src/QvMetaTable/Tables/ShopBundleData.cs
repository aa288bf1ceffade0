using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A set of products from which a place of a shop draws.</summary>
[CsvObject]
public sealed class ShopBundleData
{
    public int Id { get; init; }
    public int BundleId { get; init; }
    public int ProductSlot { get; init; }
    public int ProductId01 { get; init; }
    public int ProductId02 { get; init; }
    public int ProductId03 { get; init; }
    public int ProductId04 { get; init; }
    public int ProductId05 { get; init; }
    public int ProductId06 { get; init; }
    public int ProductId07 { get; init; }
    public int ProductId08 { get; init; }
    public int ProductId09 { get; init; }
    public int ProductId10 { get; init; }
}
