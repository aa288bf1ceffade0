using Game.Ui.Rows.Guilds;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Features.Guilds;

/// <content>The scale of rewards, which follows the burst blocks.</content>
public sealed partial class GuildAttendanceView
{
    private const float UnitsPerSecond = 400, ClosingUnitsPerSecond = 250, ClosingPause = 0.2f, LongestScroll = 5;

    [Bind] private ListView _scrollRect;

    private int _lastReachedIndex;
    private TaskCompletionSource? _arrived;

    private void ShowScale()
    {
        _content.RefreshReachedBlock();
        _scrollRect.Init<GuildAttendencePerBlockRewardListItem>(_content.RewardPerBlockListItemData.Count, UpdateScrollItem);
        _scrollRect.Refill();
        _lastReachedIndex = Math.Max(0, _content.RewardPerBlockListItemData[0].LastReachedIndex);
        _scrollRect.CenterOn(_lastReachedIndex);
    }

    private void RefreshRewardScroll()
    {
        int reached = _content.RefreshReachedBlock();
        if (reached < 0) return;
        _scrollRect.Refresh();
        _scrollRect.CenterOn(reached, UnitsPerSecond * Math.Max(1, Math.Abs(reached - _lastReachedIndex)));
        _lastReachedIndex = reached;
    }

    /// <summary>Goes through all that was reached, once more from the start, as long as somebody looks.</summary>
    private async Task PerformScrollGetReward()
    {
        _scrollRect.CenterOn(0);
        await Wait.Seconds(ClosingPause);
        if (_lastReachedIndex == 0 || !GameObject.ActiveInHierarchy) return;
        var arrived = _arrived = new TaskCompletionSource();
        _scrollRect.CenterOn(_lastReachedIndex, ClosingUnitsPerSecond * _lastReachedIndex, () => arrived.TrySetResult());
        await Task.WhenAny(arrived.Task, Wait.Seconds(LongestScroll).AsTask());
    }

    private void SetCompleteState()
    {
        _content.RefreshBlockGameCompleted(true);
        _scrollRect.Refresh();
        _complete.SetActive(true);
    }

    private void UpdateScrollItem(GuildAttendencePerBlockRewardListItem row, int index) => row.UpdateViewAfterReward(_content.RewardPerBlockListItemData[index]);
}
