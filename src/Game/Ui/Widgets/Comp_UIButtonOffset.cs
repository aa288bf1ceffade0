using System.Numerics;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Input;

namespace Game.Ui.Widgets;

/// <summary>Moves an object a little while a finger is on this one, as a key gives way.</summary>
public sealed class Comp_UIButtonOffset : Component, ITouchPress
{
    private Vector2? _startPos;

    /// <summary>What moves, if it is not the object itself.</summary>
    public Transform? TweenTarget { get; set; }

    public Vector2 Pressed { get; set; } = new(2, -2);

    public float Duration { get; set; } = 0.2f;

    private Transform Target => TweenTarget ?? Transform;

    protected override void OnHidden() => Move(default);

    void ITouchPress.OnTouchDown(Touch touch)
    {
        _startPos ??= Target.AnchoredPosition;
        Move(Pressed);
    }

    void ITouchPress.OnTouchUp(Touch touch) => Move(default);

    private void Move(Vector2 offset)
    {
        if (_startPos is { } start) Target.MoveTo(start + offset, Duration).SetRealTime();
    }
}
