using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A season of the season pass.</summary>
[CsvObject]
public sealed class SeasonPassData
{
    public int Id { get; init; }
    public DateTime StartDate { get; init; }
    public DateTime EndDate { get; init; }
    public int MaxSeasonPoint { get; init; }
    [StringKey] public string? SeasonTitleStr { get; init; }
    [DownloadName("packageshop/packageshop_page_{0}")] public string? SeasonpassResource { get; init; }
    [StringKey] public string? StrSaleDate { get; init; }
}
