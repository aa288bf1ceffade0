using QvEngine;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>Beside a toggle: what is seen while it is on, and what while it is off.</summary>
public sealed class Comp_UIToggleObjects : ShownElsewhere
{
    public void DoToggle(bool state) => Show(state);

    protected override void OnStarted()
    {
        if (Get<Toggle>() is not { } toggle)
        {
            Log.Error("토글이 없음");
            return;
        }

        toggle.Changed += DoToggle;
        DoToggle(toggle.IsOn);
    }
}
