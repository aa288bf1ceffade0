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
    private int _shownMinutes;

    protected override void ShowGoals()
    {
        base.ShowGoals();
        int next = Goals.FindIndex(static goal => goal is { IsPossibleReward: false, IsComplete: false });
        _next = next < 0 ? null : Info.FindMission(Goals[next].MetaId);
        _goNextRewardTime.SetActive(_next != null);
        _goEndRewardTime.SetActive(next < 0);
        _shownMinutes = 0;
    }

    protected override void OnFrame()
    {
        if (_next == null || !DataManager.Event.IsFocusCheck) return;
        var left = TimeSpan.FromMinutes(_next.QuestGoal - _next.QuestScore) - (DataManager.Event.GetCurrentTimeExcludingFocusTime() - Info.CountedAt);
        if (left <= TimeSpan.Zero)
        {
            _next.QuestScore = _next.QuestGoal;
            UpdateView();
            return;
        }

        int minutes = (int)left.TotalMinutes + 1;
        if (minutes != _shownMinutes) _txtNextRewardTime.Value = LocalText.GetStringFormat("Common_Remaining_Time_Minute_Event", _shownMinutes = minutes);
    }
}
