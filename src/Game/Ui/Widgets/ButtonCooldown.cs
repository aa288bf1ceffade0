using QvEngine;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>Gives the button on the same object a rest after each tap, whatever the speed of the game.</summary>
public sealed class ButtonCooldown : Component
{
    private Button? _button;
    private double _readyAt;

    /// <summary>How long it rests.</summary>
    public float Seconds { get; set; } = 0.1f;

    protected override void OnCreated()
    {
        _button = Get<Button>();
        if (_button != null) _button.Clicked += Rest;
    }

    protected override void OnFrame()
    {
        if (_readyAt > 0 && Time.UnscaledNow >= _readyAt) SetReady(0);
    }

    private void Rest() => SetReady(Time.UnscaledNow + Seconds);

    private void SetReady(double time)
    {
        _readyAt = time;
        if (_button != null) _button.Interactable = time == 0;
    }
}
