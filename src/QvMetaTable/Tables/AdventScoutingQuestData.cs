using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A quest of the days before an advent season, with its page in the diary.</summary>
[CsvObject]
public sealed class AdventScoutingQuestData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }

    /// <summary>The day on which the quest opens.</summary>
    public int DayOrder { get; init; }
    [StringKey] public string? StrQuestTitle { get; init; }
    public QuestObject QuestObject { get; init; }
    [Plain] public int QuestObjectId { get; init; }
    public int QuestObjectValue { get; init; }
    [Shortcut] public string? QuestShortCut { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
    [SpriteName] public string? ScoutingDairyResource { get; init; }
    [ScriptKey] public string? ScriptScoutingDiary { get; init; }
    [StringKey] public string? StrStoryName { get; init; }
    [ScriptKey] public string? ScriptLobbyStart { get; init; }
    [ScriptKey] public string? ScriptLobbyEnd { get; init; }
    [RowKey("npc_spine_data")] public int SpineId { get; init; }
    [RowKey("advent_spine_position_data")] public int SpinePositionId { get; init; }
    [RowKey("story_system_data.GroupId")] public int StartStoryId { get; init; }
    [RowKey("story_system_data.GroupId")] public int EndStoryId { get; init; }
}
