using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>Beside a key: things anywhere in the layout that it shows, and others that it hides.</summary>
public abstract class ShownElsewhere : Component
{
    [LayoutName("shows")] public GameObject[] Active { get; set; } = [];

    [LayoutName("hides")] public GameObject[] Deactive { get; set; } = [];

    protected void Show(bool state)
    {
        foreach (var thing in Active) thing.SetActive(state);
        foreach (var thing in Deactive) thing.SetActive(!state);
    }
}
