using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A field that players cross during an advent season.</summary>
[CsvObject]
public sealed partial class AdventFieldData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public AdventFieldType FieldType { get; init; }

    /// <summary>Row of advent_data: the battle.</summary>
    public int AdventId { get; init; }
    public AdventMainBossType MainBossType { get; init; }

    /// <summary>Row of monster_data.</summary>
    public int FieldBossId { get; init; }
    public int FieldBossSpinePositionId { get; init; }
    [StringKey] public string? StrFieldName { get; init; }
    public int ClearStageSpineId { get; init; }
    public int ClearStageSpinePositionId { get; init; }
    [StringKey] public string? StrClearStageNpcName { get; init; }
    [ScriptKey] public string? ScriptClearStageDialogue { get; init; }
    [StringKey] public string? StrStageInfoTitle { get; init; }

    /// <summary>The main bosses that the field info shows.</summary>
    [CsvListColumn("StageInfoMainBossId", 2, 1)]
    public int[] StageInfoMainBossIds { get; init; } = [];
    public int StageStartStory { get; init; }
}
