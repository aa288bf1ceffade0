using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>A step of the season pass and its rewards.</summary>
[CsvObject]
public sealed partial class QuestPointRewardData
{
    public int Id { get; init; }
    public QuestRewardType QuestRewardType { get; init; }
    public int SeasonPassId { get; init; }
    public int QuestPointStep { get; init; }
    public int QuestPoint { get; init; }
    public int FreeRewardId { get; init; }
    public int SeasonPassRewardId { get; init; }
}
