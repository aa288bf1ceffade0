using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A mission that gives points for an event season pass.</summary>
[CsvObject]
public sealed class EventSeasonPassData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public QuestObject QuestObject { get; init; }
    public int QuestObjectId { get; init; }
    public int QuestObjectValue { get; init; }
    public QuestObjectValueType QuestObjectValueType { get; init; }
    public string? QuestShortCut { get; init; }
    public int RewardId { get; init; }
    public string? StrDesc { get; init; }
    public string? PointResourceName { get; init; }
    public int RewardPoint { get; init; }

    /// <summary>Missions with one number are shown one after another.</summary>
    public int QuestGroupNum { get; init; }
}
