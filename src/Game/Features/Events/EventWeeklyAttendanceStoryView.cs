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
        for (int i = 0; i < _items.Length; i++)
        {
            _items[i].GameObject.SetActive(i < days.Count);
            if (i >= days.Count) continue;
            _items[i].ClickEvent = OnClick_Day;
            _items[i].UpdateView(days[i]);
        }
    }

    protected override void Receive(EventBannerContent content, DayData day)
    {
        if (day is EventWeeklyAttendanceStoryListItem.ItemData { StoryGroupId: not 0 } told) content.ReceiveAfterStory(Info, told.StoryGroupId, day.MetaId);
        else base.Receive(content, day);
    }
}
