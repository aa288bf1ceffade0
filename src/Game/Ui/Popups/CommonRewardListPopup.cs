using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Popups;

/// <summary>What there is to win.</summary>
public sealed class CommonRewardListPopup : InfoPopup
{
    private const int MostRows = 4;

    [Bind] private Transform _rtBG;
    [Bind] private ListView _loopScroll;

    private IReadOnlyList<RewardListItem.RewardListItemData> _rewards = [];

    public void Initialize(IReadOnlyList<RewardListItem.RewardListItemData> rewards, Action? doneClose)
    {
        SetDoneClose(doneClose);
        _rewards = rewards;
        int rows = Math.Clamp((rewards.Count + _loopScroll.Columns - 1) / _loopScroll.Columns, 1, MostRows);
        _rtBG.Height += (rows - 1) * (_loopScroll.Row!.Transform.Height + _loopScroll.Spacing.Y);
        _loopScroll.Init<RewardListItem>(rewards.Count, Fill);
        _loopScroll.Refill();
    }

    public override void Close()
    {
        _loopScroll.Clear();
        base.Close();
    }

    private void Fill(RewardListItem row, int index)
    {
        row.UpdateView(_rewards[index]);
        row.ClickEvent = RewardCells.Explain;
    }
}
