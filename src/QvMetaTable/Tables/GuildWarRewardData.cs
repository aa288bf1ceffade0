using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A band of ranks in a guild war and its rewards.</summary>
[CsvObject]
public sealed class GuildWarRewardData
{
    public int Id { get; init; }
    public int MinRateValue { get; init; }
    public int MaxRateValue { get; init; }
    [RowKey("reward_data")] public int VictoryGuildRewardId { get; init; }
    [RowKey("reward_data")] public int DefeatGuildRewardId { get; init; }
    [StringKey] public string? StringId { get; init; }
}
