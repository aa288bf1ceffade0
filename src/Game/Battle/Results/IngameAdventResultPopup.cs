using Game.Battle.Units;
using Game.Ui;
using Game.Ui.Rows.Rewards;
using QvApiModels.Common;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Results;

/// <summary>After a raid on a parade's leader: also what it has brought.</summary>
public sealed class IngameAdventResultPopup : RaidResultPopup
{
    [Bind] private ListView _scrollRewardList;
    [Bind] private GameObject _goReward;
    [Bind] private Transform _board;

    /// <summary>The board without rewards, and the room that these take.</summary>
    [Bind] private float _shortHeight;
    [Bind] private float _rewardHeight;

    private List<RewardListItem.RewardListItemData> _rewardItemDatas = [];

    public void SetData(AdventRaidBoss boss, List<RewardItem>? rewardItems, long damage)
    {
        _rewardItemDatas = UIUtils.GetRewardList(rewardItems);
        _goReward.SetActive(_rewardItemDatas.Count > 0);
        _board.Height = _shortHeight + (_rewardItemDatas.Count > 0 ? _rewardHeight : 0);
        _scrollRewardList.Init<RewardListItem>(_rewardItemDatas.Count, Fill);
        _scrollRewardList.Refill();
        SetInfo(boss, boss.Step, damage);
    }

    protected override void EndCounting()
    {
        base.EndCounting();
        for (int i = 0; i < _rewardItemDatas.Count; i++)
        {
            var row = _scrollRewardList.RowAt<RewardListItem>(i);
            if (row != null) row.ShowReasonItemFx();
            // Scrolled to later, it is what it became.
            _rewardItemDatas[i].ReasonItemFx = true;
        }
    }

    private void Fill(RewardListItem row, int index)
    {
        if (index >= _rewardItemDatas.Count) return;
        row.UpdateView(_rewardItemDatas[index]);
        row.ClickEvent = RewardCells.Explain;
    }
}
