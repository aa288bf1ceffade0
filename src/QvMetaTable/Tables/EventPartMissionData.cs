using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A mission of an event whose parts open one after another.</summary>
[CsvObject]
public sealed partial class EventPartMissionData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public int PartGroupNum { get; init; }

    /// <summary>The part that must be complete before this one opens.</summary>
    public int BeforePartGroupNum { get; init; }
    public QuestObjectType QuestObjectType { get; init; }
    public QuestObject QuestObject { get; init; }
    [Plain] public int QuestObjectId { get; init; }
    public QuestObjectValueType QuestObjectValueType { get; init; }
    public int QuestObjectValue { get; init; }
    [Shortcut] public string? QuestShortCut { get; init; }

    /// <summary>Below 1 for none.</summary>
    [RowKey("reward_data")] public int RewardId { get; init; }
    [RowKey("event_part_mission_sub_data")] public int SubDataId { get; init; }
    [StringKey] public string? StrTab { get; init; }
    [StringKey] public string? StrDesc { get; init; }
    [Plain] public string? AchievementId { get; init; }
    [SpriteName("{0}_open", "{0}_locked", "{0}_closed")] public string? TabResourceName { get; init; }
}
