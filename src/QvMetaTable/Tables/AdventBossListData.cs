using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>An advent raid boss with the rewards for beating it.</summary>
[CsvObject]
public sealed class AdventBossListData : IAdventClearRewards
{
    public int Id { get; init; }
    public int FirstClearRewardId { get; init; }
    public int EasyClearRewardId { get; init; }
    public int NormalClearRewardId { get; init; }
    public int HardClearRewardId { get; init; }
    public int ExtremeClearRewardId { get; init; }
    public int HellClearRewardId { get; init; }
}
