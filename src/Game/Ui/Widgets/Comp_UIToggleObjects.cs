using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>Beside a toggle: things anywhere in the layout that are seen while it is on, and others that are seen while it is off.</summary>
public sealed class Comp_UIToggleObjects : Component
{
    [LayoutName("shows")] public GameObject[] Active { get; set; } = [];

    [LayoutName("hides")] public GameObject[] Deactive { get; set; } = [];

    public void DoToggle(bool state)
    {
        foreach (var thing in Active) thing.SetActive(state);
        foreach (var thing in Deactive) thing.SetActive(!state);
    }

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
