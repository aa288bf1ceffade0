namespace QvMetaTable.Tables;

/// <summary>A row that has a reward for each difficulty of the advent.</summary>
public interface IAdventClearRewards
{
    int EasyClearRewardId { get; }
    int NormalClearRewardId { get; }
    int HardClearRewardId { get; }
    int ExtremeClearRewardId { get; }
    int HellClearRewardId { get; }
}
