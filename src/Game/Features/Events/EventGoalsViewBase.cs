using Game.Data;
using QvEngine.Layouts;
using QvEngine.Widgets;
using static Game.Ui.Rows.Events.EventRewardListItemBase;

namespace Game.Features.Events;

/// <summary>An event that is a list of goals, each with its present. One key takes all that wait.</summary>
public abstract class EventGoalsViewBase : EventViewBase
{
    [Bind] private Button _btnGetAll;

    protected List<EventViewItemDataBase> Goals { get; private set; } = [];

    public sealed override void UpdateView()
    {
        base.UpdateView();
        var missions = Info.UserEventMission;
        Goals = [.. Sort((MetaTableManager.EventContentsRepository.GetGroupDatas(GroupNum) ?? [])
            .Select(row => (Row: row, Mission: missions?.Find(mission => mission.MetaId == row.Id)))
            .Where(static goal => EventDataManager.IsAskedFor(goal.Row, goal.Mission))
            .Select((goal, index) => new EventViewItemDataBase(index, EventType, goal.Row, goal.Mission)))];
        ShowGoals();
        _btnGetAll.LooksEnabled = GetPossibleRewardMetaIds(Goals).Count > 0;
    }

    protected abstract void ShowGoals();

    /// <summary>The order in which the goals are shown; else that of their table.</summary>
    protected virtual IEnumerable<EventViewItemDataBase> Sort(IEnumerable<EventViewItemDataBase> goals) => goals;

    [Bind] private void OnClick_RewardGetAll() => _content.OnReqReceiveEventReward(Info, GetPossibleRewardMetaIds(Goals));
}
