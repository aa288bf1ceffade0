/*
 * Runs the days of scouting before a parade, with today's quest on one page of a notebook and the
 * collected notes on the other. Open sets up the scout, resets to the quest page, fills it through
 * UpdateView and starts the prologue, after which StartQuestStory tells the story that fits the
 * quest's state. Quest data comes from _content.PrepareData and may be null, which the methods
 * check before using it. OnClick_ScoutingDiary animates the change of page, and ShowPage sets the
 * final state, both after the animation and directly on opening. Refreshes happen after an errand
 * and when the countdown to the next quest ends.
 */
using System.Globalization;
using Game.Data;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QuestState = Game.Features.Advent.AdventContent.PrepareQuestState;
using StoryType = Game.Features.Advent.AdventContent.StoryType;

namespace Game.Features.Advent;

/// <summary>The days before the parade: a scout keeps watch, and the notebook says what to do today and what is known already.</summary>
public sealed class AdventPrepareView : AdventView
{
    /// <summary>
    /// Length of one step; a full turn has two in a row and takes 0.4 seconds.
    /// </summary>
    private const float Seconds = 0.2f;

    [Bind] private SkeletonGraphic _scout;
    [Bind] private Text _txtScout;
    [Bind] private UISpeech _speech;
    [Bind] private Transform _notebook;

    /// <summary>Where the notebook stands with today's page, and where one leafs through it.</summary>
    [Bind] private float _missionOn;
    [Bind] private float _diaryOn;

    [Bind] private CanvasGroup _mission;
    [Bind] private Text _txtDay;
    [Bind] private Text _txtBody;
    [Bind] private ProgressBar _count;
    [Bind] private RewardListItem _reward;
    [Bind] private GameObject _goShortCut;
    [Bind] private GameObject _goRewardGet;
    [Bind] private GameObject _goComplete;
    [Bind] private GameObject _goNewEntry;

    /// <summary>While today's quest is done: until that of the next day.</summary>
    [Bind] private Countdown _nextQuest;

    [Bind] private CanvasGroup _diary;
    [Bind] private Text _txtDiaryDesc;
    [Bind] private AdventDiaryRecord[] _records = [];
    [Bind] private CanvasGroup _dimmer;
    [Bind] private GameObject _goDiaryClose;

    /// <summary>
    /// Null when no page is being turned; ShowPage clears it at the end.
    /// </summary>
    private Sequence? _turning;
    /// <summary>
    /// Changes when a turn starts, not when it ends.
    /// </summary>
    private bool _isDiary;

    /// <summary>The player has gone where the quest sent them.</summary>
    private bool _isOnErrand;

    private AdventContent.Prepare? Quest => _content.PrepareData;

    public override void Open()
    {
        base.Open();
        Title = LocalText.GetString("Advent_Scouting_Title");
        SoundManager.Play_BGM("BGM_Advent_Lobby");
        StartRoutineTime();
        if (Quest is { } quest)
        {
            GameUtils.SetNpcSpine(_scout, quest.CurData.SpineId);
            AdventDataManager.SetSpinePosition(_scout, quest.CurData.SpinePositionId);
            _txtScout.Value = LocalText.GetString(quest.CurData.StrStoryName);
        }

        // Puts the pages in a definite state, even if the last turn was cut off by hiding the
        // view.
        ShowPage(false);
        UpdateView();
        AdventContent.StartStory(StoryType.Prologue, DataManager.Advent.CurrentAdventData?.PrologueStoryId ?? 0, 0, StartQuestStory);
        // The errand may have moved the quest on, so it is fetched again. The flag is cleared
        // afterwards, so a later opening without an errand does not ask.
        if (_isOnErrand) _ = _content.RefreshQuest();
        _isOnErrand = false;
    }

    public override void UpdateView()
    {
        if (Quest is not { } quest) return;
        _txtDay.Value = LocalText.GetStringFormat("Advent_Investigation_Quest_Day", quest.CurData.DayOrder);
        _txtBody.Value = LocalText.GetString(quest.CurData.StrQuestTitle);
        // The maximum keeps a goal of 0 from dividing by zero. A score of 3 with a goal of 4 fills
        // 0.75.
        _count.Value = (float)quest.QuestScore / Math.Max(quest.QuestGoal, 1);
        _count.Text = string.Create(CultureInfo.InvariantCulture, $"{quest.QuestScore}/{quest.QuestGoal}");
        RewardCells.Show(_reward, quest.CurRewardData);
        // The state picks between three objects: the way to the task, the button for the reward,
        // and the mark that it is done.
        _goShortCut.SetActive(quest.QuestState == QuestState.None);
        _goRewardGet.SetActive(quest.QuestState == QuestState.Reward);
        _goComplete.SetActive(quest.QuestState == QuestState.Confirm);
        _goNewEntry.SetActive(_content.IsPrepareDiaryUpdate);
        // Each update restarts the countdown with the current time; 0 is passed when no next quest
        // is set.
        _nextQuest.Begin(quest.NextQuestAt > 0 ? Countdown.Soon(quest.NextQuestAt) : 0, () => _ = ShowNextQuest());
        _txtDiaryDesc.Value = LocalText.GetScriptString(DataManager.Advent.CurrentAdventData?.ScriptScoutingDesc);
        Slots.Fill(_records, quest.DiaryRecords, static (row, record) => row.UpdateView(record));
    }

