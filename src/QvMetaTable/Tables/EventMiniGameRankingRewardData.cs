using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A band of mini-game ranks and its reward.</summary>
[CsvObject]
public sealed class EventMiniGameRankingRewardData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    [StringKey] public string? RankStr { get; init; }
    public ValueConfigType ValueConfigType { get; init; }

    /// <summary>The band begins above this value.</summary>
    public int MinRankingValue { get; init; }

    /// <summary>The band ends with this value.</summary>
    public int MaxRankingValue { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
}
