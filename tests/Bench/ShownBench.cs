using System.Globalization;
using Game.Battle.Flow;
using Game.Settings;
using Game.Shell;
using Game.Stories.Lessons;
using QvEngine;
using QvEngine.Input;
using Showings;

namespace Bench;

/// <summary>
/// Battles as players see them, one of each mode, which play by themselves: every entrance, story and effect takes its time. A battle that stands still
/// for a minute hangs.
/// </summary>
internal static class ShownBench
{
    private const int LongestTurn = 60 * 60;

    public static void Run() => Run(1, "");

    /// <param name="seed">Decides every draw in the battle.</param>
    /// <param name="only">One mode, or "" for all.</param>
    public static void Run(int seed, string only)
    {
        Log.Written += static (level, text) =>
        {
            if (level == LogLevel.Error) Console.WriteLine(text);
        };
        MainThread.Install();
        ContentPackage.Open();
        foreach (string mode in BattleStage.Names.Where(mode => only == "" || mode == only)) Console.WriteLine($"{seed} {mode}: {Play(seed, mode)}");
    }

    private static string Play(int seed, string mode)
    {
        FrameLoop.Reset();
        MainThread.Install();
        Chance.Seed(seed);
        BattleStage.Open(mode);
        int frames = 0, sinceTurn = 0, turn = 0;
        while (Scenes.Find<IngameScene>() is { } scene && scene != null && scene.StageManager is { Ended: false } battle)
        {
            battle.AutoPlay = AutoPlayMode.Full;
            if (frames++ % 30 == 0) ReadOn();
            FrameLoop.Step();
            int now = battle.BattleLog.GetTurn(ExtractType.Total);
            if (now != turn) (turn, sinceTurn) = (now, 0);
            else if (++sinceTurn > LongestTurn) return $"HANGS in turn {turn}, {battle.BattleState}";
        }

        return string.Create(CultureInfo.InvariantCulture, $"{turn} turns in {frames} frames");
    }

    /// <summary>Puts guides, stories and lessons away.</summary>
    private static void ReadOn()
    {
        var popup = GameService.Instance.PopupManager.GetTopPopup();
        if (popup != null && GameService.Instance.PopupManager.CanDimmedClose(popup)) popup.OnClick_Escape();
        if (Scenes.Find<InGameTutorialPlayer>() is { } lesson && lesson != null) lesson.OnClickSkip();
        Tap("_btnSkip");
        Tap("Story");
    }

    private static void Tap(string name)
    {
        var key = ScreenSearch.Find(name, out _);
        if (key == null) return;
        var spot = key.Transform.ToWorld(key.Transform.Rect.Center);
        InputFeed.TouchDown(0, spot);
        FrameLoop.Step();
        InputFeed.TouchUp(0, spot);
        FrameLoop.Step();
    }
}
