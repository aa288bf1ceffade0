/*
 * Shows one expedition place through its states and counts down its waits. Show fills in the
 * errand, then ShowState arranges the parts for the state, UpdateTime writes the time left, and
 * ShowAni puts the row in its open form. Afterwards the page keeps calling UpdateTime, which sets
 * IsComplete in the data when the wait is over and runs ShowState again. State and IsComplete
 * together decide what is visible.
 */
using System.Globalization;
using System.Numerics;
using Game.Services;
using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using QvApiModels.Expedition.Enums;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Expeditions;

/// <summary>A place for an expedition: ready to set off, under way, back with its finds, or waiting for another errand.</summary>
public sealed partial class ExpeditionListItem : ListItem<ExpeditionListItem.ExpeditionListItemData>
{
    private const float OpenWidth = 700;

    /// <summary>A balloon that waits is tied to its berth, one that is under way floats beside it, and what it may find makes room for the keys.</summary>
    private static readonly Vector2 Berth = new(88, 24), Air = new(268, 20), FindsBelow = new(-92, 8), FindsAbove = new(-12, 110);

    /// <summary>Who asked for help stands on the letter, in the sky while the party is away, and above its finds.</summary>
    private static readonly Vector2 OnLetter = new(220, -20), InSky = new(84, -18), AboveFinds = new(178, -16);

    [Bind] private Transform _rtAni;
    [Bind] private CanvasGroup _canvasGroupBtns;
    [Bind] private GameObject _goView;
    [Bind] private Image _imgGrade;
    [Bind] private Image _imgBalloon;
    [Bind] private Transform _asker;
    [Bind] private HelperPortraitListItem _helperPortrait;
    [Bind] private GameObject _goEareIcon;
    [Bind] private Image _imgEareIcon;
    [Bind] private Text _txtTitle;
    [Bind] private GameObject _before;
    [Bind] private Text _txtHeroCount;
    [Bind] private Text _txtHelperCount;
    [Bind] private Text _txtDuration;
    [Bind] private GameObject _exploring;
    [Bind] private Text _txtExploringTime;
    [Bind] private GameObject _complete;
    [Bind] private GameObject _rewardPart;
    [Bind] private ExpeditionRewardListItem[] _rewards = [];
    [Bind] private GameObject _request;
    [Bind] private GameObject _requestTime;
    [Bind] private GameObject _requestConfirm;
    [Bind] private Text _txtRequestTime;

    /// <summary>
    /// The running opening, kept so that ShowAni can stop it before it sets the size again.
    /// </summary>
    private Tween? _opening;

    protected override void Show(ExpeditionListItemData data)
    {
        _request.SetActive(data.State == ExpeditionState.Reset);
        _goView.SetActive(data.State != ExpeditionState.Reset);
        // A place waiting for a new errand has its view hidden, so its old contents are not
        // refreshed.
        if (data.State != ExpeditionState.Reset) ShowExpedition(data);
        ShowState(data);
        // Writes the first time at once instead of leaving old text until the next tick. A wait
        // that is already over becomes complete here, and with null nobody is told of it.
        UpdateTime(null);
        // Also ends an opening left over from earlier data, so the row stands open at full width.
        ShowAni(false, 0);
    }

    public override void Clear()
    {
        base.Clear();
        // The reward cells are rows of their own and are cleared along with this one.
        foreach (var reward in _rewards) reward.Clear();
    }

    /// <summary>Goes on counting. The page calls it once a second.</summary>
    /// <param name="done">Hears of the end, once.</param>
    public void UpdateTime(Action<ExpeditionListItemData>? done)
    {
        // Only a new errand or a running expedition has a wait to count. IsComplete also stops it
        // here, which is why the end is told no more than once.
        if (Data is not ExpeditionListItemData { IsComplete: false, State: ExpeditionState.Reset or ExpeditionState.Expedition } data) return;
        var left = Util.GetTimeS(data.Time);
        if (data.State == ExpeditionState.Reset) _txtRequestTime.Value = UIUtils.GetRemainingDateString(left);
        else _txtExploringTime.Value = UIUtils.GetRemainingDateString2(left);
        // Goes on only at zero or below; with one second left just the text changes.
        if (left > TimeSpan.Zero) return;
        // Set before ShowState, which reads it, and before the callback, so that a call to
        // UpdateTime from there returns at once.
        data.IsComplete = true;
        ShowState(data);
        done?.Invoke(data);
    }

