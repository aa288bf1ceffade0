using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Rankings;

/// <summary>What some places of a ranking bring.</summary>
public abstract class RankPrizesListItem : RankingListItemBase
{
    [Bind] private RewardCells _rewards;

    public override void UpdateView(ListItemData? listItemData)
    {
        SetActive(listItemData is PrizesData);
        if (listItemData is not PrizesData data) return;
        base.UpdateView(data);
        if (!ShowRank(data)) ShowRankText(LocalText.GetString(data.StrRank));
        _rewards.Show(data.ListItemDatas);
    }

    public abstract class PrizesData : RankingListItemDataBase
    {
        /// <param name="firstRank">The first of these places.</param>
        /// <param name="lastRank">The last one.</param>
        /// <param name="name">The key of what they are called.</param>
        /// <param name="rewardId">What each of them brings.</param>
        /// <param name="isMine">Whether the player has one of them.</param>
        /// <param name="index">The row's place in the list.</param>
        protected PrizesData(long firstRank, long lastRank, string? name, int rewardId, bool isMine, int index)
        {
            // Second and third place together have no medal: it would be the wrong one for half of them.
            (Index, Rank, IsNone, StrRank, IsMine) = (index, lastRank, firstRank != lastRank, name, isMine);
            ListItemDatas = UIUtils.GetRewardItemDatas(rewardId);
        }

        public string? StrRank { get; }

        public List<RewardListItem.RewardListItemData> ListItemDatas { get; }
    }
}
