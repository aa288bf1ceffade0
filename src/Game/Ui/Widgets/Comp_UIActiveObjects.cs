using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>Beside a button: things anywhere in the layout that a tap shows, and others that it hides.</summary>
public sealed class Comp_UIActiveObjects : Component
{
    [LayoutName("shows")] public GameObject[] Active { get; set; } = [];

    [LayoutName("hides")] public GameObject[] Deactive { get; set; } = [];

    public void OnClick(bool state)
    {
        foreach (var thing in Active) thing.SetActive(state);
        foreach (var thing in Deactive) thing.SetActive(!state);
    }

    protected override void OnStarted()
    {
        if (Get<Button>() is { } button) button.Clicked += () => OnClick(true);
        else Log.Error("找不到 Button.");
    }
}
