using System.Collections;
using System.Globalization;
using Game.Battle.Hud;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;
using DirectionType = Game.Features.FindWay.FindWayContent.DirectionType;

namespace Game.Features.FindWay;

/// <summary>The board of the game: two keys, the queue between them, and those who know already where they belong. It knows no rules.</summary>
public sealed partial class FindWayPage : Page
{
    /// <summary>The game's name, a picture of the content host.</summary>
    public const string Title = "event_title_mini_findway";

    private const string ReadyGo = "event_minigame_ready_go";
    private const string FeverOn = "event_minigame_fever_on";
    private const float FeverImageSize = 1.3f;

    [Bind] private Button _btnLeft;
    [Bind] private Button _btnRight;
    [Bind] private Text _txtCurrentScore;
    [Bind] private Text _txtHighestScore;
    [Bind] private ProgressBar _sliderTimer;
    [Bind] private ProgressBar _sliderFever;
    [Bind] private Image _imgFever;
    [Bind] private GameObject _goOops;
    [Bind] private FindWayCombo _combo;
    [Bind] private UILimitCounter _limitCounter;
    [Bind] private ClipPlayer _gameStartAnim;
    [Bind] private Image _imgAnimLogo;
    [Bind] private ClipPlayer _gameEndAnim;
    [Bind] private ClipPlayer _feverTimeAnim;
    [Bind] private GameObject _feverPhaseAnim;
    [Bind] private GameObject _tfEffect;
    [Bind] private GameObject _fxNormalHit;
    [Bind] private GameObject _fxFeverHit;

    private Action<DirectionType>? _buttonClickEvent;
    private Action? _startEvent;
    private Action? _pauseEvent;
    private float _maxTime;
    private int _shownSeconds;
    private Routine? _oopsRoutine;

    public override PageId GetId() => PageId.FindWay;

    /// <summary>Sets the board up and counts the player in.</summary>
    /// <param name="info">Who plays along.</param>
    /// <param name="highScore">The score to beat.</param>
    /// <param name="maxTime">Seconds to play.</param>
    /// <param name="click">The player has decided.</param>
    /// <param name="start">It begins.</param>
    /// <param name="pause">The player wants a break.</param>
    public void Initialize(FindWayInfo info, long highScore, int maxTime, Action<DirectionType> click, Action start, Action pause)
    {
        Clear();
        (_buttonClickEvent, _startEvent, _pauseEvent, _maxTime, _shownSeconds) = (click, start, pause, maxTime, -1);
        SetHighestScore(highScore);
        SetCurrentScore(0);
        SetFeverTimeCount(0);
        SetTimer(maxTime);
        InitCenterMinimi(info);
        AddSideMinimi(info);
        DataManager.Event.LoadImgBg(_imgAnimLogo, Title);
        StartRoutine(CoStart());
    }

    public void SetCurrentScore(int score) => _txtCurrentScore.Value = score.ToString("N0", CultureInfo.InvariantCulture);

    public void SetHighestScore(long score) => _txtHighestScore.Value = LocalText.GetStringFormat("Find_Way_Best", score.ToString("N0", CultureInfo.InvariantCulture));

    public void SetTimer(float leftTime)
    {
        _sliderTimer.Value = leftTime / _maxTime;
        int seconds = (int)MathF.Ceiling(leftTime);
        if (_shownSeconds != seconds) _sliderTimer.Text = LocalText.GetStringFormat("Common_Remaining_Time_Second", _shownSeconds = seconds);
    }

    /// <summary>The last seconds are seen at the edges, too.</summary>
    public void ShowCountdown(float second)
    {
        if (!_limitCounter.GameObject.ActiveSelf) _limitCounter.GameObject.SetActive(true);
        _limitCounter.Play((10 - second) / 10);
    }

    public void ShowCombo(int combo) => _combo.UpdateCombo(combo);

    /// <param name="part">How full the star's gauge is, 0..1.</param>
    public void SetFeverTimeCount(float part)
    {
        _sliderFever.Value = part;
        if (part > 0) _ = _imgFever.Transform.ScaleTo(FeverImageSize, 0.2f).OnComplete(() => _imgFever.Transform.Scale = System.Numerics.Vector2.One);
    }

    public void ShowCorrectEffect(bool isFeverTime) => ObjectPool.Take((isFeverTime ? _fxFeverHit : _fxNormalHit).Name, _tfEffect);

