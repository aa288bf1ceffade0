/*
 * Shows either an invitation or a running talk, depending on a flag stored on the device.
 * UpdateView builds a new PartMissionTalk, draws the reward for the whole and then the list of
 * lines. New lines wait for a short delay, while the first drawing is immediate. The progress is
 * kept in _percent and handed to the two figures while the view is open, or by Open when it opens
 * later.
 */
using Game.Services.Texts;
using Game.Ui.Rows;
using Game.Ui.Rows.Events;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Storage;
using QvEngine.Widgets;
using LineData = Game.Ui.Rows.Events.EventPartMissionTalkListItem.EventListItemData;

namespace Game.Features.Events.PartMissions;

/// <summary>Somebody needs help, line by line. The further the two of them get, the nearer they come to each other.</summary>
public sealed class EventPartMissionTalkView : EventViewBase
{
    /// <summary>Before the next line is said.</summary>
    private const float BreathSeconds = 0.8f;

    /// <summary>Before the very first one.</summary>
    private const float EntranceSeconds = 0.5f;

    [Bind] private GameObject _goStart;
    [Bind] private EventPartMissionTalkListItemTalk _invitation;
    [Bind] private GameObject _goTalk;
    [Bind] private EventPartMissionTalkListItemTalk _sender;
    [Bind] private ListView _loopScroll;
    [Bind] private GameObject _goHeartOn;
    [Bind] private GameObject _goHeartOff;
    [Bind] private GameObject _goComplete;
    [Bind] private RewardListItem _allClearReward;
    [Bind] private Text _txtAllClearDesc;
    [Bind] private ProgressBar _progressbar;
    [Bind] private GameObject _btnGet;
    [Bind] private EventPartMissionTalkSpineAction _spineAction;

    private PartMissionTalk? _talk;
    /// <summary>
    /// The number of lines the list was last built with. 0 means that it has not been built yet.
    /// </summary>
    private int _shownLines;
    private int _percent;
    private bool _isOpen;

    /// <summary>The player is in it since they said yes, on this device.</summary>
    private bool IsTalking => Preferences.GetInt(StartKey) == 1;

    /// <summary>
    /// Holds the user and the group, so two accounts on one device, or two events, do not share the
    /// flag.
    /// </summary>
    private string StartKey => $"EventTalkStart_{DataManager.User.UserId}_{GroupNum}";

    public override void UpdateView()
    {
        base.UpdateView();
        _talk = new PartMissionTalk(GroupNum, Info.UserEventMission);
        _goStart.SetActive(!IsTalking);
        _goTalk.SetActive(IsTalking);
        _spineAction.SetData(GroupNum, IsTalking);
        if (_talk.Lines.Count > 0) (IsTalking ? _sender : _invitation).UpdateView(_talk.Lines[0].SubData);
        if (!IsTalking) return;
        if (_talk.AllClear is { } end) UpdateAllClearReward(_talk, end);
        // Waits only if there are more lines than before: with 3 shown and 4 now, the fourth comes
        // after the pause. The same number or fewer is drawn at once.
        if (_shownLines == 0 || _talk.Lines.Count <= _shownLines)
        {
            UpdateLoopScroll();
            return;
        }

        // What was said is drawn at once, and after a moment the next line is there.
        _loopScroll.Refresh();
        // Drops a call still waiting from an earlier update, so that two quick updates build the
        // list once. _shownLines grows in UpdateLoopScroll, so until then the new line still
        // counts as new.
        CancelCalls();
        CallLater(BreathSeconds, UpdateLoopScroll);
    }

    /// <summary>The two walk only where the player sees it.</summary>
    public override void Open()
    {
        _isOpen = true;
        _spineAction.UpdateMove(_percent);
    }

    public override void Close()
    {
        _isOpen = false;
        CancelCalls();
        _spineAction.CancelCalls();
    }

    private void UpdateAllClearReward(PartMissionTalk talk, LineData end)
    {
        // The count is held at the goal, so the bar does not pass its end.
        int goal = end.QuestGoal, done = Math.Min(talk.ClearCount, goal);
        _progressbar.Value = goal > 0 ? (float)done / goal : 0;
        _progressbar.Text = $"{done}/{goal}";
        _txtAllClearDesc.Value = LocalText.GetString(end.StrDesc);
        RewardCells.Show(_allClearReward, end.RewardData);
        _btnGet.SetActive(end.CanReceive);
        _progressbar.GameObject.SetActive(!end.CanReceive);
        _goComplete.SetActive(end.IsComplete);
        _goHeartOn.SetActive(done >= goal);
        _goHeartOff.SetActive(done < goal);
        // Whole numbers round down: 2 of 3 gives 66, and 100 is reached only when everything is
        // done.
        _percent = goal > 0 ? done * 100 / goal : 0;
        if (_isOpen) _spineAction.UpdateMove(_percent);
    }

    private void UpdateLoopScroll()
    {
        _shownLines = _talk!.Lines.Count;
        _loopScroll.GameObject.SetActive(true);
        // The rows read _talk when they are drawn, not when the list is set up. This is why
        // Refresh can show the new state of old lines.
        _loopScroll.Init<EventPartMissionTalkListItem>(_shownLines, (row, index) =>
        {
            row.ClickEvent = OnClick_ListItem;
            row.ClickEventShorCut = _content.OnShortCut;
            row.UpdateView(_talk.Lines[index]);
        });
        _loopScroll.Refill();
        _loopScroll.CenterOn(_talk.CurRewardIndex);
    }

    [Bind]
    private void OnClick_Start()
    {
        // Stored before UpdateView, which reads the flag to choose the page.
        Preferences.SetInt(StartKey, 1);
        UpdateView();
        // UpdateView has just built the list. Where several lines are there already they stay
        // visible, and a single first line is hidden again to enter after a moment.
        if (_shownLines > 1) return;
        _loopScroll.GameObject.SetActive(false);
        CallLater(EntranceSeconds, UpdateLoopScroll);
    }

    [Bind]
    private void OnClick_ClearReward()
    {
        if (_talk?.AllClear is ListItem.ListItemData end) OnClick_ListItem(end);
    }
}
