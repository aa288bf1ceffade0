using System.Globalization;
using Game.Settings;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Hud;

/// <summary>How fast battles go. Each tap is a step faster, and after the fastest comes the usual pace again.</summary>
public sealed class SpeedToggle : Component
{
    private const int FirstChapter = 2;

    private static readonly float[] SpdMap = [1, 1.5f, 2];

    [Bind] private Button _btn;
    [Bind] private GameObject _spdOn;
    [Bind] private Text _text;
    [Bind] private GameObject _lock;

    private bool _acceptTimeScale;

    /// <summary>Whether battles of this mode, or of this player, have the usual pace only.</summary>
    public static bool HardCondition
    {
        get
        {
            if (GameService.Instance.TestMode) return false;
            var data = GameService.Instance.DataManager;
            return data.GameMode.GameModeData is not { CanToggleSpeed: true } || data.Campaign.CurrentChapter < FirstChapter;
        }
    }

    /// <param name="apply">Whether the pace counts from now on. Before a battle it is only chosen.</param>
    public void Init(bool apply)
    {
        _acceptTimeScale = apply;
        float speed = HardCondition ? 1 : GameConfig.GameSpeed;
        if (apply) Time.Scale = speed;
        SetUI(speed);
        _lock.SetActive(HardCondition);
    }

    protected override void OnCreated()
    {
        _btn.Clicked += ToggleSpeed;
        SetUI(1);
    }

    private void ToggleSpeed()
    {
        if (HardCondition)
        {
            GameService.Instance.ToastManager.ShowSystemMsgStringId("Message_Auto_Spd");
            return;
        }

        int place = Array.FindIndex(SpdMap, static speed => MathF.Abs(speed - GameConfig.GameSpeed) < 0.01f);

        // An unknown speed, too, leads to the usual one.
        float next = place < 0 ? SpdMap[0] : SpdMap[(place + 1) % SpdMap.Length];
        GameConfig.GameSpeed = next;
        if (_acceptTimeScale) Time.Scale = next;
        SetUI(next);
    }

    private void SetUI(float speed)
    {
        _text.Value = string.Create(CultureInfo.InvariantCulture, $"{speed}x");
        _spdOn.SetActive(MathF.Abs(speed - 1) > 0.01f);
    }
}
