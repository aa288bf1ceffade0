using Game.Ui.Rows.Events;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Events;

/// <summary>Goals below each other. The list stands where the next present is.</summary>
public sealed class EventAchievementView : EventGoalsViewBase
{
    [Bind] private ListView _loopScroll;

    protected override void ShowGoals()
    {
        _loopScroll.Init<EventRewardListItem>(Goals.Count, (row, index) =>
        {
            row.ClickEvent = OnClick_ListItem;
            row.UpdateView(Goals[index]);
        });
        _loopScroll.Refill();
        int waiting = Goals.FindIndex(static goal => goal is { IsPossibleReward: true, IsComplete: false });
        _loopScroll.CenterOn(Math.Max(0, waiting >= 0 ? waiting : Goals.FindIndex(static goal => !goal.IsComplete)));
    }
}
