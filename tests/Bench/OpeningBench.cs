using System.Diagnostics;
using System.Globalization;
using Game.Lobby;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using Showings.Interface;
using SkiaSharp;

namespace Bench;

/// <summary>
/// What a page or a popup takes of the game's own thread from the tap to its first picture, and what tours through all of them leave in memory.
/// The first tour tells what a player waits for who has never been there.
/// </summary>
internal static class OpeningBench
{
    private const int Tours = 3, FramesToLook = 30;
    private const int MostSlow = 3;

    public static void Run() => CompiledGame.Run("opening", "now");

    public static void Take()
    {
        ContentPackage.Open();
        MainThread.Install();
        Begin();
        using var surface = SKSurface.Create(new SKImageInfo(720, 1280, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var renderer = new FrameRenderer();
        double start = 0;

        void Show()
        {
            FrameLoop.Step();
            renderer.Draw(surface, 720, 1280);
        }

        double Open(Action<GameService> open)
        {
            var game = GameService.Instance;
            start = ThreadTime.Now;
            open(game);
            Show();
            double time = ThreadTime.Now - start;
            Step();
            game.PopupManager.CloseAll();
            game.GamePopupManager.CloseAll();
            if (game.PageManager.CurrentPage is { } page && page != null) page.Close();
            Step();

            // Some pages lead into a battle.
            if (game.SceneController.GetCurScene() is not InterfaceStage) Begin();
            return time;
        }

        // The player who taps on a popup sees the page below it already.
        PageExamples.StandsBelow = () =>
        {
            Show();
            start = ThreadTime.Now;
        };

        // And whoever comes from the town has seen texts, keys and lists, and has looked at it for a moment.
        Open(PartExamples.All["Widgets"]);
        for (var ready = NextScreens.GetReady(static () => false); !ready.IsCompleted;) FrameLoop.Step();
        for (int tour = 1; tour <= Tours; tour++)
        {
            Begin();
            Tell($"pages, tour {tour}", [.. PageExamples.All.Select(example => (example.Key.ToString(), Open(example.Value)))]);
            Begin();
            Tell($"popups, tour {tour}", [.. PopupExamples.All.Select(example => (example.Key.ToString(), Open(game => example.Value(game.PopupManager))))]);
            Begin();
            TellMemory();
        }
    }

    private static void Step()
    {
        for (int i = 0; i < FramesToLook; i++) FrameLoop.Step();
    }

    /// <summary>An empty stage, and the player with what they had at first. Each tour meets the same guests and passers-by.</summary>
    private static void Begin()
    {
        while (Scenes.Active.Roots.Length > 0) Scenes.Active.Roots[0].DestroyNow();
        Chance.Seed(1);
        InterfaceStage.Show(static _ => { });
    }

    private static void Tell(string what, List<(string Name, double Time)> all)
    {
        all.Sort(static (one, other) => other.Time.CompareTo(one.Time));
        string slowest = string.Join(", ", all.Take(MostSlow).Select(static one => string.Create(CultureInfo.InvariantCulture, $"{one.Name} {one.Time:n0}")));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{what,-40}{all[all.Count / 2].Time,10:n1} ms median of {all.Count}, slowest {slowest}"));
    }

    /// <summary>
    /// What is still in use, which a leak would raise from tour to tour. The program's own figure also holds garbage that nobody has collected yet
    /// and machine code, so that it only tells the size.
    /// </summary>
    private static void TellMemory()
    {
        for (int i = 0; i < 2; i++)
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            GC.WaitForPendingFinalizers();
        }

        using var program = Process.GetCurrentProcess();
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"{"  in use afterwards, MB",-40}{GC.GetTotalMemory(forceFullCollection: true) / 1048576d,10:n1} objects, {TextureMemory.Used >> 20} pictures, {program.WorkingSet64 >> 20} program"));
    }
}
