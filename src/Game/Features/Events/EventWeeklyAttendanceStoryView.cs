using Game.Ui.Rows;
using Game.Ui.Rows.Events;
using QvEngine.Layouts;
using DayData = Game.Ui.Rows.Events.EventWeeklyAttendanceListItem.EventListItemData;

namespace Game.Features.Events;

/// <summary>An evening, a story, and a present when it has been told.</summary>
public sealed class EventWeeklyAttendanceStoryView : EventAttendanceViewBase
{
    [Bind] private EventWeeklyAttendanceStoryListItem[] _items = [];

    protected override void UpdateView(List<DayData> days)
    {
        Slots.Fill(_items, days, (row, day) =>
        {
            row.ClickEvent = OnClick_Day;
            row.UpdateView(day);
        });
    }

    protected override void Receive(EventBannerContent content, DayData day)
    {
        if (day is EventWeeklyAttendanceStoryListItem.ItemData { StoryGroupId: not 0 } told) content.ReceiveAfterStory(Info, told.StoryGroupId, day.MetaId);
        else base.Receive(content, day);
    }
}
