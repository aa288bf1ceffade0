using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A season of the season pass.</summary>
[CsvObject]
public sealed class SeasonPassData
{
    public int Id { get; init; }
    public DateTime StartDate { get; init; }
    public DateTime EndDate { get; init; }
    public int MaxSeasonPoint { get; init; }
    public string? SeasonTitleStr { get; init; }
    public string? SeasonpassResource { get; init; }
    public string? StrSaleDate { get; init; }
}
