/*
 * Shows a row of stops and the content of the one being looked at. UpdateView chooses between the
 * invitation and the road. UpdateTaps makes the stops, sets their states and goes to the first
 * unfinished one, and UpdatePart moves to a stop and slides its missions in. ShowPart draws a stop
 * without moving, which lets a taken reward be shown before OnRewardSeen leads on. The inherited
 * CurTabIndex links these steps, and is below 0 until a stop has been shown.
 */
using System.Numerics;
using Game.Services;
using Game.Services.Texts;
using Game.Ui.Rows.Events;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Storage;
using QvEngine.Widgets;
using static Game.Features.Events.PartMissions.EventPartMissionHeroGrownTap;

namespace Game.Features.Events.PartMissions;

/// <summary>
/// The road of one hero: stop after stop, each open once everything at the one before was taken, and at its end a prize. Whoever did not choose
/// the hero begins with an invitation.
/// </summary>
public sealed class EventPartMissionViewHeroGrownView : EventPartsViewBase
{
    private const float SlideWay = 10;
    private const float SlideSeconds = 0.6f;

    /// <summary>The stop that the player looks at stands out.</summary>
    private const float ShownScale = 1.12f;

    /// <summary>How far on the road one must be to begin.</summary>
    private static readonly (int Chapter, int Stage) StageCondition = (4, 10);

    [Bind] private GameObject _introPage;
    [Bind] private EventPartMissionTalkListItemTalk _invitation;
    [Bind] private GameObject _missionPage;
    [Bind] private GameObject _unlockObj;
    [Bind] private Image _imgUnlockCharacter;
    [Bind] private Text _txtUnlockSpeechBubble;
    [Bind] private GameObject _thumbnailObj;
    [Bind] private Image _imgThumbnail;
    [Bind] private Text _txtSpeechBubble;
    [Bind] private Pager _partScrollRect;
    [Bind] private EventPartMissionHeroGrownTap _tap;
    [Bind] private CanvasGroup _itemGroup;
    [Bind] private EventPartMissionHeroGrownLastItem _lastItemView;
    [Bind] private GameObject _goProgress;
    [Bind] private ProgressBar _sliderProgress;
    [Bind] private RewardListItem _rewardBox;

    private readonly List<EventPartMissionHeroGrownTap> _tapList = [];

    private string StartKey => $"EventHeroGrownStart{DataManager.User.UserId}_{GroupNum}";

    /// <summary>
    /// Either is enough: a hero chosen in the event data, or the start button pressed on this
    /// device.
    /// </summary>
    private bool IsStarted => Info.ChoiceData != null || Preferences.GetInt(StartKey) == 1;

    public override void UpdateView()
    {
        // Decides whether the road is set up and travelled, or the current stop is merely redrawn.
        bool isFirst = CurTabIndex < 0;
        base.UpdateView();
        // The invitation reads Parts[0], so an empty list has to end here.
        if (Progress.Parts.Count == 0) return;
        _introPage.SetActive(!IsStarted);
        _missionPage.SetActive(IsStarted);
        if (!IsStarted)
        {
            _invitation.UpdateView(MetaTableManager.EventPartMissionSubRepository.Get(Progress.Parts[0].Whole.SubDataId));
        }
        else if (isFirst)
        {
            UpdateTaps();
        }
        else
        {
            // The road goes on once the player has seen the reward.
            ShowPart(CurTabIndex);
        }
    }

    public override void Open()
    {
        // Goes back to the unfinished stop on opening, provided that the road was shown before.
        if (CurTabIndex >= 0) UpdateTaps();
    }

    public override void NotifyFirstJoinChoiceEvent() => _tap.DoUnlockAnim();

    protected override void OnStarted() => _partScrollRect.PageChanged += UpdatePart;

    protected override void OnRewardSeen()
    {
        // The page may have been closed while the reward was on view.
        if (!IsGone) UpdateTaps();
    }

