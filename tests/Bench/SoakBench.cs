using System.Diagnostics;
using System.Globalization;
using Battle.Tests.Soak;
using Game.Shell;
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

    public static void Run() => Run(1, Battles);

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
