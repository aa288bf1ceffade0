using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A quest.</summary>
[CsvObject]
public sealed class QuestData
{
    public int Id { get; init; }
    public int BeforeQuestId { get; init; }
    public QuestType QuestType { get; init; }
    public QuestUnlockCondition QuestUnlockCondition { get; init; }
    public int QuestUnlockConditionValue { get; init; }
    public QuestObject QuestObject { get; init; }
    public int QuestObjectId { get; init; }
    public int QuestObjectValue { get; init; }
    public int RewardId { get; init; }
    public string? QuestShortCut { get; init; }
    public string? StrTitle { get; init; }
    public string? StrBody { get; init; }
    public QuestPointType QuestPointType { get; init; }
    public string? QuestPointResource { get; init; }
    public int QuestPointAmount { get; init; }
    public DateTime? QuestStartDate { get; init; }
    public DateTime? QuestEndDate { get; init; }
}
