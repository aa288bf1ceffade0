using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A look of a hero.</summary>
[CsvObject]
public sealed partial class UnitCostumeData
{
    public int Id { get; init; }
    public int UnitId { get; init; }

    /// <summary>The item that stands for the costume in the inventory.</summary>
    public int ItemId { get; init; }
    public CostumeType CostumeType { get; init; }
    public int SDSpineId { get; init; }
    public int IllustSpineId { get; init; }
    [StringKey] public string? StrName { get; init; }
    [PictureName("{0}", "bg_heroes_{0}")] public string? BgResourceName { get; init; }
}
