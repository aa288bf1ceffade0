using Game.Ui.Popups;
using Game.Ui.Rows.Events;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Events;

/// <summary>All presents of the month. It closes when the month is over.</summary>
public sealed class EventMonthlyAttendanceRewardInfoPopup : Popup
{
    [Bind] private Countdown _time;
    [Bind] private ListView _items;

    public void UpdateView()
    {
        var days = EventMonthlyAttendanceView.Month;
        _items.Init<EventMonthlyAttendanceRewardInfoListItem>(days.Count, (row, index) =>
        {
            row.ClickEvent = static day => RewardCells.Explain((day as EventMonthlyAttendanceRewardInfoListItem.ItemData)?.RewardData);
            row.UpdateView(new EventMonthlyAttendanceRewardInfoListItem.ItemData(days[index].Id, index));
        });
        _items.Refill();
        EventMonthlyAttendanceView.ShowExpiry(_time, Close);
    }
}
