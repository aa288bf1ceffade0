using System.Globalization;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <content>What is said of the course of the battle: its waves, its limits, and whose turn it is.</content>
public sealed partial class IngameSceneView
{
    private const int CountdownSeconds = 10;

    [Bind] private Text _stageLabel;
    [Bind] private ClipPlayer _aniWave;
    [Bind] private Text _labelWave;
    [Bind] private UIComboNotice _comboNotice;
    [Bind] private UILimitView _limitView;
    [Bind] private UILimitCounter _limitCounter;
    [Bind] private GameObject _imgDimmedOnEnemyTurn;

    public UIComboNotice ComboNotice => _comboNotice;

    /// <summary>It stays written above the field, which has its usual light again, whatever became of the last skill.</summary>
    public void ShowStageInfo(string format, int[] values)
    {
        FieldEnvironment.MoodToNone();
        if (format.Length > 0) _stageLabel.Value = LocalText.GetStringFormat(format, [.. values]);
    }

    public void ShowWaveUI(int wave, int totalWave)
    {
        _labelWave.Value = string.Create(CultureInfo.InvariantCulture, $"{wave}/{totalWave}");
        _aniWave.GameObject.SetActive(true);
        _aniWave.Play("show");
    }

    public void HideWaveUI()
    {
        if (_aniWave.GameObject.ActiveSelf) _aniWave.Play("hide");
    }

    /// <summary>The board lies in the shade while the foes strike.</summary>
    public void DimOnEnemyTurn(bool isDimmed) => _imgDimmedOnEnemyTurn.SetActive(isDimmed);

    public void ShowLeftTurn(int turn)
    {
        _limitView.GameObject.SetActive(true);
        _limitView.ShowLeftTurn(turn);
    }

    /// <summary>The last ten seconds are counted aloud.</summary>
    /// <param name="isCounted">Whether the clock is to be seen, or only its last seconds.</param>
    public void ShowLeftTime(float seconds, bool isCounted)
    {
        _limitView.GameObject.SetActive(isCounted);
        int whole = (int)MathF.Ceiling(seconds);
        if (isCounted) _limitView.ShowLeftTime(whole);
        bool isLast = seconds <= CountdownSeconds;
        _limitCounter.GameObject.SetActive(isLast);
        if (!isLast) return;
        _limitCounter.Play((CountdownSeconds - seconds) / CountdownSeconds);
        _limitCounter.ShowSeconds(isCounted ? 0 : whole);
    }

    public void HideLimits()
    {
        _limitView.GameObject.SetActive(false);
        _limitCounter.GameObject.SetActive(false);
    }
}
