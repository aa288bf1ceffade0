using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A kind of action points.</summary>
[CsvObject]
public sealed class ApCurrencyData
{
    public int Id { get; init; }
    public int ApCapacity { get; init; }
    public ApChargeType ApChargeType { get; init; }
    public int ApChargeSeconds { get; init; }
    public int ApChargeCount { get; init; }
    public bool ApLevelUpFill { get; init; }
    [SpriteName("itemicon_li_{0}")] public string? IconResource { get; init; }

    /// <summary>The package that the popup for more action points offers.</summary>
    [RowKey("package_shop_data")] public int PackageShopId { get; init; }

    /// <summary>The item that refills the action points.</summary>
    [RowKey("item_data")] public int ItemId { get; init; }
    public bool CanUseItem { get; init; }
}
