using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A level of a guild raid and its reward.</summary>
[CsvObject]
public sealed class GuildRaidRewardGroupData
{
    public int Id { get; init; }
    [Plain] public int RewardGroupId { get; init; }
    public int Level { get; init; }

    /// <summary>0 for none.</summary>
    [RowKey("reward_data")] public int RewardId { get; init; }
}
