using System.Numerics;
using QvEngine;
using QvEngine.Input;

namespace Game.Ui.Widgets;

/// <summary>Answers a finger that stays on the object, for example with an explanation that lasts as long as the finger does. Such a touch taps nothing.</summary>
public sealed class LongPress : Component, ITouchHold, ITouchPress, ITouchHover
{
    private bool _isHeld;

    /// <summary>The finger has stayed long enough, at this place in the object's own space; or, with false, it has gone.</summary>
    public event Action<bool, Vector2>? Changed;

    public float HoldSeconds { get; set; } = 0.5f;

    protected override void OnHidden() => End();

    void ITouchHold.OnTouchHold(Touch touch)
    {
        _isHeld = true;
        Changed?.Invoke(true, Transform.ToLocal(touch.Position));
    }

    void ITouchPress.OnTouchDown(Touch touch) { }

    void ITouchPress.OnTouchUp(Touch touch) => End();

    void ITouchHover.OnTouchEnter(Touch touch) { }

    void ITouchHover.OnTouchExit(Touch touch) => End();

    private void End()
    {
        if (!_isHeld) return;
        _isHeld = false;
        Changed?.Invoke(false, default);
    }
}
