using System.Globalization;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;
using Text = QvEngine.Drawing.Text;

namespace Game.Battle.Hud;

/// <summary>A bar with a number on it. Behind it a second one runs after it and shows what has just been lost.</summary>
public sealed class UILayeredSlider : Component
{
    private const float TrailSeconds = 0.3f;

    [Bind] private ProgressBar? _backSlider;
    [Bind] private ProgressBar _frontSlider;
    [Bind] private Text? _text;

    /// <summary>Small bars have no room for both numbers.</summary>
    [Bind] private bool _showsMax = true;

    private Damping _back;

    /// <summary>Set it every frame: the back bar makes a step each time.</summary>
    [NotInLayout]
    public float Value
    {
        get => _frontSlider.Value;
        set
        {
            if (_frontSlider.Value != value) _frontSlider.Value = value;
            if (_backSlider != null && _backSlider.Value != _frontSlider.Value) _backSlider.Value = _back.Step(_backSlider.Value, _frontSlider.Value, TrailSeconds, Time.Delta);
        }
    }

    public void ForceTo(float value)
    {
        _frontSlider.Value = value;
        if (_backSlider != null) _backSlider.Value = value;
    }

    public void SetText(long cur, long max)
    {
        if (_text != null) _text.Value = string.Format(CultureInfo.CurrentCulture, _showsMax ? "{0:N0}/{1:N0}" : "{0:N0}", cur, max);
    }
}
