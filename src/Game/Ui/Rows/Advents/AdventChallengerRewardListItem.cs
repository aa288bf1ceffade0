using Game.Services.Texts;
using Game.Ui.Rows.Rankings;
using Game.Ui.Rows.Rewards;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Advents;

/// <summary>What some places of the season's ranking bring.</summary>
public sealed class AdventChallengerRewardListItem : RankingListItemBase
{
    [Bind] private RewardCells _rewards;

    public override void UpdateView(ListItemData? listItemData)
    {
        SetActive(listItemData is ItemData);
        if (listItemData is not ItemData data) return;
        base.UpdateView(data);
        if (!ShowRank(data)) ShowRankText(LocalText.GetString(data.StrRank));
        _rewards.Show(data.ListItemDatas);
    }

    public sealed class ItemData : RankingListItemDataBase
    {
        public ItemData(AdventChallengerRewardData? row, bool isMine, int index)
        {
            (Index, IsMine) = (index, isMine);
            if (row == null) return;
            (Rank, StrRank, ListItemDatas) = (row.MaxRankingConstant, row.RankStr, UIUtils.GetRewardItemDatas(row.RewardId));
        }

        /// <summary>The key of what these places are called.</summary>
        public string? StrRank { get; }

        public List<RewardListItem.RewardListItemData> ListItemDatas { get; } = [];
    }
}
