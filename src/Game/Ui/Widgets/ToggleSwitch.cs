using QvEngine;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>A key with several states, each with a picture of its own. A tap leads to the next one, and after the last to the first.</summary>
public sealed class ToggleSwitch : Component
{
    [Bind] private Button _button;
    [Bind] private GameObject[] _graphics = [];

    public event Action<int>? Changed;

    /// <summary>Something else shows its state; its pictures stay as they are.</summary>
    public bool IgnoreEffect { get; set; }

    /// <summary>The number of its state. Setting it tells everybody who listens, unless it is so already.</summary>
    public int Value
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            ShowState();
            Changed?.Invoke(value);
        }
    }

    protected override void OnCreated() => _button.Clicked += Step;

    protected override void OnShown() => ShowState();

    private void Step() => Value = Value + 1 == _graphics.Length ? 0 : Value + 1;

    private void ShowState()
    {
        if (IgnoreEffect) return;
        for (int i = 0; i < _graphics.Length; i++) _graphics[i].SetActive(i == Value);
    }
}
