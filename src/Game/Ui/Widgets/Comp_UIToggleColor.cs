using QvEngine;
using QvEngine.Drawing;
using QvEngine.Widgets;
using QvValues;

namespace Game.Ui.Widgets;

/// <summary>Beside a toggle: gives something anywhere in the layout one colour while it is on, and another while it is off.</summary>
public sealed class Comp_UIToggleColor : Component
{
    public Graphic? Target { get; set; }

    public Color ActiveColor { get; set; } = Color.White;

    public Color DeactiveColor { get; set; } = Color.White;

    public void OnToggle(bool state)
    {
        if (Target != null) Target.Color = state ? ActiveColor : DeactiveColor;
    }

    protected override void OnStarted()
    {
        if (Get<Toggle>() is not { } toggle)
        {
            Log.Error("找不到 Toggle.");
            return;
        }

        toggle.Changed += OnToggle;
        OnToggle(toggle.IsOn);
    }
}
