using Game.Ui.Rows;
using Game.Ui.Rows.Events;
using QvEngine;
using QvEngine.Layouts;
using static Game.Ui.Rows.Events.EventRewardListItemBase;

namespace Game.Features.Events;

/// <summary>Leagues to climb to, the highest on top. A gauge beside them fills with each that was reached.</summary>
public sealed class EventLeagueWarTierView : EventGoalsViewBase
{
    [Bind] private EventLeagueWarTierListItem[] _items = [];
    [Bind] private GameObject[] _goGaugeFills = [];

    protected override IEnumerable<EventViewItemDataBase> Sort(IEnumerable<EventViewItemDataBase> goals) => goals.OrderByDescending(static goal => goal.QuestObjectId);

    protected override void ShowGoals()
    {
        Slots.Fill(_items, Goals, (row, goal) =>
        {
            row.ClickEvent = OnClick_ListItem;
            row.UpdateView(goal);
        });

        int reached = Goals.Count(static goal => goal.IsPossibleReward);
        for (int i = 0; i < _goGaugeFills.Length; i++) _goGaugeFills[i].SetActive(i < reached);
    }
}
