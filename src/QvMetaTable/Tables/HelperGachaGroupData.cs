using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A row of a helper draw's table: a pool and its share of the draws.</summary>
[CsvObject]
public sealed partial class HelperGachaGroupData
{
    public int Id { get; init; }
    [Plain] public int GachaGroupId { get; init; }
    [RowKey("helper_gacha_custom_data.CustomGroupId")] public int CustomGroupId { get; init; }
    public int GachaGroupGrade { get; init; }

    /// <summary>Hundredths of a percent of all draws.</summary>
    public int Rate { get; init; }
    public int MaxCountRate { get; init; }

    /// <summary>The pool: all rows of helper_gacha_data with this number.</summary>
    [RowKey("helper_gacha_data.GachaNum")] public int GachaNum { get; init; }
}
