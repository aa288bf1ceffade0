/*
 * Carries one CSV row that pairs an objective and its amount with a reward_data row; rows reach
 * their event through the GroupNum they share with EventData.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A mission of a plain event.</summary>
[CsvObject]
public sealed class EventContentsData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public QuestObject QuestObject { get; init; }
    [Plain] public int QuestObjectId { get; init; }
    public int QuestObjectValue { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
    [StringKey] public string? StrDesc { get; init; }
}
