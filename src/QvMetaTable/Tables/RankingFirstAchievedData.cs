using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A feat and the reward for whoever does it first.</summary>
[CsvObject]
public sealed class RankingFirstAchievedData
{
    public int Id { get; init; }
    [RowKey("ranking_category_data.RankingGroupId")] public int RankingGroupId { get; init; }
    public RankingObjectType RankingObjectType { get; init; }
    [Plain] public int RankingObjectId { get; init; }

    /// <summary>The points or wins to reach. Stages are given by RankingObjectId instead.</summary>
    public int RankingObjectValue { get; init; }
    [StringKey] public string? RankingGroupStringId { get; init; }
    [StringKey] public string? RankingStringId { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
}
