using Game.Ui.Rows;
using Game.Ui.Rows.Events;
using Game.Ui.Rows.Rewards;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Events.PartMissions;

/// <summary>An event that comes in parts, one of which is shown.</summary>
public abstract class EventPartsViewBase : EventViewBase
{
    [Bind] private ListView _loopScroll;

    private PartMissionProgress? _progress;

    protected PartMissionProgress Progress => _progress ?? throw new InvalidOperationException("The event has not been drawn.");

    /// <summary>The part that is shown, from 0. Below that nothing was shown yet.</summary>
    protected int CurTabIndex { get; private set; } = -1;

    protected PartMissionPart CurPart => Progress.Parts[CurTabIndex];

    public override void UpdateView()
    {
        base.UpdateView();
        var now = new PartMissionProgress(GroupNum, Info.UserEventMission);
        _progress = _progress == null ? now : now.KeepBadges(_progress, CurTabIndex);
    }

    /// <summary>Lists what is to be done in a part, from the top or with one mission in the middle.</summary>
    protected void ShowMissions(int tabIndex, int center = 0)
    {
        CurTabIndex = tabIndex;
        _loopScroll.Init<EventPartMissionListItem>(CurPart.Missions.Count, UpdateScrollItem);
        _loopScroll.Refill();
        if (center > 0) _loopScroll.CenterOn(center);
    }

    /// <summary>Takes what can be taken, and tells what anything else is.</summary>
    protected void OnClick_Reward(ListItem.ListItemData? data)
    {
        if (data is not EventPartMissionListItem.EventListItemData { IsComplete: false } mission) return;
        if (mission.CanReceive) _content.OnReqReceiveEventReward(Info, [mission.MetaId], OnRewardSeen);
        else RewardCells.Explain(mission.RewardData);
    }

    /// <summary>The player has seen what came, and looks at the event again.</summary>
    protected virtual void OnRewardSeen() { }

    private void UpdateScrollItem(EventPartMissionListItem row, int index)
    {
        row.ClickEvent = OnClick_Reward;
        row.ClickEventShorCut = _content.OnShortCut;
        row.UpdateView(CurPart.Missions[index]);
    }
}
