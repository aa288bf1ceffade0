using System.Diagnostics;
using System.Globalization;
using Battle.Tests.Soak;
using Game.Battle.Flow;
using Game.Settings;
using Game.Shell;
using Game.Showings;
using QvApiModels.Member;
using QvEngine;
using QvEngine.Storage;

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

    /// <summary>The stages of the road in a row, with their whole scene, but nothing is drawn.</summary>
    private static void RunScene()
    {
        FrameLoop.Reset();
        ContentPackage.Open();
        MainThread.Install();
        if (!Showing.TryOpen("battle", out string problem)) throw new InvalidOperationException(problem);
        var stages = new HashSet<IngameStageManager>();
        int frames = 0;
        long start = Stopwatch.GetTimestamp();
        for (; frames < SceneSeconds * FramesPerSecond; frames++)
        {
            if (GameService.Instance.SceneController.GetCurScene() is IngameScene { StageManager: { } battle } && stages.Add(battle)) battle.AutoPlay = AutoPlayMode.Full;
            FrameLoop.Step();
        }

        double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture, $"{stages.Count} stages with their whole scene run at {frames / (seconds * FramesPerSecond):n0} times the game's pace: {seconds * 1000 / frames:n2} ms a frame"));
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