    /// <summary>From the notes to today's task.</summary>
    public override bool GoBack()
    {
        // False lets AdventPage.OnBack go on to leave this part; true means that the key was used
        // up by closing the notes.
        if (!_isDiary) return false;

        // The same key leads out of the parade now.
        TouchDispatcher.IgnoreRepeat();
        OnClick_ScoutingDiary();
        return true;
    }

    protected override void OnHidden() => _turning?.Kill();

    private void StartQuestStory()
    {
        if (Quest is not { } quest) return;
        // Confirm means the day is finished, so the closing story and speech are used; None and
        // Reward both get the opening ones.
        bool isOver = quest.QuestState == QuestState.Confirm;
        AdventContent.StartStory(isOver ? StoryType.QuestEnd : StoryType.QuestStart, isOver ? quest.CurData.EndStoryId : quest.CurData.StartStoryId, quest.CurData.DayOrder, null);
        // Ends a speech still running before the next one begins.
        _speech.SkipSpeech();
        _speech.SetPlaySpeech(LocalText.GetScriptString(isOver ? quest.CurData.ScriptLobbyEnd : quest.CurData.ScriptLobbyStart));
    }

    private async Task ShowNextQuest()
    {
        await _content.RefreshQuest();
        // The view may have been closed during the refresh. A quest still at Confirm is the
        // finished one, whose ending is not to be told again.
        if (this != null && GameObject.ActiveInHierarchy && Quest is { QuestState: not QuestState.Confirm }) StartQuestStory();
    }

    [Bind]
    private void OnClick_ShortCut()
    {
        // Remembered until the next Open, which then refreshes the quest.
        _isOnErrand = true;
        AdventContent.OnShortCut(Quest?.CurData.QuestShortCut);
    }

    [Bind]
    private void OnClick_RewardGet()
    {
        // The day is taken before the request, because Quest reads the content anew and may give
        // another day when the answer arrives.
        if (Quest is not { QuestState: QuestState.Reward, CurData: var day }) return;

        // Whoever makes up for a missed day sees the next quest by now, but first hears how this one ends.
        _content.OnReqPrepareRewarded(day.Id, () => AdventContent.StartStory(StoryType.QuestEnd, day.EndStoryId, day.DayOrder, StartQuestStory));
    }

    /// <summary>Leafs from today's task to the notes, or back.</summary>
    [Bind]
    private void OnClick_ScoutingDiary()
    {
        // A click during a turn is ignored, otherwise two sequences would move the same objects.
        if (_turning is { IsAlive: true }) return;
        _isDiary = !_isDiary;
        var (incoming, outgoing) = _isDiary ? (_diary, _mission) : (_mission, _diary);
        // Made transparent before it is switched on, so it does not flash up ahead of its fade.
        incoming.Alpha = 0;
        incoming.GameObject.SetActive(true);
        // Needed in both directions: the dimmer must be active to fade out too, and ShowPage
        // switches it off at the end.
        _dimmer.GameObject.SetActive(true);
        _turning = new Sequence();
        // The old page, the dimmer and the notebook move together from 0 to 0.2 seconds; the new
        // page fades in from 0.2 to 0.4.
        _turning.Append(outgoing.FadeTo(0, Seconds).SetEase(Ease.OutQuad));
        _turning.Join(_dimmer.FadeTo(_isDiary ? 1 : 0, Seconds).SetEase(Ease.OutQuad));
        _turning.Join(_notebook.MoveYTo(_isDiary ? _diaryOn : _missionOn, Seconds).SetEase(Ease.OutQuad));
        _turning.Append(incoming.FadeTo(1, Seconds).SetEase(Ease.OutQuad));
        _turning.OnComplete(() => ShowPage(_isDiary));
        if (!_isDiary) return;
        foreach (var record in _records)
            if (record.GameObject.ActiveSelf) record.StartFx();
        // The notes are being read now, so the mark goes at once instead of waiting for the next
        // UpdateView.
        _goNewEntry.SetActive(false);
    }

    private void ShowPage(bool isDiary)
    {
        // Writes every value that a turn animates, so the result is the same whether or not a turn
        // came before.
        _turning = null;
        _isDiary = isDiary;
        (_mission.Alpha, _diary.Alpha, _dimmer.Alpha) = (isDiary ? 0 : 1, isDiary ? 1 : 0, isDiary ? 1 : 0);
        _mission.GameObject.SetActive(!isDiary);
        _diary.GameObject.SetActive(isDiary);
        _dimmer.GameObject.SetActive(isDiary);
        _goDiaryClose.SetActive(isDiary);
        _notebook.AnchoredPosition = _notebook.AnchoredPosition with { Y = isDiary ? _diaryOn : _missionOn };
    }
}
