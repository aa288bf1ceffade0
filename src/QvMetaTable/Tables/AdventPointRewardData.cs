using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A sum of season points and its reward.</summary>
[CsvObject]
public sealed class AdventPointRewardData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public int AccumulatePoint { get; init; }
    [RowKey("reward_data")] public int RewardId { get; init; }
}
