using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A step of an achievement.</summary>
[CsvObject]
public sealed class UserAchievementData
{
    public int Id { get; init; }
    public QuestObject QuestObjectType { get; init; }

    /// <summary>0 counts any target.</summary>
    [Plain] public int QuestObjectId { get; init; }
    public int QuestObjectValue { get; init; }
    [Plain] public int GroupId { get; init; }
    public int Step { get; init; }
    [StringKey] public string? CategoryStringId { get; init; }
    [StringKey] public string? QuestStringId { get; init; }
    [Shortcut] public string? ShortCut { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
}
