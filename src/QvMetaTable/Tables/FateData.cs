using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A fate that ties heroes together. Collecting and promoting them raises its level.</summary>
[CsvObject]
public sealed class FateData
{
    public int Id { get; init; }
    [RowKey("fate_lv_data.FateLvGroupNum")] public int FateLvGroupNum { get; init; }

    /// <summary>The heroes whom the fate ties together. A HeroId of 0 leaves the slot empty.</summary>
    [CsvCompoundListColumn(5, 1)]
    public HeroRefId[] HeroIds { get; init; } = [];
    public MainGlobalBuffStatType MainGlobalBuffStatType { get; init; }
    [StringKey] public string? StrTitle { get; init; }
    [ScriptKey] public string? ScriptStory { get; init; }

    /// <summary>One of the <see cref="HeroIds"/>.</summary>
    [CsvCompoundObject]
    public sealed class HeroRefId
    {
        [CsvColumn("HeroId")]
        [RowKey("unit_data")] public int HeroId { get; init; }

        [CsvColumn("HeroPositionId")]
        [RowKey("fate_spine_position_data")] public int HeroPositionId { get; init; }
    }
}
