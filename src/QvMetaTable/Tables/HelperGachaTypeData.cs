/*
 * Adds a title, a target draw type and a pack resource to what the row inherits from
 * GachaTypeData.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A helper draw.</summary>
[CsvObject]
public sealed partial class HelperGachaTypeData : GachaTypeData
{
    public string? TitleString { get; init; }
    public GachaType TargetGacha { get; init; }
    public string? PackResource { get; init; }
}
