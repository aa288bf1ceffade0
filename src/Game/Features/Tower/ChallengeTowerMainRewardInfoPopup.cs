/*
 * Lists the floors marked as main rewards with the prizes of their first win. Each opening
 * rebuilds the data from the tower table, then has the list view ask for rows by index into it.
 */
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Towers;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Tower;

/// <summary>The floors worth looking forward to, from the top.</summary>
public sealed class ChallengeTowerMainRewardInfoPopup : Popup
{
    [Bind] private ListView _scrollRect;

    private List<ChallengeTowerMainRewardListItem.ItemData> _datas = [];

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        PerformData();
        // The count is read here, so the data must be built before this call.
        _scrollRect.Init<ChallengeTowerMainRewardListItem>(_datas.Count, UpdateItem);
        _scrollRect.Refill();
    }

    /// <summary>
    /// The table starts at the lowest floor, so reversing it turns marked floors 10, 20, 30 into
    /// 30, 20, 10.
    /// </summary>
    private void PerformData() => _datas =
    [
        .. MetaTableManager.TowerRepository.GetTowerDatas().Where(static row => row.IsMainReward).Reverse()
            .Select(static row => new ChallengeTowerMainRewardListItem.ItemData { Floor = row.StageNum, RewardListItemDatas = UIUtils.GetRewardItemDatas(row.FirstRewardId) }),
    ];

    private void UpdateItem(ChallengeTowerMainRewardListItem item, int index) => item.UpdateView(_datas[index]);
}
