using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A legend draw and its looks.</summary>
[CsvObject]
public sealed partial class LegendGachaTypeData : GachaTypeData
{
    [LayoutName("UI/OutGame/Tavern/{0}")] public string? TouchResource { get; init; }

    /// <summary>A picture on the content host, one for each language.</summary>
    [DownloadName("advent/{0}")] public string? WebLogoImage { get; init; }
    [MusicName] public string? Bgm { get; init; }
}
