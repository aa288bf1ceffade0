using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A row of a hero draw's table: a star grade, its share of the draws and its pool.</summary>
[CsvObject]
public sealed partial class HeroGachaGroupData
{
    public int Id { get; init; }
    [Plain] public int GachaGroupId { get; init; }
    public int GachaGroupGrade { get; init; }

    /// <summary>Hundredths of a percent of all draws.</summary>
    public int Rate { get; init; }
    public int MaxCountRate { get; init; }

    /// <summary>The pool: all rows of hero_gacha_data with this number.</summary>
    [RowKey("hero_gacha_data.GachaNum")] public int GachaNum { get; init; }
}
