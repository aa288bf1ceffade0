using Game.Services.Texts;
using QvApiModels.Event;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Events;

/// <summary>Presents for staying. The server counts the minutes; between its answers the page counts on to the next present by itself.</summary>
public sealed class EventAccessTimeView : EventAchievementView
{
    [Bind] private GameObject _goNextRewardTime;
    [Bind] private GameObject _goEndRewardTime;
    [Bind] private Text _txtNextRewardTime;

    private EventMission? _next;

    /// <summary>The last one that is reached.</summary>
    private EventMission? _passed;

    private int _shownMinutes;

    /// <summary>One that comes back by the clock is always there. Only one that ends for this player tells when.</summary>
    protected override long ShownEnd => Info.UserEndDate == null ? 0 : base.ShownEnd;

    protected override void ShowGoals()
    {
        base.ShowGoals();
        int next = Goals.FindIndex(static goal => goal is { IsPossibleReward: false, IsComplete: false });
        _next = next < 0 ? null : Info.FindMission(Goals[next].MetaId);
        _passed = next < 1 ? null : Info.FindMission(Goals[next - 1].MetaId);
        _goNextRewardTime.SetActive(_next != null);
        _goEndRewardTime.SetActive(next < 0);
        _shownMinutes = 0;
    }

    protected override void OnFrame()
    {
        if (_next == null || !DataManager.Event.IsFocusCheck) return;
        var left = Info.LeftFor(_next, _passed);
        if (left <= TimeSpan.Zero)
        {
            Info.Finish(_next, _passed);
            UpdateView();
            _content.RefreshBadges();
            return;
        }

        int minutes = (int)left.TotalMinutes + 1;
        if (minutes != _shownMinutes) _txtNextRewardTime.Value = LocalText.GetStringFormat("Common_Remaining_Time_Minute_Event", _shownMinutes = minutes);
    }
}
