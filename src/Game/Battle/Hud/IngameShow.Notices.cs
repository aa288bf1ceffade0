/*
 * Leads the player through the course of the battle: guides at the start, the waves, the walk
 * between them and the limits of turns and time. Most methods pass their values on to the view.
 * AnnounceWave and WalkOn work as a pair, since the number of a later wave is put up by the first
 * and taken down by the second. Guides go through OpenImageGuide, which holds its caller until the
 * popup is closed.
 */
using System.Collections;
using Game.Battle.Effects;
using Game.Settings;
using Game.Shell;
using Game.Ui.Popups;
using QvCore.Puzzle.Common;
using QvEngine.Routines;
using QvEngine.Storage;
using QvMetaTable.Defines;

namespace Game.Battle.Hud;

/// <content>The course of the battle.</content>
public sealed partial class IngameShow
{
    private const float BoardWidth = 686;
    private const float FirstWaveSeconds = 0.6f;
    private const float WalkSeconds = 1.2f;

    public override void ApplySpeed() => view.SpeedToggle.Init(apply: true);

    public override void SetImageGuide(string? key) => view.SetImageGuide(key);

    public override IEnumerator ShowImageGuideIfNeeded(string? key)
    {
        var game = GameService.Instance;
        // Tests and repeated battles are not held up by a guide, and an unknown or missing key
        // ends here too.
        if (game.TestMode || game.RepeatBattleService.IsRepeatRunning || CommonImageGuidePopup.Find(key ?? "") is not { } guide) yield break;
        string check = guide.ForceShowOnStartLocalCheckString;
        // Remembered for each user and check string, so guides that share a check string count as
        // one.
        string seen = $"StringImageGuideAtStart_{game.DataManager.User.UserId}_{check}";
        bool isNew = check.Length > 0 && Preferences.GetInt(seen) == 0;
        if (isNew)
        {
            // Saved before the popup opens, so the guide counts as seen even if the battle ends
            // while it is open.
            Preferences.SetInt(seen, 1);
            Preferences.Save();
        }

        // A guide without a check string is never new. On the sky island a forced one comes up
        // each time, seen or not.
        if (isNew || (guide.ForceShowOnSkyIsland && game.DataManager.GameMode.GameMode == GameMode.Sky_Island)) yield return OpenImageGuide(key!);
    }

    /// <summary>Ends when the player has closed it. Whoever reads about something new then plays it by hand.</summary>
    private IEnumerator OpenImageGuide(string key)
    {
        if (CommonImageGuidePopup.Find(key) is not { } guide) yield break;
        // Automatic play is not turned on again when the popup closes.
        view.AutoPlayToggle.Toggle(AutoPlayMode.Off);
        var popups = GameService.Instance.PopupManager;
        // The wait below covers the opening as well as the open popup. Asking only whether it is
        // open could end the wait before it has appeared.
        var opening = popups.OpenPopupAsync(PopupId.CommonImageGuide, popup => ((CommonImageGuidePopup)popup).ShowImageGuide(guide));
        while (!opening.IsCompleted || popups.IsOpenPopup(PopupId.CommonImageGuide)) yield return null;
    }

    public override void ShowStageInfo(string format, params int[] values) => view.ShowStageInfo(format, values);

    public override void MarkColumns()
    {
        var guide = view.BoardGuideLine;
        // The width shrinks with the number of columns: half of the full board gives 343. Math.Min
        // keeps a wider board at 686.
        guide.Set(1, guide.Transform.Position, Math.Min(BoardWidth, BoardWidth * board.BoardSizeX / QvPuzzleDefines.INGAME_BOARD_SIZE_X), board.BoardSizeX);
    }

    public override IEnumerator AnnounceWave(WaveNotice wave)
    {
        MarkColumns();
        ShowStageInfo(wave.InfoKey, wave.InfoValues);
        // A battle of a single wave shows no number, but its columns and stage text are already
        // set.
        if (wave.TotalWave < 2) yield break;
        view.ShowWaveUI(wave.Wave, wave.TotalWave);
        // Only the first number is hidden here after 0.6 seconds. A later one stays up until
        // WalkOn hides it.
        if (!wave.IsStart) yield break;
        yield return Wait.Seconds(FirstWaveSeconds);
        view.HideWaveUI();
    }

    /// <summary>The number of the new wave is seen on the way to it.</summary>
    public override IEnumerator WalkOn()
    {
        view.FieldEnvironment.TileMapTextures(WalkSeconds, 0);
        // The wait is as long as the movement of the ground, so the number goes when the troop has
        // arrived.
        yield return Wait.Seconds(WalkSeconds);
        view.HideWaveUI();
    }

    public override void DimOnEnemyTurn(bool isDimmed) => view.DimOnEnemyTurn(isDimmed);

    public override void ShowLeftTurn(int turn) => view.ShowLeftTurn(turn);

    public override void ShowLeftTime(float seconds, bool isCounted) => view.ShowLeftTime(seconds, isCounted);

    public override void HideLimits() => view.HideLimits();
}
