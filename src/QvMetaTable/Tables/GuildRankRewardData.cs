/*
 * Ties a band of guild ranks, bounded by MinRankValue and MaxRankValue, to a row of reward_data,
 * with two string keys for its texts.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A band of guild ranks and its reward.</summary>
[CsvObject]
public sealed class GuildRankRewardData
{
    public int Id { get; init; }
    public ValueConfigType Type { get; init; }
    public int MinRankValue { get; init; }
    public int MaxRankValue { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
    [StringKey] public string? StringId { get; init; }
    [StringKey] public string? StringIdEnter { get; init; }
}
