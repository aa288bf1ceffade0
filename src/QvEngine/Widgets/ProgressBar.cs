using QvEngine.Drawing;
using QvEngine.Layouts;

namespace QvEngine.Widgets;

/// <summary>Shows how full something is. Health, experience, a download ...</summary>
public sealed class ProgressBar : Component
{
    [Bind] private Transform _fill;
    [Bind] private Text? _label;

    private float _shown;

    public string Text
    {
        get => _label == null ? "" : _label.Value;
        set
        {
            if (_label != null) _label.Value = value;
        }
    }

    /// <summary>Above 0: the bar takes so many seconds to follow a new value.</summary>
    public float FollowSeconds { get; set; }

    /// <summary>0 is empty, 1 is full.</summary>
    public float Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            if (FollowSeconds <= 0 || !IsShown) Paint(field);
        }
    }

    /// <summary>Shows the value at once, however slowly the bar usually follows.</summary>
    public void Jump(float value)
    {
        Value = value;
        Paint(Value);
    }

    /// <inheritdoc />
    protected internal override void OnFrame()
    {
        if (_shown == Value) return;
        float step = Time.Delta / Math.Max(FollowSeconds, Time.Step);
        Paint(_shown + Math.Clamp(Value - _shown, -step, step));
    }

    private void Paint(float value)
    {
        _shown = value;
        _fill.AnchorMax = _fill.AnchorMax with { X = value };
        _fill.GameObject.SetActive(value > 0);
    }
}
