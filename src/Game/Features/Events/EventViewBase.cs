using Game.Data;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using static Game.Ui.Rows.Events.EventRewardListItemBase;

namespace Game.Features.Events;

/// <summary>
/// What one kind of event shows on its page. It fills the event's picture; picture, name and the end of the event are the page's. How to add
/// a kind is said at <see cref="EventContent"/>.
/// </summary>
public abstract class EventViewBase : ContentViewBase<EventContent>
{
    [Bind] private Countdown? _time;

    private EventListView? _page;

    /// <summary>The event as the server knows it now.</summary>
    protected EventInfoData Info => _page!.Info;

    /// <summary>The kind that is played: after a choice, that of what was chosen.</summary>
    protected EventType EventType => Info.Played.Type;

    /// <summary>The number under which the tables have its rows.</summary>
    protected int GroupNum => Info.Played.GroupNum;

    /// <summary>The end to which the page's clock counts, in Unix milliseconds; 0 for no clock.</summary>
    protected virtual long ShownEnd => Info.Until;

    /// <summary>Once, by the page. Whoever overrides it calls it first.</summary>
    public virtual void OnInitialize(EventContent content, EventListView page)
    {
        OnInitialize(content);
        _page = page;
    }

    /// <summary>The player comes to it. It has been drawn already.</summary>
    public virtual void Open() { }

    /// <summary>Draws the event as it stands now: before the player comes to it, and after each change.</summary>
    public virtual void UpdateView()
    {
        if (_time == null) return;
        _time.GameObject.SetActive(ShownEnd > 0);
        _time.Begin(ShownEnd, write: static left => UIUtils.GetRemainingDateString2(left, true));
    }

    /// <summary>The player leaves it.</summary>
    public virtual void Close() { }

    /// <summary>The back key. Returns whether something was open within the event, from which it has led back.</summary>
    public virtual bool GoBack() => false;

    /// <summary>The player has just chosen this event.</summary>
    public virtual void NotifyFirstJoinChoiceEvent() { }

    /// <summary>Puts another of the event's pictures behind it.</summary>
    protected void ShowPicture(string? picture) => _page!.ShowPicture(picture);

    /// <summary>A tap on a goal takes its present, or tells what that is.</summary>
    protected void OnClick_ListItem(ListItem.ListItemData data)
    {
        if (data is not EventViewItemDataBase { IsComplete: false } goal) return;
        if (goal.IsPossibleReward) _content.OnReqReceiveEventReward(Info, [goal.MetaId]);
        else RewardCells.Explain(goal.RewardData);
    }

    /// <summary>The goals whose presents wait.</summary>
    protected static List<int> GetPossibleRewardMetaIds(IEnumerable<EventViewItemDataBase> goals) =>
        [.. goals.Where(static goal => goal.CanReceive).Select(static goal => goal.MetaId)];
}
