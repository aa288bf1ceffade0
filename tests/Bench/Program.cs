using System.Diagnostics;
using System.Globalization;
using Bench.Lives;

namespace Bench;

/// <summary>Runs the benchmark that the first argument names, or all of them.</summary>
internal static class Program
{
    private static readonly (string Name, Action Run)[] Benchmarks =
    [
        ("speed", SpeedBench.Run),
        ("motion", MotionBench.Run),
        ("ui", UiBench.Run),
        ("start", StartBench.Run),
        ("opening", OpeningBench.Run),
        ("window", WindowBench.Run),
        ("memory", MemoryBench.Run),
        ("sound", SoundBench.Run),
        ("core", CoreBench.Run),
        ("board", BoardBench.Run),
        ("battle", BattleBench.Run),
        ("soak", SoakBench.Run),
        ("shown", ShownBench.Run),
        ("road", RoadBench.Run),
        ("lives", LivesBench.Run),
        ("league", LeagueBench.Run),
        ("tables", TableBench.Run),
        ("server", static () => ServerBench.Run().GetAwaiter().GetResult()),
    ];

    private static int Main(string[] args)
    {
        switch (args)
        {
            case []: return RunAll();
            case ["start", var folder, var address]: StartBench.Take(folder, address); return 0;
            case ["opening", "now"]: OpeningBench.Take(); return 0;
            case ["soak", var first, var count]: SoakBench.Run(int.Parse(first, CultureInfo.InvariantCulture), int.Parse(count, CultureInfo.InvariantCulture)); return 0;
            case ["shown", var number, .. var mode]: ShownBench.Run(int.Parse(number, CultureInfo.InvariantCulture), mode.FirstOrDefault("")); return 0;
            case ["road", var stage]: RoadBench.Run(stage); return 0;
            case ["lives", .. var life]: LivesBench.Run(life); return 0;
            case ["window", var way, var player]: CardBench.Take(way, player); return 0;
            case ["window", var turn]: WindowBench.Take(turn); return 0;
            case ["memory", var turn]: MemoryBench.Take(turn); return 0;
            case [var name, ..] when Array.Find(Benchmarks, benchmark => benchmark.Name == name).Run is { } run: run(); return 0;
        }

        Console.Error.WriteLine($"usage: ./bench [{string.Join('|', Benchmarks.Select(static benchmark => benchmark.Name))}]");
        return 1;
    }

    /// <summary>Each in a process of its own, so that none finds the heap or the compiled code of another.</summary>
    private static int RunAll()
    {
        int failed = 0;
        foreach (var (name, _) in Benchmarks)
        {
            Console.WriteLine($"\n== {name}");
            using var process = Process.Start("dotnet", [typeof(Program).Assembly.Location, name]);
            process.WaitForExit();
            if (process.ExitCode != 0) failed++;
        }

        return failed;
    }
}
