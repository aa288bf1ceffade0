using Game.Services.Texts;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Options;

/// <summary>The switch of one kind of message, which also says in words whether it is on.</summary>
public sealed class SettingAlarmItem : Component
{
    [Bind] private Toggle _toggle;
    [Bind] private Text _state;

    /// <summary>The player turned it.</summary>
    public event Action<AlarmType, bool>? Turned;

    public AlarmType Type { get; set; }

    public void Show(bool isOn)
    {
        _toggle.SetQuietly(isOn);

        // To advertising one agrees. The game's own alarms are merely on.
        bool isConsent = Type is AlarmType.Notice_Event or AlarmType.Evening_Alarm;
        _state.Value = LocalText.GetString((isConsent, isOn) switch
        {
            (true, true) => "Common_Agree",
            (true, false) => "Common_Disagree",
            (false, true) => "Setting_On",
            (false, false) => "Setting_Off",
        });
    }

    protected override void OnStarted() => _toggle.Changed += isOn => Turned?.Invoke(Type, isOn);
}
