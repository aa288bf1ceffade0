using System.Numerics;
using QvEngine.Input;
using QvEngine.Layouts;

namespace QvEngine.Widgets;

/// <summary>A key. It sinks under the finger and springs back; its label and whatever lies on it go along.</summary>
public sealed class Button : LabelledWidget, ITouchPress, ITouchClick, ITouchHover
{
    private const float DownSeconds = 0.06f;
    private const float UpSeconds = 0.18f;

    /// <summary>Who still taps on a key after that has seen it.</summary>
    private const double MostUnseenSeconds = 1.5;

    private const double ReadSeconds = 1;

    [Bind] private Transform? _face;

    private bool _isMoving;
    private bool _isHeld;
    private double _downAt;
    private double _upAt;
    private double _repeatAt;
    private bool _hasRepeated;
    private bool _wasLocked;
    private double _shownAt;
    private double _readAt;

    /// <summary>The player tapped the button. Listeners run in the order in which they were added; one that is added or removed meanwhile counts from the next tap on.</summary>
    [LayoutName("click")]
    public event Action? Clicked;

    /// <summary>How far the face goes while the button is held.</summary>
    public Vector2 PressedOffset { get; set; }

    /// <summary>The size of the whole button while it is held.</summary>
    public float PressedScale { get; set; } = 1;

    /// <summary>Above 0: a held button clicks again after so many seconds, and then every <see cref="RepeatEvery"/>.</summary>
    public float RepeatAfter { get; set; }

    public float RepeatEvery { get; set; } = 0.1f;

    /// <summary>Whether it is what the player came for, which the Enter key presses too.</summary>
    public bool AnswersEnter { get => field && !NeedsTouch; set; }

    /// <summary>
    /// It takes something that is not given back: only a finger presses it, never the Enter key, whatever the look of the key says. Nor does a
    /// finger that taps on and on since before the key was there, or has just tapped something else at this place, for a moment.
    /// </summary>
    public bool NeedsTouch { get; set; }

    /// <summary>
    /// What it does cannot be taken back. It is grey until there was time to read that, and a tap that comes sooner shows that nobody has
    /// read yet: the wait begins anew.
    /// </summary>
    public bool NeedsReading { get; set; }

    /// <summary>A finger is on it and began there.</summary>
    public bool IsPressed { get; private set; }

    private bool IsUnseen => TouchDispatcher.TapsSince <= _shownAt && Time.UnscaledNow < _shownAt + MostUnseenSeconds;

    /// <summary>Clicks as the player would, also when touches are off.</summary>
    public void Click() => Clicked?.Invoke();

    /// <summary>Does what a finger on its middle would do. False: touches are off, or something lies over it.</summary>
    public bool TryTap()
    {
        if (!Interactable || TouchDispatcher.ClickedAt(Transform.ToWorld(Transform.Rect.Center)) != GameObject) return false;
        Sink();
        _isHeld = false;
        Tap(Click);
        return true;
    }

    /// <summary>Makes this the only listener.</summary>
    public void SetClick(Action? action) => Clicked = action;

    /// <inheritdoc />
    protected internal override void OnCreated() => CatchTouches();

    /// <inheritdoc />
    protected internal override void OnShown()
    {
        _shownAt = Time.UnscaledNow;
        if (NeedsReading) WaitForReader(ReadSeconds);
    }

    /// <inheritdoc />
    protected internal override void OnFrame()
    {
        if (IsPressed && _isHeld && RepeatAfter > 0 && Time.UnscaledNow >= _repeatAt)
        {
            (_hasRepeated, _repeatAt) = (true, Time.UnscaledNow + RepeatEvery);
            Tap(Click);
        }

        if (NeedsReading && !LooksEnabled && Time.UnscaledNow >= _readAt) LooksEnabled = true;
        if (_isMoving) Move();
    }

    /// <inheritdoc />
    protected internal override void OnHidden()
    {
        IsPressed = _isHeld = false;
        if (!_isMoving) return;
        _isMoving = false;
        Show("pressed", false);
        Press(0);
    }

    void ITouchPress.OnTouchDown(Touch touch)
    {
        bool hasComeUp = NeedsTouch && TouchDispatcher.HasJustTappedElse(GameObject, touch.Position);

        // The next tap is measured by the one on the other thing, too.
        if (hasComeUp) touch.DropClick();
        _wasLocked = !Interactable || hasComeUp || (NeedsTouch && IsUnseen) || (NeedsReading && Time.UnscaledNow < _readAt);
        if (_wasLocked && NeedsReading) WaitForReader(TouchDispatcher.ChangeSeconds);
        if (_wasLocked) return;
        IsPressed = true;
        (_hasRepeated, _repeatAt) = (false, Time.UnscaledNow + RepeatAfter);
        Sink();
    }

    void ITouchPress.OnTouchUp(Touch touch) => IsPressed = _isHeld = false;

    void ITouchHover.OnTouchEnter(Touch touch)
    {
        if (IsPressed) Sink();
    }

    void ITouchHover.OnTouchExit(Touch touch) => _isHeld = false;

    void ITouchClick.OnTouchClick(Touch touch)
    {
        // A button that repeated has answered already, and one that was set free under the finger was not meant.
        if (Interactable && !_wasLocked && !_hasRepeated) Tap(Click);
    }

    private void WaitForReader(double seconds) => (_readAt, LooksEnabled) = (Time.UnscaledNow + seconds, false);

    private void Sink()
    {
        (_isMoving, _isHeld, _downAt, _upAt) = (true, true, Time.UnscaledNow - Time.Step, 0);
        Show("pressed", LooksEnabled);
    }

    /// <summary>However short the tap, the button goes all the way down before it comes up.</summary>
    private void Move()
    {
        double now = Time.UnscaledNow;
        if (_isHeld || now < _downAt + DownSeconds)
        {
            Press(Ease.OutQuad(MathF.Min(1, (float)(now - _downAt) / DownSeconds)));
            return;
        }

        if (_upAt == 0)
        {
            _upAt = now - Time.Step;
            Show("pressed", false);
        }

        float t = (float)(now - _upAt) / UpSeconds;
        _isMoving = t < 1;
        Press(_isMoving ? 1 - Ease.OutBack(t) : 0);
    }

    /// <summary>Place and size themselves stay: they belong to whoever set them, and a click may change them.</summary>
    private void Press(float amount)
    {
        Transform.Swell = Transform.Scale * ((PressedScale - 1) * amount);
        if (_face is not null) _face.Shift = PressedOffset * amount;
    }
}
