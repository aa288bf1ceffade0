using QvEngine;
using QvEngine.Input;

namespace Game.Ui.Widgets;

/// <summary>Does something again and again while a finger stays on the object, whatever the speed of the game.</summary>
public sealed class Comp_PressGapEvent : Component, ITouchPress
{
    private double _lastTime;
    private bool _isPressed;

    public event Action? PressAction;

    public event Action? ReleaseAction;

    /// <summary>Off: the finger that is down does nothing more, and its release calls nobody. The next one counts again.</summary>
    public bool Available { get; set; } = true;

    /// <summary>Seconds from one time to the next.</summary>
    public float Gap { get; set; } = 0.5f;

    /// <summary>Whether the first time, too, comes only after the gap.</summary>
    public bool StartDelay { get; set; } = true;

    protected override void OnFrame()
    {
        if (!Available || !_isPressed || Time.UnscaledNow - _lastTime < Gap) return;
        _lastTime = Time.UnscaledNow;
        PressAction?.Invoke();
    }

    protected override void OnHidden() => _isPressed = false;

    void ITouchPress.OnTouchDown(Touch touch) => (_isPressed, _lastTime) = (true, StartDelay ? Time.UnscaledNow : double.NegativeInfinity);

    void ITouchPress.OnTouchUp(Touch touch)
    {
        _isPressed = false;
        if (Available) ReleaseAction?.Invoke();
        Available = true;
    }
}
