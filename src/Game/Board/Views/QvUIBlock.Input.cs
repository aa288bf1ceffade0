using System.Numerics;
using QvCore.Puzzle.Ingame.IngameScene;
using QvEngine;
using QvEngine.Input;
using QvEngine.Layouts;

namespace Game.Board.Views;

/// <summary>Touches on the block, which it passes on to the rules.</summary>
public sealed partial class QvUIBlock
{
    /// <summary>The part of a cell that a finger travels before its direction counts: nobody should have to reach the neighbour.</summary>
    private const float SwipeShare = 0.28f;
    private const float PressedScale = 1.12f;
    private const float PressSeconds = 0.06f;
    private const float ReleaseSeconds = 0.14f;

    private static QvUIBlock? _dragged;
    private static QvUIBlock? _lastAsked;

    /// <summary>The finger has gone too far for the widgets' tap.</summary>
    private static bool _hasSlipped;

    [Bind] private TouchArea _dragImage;
    [Bind] private TouchTrigger _trigger;

    private QvPlayerInputController? _playerInputController;

    /// <summary>A drag that began on some block goes on.</summary>
    public static bool IsDraggingOtherBlock => _dragged != null;

    /// <summary>Carries the touch trigger, from which a tutorial takes the entries that it forbids.</summary>
    public TouchArea DragImage => _dragImage;

    /// <summary>The finger swaps nothing more until it is put down again. For whoever closes the input.</summary>
    public static void EndDrag()
    {
        _dragged = null;
        _lastAsked = null;
    }

    /// <summary>Its place in the pool of blocks goes to another block, which the finger does not mean.</summary>
    private void LoseTouch()
    {
        if (this == _dragged || this == _lastAsked) EndDrag();
    }

    public void SetColliderEnable(bool enable) => _dragImage.CatchesTouches = enable;

    public void OnClickEnter() => _playerInputController?.SelectBlock(ID);

    public void OnDragStartBlock()
    {
        if (_playerInputController is null) return;
        _playerInputController.SetSwapSrcID(ID);
        _dragged = this;
        _lastAsked = null;
    }

    public void OnDragOverBlock() => _playerInputController?.Swap(ID);

    public void OnPointerOver()
    {
        // The swipe has asked for this block already when the finger arrives on it.
        if (!IsDraggingOtherBlock || _lastAsked == this) return;
        _lastAsked = this;
        OnDragOverBlock();
    }

    private void ListenToTouches()
    {
        _trigger.Add(TriggerKind.Down, OnDown);
        _trigger.Add(TriggerKind.Up, OnUp);
        _trigger.Add(TriggerKind.Click, _ => OnClickEnter());
        _trigger.Add(TriggerKind.Enter, OnEnter);
        _trigger.Add(TriggerKind.DragBegin, _ => OnDragStartBlock());
        _trigger.Add(TriggerKind.Drag, OnDrag);
        _trigger.Add(TriggerKind.DragEnd, static _ => EndDrag());
    }

    private void OnDown(Touch touch)
    {
        _hasSlipped = false;
        if (_playerInputController is not null) PlayScaleTween(PressSeconds, PressedScale);
    }

    private void OnUp(Touch touch)
    {
        // What has not become a swipe is a tap, unless the touch was taken away.
        bool isTap = _hasSlipped && !touch.IsDown && _lastAsked == null && !HasDirection(WayOf(touch));
        EndDrag();
        PlayScaleTween(ReleaseSeconds, 1);
        if (!isTap) return;
        foreach (var click in _trigger.Of(TriggerKind.Click)) click(touch);
    }

    private void OnEnter(Touch touch)
    {
        // The end of a drag is lost when its block bursts under the finger; a new touch must not go on with it.
        // The way of the finger decides on the first neighbour: a hurried one is soon over others.
        if (touch.Position == touch.Start) EndDrag();
        else if (_lastAsked != null) OnPointerOver();
    }

    private void OnDrag(Touch touch)
    {
        _hasSlipped = true;
        if (!IsDraggingOtherBlock || _lastAsked != null) return;
        var way = WayOf(touch);
        if (!HasDirection(way)) return;

        var step = MathF.Abs(way.X) > MathF.Abs(way.Y) ? new Vector2(MathF.Sign(way.X), 0) : new Vector2(0, MathF.Sign(way.Y));
        var hit = HitTest.Top(_transferRoot.ToWorld(step * _dragImage.Transform.Size));
        var neighbour = hit == null ? null : hit.GetInParents<QvUIBlock>();
        if (neighbour == null || neighbour == this) return;
        PlayScaleTween(ReleaseSeconds, 1);
        neighbour.OnPointerOver();
    }

    /// <summary>How far the finger is from where it began, in cells.</summary>
    private Vector2 WayOf(Touch touch) => (Transform.ToLocal(touch.Position) - Transform.ToLocal(touch.Start)) / _dragImage.Transform.Size;

    private static bool HasDirection(Vector2 way) => MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Y)) >= SwipeShare;
}
