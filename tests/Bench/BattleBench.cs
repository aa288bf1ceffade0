using System.Globalization;
using System.Runtime.InteropServices;
using Game.Battle.Flow;
using Game.Battle.Units;
using Game.Settings;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using Showings;

namespace Bench;

/// <summary>
/// A full troop against a boss who does not fall, with every skill ready in every turn: no player sees more at once. A frame is the rules, the presentation and the
/// collecting of what is to be drawn.
/// </summary>
internal static partial class BattleBench
{
    private const int Second = 60;
    private const int WarmUpSeconds = 80;
    private const int Seconds = 100;
    private const int QuietSeconds = 5;

    private static readonly FrameRenderer Renderer = new();

    public static void Run()
    {
        Log.Written += static (level, text) =>
        {
            if (level == LogLevel.Error) Console.WriteLine(text);
        };
        MainThread.Install();
        ContentPackage.Open();
        Chance.Seed(1);

        // The frames run much faster than a clock, and the threads that read pictures do not.
        TextureMemory.Budget = long.MaxValue;
        BattleStage.Open("raid");
        Play(WarmUpSeconds * Second, AutoPlayMode.Full);
        var frames = Play(Seconds * Second, AutoPlayMode.Full);
        Print("five skills and a move in every turn", frames);
        Play(QuietSeconds * Second, AutoPlayMode.Off);
        Print("the player thinks", Play(QuietSeconds * Second, AutoPlayMode.Off));
    }

    private static List<Frame> Play(int count, AutoPlayMode mode)
    {
        var frames = new List<Frame>(count);
        for (int i = 0; i < count; i++)
        {
            // The raid has a limit, which comes after all that is measured here.
            var scene = Scenes.Find<IngameScene>();
            var battle = scene != null ? scene.StageManager : null;
            if (battle == null) throw new InvalidOperationException("The battle is over.");
            if (battle.AutoPlay != mode) battle.AutoPlay = mode;
            if (mode == AutoPlayMode.Full && battle.BattleState == eBattleState.FieldTeamPhaseEnd) Refresh(battle.TeamManager);
            long allocated = GC.GetAllocatedBytesForCurrentThread();
            double start = GetProcessorTime();
            FrameLoop.Step();
            Renderer.Collect((int)Screen.Width, (int)Screen.Height);
            frames.Add(new Frame(GetProcessorTime() - start, GC.GetAllocatedBytesForCurrentThread() - allocated));
        }

        return frames;
    }

    /// <summary>What this thread has cost so far, in milliseconds. The clock on the wall would count what else the machine does.</summary>
    private static unsafe double GetProcessorTime()
    {
        const int OfThisThread = 3;
        long* time = stackalloc long[2];
        if (GetTime(OfThisThread, time) != 0) throw new PlatformNotSupportedException();
        return (time[0] * 1e3) + (time[1] / 1e6);
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static unsafe partial int GetTime(int clock, long* secondsAndNanoseconds);

    /// <summary>Nobody falls, and every hero can use his skill again.</summary>
    private static void Refresh(TeamManager teams)
    {
        foreach (var hero in teams.GetAliveUnits(TeamType.Card))
        {
            hero.SetHp(1);
            hero.SetMp(1);
        }
    }

    private static void Print(string name, List<Frame> frames) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"""
        battle, {name}
          ms a frame: mean {frames.Average(static frame => frame.Milliseconds):0.00}, in the heaviest second {frames.Chunk(Second).Max(static second => second.Average(static frame => frame.Milliseconds)):0.00}, heaviest frame {frames.Max(static frame => frame.Milliseconds):0.0}, over 4 ms {frames.Count(static frame => frame.Milliseconds > 4)} of {frames.Count}
          allocated:  {frames.Sum(static frame => frame.Bytes) / frames.Count:N0} bytes a frame, none in {frames.Count(static frame => frame.Bytes == 0)} frames
        """));

    private readonly record struct Frame(double Milliseconds, long Bytes);
}
