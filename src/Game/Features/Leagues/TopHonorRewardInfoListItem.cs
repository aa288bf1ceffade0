using Game.Ui.Rows.Rankings;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Leagues;

/// <summary>What some places of the league of honour, or a round of the tournament, bring.</summary>
public sealed class TopHonorRewardInfoListItem : RankPrizesListItem
{
    public sealed class ItemData : PrizesData
    {
        /// <param name="row">The places. Null for a player without one.</param>
        /// <param name="isMine">Whether the player's own place is among them.</param>
        /// <param name="index">Its place in the list.</param>
        public ItemData(TopHonorLeagueRewardData? row, bool isMine, int index)
            : base(row?.MinRankingValue + 1 ?? 0, row?.MaxRankingValue ?? 0, row?.StringIdEnter ?? "Rank_Not_Play", row?.RewardId ?? 0, isMine, index) =>
            Type = row?.ValueConfigType ?? ValueConfigType.Constant;

        /// <inheritdoc cref="ItemData(TopHonorLeagueRewardData, bool, int)"/>
        public ItemData(TournamentRewardData row, bool isMine, int index) : base(row.Round, row.Round, row.StringId, row.RewardId, isMine, index) { }
    }
}
