using System.Diagnostics;
using System.Globalization;
using Game.Shell;
using Game.Showings.Interface;
using QvEngine;
using QvEngine.Drawing;
using SkiaSharp;

namespace Bench;

/// <summary>How long a page or a popup takes from the tap to its first picture, and what three tours through all of them leave in memory.</summary>
internal static class OpeningBench
{
    private const int Tours = 3, FramesToLook = 30;

    public static void Run()
    {
        ContentPackage.Open();
        MainThread.Install();
        Begin();
        var game = GameService.Instance;
        using var surface = SKSurface.Create(new SKImageInfo(720, 1280, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var renderer = new FrameRenderer();

        double Open(Action open)
        {
            long start = Stopwatch.GetTimestamp();
            try
            {
                open();
            }
            catch (Exception fault) when (fault is InvalidOperationException or ArgumentOutOfRangeException)
            {
                // An example that wants its player as they were at first. It counts only when it can be opened.
                return double.NaN;
            }

            FrameLoop.Step();
            renderer.Draw(surface, 720, 1280);
            double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            for (int i = 0; i < FramesToLook; i++) FrameLoop.Step();
            game.PopupManager.CloseAll();
            game.GamePopupManager.CloseAll();
            if (game.PageManager.CurrentPage is { } page && page != null) page.Close();
            for (int i = 0; i < FramesToLook; i++) FrameLoop.Step();
            return time;
        }

        for (int tour = 1; tour <= Tours; tour++)
        {
            Tell($"pages, tour {tour}", [.. PageExamples.All.Select(example => (example.Key.ToString(), Open(() => example.Value(game))))]);
            Begin();
            Tell($"popups, tour {tour}", [.. PopupExamples.All.Select(example => (example.Key.ToString(), Open(() => example.Value(game.PopupManager))))]);
            Begin();
            GC.Collect();
            using var program = Process.GetCurrentProcess();
            Console.WriteLine($"{"  memory afterwards, MB",-40}{program.WorkingSet64 >> 20,10}");
        }
    }

    /// <summary>An empty stage, and the player with what they had at first.</summary>
    private static void Begin()
    {
        while (Scenes.Active.Roots.Length > 0) Scenes.Active.Roots[0].DestroyNow();
        InterfaceStage.Show(static _ => { });
    }

    private static void Tell(string what, List<(string Name, double Time)> all)
    {
        int asked = all.Count;
        all.RemoveAll(static one => double.IsNaN(one.Time));
        all.Sort(static (one, other) => one.Time.CompareTo(other.Time));
        var slowest = all[^1];
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{what,-40}{all[all.Count / 2].Time,10:n1} ms median, slowest {slowest.Time:n0} ms ({slowest.Name}); {all.Count} of {asked}"));
    }
}
