using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A level of a guild raid and its reward.</summary>
[CsvObject]
public sealed class GuildRaidRewardGroupData
{
    public int Id { get; init; }
    public int RewardGroupId { get; init; }
    public int Level { get; init; }

    /// <summary>0 for none.</summary>
    public int RewardId { get; init; }
}
