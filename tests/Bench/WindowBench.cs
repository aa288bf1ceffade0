using System.Diagnostics;
using System.Globalization;
using Game.Shell;
using QvEngine;
using QvEngine.Platform;
using Showings;

namespace Bench;

/// <summary>
/// What a window costs on a machine without a graphics card, the old way beside the new one: finished pictures that went to the screen through
/// software OpenGL, and a still page that was painted sixty times a second. Both ways take turns, each time in a process of its own.
/// </summary>
internal static class WindowBench
{
    private const int Turns = 5;
    private const double Seconds = 3;

    public static void Run()
    {
        using var display = StartDisplay();
        if (display is null && Environment.GetEnvironmentVariable("DISPLAY") is null)
        {
            Console.WriteLine("There is no display. Install xvfb, which brings one that nobody sees.");
            return;
        }

        Console.WriteLine($"{"",-50}{"old way",10}{"new way",10}");
        Compare("moving page, pictures a second", "moving", "SDL_FRAMEBUFFER_ACCELERATION", "1");
        Compare("still page, % of a core", "still", Still.PaintsAll, "1");
        CardBench.Run();
        display?.Kill();
    }

    /// <summary>One turn, in the process that <see cref="Compare"/> starts.</summary>
    public static void Take(string what)
    {
        ContentPackage.Open();
        Showing.TryOpen("Gallery/Buttons", out _);
        if (what == "still")
        {
            new GameObject("Still").Add<Still>();
            GameLoop.Run("Bench");
            return;
        }

        using var window = GameWindow.TryOpen("Bench")!;
        Present(window, 1);
        Report(Present(window, Seconds) / Seconds);
    }

    public static void Report(double figure, string what = "") => Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"={figure:0.0} {what}"));

    /// <summary>Runs a turn in a process of its own, and hears what it reports.</summary>
    public static List<(string What, double Figure)> Hear(ProcessStartInfo start)
    {
        (start.RedirectStandardOutput, start.RedirectStandardError) = (true, true);
        using var turn = Process.Start(start)!;

        // What the machine's sound has to say is of no interest here.
        turn.BeginErrorReadLine();
        string said = turn.StandardOutput.ReadToEnd();
        turn.WaitForExit();
        if (turn.ExitCode != 0) throw new InvalidOperationException($"A turn broke off. It said: {said}");
        return
        [
            .. said.Split('\n').Where(static line => line.StartsWith('=')).Select(static line => line[1..].Split(' ', 2))
                .Select(static told => (told[1], double.Parse(told[0], CultureInfo.InvariantCulture))),
        ];
    }

    private static int Present(GameWindow window, double seconds)
    {
        int pictures = 0;
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start).TotalSeconds < seconds; pictures++)
        {
            window.ReadEvents();
            FrameLoop.Step();
            window.Repaint();
            window.Present();
        }

        return pictures;
    }

    private static void Compare(string name, string what, string oldVariable, string oldValue)
    {
        var figures = Enumerable.Range(0, Turns).Select(_ => (Old: TakeTurn(what, oldVariable, oldValue), New: TakeTurn(what, oldVariable, null))).ToArray();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name,-50}{Median(figures.Select(static pair => pair.Old)),10:0.0}{Median(figures.Select(static pair => pair.New)),10:0.0}"));
    }

    private static double TakeTurn(string what, string variable, string? value)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(WindowBench).Assembly.Location, "window", what]);
        start.Environment[variable] = value;
        return Hear(start)[^1].Figure;
    }

    private static double Median(IEnumerable<double> figures) => figures.Order().ElementAt(Turns / 2);

    private static Process? StartDisplay()
    {
        try
        {
            var display = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", "3840x2160x24", "+extension", "GLX", "-noreset"]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
            Environment.SetEnvironmentVariable("DISPLAY", ":" + display.StandardOutput.ReadLine());
            return display;
        }
        catch (System.ComponentModel.Win32Exception)
        {
            return null;
        }
    }
}
