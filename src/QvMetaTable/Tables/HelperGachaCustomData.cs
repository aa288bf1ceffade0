using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A helper that players can choose to draw for, and the draw table that this gives.</summary>
[CsvObject]
public sealed partial class HelperGachaCustomData
{
    public int Id { get; init; }

    /// <summary>The rows of helper_gacha_group_data that count for this helper.</summary>
    [Plain] public int CustomGroupId { get; init; }
    [RowKey("helper_data")] public int HelperId { get; init; }
}