    /// <summary>The keys are grey for so long.</summary>
    public void ShowInCorrectEffect(float failLockTime)
    {
        StopRoutine(_oopsRoutine);
        _oopsRoutine = StartRoutine(CoShowButtonDisableImage(failLockTime));
        _centerMinimiQueue[0].ShakeHead();
    }

    /// <summary>From this place in the queue on, everybody is of one kind.</summary>
    public void StartFeverTime(FindWayInfo.MinimiData minimi, int firstPlace)
    {
        for (int i = firstPlace; i < _centerMinimiQueue.Count; i++) _centerMinimiQueue[i].SetSkeleton(minimi.ResourceName, false);
        _feverPhaseAnim.SetActive(true);
        StartRoutine(CoPlay(_feverTimeAnim, FeverOn));
    }

    public void EndFeverTime()
    {
        _feverPhaseAnim.SetActive(false);
        SetFeverTimeCount(0);
    }

    /// <param name="done">When the player has seen that it is over.</param>
    public void ShowEndAnim(Action done)
    {
        _limitCounter.GameObject.SetActive(false);
        StartRoutine(CoEnd(done));
    }

    /// <summary>Empties the board.</summary>
    public void Clear()
    {
        StopAllRoutines();
        ClearMinimi();
        foreach (var effect in _tfEffect.Children.ToArray()) ObjectPool.GiveBack(effect);
        GameObject[] effects =
            [_goOops, _limitCounter.GameObject, _gameStartAnim.GameObject, _gameEndAnim.GameObject, _feverTimeAnim.GameObject, _feverPhaseAnim, _combo.GameObject];
        foreach (var gone in effects) gone.SetActive(false);
    }

    protected override void OnCreated()
    {
        ObjectPool.Prepare(_fxNormalHit);
        ObjectPool.Prepare(_fxFeverHit);

        // The finger's way down decides, and not that it leaves the key again: every moment counts.
        _btnLeft.GameObject.GetOrAdd<TouchTrigger>().Add(TriggerKind.Down, _ => OnClick_LeftButton());
        _btnRight.GameObject.GetOrAdd<TouchTrigger>().Add(TriggerKind.Down, _ => OnClick_RightButton());
    }

    /// <summary>Two thumbs play, and the second one need not wait for the first.</summary>
    protected override void OnShown() => InputState.AllowsSeveralTouches = true;

    protected override void OnHidden() => InputState.AllowsSeveralTouches = false;

    /// <summary>Nobody can press the pause when another window comes to the front.</summary>
    protected override void OnFocusChanged(bool hasFocus)
    {
        if (!hasFocus) OnClick_Pause();
    }

    protected override void OnFrame()
    {
        if (InputState.WentDown(Key.Left) && _btnLeft.TryTap()) OnClick_LeftButton();
        if (InputState.WentDown(Key.Right) && _btnRight.TryTap()) OnClick_RightButton();
    }

    /// <summary>One leaves the game only by the pause.</summary>
    protected override void GoBack() => OnClick_Pause();

    [Bind] private void OnClick_Pause() => _pauseEvent?.Invoke();

    private void OnClick_LeftButton() => _buttonClickEvent?.Invoke(DirectionType.Left);

    private void OnClick_RightButton() => _buttonClickEvent?.Invoke(DirectionType.Right);

    private IEnumerator CoStart()
    {
        SoundManager.PlayUISound(SoundManager.Efx.MiniGameReadyGo);
        yield return CoPlay(_gameStartAnim, ReadyGo);
        _startEvent?.Invoke();
        if (!ApplicationEvents.HasFocus) OnClick_Pause();
    }

    private IEnumerator CoEnd(Action done)
    {
        yield return CoPlay(_gameEndAnim, FeverOn);
        done();
    }

    private static IEnumerator CoPlay(ClipPlayer player, string clip)
    {
        player.GameObject.SetActive(true);
        if (player.Play(clip) is { } playing) yield return Wait.Seconds(playing.Length);
        player.GameObject.SetActive(false);
    }

    private IEnumerator CoShowButtonDisableImage(float failLockTime)
    {
        _goOops.SetActive(true);
        yield return Wait.Seconds(failLockTime);
        _goOops.SetActive(false);
    }
}
