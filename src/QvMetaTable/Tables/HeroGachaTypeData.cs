/*
 * Describes a hero draw by adding a title key, a target draw type and a pack sprite to the columns
 * of GachaTypeData.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A hero draw.</summary>
[CsvObject]
public sealed class HeroGachaTypeData : GachaTypeData
{
    [StringKey] public string? TitleString { get; init; }
    public GachaType TargetGacha { get; init; }
    [SpriteName] public string? PackResource { get; init; }
}
