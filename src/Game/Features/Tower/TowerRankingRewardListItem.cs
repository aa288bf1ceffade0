using Game.Ui.Rows.Rankings;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Tower;

/// <summary>What some places of a season bring.</summary>
public sealed class TowerRankingRewardListItem : RankPrizesListItem
{
    public sealed class TowerRewardListItemData : PrizesData
    {
        /// <param name="tier">The places. None for a player who has none yet.</param>
        /// <param name="isMine">Whether the player's own place is among them.</param>
        /// <param name="index">Its place in the list.</param>
        public TowerRewardListItemData(TowerRankingRewardData? tier, bool isMine, int index)
            : base((tier?.MinRankingValue ?? 0) + 1, tier?.MaxRankingValue ?? 0, tier?.RankStr ?? "Rank_Not_Play", tier?.RewardId ?? 0, isMine, index) =>
            Type = tier?.ValueConfigType ?? ValueConfigType.None;
    }
}
