using System.Numerics;
using QvEngine.Input;
using QvEngine.Layouts;

namespace QvEngine.Widgets;

/// <summary>Shows a part of a larger content that the player moves by dragging, throwing or with the wheel.</summary>
[LayoutName("Scroll")]
public class ScrollView : Component, ITouchDrag, ITouchWheel, IBuilt, ILaidOut
{
    private const float WheelStep = 150;

    /// <summary>A tap on a list that moves faster than this only stops it.</summary>
    private const float StoppingSpeed = 150;

    [Bind] private Transform _content;
    [Bind] private GameObject? _bar;
    [Bind] private Transform? _thumb;

    private readonly ScrollMotion _across = new();
    private readonly ScrollMotion _down = new();
    private Vector2 _heldAt;
    private Vector2 _shownLimit = new(-1);
    private Vector2 _barLimit;

    /// <summary>Whether the wheel was the last to send the content somewhere.</summary>
    private bool _isTurning;
    private Action? _arrived;

    /// <summary>The content moved.</summary>
    public event Action? Scrolled;

    public event Action<Touch>? Dragged;

    public event Action<Touch>? DragEnded;

    /// <summary>The wheel asked for more before the beginning, which was in view already.</summary>
    public event Action? TurnedBeforeStart;

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>Whether the player can move the content. Code always can.</summary>
    public bool CanScroll { get; set; } = true;

    /// <summary>Whether the content can be pulled a little beyond its ends.</summary>
    public bool IsElastic { get; set; } = true;

    /// <summary>Whether the content rolls on after a throw.</summary>
    public bool Rolls { get; set; } = true;

    public Transform Content => _content;

    /// <summary>How far the content has moved to the left and upwards; (0, 0) shows its beginning. Setting it stops all movement.</summary>
    [NotInLayout]
    public Vector2 Offset
    {
        get => new(_across.Offset, _down.Offset);
        set
        {
            _across.Place(value.X);
            _down.Place(value.Y);
            PlaceContent();
        }
    }

    /// <summary>0 shows the left end, 1 the right one.</summary>
    [NotInLayout]
    public float HorizontalPosition
    {
        get => Limit.X > 0 ? _across.Offset / Limit.X : 0;
        set => Offset = Offset with { X = Limit.X * value };
    }

    /// <summary>1 shows the upper end, 0 the lower one.</summary>
    [NotInLayout]
    public float VerticalPosition
    {
        get => Limit.Y > 0 ? 1 - (_down.Offset / Limit.Y) : 1;
        set => Offset = Offset with { Y = Limit.Y * (1 - value) };
    }

    /// <summary>How far the content is pulled beyond its beginning (below 0) or its end.</summary>
    public Vector2 Beyond => new(_across.Beyond, _down.Beyond);

    /// <summary>A finger holds the content, or it still moves.</summary>
    public bool IsMoving => _across.IsMoving || _down.IsMoving;

    private protected bool HasBar => _bar != null;

    private Vector2 Limit => Vector2.Max(Vector2.Zero, _content.Size - Transform.Size);

    /// <summary>Lets the content glide to an offset. <paramref name="arrived"/> runs when it is there, not when the player takes hold of it before.</summary>
    public void GlideTo(Vector2 offset, float seconds = 0.3f, Action? arrived = null)
    {
        offset = Vector2.Clamp(offset, Vector2.Zero, Limit);
        _isTurning = false;
        if (Horizontal) _across.GlideTo(offset.X, seconds);
        if (Vertical) _down.GlideTo(offset.Y, seconds);
        _arrived = arrived;
    }

    /// <summary>Stops all movement where it is.</summary>
    public void Stop() => Offset = Offset;

    /// <inheritdoc />
    protected internal override void OnCreated()
    {
        if (GameObject.Graphic is { } graphic) graphic.CatchesTouches = true;
        else GameObject.Add<TouchArea>();

        PlaceContent();
    }

    /// <inheritdoc />
    protected internal override void OnShown() => LayoutPass.Watch(this);

    /// <inheritdoc />
    protected internal override void OnFrame()
    {
        if (MathF.Abs(_across.Speed) + MathF.Abs(_down.Speed) > StoppingSpeed) StopUnderFinger();
        var limit = Limit;
        bool wasGliding = _across.IsGliding || _down.IsGliding;
        bool moved = (Horizontal && _across.Step(limit.X, IsElastic, Rolls)) | (Vertical && _down.Step(limit.Y, IsElastic, Rolls));
        if (moved || limit != _shownLimit) PlaceContent();
        if (!wasGliding || _across.IsGliding || _down.IsGliding || _arrived is not { } arrived) return;
        _arrived = null;
        arrived();
    }

    /// <inheritdoc />
    protected internal override void OnHidden()
    {
        LayoutPass.Forget(this);
        _across.LetGo();
        _down.LetGo();
        Offset = Vector2.Clamp(Offset, Vector2.Zero, Limit);
    }

    void IBuilt.OnBuilt() => OnBuilt();

    bool ILaidOut.NeedsLayout => NeedsLayout;

    void ILaidOut.Follow() => Follow();

    /// <summary>The bar belongs to the length that the content has in this picture: one that all fits into must not show a bar first.</summary>
    private protected virtual bool NeedsLayout => _bar != null && Limit != _barLimit;

    private protected virtual void Follow() => PlaceThumb(Offset);

    /// <summary>The content keeps its size along the way that it scrolls and takes that of the view across.</summary>
    private protected virtual void OnBuilt()
    {
        // A layout that forgot the content is reported as such.
        if (_content is null) return;
        var size = _content.Size;
        _content.Pivot = new Vector2(0, 1);
        _content.AnchorMin = new Vector2(0, Vertical ? 1 : 0);
        _content.AnchorMax = new Vector2(Horizontal ? 0 : 1, 1);
        _content.SizeDelta = new Vector2(Horizontal ? size.X : 0, Vertical ? size.Y : 0);
        _content.AnchoredPosition = Vector2.Zero;
    }

