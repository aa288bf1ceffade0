using System.Diagnostics;
using System.Globalization;
using Game.Services.Network;
using Game.Shell;
using Play.Tests;
using Play.Tests.Start;
using QvEngine;
using QvEngine.Storage;

namespace Bench;

/// <summary>
/// The time from the touch on the title to the town, at sixty frames a second against the program's own server, for a player who has been here:
/// in a program that has just started, and again after a restart of the game. And the longest time for which a frame held everything up.
/// </summary>
internal static class StartBench
{
    private const int Restarts = 5;
    private static readonly ManualResetEventSlim Never = new();

    public static void Run()
    {
        using var server = new RunningProgram();
        server.Start().GetAwaiter().GetResult();
        string folder = Directory.CreateTempSubdirectory("start-bench").FullName;

        // The first process makes the player, the second one comes back.
        for (int turn = 0; turn < 2; turn++)
        {
            using var process = Process.Start("dotnet", [typeof(StartBench).Assembly.Location, "start", folder, server.Address]);
            process.WaitForExit();
        }

        Directory.Delete(folder, recursive: true);
    }

    /// <summary>One run of the program.</summary>
    public static void Take(string folder, string address)
    {
        MainThread.Install();
        PlayerFiles.Use(folder);
        ContentPackage.Open();
        (ServerLink.Host, ServerLink.IsInside) = (Task.FromResult(address), true);
        bool isNew = !Preferences.HasKey("Qrx_Region");
        Preferences.SetInt("ALREADY_SHOWED_PROLOGUE", 1);
        GameStart.Open();
        if (isNew)
        {
            new Player(static () => Thread.Yield()).BecomePlayer("Juno");
            Preferences.Save();
            return;
        }

        Measure("first start");
        for (int i = 0; i < Restarts; i++)
        {
            GameService.Instance.Restart();
            Measure("after a restart");
        }
    }

    private static void Measure(string what)
    {
        const double FrameSeconds = 1 / 60d;
        (double longest, long last) = (0, Stopwatch.GetTimestamp());
        var player = new Player(() =>
        {
            double busy = Stopwatch.GetElapsedTime(last).TotalSeconds;
            longest = Math.Max(longest, busy);
            if (busy < FrameSeconds) Never.Wait(TimeSpan.FromSeconds(FrameSeconds - busy));
            last = Stopwatch.GetTimestamp();
        });
        player.Tap("Tap to begin");
        (double opening, longest, long start) = (longest, 0, Stopwatch.GetTimestamp());
        player.Until(static () => Player.IsInTown);
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"{what,-18}{Stopwatch.GetElapsedTime(start).TotalSeconds,7:0.00} s to the town, longest frame {longest * 1000:0} ms; {opening * 1000:0} ms while the title opened"));
    }
}
