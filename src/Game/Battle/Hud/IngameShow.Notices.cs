using System.Collections;
using Game.Battle.Effects;
using QvCore.Puzzle.Common;
using QvEngine.Routines;

namespace Game.Battle.Hud;

/// <content>The course of the battle.</content>
public sealed partial class IngameShow
{
    private const float BoardWidth = 686;
    private const float FirstWaveSeconds = 0.9f;
    private const float WalkSeconds = 1.2f;

    public override void ApplySpeed() => view.SpeedToggle.Init(apply: true);

    public override void SetImageGuide(string? key) => view.SetImageGuide(key);

    public override IEnumerator AnnounceWave(WaveNotice wave)
    {
        var guide = view.BoardGuideLine;
        guide.Set(1, guide.Transform.Position, Math.Min(BoardWidth, BoardWidth * board.BoardSizeX / QvPuzzleDefines.INGAME_BOARD_SIZE_X), board.BoardSizeX);
        view.ShowStageInfo(wave);
        if (wave.TotalWave < 2) yield break;
        view.ShowWaveUI(wave.Wave, wave.TotalWave);
        if (wave.Wave > 1) yield break;
        yield return Wait.Seconds(FirstWaveSeconds);
        view.HideWaveUI();
    }

    /// <summary>The number of the new wave is seen on the way to it.</summary>
    public override IEnumerator WalkOn()
    {
        view.FieldEnvironment.TileMapTextures(WalkSeconds, 0);
        yield return Wait.Seconds(WalkSeconds);
        view.HideWaveUI();
    }

    public override void DimOnEnemyTurn(bool isDimmed) => view.DimOnEnemyTurn(isDimmed);

    public override void ShowLeftTurn(int turn) => view.ShowLeftTurn(turn);

    public override void ShowLeftTime(float seconds, bool isCounted) => view.ShowLeftTime(seconds, isCounted);

    public override void HideLimits() => view.HideLimits();
}
