using Game.Ui.Rows.Events;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Events;

/// <summary>Goals below each other. The list stands where the next present is.</summary>
public class EventAchievementView : EventGoalsViewBase
{
    private const float ListSpeed = 1500;

    [Bind] private ListView _loopScroll;

    private bool _isFilled;

    protected override void ShowGoals()
    {
        _loopScroll.Init<EventRewardListItem>(Goals.Count, (row, index) =>
        {
            row.ClickEvent = OnClick_ListItem;
            row.UpdateView(Goals[index]);
        });
        if (_isFilled) _loopScroll.Refresh();
        else _loopScroll.Refill();
        int waiting = Goals.FindIndex(static goal => goal.CanReceive);
        _loopScroll.CenterOn(Math.Max(0, waiting >= 0 ? waiting : Goals.FindIndex(static goal => !goal.IsComplete)), _isFilled ? ListSpeed : 0);
        _isFilled = true;
    }
}
