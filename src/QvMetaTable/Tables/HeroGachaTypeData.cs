using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A hero draw.</summary>
[CsvObject]
public sealed class HeroGachaTypeData : GachaTypeData
{
    public string? TitleString { get; init; }
    public GachaType TargetGacha { get; init; }
    public string? PackResource { get; init; }
}
