using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A shop that renews its goods, and what its keeper says.</summary>
[CsvObject]
public sealed class ShopData
{
    public ShopType ShopType { get; init; }
    public int RenewDay { get; init; }
    [RowKey("currency_data")] public int RenewCostId { get; init; }

    /// <summary>Row of shop_renew_cost_data.</summary>
    [RowKey("shop_renew_cost_data")] public int RenewCostValueId { get; init; }
    public int RenewMaxCount { get; init; }
    [StringKey] public string? NpcDefaultStringId01 { get; init; }
    [StringKey] public string? NpcDefaultStringId02 { get; init; }

    /// <summary>The keeper speaks the line of the first level that the player has not passed. Level 0 leaves a line out.</summary>
    public int UserLevel01 { get; init; }
    [RowKey("shop_bundle_data.BundleId")] public int BundleId01 { get; init; }
    [StringKey] public string? NpcStringId01 { get; init; }
    public int UserLevel02 { get; init; }
    [RowKey("shop_bundle_data.BundleId")] public int BundleId02 { get; init; }
    [StringKey] public string? NpcStringId02 { get; init; }
    public int UserLevel03 { get; init; }
    [RowKey("shop_bundle_data.BundleId")] public int BundleId03 { get; init; }
    [StringKey] public string? NpcStringId03 { get; init; }
    public int UserLevel04 { get; init; }
    [RowKey("shop_bundle_data.BundleId")] public int BundleId04 { get; init; }
    [StringKey] public string? NpcStringId04 { get; init; }
    public int UserLevel05 { get; init; }
    [RowKey("shop_bundle_data.BundleId")] public int BundleId05 { get; init; }
    [StringKey] public string? NpcStringId05 { get; init; }
    public int UserLevel06 { get; init; }
    [RowKey("shop_bundle_data.BundleId")] public int BundleId06 { get; init; }
    [StringKey] public string? NpcStringId06 { get; init; }
    public int UserLevel07 { get; init; }
    [RowKey("shop_bundle_data.BundleId")] public int BundleId07 { get; init; }
    [StringKey] public string? NpcStringId07 { get; init; }
    public int UserLevel08 { get; init; }
    [RowKey("shop_bundle_data.BundleId")] public int BundleId08 { get; init; }
    [StringKey] public string? NpcStringId08 { get; init; }
    public int UserLevel09 { get; init; }
    [RowKey("shop_bundle_data.BundleId")] public int BundleId09 { get; init; }
    [StringKey] public string? NpcStringId09 { get; init; }
    public int UserLevel10 { get; init; }
    [RowKey("shop_bundle_data.BundleId")] public int BundleId10 { get; init; }
    [StringKey] public string? NpcStringId10 { get; init; }
}
