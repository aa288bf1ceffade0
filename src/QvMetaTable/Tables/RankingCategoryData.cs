using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A board of the ranking page.</summary>
[CsvObject]
public sealed class RankingCategoryData
{
    public int Id { get; init; }
    public RankingCategory RankingCategory { get; init; }
    [StringKey] public string? CategoryStringId { get; init; }
    [Plain] public int RankingGroupId { get; init; }
    [StringKey] public string? SubstanceStringId { get; init; }
}
