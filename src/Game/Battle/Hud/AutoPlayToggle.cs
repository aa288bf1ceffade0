using Game.Settings;
using Game.Shell;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>How far battles play by themselves: not at all, altogether, or the skills alone.</summary>
public sealed class AutoPlayToggle : Component
{
    [Bind] private ToggleSwitch _toggleSwitch;
    [Bind] private GameObject _lock;

    /// <summary>Whether automatic play is locked in this mode, or still locked for this player.</summary>
    public static bool IgnoreCondition =>
        !GameService.Instance.TestMode && (GameService.Instance.DataManager.GameMode.GameModeData is not { CanAutoPlay: true } || !GameConfig.CanAutoPlay);

    /// <summary>What a battle begins with. Those in a row play by themselves, and leave the player's own choice as it is.</summary>
    public static AutoPlayMode Chosen =>
        IgnoreCondition ? AutoPlayMode.Off : GameService.Instance.RepeatBattleService.IsRepeatRunning ? AutoPlayMode.Full : GameConfig.AutoPlay;

    /// <summary>Whether the player makes the moves.</summary>
    public static bool TouchableState => Chosen == AutoPlayMode.Off;

    public void Toggle(AutoPlayMode mode) => _toggleSwitch.Value = (int)mode;

    /// <summary>Battles in a row are over, and the switch is the player's again.</summary>
    public void GiveBack() => Toggle(Chosen);

    protected override void OnShown()
    {
        _toggleSwitch.Value = (int)Chosen;
        _toggleSwitch.Changed += OnToggleValueChanged;
        _lock.SetActive(IgnoreCondition);
    }

    protected override void OnHidden() => _toggleSwitch.Changed -= OnToggleValueChanged;

    private void OnToggleValueChanged(int value)
    {
        // Where it is locked, the tap is answered with the reason, and the key goes back.
        if (IgnoreCondition && value == (int)AutoPlayMode.Off) return;
        GameConfig.AutoPlay = (AutoPlayMode)value;
        if (IgnoreCondition) _toggleSwitch.Value = (int)AutoPlayMode.Off;
        else GameService.Instance.EventManager.FireEvent(HudEvents.ToggleAutoPlay, value);
    }
}
