using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A board of the ranking page.</summary>
[CsvObject]
public sealed class RankingCategoryData
{
    public int Id { get; init; }
    public RankingCategory RankingCategory { get; init; }
    public string? CategoryStringId { get; init; }
    public int RankingGroupId { get; init; }
    public string? SubstanceStringId { get; init; }
}