    /// <summary>Shows where the player is on the road, and goes there.</summary>
    private void UpdateTaps()
    {
        int open = Progress.UnfinishedTabIndex;
        // The stops are made once and reused. The first is the template itself and the others are
        // its copies, and the pager is arranged again only when some were added.
        if (_tapList.Count < Progress.Parts.Count)
        {
            while (_tapList.Count < Progress.Parts.Count) _tapList.Add(_tapList.Count == 0 ? _tap : _tap.Copy(_partScrollRect.Content.GameObject));
            _partScrollRect.Arrange(open);
        }

        for (int i = 0; i < _tapList.Count; i++)
        {
            // The click needs its own copy. All the handlers would otherwise share i, which is
            // past the end after the loop.
            int index = i;
            // With open at 2, stops 0 and 1 are closed, 2 is open and the later ones are locked. A
            // locked stop can be tapped too, and shows what it asks for.
            _tapList[i].Show(Progress.Parts[i], i == open ? TapState.Open : i < open ? TapState.Closed : TapState.Locked, () => UpdatePart(index));
        }
        _sliderProgress.Text = $"{open}/{Progress.PartGroupCount}";
        _sliderProgress.Value = Progress.PartGroupCount > 0 ? (float)open / Progress.PartGroupCount : 0;
        RewardCells.Show(_rewardBox, Progress.AllClear?.Reward?.RewardData);
        // Comes last, because ShowPart scales the stops made above.
        UpdatePart(open);
    }

    /// <summary>Goes to a stop, by a tap on it or by a pull at the road, unless the player is looking at it.</summary>
    private void UpdatePart(int index)
    {
        // Taps, pulls and UpdateTaps all lead here. A page change to the stop already shown ends
        // at this test, without a second slide.
        if (index == CurTabIndex) return;
        ShowPart(index);
        if (_partScrollRect.Current != index) _partScrollRect.GoTo(index);
        Tween.KillAll(_itemGroup, true);
        Tween.KillAll(_itemGroup.Transform, true);
        // Read after the earlier moves are ended, because it is also the target of the new one. A
        // place taken halfway would become the new resting place, and the group would drift with
        // each change.
        var place = _itemGroup.Transform.AnchoredPosition;
        _itemGroup.Transform.AnchoredPosition = place + new Vector2(0, SlideWay);
        _itemGroup.Transform.MoveTo(place, SlideSeconds);
        _itemGroup.Alpha = 0;
        _itemGroup.FadeTo(1, SlideSeconds);
    }

    private void ShowPart(int index)
    {
        // Must come first, since CurPart below is the part chosen by it.
        ShowMissions(index);
        for (int i = 0; i < _tapList.Count; i++) _tapList[i].Transform.Scale = new Vector2(i == index ? ShownScale : 1);
        // A stop beyond the unfinished one is locked. One that is reached and has no missions is
        // the end of the road, and shows the prize instead of the list.
        bool isLocked = index > Progress.UnfinishedTabIndex, isEnd = !isLocked && CurPart.Missions.Count == 0;
        var guide = MetaTableManager.EventPartMissionSubRepository.Get(CurPart.Whole.SubDataId);
        _lastItemView.GameObject.SetActive(isEnd);
        if (isEnd) _lastItemView.Show(CurPart);
        _goProgress.SetActive(!isEnd);
        _itemGroup.GameObject.SetActive(!isLocked && !isEnd);
        _unlockObj.SetActive(isLocked);
        _thumbnailObj.SetActive(!isLocked && guide is { ScriptDialogue.Length: > 0 });
        // Without a guide the pictures and words keep their former content.
        if (guide == null) return;
        _imgUnlockCharacter.Sprite = _imgThumbnail.Sprite = AtlasService.GetEvent(guide.ResourceName);
        _txtUnlockSpeechBubble.Value = LocalText.GetString(guide.StrUnlockMission);
        _txtSpeechBubble.Value = LocalText.GetScriptString(guide.ScriptDialogue);
    }

    [Bind]
    private void OnClick_Start()
    {
        // Nothing cleared yet is looked up as stage 0. If no stage is found, the condition counts
        // as not met.
        var cleared = MetaTableManager.CampaignRepository.Get(DataManager.Campaign.ClearedStage?.StageId ?? 0);
        if (cleared == null || !Util.IsOverCampaign((cleared.Chapter, cleared.Stage), StageCondition))
        {
            ToastManager.ShowSystemMsgStringId("Event_HeroGrown_Unlock_Condition");
            return;
        }
        Preferences.SetInt(StartKey, 1);
        UpdateView();
        // Comes after UpdateView, because Show switches the glow off, and a first Show does not
        // start it by itself.
        _tap.DoUnlockAnim();
    }

    /// <summary>
    /// Takes the reward for the whole road, the same one that UpdateTaps puts in the box.
    /// </summary>
    [Bind] private void OnClick_Accept() => OnClick_Reward(Progress.AllClear?.Reward);
}
