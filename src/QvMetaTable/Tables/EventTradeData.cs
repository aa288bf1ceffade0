using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A mission that earns goods for an event's trade shop.</summary>
[CsvObject]
public sealed class EventTradeData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public QuestObject QuestObject { get; init; }
    [Plain] public int QuestObjectId { get; init; }
    public int QuestObjectValue { get; init; }
    public int QuestRepetitionValue { get; init; }

    /// <summary>The first mission of a group shows the main reward of the event.</summary>
    [RowKey("reward_data")] public int RewardId { get; init; }
    [StringKey] public string? StrContentsTitle { get; init; }
    [SpriteName] public string? ContentsIconName { get; init; }
}
