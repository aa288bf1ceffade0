using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>How mad the clowns of an island are.</summary>
public sealed class UIClownMadnessGauge : Component
{
    [Bind] private Text _text;
    [Bind] private LayeredSlider _slide;

    public void SetText(string text) => _text.Value = text;

    public void SetValue(float value) => _slide.SetBackValue(value);
}
