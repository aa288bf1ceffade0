using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A row of a legend draw's table: a pool and its weight.</summary>
[CsvObject]
public sealed partial class LegendGachaGroupData
{
    public int Id { get; init; }
    [Plain] public int GachaGroupId { get; init; }
    public bool IsCountReset { get; init; }
    public bool IsLegend { get; init; }

    /// <summary>The weight within the group.</summary>
    public int Rate { get; init; }
    public int MaxCountRate { get; init; }

    /// <summary>The pool: all rows of legend_gacha_data with this number.</summary>
    [RowKey("legend_gacha_data.GachaNum")] public int GachaNum { get; init; }
}