    /// <summary>Opens the row from nothing, or shows it open at once.</summary>
    public void ShowAni(bool isMotion, float duration)
    {
        // Stopped first, so that an old opening cannot go on changing the width or alpha set
        // below.
        _opening?.Kill();
        // The buttons stay invisible during the motion and appear when it completes, or at once
        // without motion.
        _canvasGroupBtns.Alpha = isMotion ? 0 : 1;
        _rtAni.Size = new Vector2(isMotion ? 0 : OpenWidth, _rtAni.Height);
        if (isMotion) _opening = _rtAni.SizeTo(new Vector2(OpenWidth, _rtAni.Height), duration).SetEase(Ease.OutQuad).OnComplete(() => _canvasGroupBtns.Alpha = 1);
    }

    private void ShowExpedition(ExpeditionListItemData data)
    {
        // A portrait without HelperData counts as no helper, and the icon of the expedition's area
        // stands in its place.
        bool hasHelper = data.PortraitListItemData?.HelperData != null;
        _helperPortrait.SetActive(hasHelper);
        _goEareIcon.SetActive(!hasHelper);
        if (hasHelper) _helperPortrait.UpdateView(data.PortraitListItemData!);
        else _imgEareIcon.Sprite = AtlasService.GetExpedition(MetaTableManager.ExpeditionAreaRepository.Get(data.MetaData?.ExpeditionArea ?? 0)?.IconResource);
        // The helper or area is already drawn by now. Without table data the grade, texts and
        // rewards below are not touched.
        if (data.MetaData is not { } expedition) return;
        // The grade's name completes the keys of both sprites, so renaming a grade or a sprite
        // breaks the lookup.
        string grade = expedition.ExpeditionGrade.LowerName();
        _imgGrade.Sprite = AtlasService.GetExpedition("expedition_grade_" + grade);
        _imgBalloon.Sprite = AtlasService.GetExpedition("expedition_balloon_" + grade);
        _txtTitle.Value = LocalText.GetScriptString(expedition.ScriptTitle);
        _txtHeroCount.Value = expedition.RequiredHeroAmount.ToString(CultureInfo.InvariantCulture);
        _txtHelperCount.Value = expedition.RequiredHelperAmount.ToString(CultureInfo.InvariantCulture);
        _txtDuration.Value = UIUtils.GetTimeString(expedition.ExpeditionMinute);
        Slots.Fill(_rewards, data.ListItemDatas, static (row, reward) => row.UpdateView(reward));
    }

    /// <summary>
    /// Sets each part both on and off, since it runs for new data as well as when a wait ends in an
    /// open row.
    /// </summary>
    private void ShowState(ExpeditionListItemData data)
    {
        var (state, isDone) = (data.State, data.IsComplete);
        // An expedition whose time is up no longer counts as away, though its State is still
        // Expedition until the data changes.
        bool isAway = !isDone && state == ExpeditionState.Expedition;
        _imgGrade.GameObject.SetActive(state != ExpeditionState.Reset);
        _imgBalloon.Transform.AnchoredPosition = isAway ? Air : Berth;
        _asker.GameObject.SetActive(state != ExpeditionState.Reset);
        // Being away is tested first, then being done; what remains is an errand not yet begun. An
        // expedition at its end thus moves from InSky to AboveFinds.
        _asker.AnchoredPosition = isAway ? InSky : isDone ? AboveFinds : OnLetter;
        _rewardPart.Transform.AnchoredPosition = isAway ? FindsAbove : FindsBelow;
        _requestTime.SetActive(!isDone);
        _requestConfirm.SetActive(isDone);
        _complete.SetActive(isDone && state != ExpeditionState.Reset);
        // Compares by the order of the enum: Ready and whatever is below it count as not yet set
        // off. A new state must be placed with this in mind.
        _before.SetActive(!isDone && state <= ExpeditionState.Ready);
        _exploring.SetActive(isAway);
        // The possible finds show before and during the journey, and give way to the completed
        // part once it is done.
        _rewardPart.SetActive(!isDone && state != ExpeditionState.Reset);
        _txtTitle.GameObject.SetActive(!isDone && state <= ExpeditionState.Ready);
    }
}
