using System.Diagnostics;
using System.Globalization;
using App;
using Game.Shell;
using Game.Shell.Start;
using QvEngine;
using QvEngine.Platform;
using QvEngine.Storage;

namespace Bench;

/// <summary>
/// What a player with a graphics card waits for and what the game then keeps in memory, beside the same without one. The card is the processor's own
/// OpenGL under another name. For the times its drawing is switched off, as it would cost a real card next to nothing. For the memory it draws: what a
/// card would keep then counts as the program's. A large and fine display shows nearly all pictures in their whole size.
/// </summary>
internal static class CardBench
{
    private const int Turns = 2;
    private const int MostSlow = 5;

    /// <summary>So many that every house in town is open.</summary>
    private const string Player = "town:34";

    /// <summary>The last one is a 4K display at 200%: there the window has 1142 x 2030 pixels.</summary>
    private static readonly (string Name, bool HasCard, string Scale)[] Computers = [("no card", false, "1"), ("a card", true, "1"), ("4K, card", true, "2")];

    public static void Run()
    {
        string folder = Directory.CreateTempSubdirectory("card-bench").FullName, player = Path.Combine(folder, "player"), game = Path.Combine(ContentPackage.Folder, "../game/App.dll");
        string[] asked = [game, "--open", Player, "--data", player, "--picture", Path.Combine(folder, "town.png")];
        WindowBench.Hear(new ProcessStartInfo("dotnet", asked));

        // Memory does not mind what else the machine does. The times take turns.
        var films = Enumerable.Range(0, Computers.Length).Select(computer => Prepare(Tour.Film, computer)).ToArray();
        var figures = films.AsParallel().AsOrdered().Select(static film => WindowBench.Hear(film).ToDictionary()).ToArray();
        bool hasGl = figures[1][Tour.Card] > 0;
        for (int turn = 0; turn < Turns; turn++)
        {
            for (int computer = 0; computer < (hasGl ? Computers.Length : 1); computer++)
            {
                // The shortest time is the least disturbed one.
                foreach (var (what, figure) in WindowBench.Hear(Prepare(Tour.Pages, computer)))
                    figures[computer][what] = Math.Min(figure, figures[computer].GetValueOrDefault(what, double.MaxValue));
            }
        }

        Directory.Delete(folder, recursive: true);
        Tell(hasGl ? figures : figures[..1]);

        ProcessStartInfo Prepare(string way, int computer)
        {
            var (_, hasCard, scale) = Computers[computer];
            string copy = Directory.CreateDirectory(Path.Combine(folder, $"{way}-{computer}")).FullName;
            foreach (string file in Directory.GetFiles(player)) File.Copy(file, Path.Combine(copy, Path.GetFileName(file)), overwrite: true);
            var start = CompiledGame.Prepare("window", way, copy);

            // The game refuses the processor's OpenGL by its name.
            start.Environment["LIBGL_ALWAYS_SOFTWARE"] = "1";
            start.Environment["force_gl_renderer"] = hasCard ? "Card" : null;
            start.Environment["GALLIUM_NOOP"] = hasCard && way == Tour.Pages ? "1" : null;
            start.Environment["SDL_VIDEO_X11_SCALING_FACTOR"] = scale;
            return start;
        }
    }

    /// <summary>One turn: the program as it starts for a player, and somebody who leads the way.</summary>
    public static void Take(string way, string folder)
    {
        MainThread.Install();
        PlayerFiles.Use(folder);
        ContentPackage.Open();
        using var server = ServerStart.BesideTheGame(CommandLine.Parse(["--data", folder], out _)!, null);
        if (way == Tour.Film) PrologueScene.ResetShowedKey();
        GameStart.Open();
        var guide = new GameObject("Guide");
        guide.KeepAcrossScenes();
        guide.Add<Tour>().Way = way;
        GameLoop.Run("Bench");
    }

    private static void Tell(Dictionary<string, double>[] columns)
    {
        Console.WriteLine();
        if (columns.Length == 1) Console.WriteLine("There is no OpenGL here to play a card. Mesa's is enough: libgl1-mesa-dri and libglx-mesa0.");
        Console.WriteLine($"{"",-50}{string.Concat(Computers[..columns.Length].Select(static computer => $"{computer.Name,10}"))}");
        foreach (string what in columns[0].Keys.Where(static what => what != Tour.Card && !IsPage(what))) TellRow(what, column => column[what]);
        foreach (string time in (string[])[Tour.First, Tour.Second])
        {
            TellRow($"ms, longest frame of a page, {time}: median", column => PagesOf(column, time).ElementAt(PagesOf(column, time).Count() / 2).Value);
            TellRow("    highest", column => PagesOf(column, time).First().Value);
        }

        for (int computer = 0; computer < columns.Length; computer++)
        {
            var slowest = PagesOf(columns[computer], Tour.Second).Take(MostSlow).Select(static page => string.Create(CultureInfo.InvariantCulture, $"{page.Key[Tour.Second.Length..]} {page.Value:0}"));
            Console.WriteLine($"  slowest {Tour.Second}, {Computers[computer].Name}:{string.Join(',', slowest)}");
        }

        void TellRow(string what, Func<Dictionary<string, double>, double> find) =>
            Console.WriteLine($"{what,-50}{string.Concat(columns.Select(column => string.Create(CultureInfo.InvariantCulture, $"{find(column),10:0.0}")))}");
    }

    private static bool IsPage(string what) => what.StartsWith(Tour.First, StringComparison.Ordinal) || what.StartsWith(Tour.Second, StringComparison.Ordinal);

    private static IOrderedEnumerable<KeyValuePair<string, double>> PagesOf(Dictionary<string, double> figures, string time) =>
        figures.Where(figure => figure.Key.StartsWith(time, StringComparison.Ordinal)).OrderByDescending(static page => page.Value);
}
