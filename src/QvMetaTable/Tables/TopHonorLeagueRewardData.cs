using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A band of ranks in the top honor league and its reward.</summary>
[CsvObject]
public sealed class TopHonorLeagueRewardData
{
    public int Id { get; init; }
    [Plain] public int GroupId { get; init; }
    public ValueConfigType ValueConfigType { get; init; }

    /// <summary>The band begins above this value.</summary>
    public int MinRankingValue { get; init; }

    /// <summary>The band ends with this value.</summary>
    public int MaxRankingValue { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
    [StringKey] public string? StringId { get; init; }
    [StringKey] public string? StringIdEnter { get; init; }
}
