using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A legend draw and its looks.</summary>
[CsvObject]
public sealed partial class LegendGachaTypeData : GachaTypeData
{
    public string? TouchResource { get; init; }

    /// <summary>A picture on the content host, one for each language.</summary>
    public string? WebLogoImage { get; init; }
    public string? Bgm { get; init; }
}
