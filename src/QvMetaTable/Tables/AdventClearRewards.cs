using QvMetaTable.Defines;

namespace QvMetaTable.Tables;

/// <summary>Picks the column of a difficulty, for fields and bosses alike.</summary>
public static class AdventClearRewards
{
    public static int ClearRewardIdAt(this IAdventClearRewards row, AdventDifficulty difficulty) => difficulty switch
    {
        AdventDifficulty.Easy => row.EasyClearRewardId,
        AdventDifficulty.Normal => row.NormalClearRewardId,
        AdventDifficulty.Hard => row.HardClearRewardId,
        AdventDifficulty.Extreme => row.ExtremeClearRewardId,
        AdventDifficulty.Hell => row.HellClearRewardId,
        _ => 0,
    };
}
