/*
 * Carries one CSV row that sets a point total against a reward_data row;
 * EventMiniGameFindWayData.PointRewardGroupId selects its rows by GroupNum.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A sum of mini-game points and its reward.</summary>
[CsvObject]
public sealed class EventMiniGamePointRewardData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public bool IsMainReward { get; init; }
    public int AccumulatePoint { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
}
