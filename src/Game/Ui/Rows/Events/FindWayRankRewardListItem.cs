using Game.Ui.Rows.Rankings;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Events;

/// <summary>What some places in the game of ways bring.</summary>
public sealed class FindWayRankRewardListItem : RankPrizesListItem
{
    /// <param name="row">The places. None for a player without one.</param>
    /// <param name="isMine">Whether the player's own place is among them.</param>
    /// <param name="index">Its place in the list.</param>
    public sealed class ItemData(EventMiniGameRankingRewardData? row, bool isMine, int index)
        : PrizesData((row?.MinRankingValue ?? 0) + 1, row?.MaxRankingValue ?? 0, row?.RankStr, row?.RewardId ?? 0, isMine, index);
}
