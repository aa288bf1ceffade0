using System.Diagnostics;
using System.Globalization;
using Battle.Tests.Soak;
using Game.Battle.Flow;
using Game.Settings;
using Game.Shell;
using QvApiModels.Member;
using QvEngine;
using QvEngine.Storage;
using Showings;

namespace Bench;

/// <summary>A thousand battles of all modes that play by themselves: whether each comes to its end, and how much faster than a player sees them.</summary>
internal static class SoakBench
{
    private const int Battles = 1000;

    /// <summary>The game's pace.</summary>
    private const int FramesPerSecond = 60;

    /// <summary>Of battles with all that is seen of them.</summary>
    private const int SceneSeconds = 300;

    public static void Run()
    {
        Run(1, Battles);
        RunScene();
    }

    /// <param name="first">The number of the first battle.</param>
    public static void Run(int first, int count)
    {
        Prepare();
        (int faults, int won, long frames, long turns) = (0, 0, 0, 0);
        var slowest = TimeSpan.Zero;
        long start = Stopwatch.GetTimestamp();
        for (int seed = first; seed < first + count; seed++)
        {
            long begin = Stopwatch.GetTimestamp();
            var battle = new SoakBattle(seed);
            if (battle.Play() is { } fault)
            {
                faults++;
                Console.WriteLine(fault);
            }

            if (!battle.Battle.Failed) won++;
            (frames, turns) = (frames + battle.Frames, turns + battle.Turns);
            var taken = Stopwatch.GetElapsedTime(begin);
            if (taken > slowest) slowest = taken;
        }

        double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"{count} battles, {won} won, {turns} turns, {faults} with faults; {seconds:n1} s, the slowest {slowest.TotalSeconds:n1} s, {frames / (seconds * FramesPerSecond):n0} times the game's pace"));
    }

    /// <summary>Battles of the league in a row, with their whole scene, but nothing is drawn. They have no lessons that wait for the player.</summary>
    private static void RunScene()
    {
        FrameLoop.Reset();
        ContentPackage.Open();
        MainThread.Install();
        if (!Showing.TryOpen("battle:league", out string problem)) throw new InvalidOperationException(problem);
        var scenes = GameService.Instance.SceneController;
        // The first round waits for pictures, which come at their own pace.
        for (int round = 1; round <= 2; round++)
        {
            int turns = 0;
            long start = Stopwatch.GetTimestamp();
            for (int frame = 0; frame < SceneSeconds * FramesPerSecond; frame++)
            {
                if (scenes.GetCurScene() is IngameScene { StageManager: { } battle })
                {
                    if (battle.AutoPlay == AutoPlayMode.Off) battle.AutoPlay = AutoPlayMode.Full;
                    int before = battle.BattleLog.GetTurn(ExtractType.Total);
                    if (battle.Ended && !scenes.IsBusy) scenes.OpenScene(SceneId.Ingame);
                    FrameLoop.Step();
                    if (battle.BattleLog.GetTurn(ExtractType.Total) > before) turns++;
                }
                else
                {
                    FrameLoop.Step();
                }
            }

            double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
            Console.WriteLine(string.Create(
                CultureInfo.InvariantCulture, $"whole scenes, round {round}: {turns} turns in {SceneSeconds} s of the game, at {SceneSeconds / seconds:n0} times its pace"));
        }
    }

    /// <summary>A player with the game's tables, without a server and a window.</summary>
    public static GameService Prepare()
    {
        FrameLoop.Reset();
        ContentPackage.Open();
        PlayerFiles.Use(null);
        var game = GameService.Instance;
        game.MetaTableManager.LoadAsyncForOnlyInGame().GetAwaiter().GetResult();
        game.DataManager.OnInitilize();
        game.DataManager.User.User = new User { UserId = 1 };
        return game;
    }
}
