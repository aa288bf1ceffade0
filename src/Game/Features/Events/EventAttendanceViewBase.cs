using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using DayData = Game.Ui.Rows.Events.EventWeeklyAttendanceListItem.EventListItemData;

namespace Game.Features.Events;

/// <summary>An event that has something for each day on which one comes.</summary>
public abstract class EventAttendanceViewBase : EventBannerViewBase
{
    public override void UpdateView() => UpdateView(EventBannerContent.GetDays(Info));

    protected abstract void UpdateView(List<DayData> days);

    /// <summary>Takes the present of a day that has come, and tells about any other.</summary>
    protected void OnClick_Day(ListItem.ListItemData data)
    {
        if (_content == null || data is not DayData day) return;
        if (day.CanReceive) Receive(_content, day);
        else RewardCells.Explain(day.RewardData);
    }

    protected virtual void Receive(EventBannerContent content, DayData day) => content.OnReqReceiveEventReward(Info, [day.MetaId]);
}
