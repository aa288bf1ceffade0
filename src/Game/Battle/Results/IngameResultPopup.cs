using System.Collections;
using Game.Services.Sounds;
using Game.Shell;
using Game.Stories;
using Game.Ui.Popups;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Results;

/// <summary>
/// How a battle over a stage has ended: a feast or a nap, and what the player can do next. The battle's mode fills it; each way out tells the
/// lobby where the player wants to go.
/// </summary>
public sealed partial class IngameResultPopup : Popup
{
    private const string Sounds = "Sounds/Ingame/";
    private const double FirstLookSeconds = 1;

    /// <summary>Lies over everything while a win is counted up, and for the first look. A tap on it ends the counting.</summary>
    [Bind] private Button _btnLockplne;
    [Bind] private GameObject _transWin;
    [Bind] private GameObject _transLose;
    [Bind] private Button _bgBtn;
    [Bind] private ClipPlayer[] _animations;
    [Bind] private IngameResultPopupSpineSet _spineWin;
    [Bind] private IngameResultPopupSpineSet _spineFail;
    [Bind] private IngameResultTitleUI _title;

    private double _closedUntil;

    private static GameService Game => GameService.Instance;

    /// <summary>Before it is filled. The same popup may have shown a lost try of the same battle, whose ways out are no longer the player's.</summary>
    public void OnInitialize()
    {
        NeedDimmed = false;
        StopAllRoutines();
        _closedUntil = Time.UnscaledNow + FirstLookSeconds;
        _isHurried = HasMoreToShow = false;
        _addEventToLobby = null;
        _bgBtn.SetClick(null);
        _giveupBtn.SetClick(null);
        SetActiveLockplan(true);
        UpdateRepeatBattleButtons();
    }

    /// <summary>Whether something of it still moves to its place.</summary>
    public bool IsComingIn => Array.Exists(_animations, static animation => animation.IsPlaying());

    public void SetActiveLockplan(bool isValue)
    {
        _btnLockplne.GameObject.SetActive(isValue);
        if (!isValue) _addEventToLobby?.Invoke();
    }

    /// <summary>The key hurries what still moves, one thing after the other, and then leads back to the lobby.</summary>
    public override bool OnClick_Escape()
    {
        if (Game.TutorialManager.IsPlaying(TutorialType.InGame)) return false;
        if (Array.Find(_animations, static animation => animation.IsPlaying()) is { } animation) End(animation);
        else if (_btnLockplne.GameObject.ActiveSelf) Hurry();
        else (_transLose.ActiveSelf ? _giveupBtn : _bgBtn).Click();
        return false;
    }

    protected override void OnCreated()
    {
        _transWin.SetActive(false);
        _transLose.SetActive(false);
        _trTowerUI.SetActive(false);
        foreach (var star in Stars) star.Enabled = false;
    }

    protected override void OnStarted()
    {
        _btnLockplne.Clicked += Hurry;
        _buttonNextStage.Clicked += OnClick_NextStage;
        _btnSameStage.Clicked += OnClick_PlaySameStage;
        _btnRepeatBattle.Clicked += Game.RepeatBattleService.OpenSettingPopupOnIngameResultPopup;
    }

    /// <summary>It covers the whole screen, so it is there at once.</summary>
    protected override void Arrive() { }

    /// <summary>The page comes by itself, in the middle of the player's next move: it is seen before it can be touched.</summary>
    private IEnumerator OpenToTouches()
    {
        while (Time.UnscaledNow < _closedUntil) yield return null;
        SetActiveLockplan(false);
    }

    /// <summary>A tap of the first moment was meant for the board.</summary>
    private void Hurry()
    {
        if (Time.UnscaledNow < _closedUntil) return;
        _isHurried = true;
        foreach (var animation in _animations)
            if (animation.IsPlaying()) End(animation);
    }

    /// <summary>Stars that have not landed yet do so silently.</summary>
    private void End(ClipPlayer animation)
    {
        animation.JumpToEnd();
        if (animation.GameObject != _trTowerUI) return;
        foreach (var star in Stars) star.GameObject.SetActive(true);
    }

    private static void Play(string sound) => SoundManager.Play_SoundClip(Sounds, sound);
}
