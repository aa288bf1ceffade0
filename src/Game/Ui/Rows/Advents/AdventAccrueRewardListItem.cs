using System.Globalization;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Advents;

/// <summary>What a number of the season's points brings.</summary>
public sealed class AdventAccrueRewardListItem : ListItem<AdventAccrueRewardListItem.ItemData>
{
    [Bind] private Text _txtBody;
    [Bind] private RewardListItem _reward;
    [Bind] private GameObject _goComplete;
    [Bind] private GameObject _goGet;

    protected override void Show(ItemData data)
    {
        _txtBody.Value = data.GoalPoint.ToString("n0", CultureInfo.InvariantCulture);
        RewardCells.Show(_reward, data.RewardListItemData);
        _goComplete.SetActive(data.Complete);
        _goGet.SetActive(data.Reward);
    }

    /// <summary>Only what can be taken now is taken.</summary>
    protected override void OnClick()
    {
        if (Data is ItemData { Reward: true }) base.OnClick();
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(AdventPointRewardData row, long seasonPoint, bool isRewarded, int index)
        {
            (Index, MetaId, GoalPoint, Complete) = (index, row.Id, row.AccumulatePoint, isRewarded);
            Reward = !isRewarded && seasonPoint >= row.AccumulatePoint;
            RewardListItemData = UIUtils.GetMainRewardItemData(row.RewardId, index);
        }

        public int MetaId { get; }

        public int GoalPoint { get; }

        /// <summary>It can be taken now.</summary>
        public bool Reward { get; }

        /// <summary>It was taken.</summary>
        public bool Complete { get; }

        public RewardListItem.RewardListItemData? RewardListItemData { get; }
    }
}
