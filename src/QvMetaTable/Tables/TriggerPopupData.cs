using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An occasion on which a popup offers a package.</summary>
[CsvObject]
public sealed class TriggerPopupData
{
    public int Id { get; init; }
    public PopupCategory PopupCategory { get; init; }
    public PopupObjectType PopupObjectType { get; init; }
    public int PopupObjectValue { get; init; }
    [RowKey("package_shop_data")] public int PackageId { get; init; }
}
