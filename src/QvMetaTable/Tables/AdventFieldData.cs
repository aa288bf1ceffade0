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
    [RowKey("advent_data")] public int AdventId { get; init; }
    public AdventMainBossType MainBossType { get; init; }

    /// <summary>Row of monster_data.</summary>
    [RowKey("monster_data")] public int FieldBossId { get; init; }
    [RowKey("advent_spine_position_data")] public int FieldBossSpinePositionId { get; init; }
    [StringKey] public string? StrFieldName { get; init; }
    [RowKey("npc_spine_data")] public int ClearStageSpineId { get; init; }
    [RowKey("advent_spine_position_data")] public int ClearStageSpinePositionId { get; init; }
    [StringKey] public string? StrClearStageNpcName { get; init; }
    [ScriptKey] public string? ScriptClearStageDialogue { get; init; }
    [StringKey] public string? StrStageInfoTitle { get; init; }

    /// <summary>The main bosses that the field info shows.</summary>
    [CsvListColumn("StageInfoMainBossId", 2, 1)]
    [RowKey("monster_data")] public int[] StageInfoMainBossIds { get; init; } = [];
    [RowKey("story_system_data.GroupId")] public int StageStartStory { get; init; }
}
