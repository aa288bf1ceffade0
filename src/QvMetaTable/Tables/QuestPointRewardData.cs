using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A step of the season pass and its rewards.</summary>
[CsvObject]
public sealed partial class QuestPointRewardData
{
    public int Id { get; init; }
    public QuestRewardType QuestRewardType { get; init; }
    [RowKey("seasonpass_data")] public int SeasonPassId { get; init; }
    public int QuestPointStep { get; init; }
    public int QuestPoint { get; init; }
    [RowKey("reward_data")] public int FreeRewardId { get; init; }
    [RowKey("reward_data")] public int SeasonPassRewardId { get; init; }
}
