using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A look of a hero.</summary>
[CsvObject]
public sealed partial class UnitCostumeData
{
    public int Id { get; init; }
    [RowKey("unit_data")] public int UnitId { get; init; }

    /// <summary>The item that stands for the costume in the inventory.</summary>
    [RowKey("item_data")] public int ItemId { get; init; }
    public CostumeType CostumeType { get; init; }
    [RowKey("unit_spine_data")] public int SDSpineId { get; init; }
    [RowKey("unit_spine_data")] public int IllustSpineId { get; init; }
    [StringKey] public string? StrName { get; init; }
    [PictureName("{0}", "bg_heroes_{0}")] public string? BgResourceName { get; init; }
}
