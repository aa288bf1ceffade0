using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A mission that gives points for an event season pass.</summary>
[CsvObject]
public sealed class EventSeasonPassData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public QuestObject QuestObject { get; init; }
    [Plain] public int QuestObjectId { get; init; }
    public int QuestObjectValue { get; init; }
    public QuestObjectValueType QuestObjectValueType { get; init; }
    [Shortcut] public string? QuestShortCut { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
    [StringKey] public string? StrDesc { get; init; }
    [SpriteName("event_mission_{0}", "itemicon_mi_{0}")] public string? PointResourceName { get; init; }
    public int RewardPoint { get; init; }

    /// <summary>Missions with one number are shown one after another.</summary>
    public int QuestGroupNum { get; init; }
}
