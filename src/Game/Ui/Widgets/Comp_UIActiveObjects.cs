using QvEngine;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>Beside a button: what a tap shows, and what it hides.</summary>
public sealed class Comp_UIActiveObjects : ShownElsewhere
{
    public void OnClick(bool state) => Show(state);

    protected override void OnStarted()
    {
        if (Get<Button>() is { } button) button.Clicked += () => OnClick(true);
        else Log.Error("找不到 Button.");
    }
}
