using System.Diagnostics;
using System.Globalization;
using Game.Lobby;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using Showings.Interface;
using SkiaSharp;

namespace Bench;

/// <summary>
/// How long each page and popup takes from the tap to its first picture, and what tours through all of them leave in memory. The first tour
/// tells what a player waits for who has never been there. Before each later one the player has been in another scene, so that all objects are
/// made anew; of these the shortest time counts, which is the least disturbed one.
/// </summary>
internal static class OpeningBench
{
    private const int Tours = 4, FramesToLook = 30;
    private const int MostSlow = 5;
    private const double FirstAim = 100, LaterAim = 33, FrameSeconds = 1 / 60d;

    /// <summary>With this variable set every opening is told, and where its time goes.</summary>
    private static readonly bool TellsAll = Environment.GetEnvironmentVariable("BENCH_TELLS_ALL") is not null;

    private static readonly SKSurface Surface = SKSurface.Create(new SKImageInfo(720, 1280, SKColorType.Bgra8888, SKAlphaType.Premul));
    private static readonly FrameRenderer Renderer = new();
    private static Moment _start;

    public static void Run() => CompiledGame.Run("opening", "now");

    public static void Take()
    {
        ContentPackage.Open();
        MainThread.Install();
        PageExamples.Wait = WaitForFrame;

        // The player who taps on a popup sees the page below it already.
        PageExamples.StandsBelow = static () =>
        {
            Show();
            _start = Moment.Now;
        };

        // And whoever comes from the town has seen texts, keys and lists, and has looked at it for a moment.
        Begin();
        Open("widgets", PartExamples.All["Widgets"]);
        for (var ready = NextScreens.GetReady(static () => false); !ready.IsCompleted;) WaitForFrame();

        var (pages, popups) = (new Dictionary<string, List<Moment>>(), new Dictionary<string, List<Moment>>());
        for (int tour = 1; tour <= Tours; tour++)
        {
            Begin();
            foreach (var (id, open) in PageExamples.All) Note(pages, id.ToString(), open);
            Begin();
            foreach (var (id, open) in PopupExamples.All) Note(popups, id.ToString(), game => open(game.PopupManager));
            Begin();
            if (tour == 1 || tour == Tours) TellMemory($"in use after tour {tour}, MB");
        }

        Console.WriteLine($"{"ms of the game's thread",-40}{"median",8}{"highest",9}{"aim",9}");
        Tell("pages, the first time", pages, static times => times[0], FirstAim);
        Tell("pages, later", pages, Shortest, LaterAim);
        Tell("popups, the first time", popups, static times => times[0], FirstAim);
        Tell("popups, later", popups, Shortest, LaterAim);
    }

    private static Moment Shortest(List<Moment> times) => new(times.Skip(1).Min(static time => time.Thread), times.Skip(1).Min(static time => time.Clock));

    private static void Note(Dictionary<string, List<Moment>> times, string name, Action<GameService> open)
    {
        if (!times.TryGetValue(name, out var known)) times[name] = known = [];
        known.Add(Open(name, open));
    }

    private static Moment Open(string name, Action<GameService> open)
    {
        var game = GameService.Instance;
        _start = Moment.Now;
        open(game);
        var opened = Moment.Now;
        FrameLoop.Step();
        Renderer.Collect(720, 1280);
        var collected = Moment.Now;
        Renderer.Replay(Surface);
        var time = Moment.Now - _start;
        if (TellsAll)
        {
            Console.WriteLine(string.Create(
                CultureInfo.InvariantCulture,
                $"{name,-36}{time.Thread,7:0.0} ms of the game's thread: {(opened - _start).Thread:0.0} to open, {(collected - opened).Thread:0.0} for the frame, {(Moment.Now - collected).Thread:0.0} to paint; {time.Clock:0.0} by the clock"));
        }

        // The battle that a page leads into finds no server and ends at the title, which sets the language and so forgets them.
        string[] known = [.. LayoutLibrary.Known];
        Step();
        game.PopupManager.CloseAll();
        game.GamePopupManager.CloseAll();
        if (game.PageManager.CurrentPage is { } page && page != null) page.Close();
        Step();

        // Some pages lead into a battle. While that is made ready, the next page would be blamed for it.
        while (game.SceneController.IsBusy) WaitForFrame();
        if (game.SceneController.GetCurScene() is not InterfaceStage) Begin(known);
        return time;
    }

    private static void Show()
    {
        FrameLoop.Step();
        Renderer.Draw(Surface, 720, 1280);
    }

    private static void Step()
    {
        for (int i = 0; i < FramesToLook; i++) FrameLoop.Step();
    }

    /// <summary>While other threads read something, the game's own rests between its frames.</summary>
    private static void WaitForFrame()
    {
        long start = Stopwatch.GetTimestamp();
        FrameLoop.Step();
        MainThread.Rest(FrameSeconds - Stopwatch.GetElapsedTime(start).TotalSeconds);
    }

    private static void Begin() => Begin([.. LayoutLibrary.Known]);

    /// <summary>An empty stage, and the player with what they had at first. Each tour meets the same guests and passers-by.</summary>
    private static void Begin(string[] known)
    {
        while (Scenes.Active.Roots.Length > 0) Scenes.Active.Roots[0].DestroyNow();
        Chance.Seed(1);
        InterfaceStage.Show(static _ => { });

        // The stage sets the language, which forgets them. A game that only changes its scene still knows them.
        foreach (string path in known) LayoutLibrary.Load(path);
    }

    private static void Tell(string what, Dictionary<string, List<Moment>> all, Func<List<Moment>, Moment> choose, double aim)
    {
        var times = all.Select(one => (Name: one.Key, Time: choose(one.Value))).OrderByDescending(static one => one.Time.Thread).ToList();
        var above = times.FindAll(one => one.Time.Thread > aim);
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"{what,-40}{times[times.Count / 2].Time.Thread,8:0.0}{times[0].Time.Thread,9:0.0}{"<=",5}{aim,4:0}  {(above.Count == 0 ? "met" : $"MISSED by {above.Count} of {times.Count}")}"));
        Console.WriteLine("  slowest: " + string.Join(", ", times.Take(MostSlow).Select(static one => string.Create(CultureInfo.InvariantCulture, $"{one.Name} {one.Time.Thread:0}"))));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{"  by the clock, with the machine's noise",-40}{times.Select(static one => one.Time.Clock).Order().ElementAt(times.Count / 2),8:0.0}{times.Max(static one => one.Time.Clock),9:0.0}"));
    }

    /// <summary>
    /// What is still in use, which a leak would raise from tour to tour. The program's own figure also holds garbage that nobody has collected yet
    /// and machine code, so that it only tells the size.
    /// </summary>
    private static void TellMemory(string what)
    {
        for (int i = 0; i < 2; i++)
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
            GC.WaitForPendingFinalizers();
        }

        using var program = Process.GetCurrentProcess();
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"{what,-40}{GC.GetTotalMemory(forceFullCollection: true) / 1048576d,8:0.0} objects, {TextureMemory.Used >> 20} pictures, {program.WorkingSet64 >> 20} program"));
    }

    /// <summary>Milliseconds of the game's own thread, which a busy machine changes little, and of the clock.</summary>
    private readonly record struct Moment(double Thread, double Clock)
    {
        public static Moment Now => new(ThreadTime.Now, Stopwatch.GetTimestamp() * 1000d / Stopwatch.Frequency);

        public static Moment operator -(Moment later, Moment earlier) => new(later.Thread - earlier.Thread, later.Clock - earlier.Clock);
    }
}
