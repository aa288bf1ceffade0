using QvEngine.Input;
using QvEngine.Layouts;

namespace QvEngine.Widgets;

/// <summary>A value between two limits that the player sets by dragging or tapping anywhere on it.</summary>
public sealed class Slider : Widget, ITouchClick, ITouchDrag
{
    [Bind] private Transform? _fill;
    [Bind] private Transform? _knob;

    private float _value;

    /// <summary>The player or the code set another value.</summary>
    public event Action<float>? Changed;

    public float Min
    {
        get;
        set
        {
            field = value;
            SetQuietly(_value);
        }
    }

    public float Max
    {
        get;
        set
        {
            field = value;
            SetQuietly(_value);
        }
    } = 1;

    /// <summary>Only whole numbers.</summary>
    public bool IsWhole { get; set; }

    /// <summary>Setting it tells everybody who listens, unless it is so already.</summary>
    public float Value
    {
        get => _value;
        set
        {
            float old = _value;
            SetQuietly(value);
            if (_value != old) Changed?.Invoke(_value);
        }
    }

    /// <summary>Sets the value, kept within the limits, without telling anybody.</summary>
    public void SetQuietly(float value)
    {
        _value = Math.Clamp(IsWhole ? MathF.Round(value) : value, Min, Math.Max(Min, Max));
        float part = Max > Min ? (_value - Min) / (Max - Min) : 0;
        if (_fill is not null) _fill.AnchorMax = _fill.AnchorMax with { X = part };
        if (_knob is null) return;
        _knob.AnchorMin = _knob.AnchorMin with { X = part };
        _knob.AnchorMax = _knob.AnchorMax with { X = part };
    }

    /// <inheritdoc />
    protected internal override void OnCreated() => CatchTouches();

    // Not as soon as the finger comes: it may be about to scroll the list that holds the slider.
    void ITouchClick.OnTouchClick(Touch touch) => Follow(touch);

    // A list that holds the slider still scrolls up and down.
    bool ITouchDrag.TakesDrag(Touch touch) => MathF.Abs(touch.Position.X - touch.Start.X) >= MathF.Abs(touch.Position.Y - touch.Start.Y);

    void ITouchDrag.OnDragBegin(Touch touch) { }

    void ITouchDrag.OnDrag(Touch touch) => Follow(touch);

    void ITouchDrag.OnDragEnd(Touch touch) { }

    private void Follow(Touch touch)
    {
        if (!Interactable) return;

        // The knob moves in the rectangle that holds it, which may leave room for it at both ends.
        var track = _knob is { GameObject.Parent: { } holder } ? holder.Transform : Transform;
        var rect = track.Rect;
        Value = Min + ((Max - Min) * Math.Clamp((track.ToLocal(touch.Position).X - rect.X) / rect.Width, 0, 1));
    }
}
