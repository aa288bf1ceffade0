using QvEngine.Input;
using QvEngine.Layouts;

namespace QvEngine.Widgets;

/// <summary>On or off: a switch, a box with a tick, or a tab. Below a <see cref="ToggleGroup"/> one at a time is on.</summary>
public sealed class Toggle : LabelledWidget, ITouchClick
{
    private const float SlideSeconds = 0.12f;

    [Bind] private Transform? _knob;

    private float _slide = 1;
    private bool _isQuiet;

    /// <summary>The player or the code turned it.</summary>
    public event Action<bool>? Changed;

    /// <summary>How far the knob of a switch stands from the middle: to the left when off, to the right when on.</summary>
    public float KnobTravel { get; set; }

    /// <summary>Setting it tells everybody who listens, unless it is so already.</summary>
    public bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Show("on", value);
            _slide = IsShown ? 0 : 1;
            PlaceKnob();
            if (!_isQuiet && Group is { } group) group.Follow(this);
            if (!_isQuiet) Changed?.Invoke(value);
        }
    }

    /// <summary>The nearest group above it. A group on the toggle itself is for those inside it.</summary>
    internal ToggleGroup? Group => GameObject.Parent is { } parent ? parent.GetInParents<ToggleGroup>() : null;

    /// <summary>The chosen one of a group is turned off only by choosing another one.</summary>
    private bool MustStayOn => IsOn && Group is { AllowsNone: false };

    /// <summary>Turns it without telling anybody.</summary>
    public void SetQuietly(bool on)
    {
        _isQuiet = true;
        IsOn = on;
        _isQuiet = false;
    }

    /// <summary>Turns it as a tap of the player would.</summary>
    public void Flip()
    {
        if (!MustStayOn) IsOn = !IsOn;
    }

    /// <inheritdoc />
    protected internal override void OnCreated() => CatchTouches();

    /// <inheritdoc />
    protected internal override void OnShown()
    {
        _slide = 1;
        PlaceKnob();
    }

    /// <inheritdoc />
    protected internal override void OnFrame()
    {
        if (_slide >= 1) return;
        _slide = MathF.Min(1, _slide + (Time.UnscaledDelta / SlideSeconds));
        PlaceKnob();
    }

    void ITouchClick.OnTouchClick(Touch touch)
    {
        if (!Interactable) return;
        if (MustStayOn) Group!.Repeat();
        else Tap(Flip);
    }

    private void PlaceKnob()
    {
        if (_knob is null || KnobTravel == 0) return;
        float way = KnobTravel * ((Ease.OutCubic(_slide) * 2) - 1);
        _knob.AnchoredPosition = _knob.AnchoredPosition with { X = IsOn ? way : -way };
    }
}