    /// <summary>Runs after each movement of the content.</summary>
    private protected virtual void OnScrolled() { }

    /// <summary>Runs when the wheel turns over the content, upwards or to the left by so many notches or parts of one.</summary>
    private protected virtual void Turn(float notches, bool isSideways)
    {
        var way = Vertical ? new Vector2(0, -notches * WheelStep) : new Vector2(-notches * WheelStep, 0);
        bool isAtStart = notches > 0 && (Vertical ? Offset.Y : Offset.X) < 1;
        // The next notch often comes before the way of the last one is done.
        GlideTo((_isTurning && IsGliding ? GlideEnd : Offset) + way, 0.15f);
        _isTurning = true;
        if (isAtStart) TurnedBeforeStart?.Invoke();
    }

    /// <summary>Runs when a finger takes hold of the content.</summary>
    private protected virtual void OnHeld() { }

    /// <summary>Runs when the finger has let the content go.</summary>
    private protected virtual void OnLetGo(Vector2 speed) { }

    /// <summary>On its way to a place that code asked for.</summary>
    private protected bool IsGliding => _across.IsGliding || _down.IsGliding;

    /// <summary>The offset at which that way ends. It may be set on the way.</summary>
    private protected Vector2 GlideEnd
    {
        get => new(_across.Goal, _down.Goal);
        set => (_across.Goal, _down.Goal) = (value.X, value.Y);
    }

    /// <summary>Keeps what is seen in its place when something before it changed its length.</summary>
    private protected void Shift(Vector2 by)
    {
        if (by == Vector2.Zero) return;
        _across.Shift(by.X);
        _down.Shift(by.Y);
        _content.AnchoredPosition = new Vector2(-_across.Offset, _down.Offset);
        PlaceThumb(Offset);
    }

    bool ITouchDrag.TakesDrag(Touch touch)
    {
        if (!CanScroll) return false;
        var way = Vector2.Abs(touch.Position - touch.Start);
        bool isSideways = way.X > way.Y;
        if (Horizontal && Vertical) return true;
        return (isSideways ? Horizontal : Vertical) && (IsElastic || Limit != Vector2.Zero);
    }

    void ITouchDrag.OnDragBegin(Touch touch)
    {
        _heldAt = Transform.ToLocal(touch.Position);
        _arrived = null;
        if (Horizontal) _across.Hold();
        if (Vertical) _down.Hold();
        OnHeld();
    }

    void ITouchDrag.OnDrag(Touch touch)
    {
        var way = Transform.ToLocal(touch.Position) - _heldAt;
        var room = Transform.Size;
        if (_across.IsHeld) _across.Pull(-way.X, room.X, IsElastic);
        if (_down.IsHeld) _down.Pull(way.Y, room.Y, IsElastic);
        PlaceContent();
        Dragged?.Invoke(touch);
    }

    void ITouchDrag.OnDragEnd(Touch touch)
    {
        _across.LetGo();
        _down.LetGo();
        OnLetGo(new Vector2(_across.Speed, _down.Speed));
        DragEnded?.Invoke(touch);
    }

    void ITouchWheel.OnWheel(float notches, bool isSideways)
    {
        // A row of pages leaves what goes down to the list that it stands in, and a list what goes sideways to the pages around it.
        if (!Goes(isSideways) && FindAround(isSideways) is { } outer)
        {
            ((ITouchWheel)outer).OnWheel(notches, isSideways);
            return;
        }

        // Most wheels go up and down only, so they turn pages too. What a finger holds goes with the finger.
        if ((Horizontal || !isSideways) && CanScroll && !_across.IsHeld && !_down.IsHeld) Turn(notches, isSideways);
    }

    private bool Goes(bool isSideways) => isSideways ? Horizontal : Vertical;

    private ScrollView? FindAround(bool isSideways)
    {
        for (var above = GameObject.Parent; above != null; above = above.Parent)
            if (above.Get<ScrollView>() is { } view && view.Goes(isSideways)) return view;
        return null;
    }

    /// <summary>A finger on a moving list stops it, and taps nothing in it.</summary>
    private void StopUnderFinger()
    {
        foreach (var touch in InputState.Touches)
            if (touch.Began && touch.IsOn(GameObject))
            {
                touch.DropClick();
                Stop();
            }
    }

    private void PlaceContent()
    {
        _shownLimit = Limit;
        var offset = Offset;
        _content.AnchoredPosition = new Vector2(-offset.X, offset.Y);
        PlaceThumb(offset);
        OnScrolled();
        Scrolled?.Invoke();
    }

    private void PlaceThumb(Vector2 offset)
    {
        int axis = Vertical ? 1 : 0;
        float whole = _content.Size.On(axis);
        _barLimit = Limit;
        bool fits = _barLimit.On(axis) < 1;
        if (_bar != null) _bar.SetActive(!fits);
        if (_thumb is null || fits) return;

        // Pulled beyond an end, the thumb is squeezed against it.
        float start = Math.Clamp(offset.On(axis) / whole, 0, 0.95f);
        float end = Math.Clamp((offset.On(axis) + Transform.Size.On(axis)) / whole, 0.05f, 1);
        var (min, max) = (_thumb.AnchorMin, _thumb.AnchorMax);
        min.Set(axis, axis == 1 ? 1 - end : start);
        max.Set(axis, axis == 1 ? 1 - start : end);
        (_thumb.AnchorMin, _thumb.AnchorMax) = (min, max);
    }
}
