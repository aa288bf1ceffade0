using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An advent raid boss with the rewards for beating it.</summary>
[CsvObject]
public sealed class AdventBossListData : IAdventClearRewards
{
    public int Id { get; init; }
    [RowKey("reward_data")] public int FirstClearRewardId { get; init; }
    [RowKey("reward_data")] public int EasyClearRewardId { get; init; }
    [RowKey("reward_data")] public int NormalClearRewardId { get; init; }
    [RowKey("reward_data")] public int HardClearRewardId { get; init; }
    [RowKey("reward_data")] public int ExtremeClearRewardId { get; init; }
    [RowKey("reward_data")] public int HellClearRewardId { get; init; }
}
