using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A quest.</summary>
[CsvObject]
public sealed class QuestData
{
    public int Id { get; init; }
    [RowKey("quest_data")] public int BeforeQuestId { get; init; }
    public QuestType QuestType { get; init; }
    public QuestUnlockCondition QuestUnlockCondition { get; init; }
    public int QuestUnlockConditionValue { get; init; }
    public QuestObject QuestObject { get; init; }
    [Plain] public int QuestObjectId { get; init; }
    public int QuestObjectValue { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
    [Shortcut] public string? QuestShortCut { get; init; }
    [StringKey] public string? StrTitle { get; init; }
    [StringKey] public string? StrBody { get; init; }
    public QuestPointType QuestPointType { get; init; }
    [SpriteName("itemicon_li_{0}")] public string? QuestPointResource { get; init; }
    public int QuestPointAmount { get; init; }
    public DateTime? QuestStartDate { get; init; }
    public DateTime? QuestEndDate { get; init; }
}
