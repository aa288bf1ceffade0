using System.Diagnostics;
using System.Globalization;
using Game.Features.Shops.Packages;
using Game.Services.Network;
using Game.Shell;
using Play.Tests;
using Play.Tests.Start;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Storage;
using SkiaSharp;

namespace Bench;

/// <summary>
/// The time from the touch on the title to the town, at sixty frames a second against the program's own server, for a player who has been here:
/// in a program that has just started, and again after a restart of the game. The longest time from one frame to the next, which at best is
/// 17 ms. And how soon the package shop is there after a tap.
/// </summary>
internal static class StartBench
{
    private const int Restarts = 5, FramesOfRest = 60;

    public static void Run()
    {
        using var server = new RunningProgram("build/game/App.dll");
        server.Start().GetAwaiter().GetResult();
        string folder = Directory.CreateTempSubdirectory("start-bench").FullName;

        // The first process makes the player, the second one comes back.
        for (int turn = 0; turn < 2; turn++) CompiledGame.Run("start", folder, server.Address);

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
        for (int i = 0; i < Restarts; i++) MeasureShop();
        for (int i = 0; i < Restarts; i++)
        {
            GameService.Instance.Restart();
            Measure("after a restart");
        }
    }

    /// <summary>From the tap on the package shop to its first picture with everything that is on sale.</summary>
    private static void MeasureShop()
    {
        using var surface = SKSurface.Create(new SKImageInfo(720, 1280, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var renderer = new FrameRenderer();
        var player = AtPace(static _ => { });
        player.Pass(FramesOfRest);
        GameService.Instance.PopupManager.CloseAll();
        player.Pass(FramesOfRest);
        renderer.Draw(surface, 720, 1280);
        long start = Stopwatch.GetTimestamp();
        var lobby = GameService.Instance.SceneController.LobbyScene!;
        _ = lobby.Enter(() => lobby.OnSelectPackageShop());
        player.Until(static () => GameService.Instance.PopupManager.GetTopPopup() is PackageshopMainPopup);
        double opening = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        renderer.Draw(surface, 720, 1280);
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture, $"{"package shop",-18}{Stopwatch.GetElapsedTime(start).TotalMilliseconds,7:0} ms from the tap to its first picture, {opening:0} ms of it before it was drawn"));
    }

    private static void Measure(string what)
    {
        double longest = 0;
        var player = AtPace(frame => longest = Math.Max(longest, frame));
        player.Tap("Tap to begin");
        (double opening, longest, long start) = (longest, 0, Stopwatch.GetTimestamp());
        player.Until(static () => Player.IsInTown);
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"{what,-18}{Stopwatch.GetElapsedTime(start).TotalSeconds,7:0.00} s to the town, longest frame {longest * 1000:0} ms; {opening * 1000:0} ms while the title opened"));
    }

    /// <summary>Sixty frames a second, each of which tells how long it took until the next one.</summary>
    private static Player AtPace(Action<double> took)
    {
        const double FrameSeconds = 1 / 60d;
        long last = Stopwatch.GetTimestamp();
        return new Player(() =>
        {
            MainThread.Rest(FrameSeconds - Stopwatch.GetElapsedTime(last).TotalSeconds);
            took(Stopwatch.GetElapsedTime(last).TotalSeconds);
            last = Stopwatch.GetTimestamp();
        });
    }
}
