using System.Diagnostics;
using System.Globalization;
using App.Tests;
using Game.Features.Bag;
using Game.Features.Heroes;
using Game.Features.Shops.Packages;
using Game.Services.Network;
using Game.Shell;
using Game.Ui.Pages;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Storage;
using SkiaSharp;
using Tests.Shared.Play;

namespace Bench;

/// <summary>
/// The time from the touch on the title to the town, at sixty frames a second against the program's own server, for a player who has been here:
/// in a program that has just started, and again after a restart of the game. The longest time from one frame to the next, which at best is
/// 17 ms. And how soon the package shop is there after a tap.
/// </summary>
internal static class StartBench
{
    private const int Restarts = 5, Openings = 2, FramesOfRest = 60;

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
        for (int i = 0; i < Openings; i++)
        {
            var game = GameService.Instance;
            var lobby = game.SceneController.LobbyScene!;
            MeasureOpening("package shop", () => lobby.OnSelectPackageShop(), () => game.PopupManager.GetTopPopup() is PackageshopMainPopup);
            MeasureOpening("heroes", lobby.Heroes.OnStartContentAsync, () => game.PageManager.CurrentPage is HeroesPage);
            MeasureOpening("a hero", () => lobby.Heroes.ShowHeroDetail(0), () => game.PageManager.CurrentPage is HeroDetailPage);
            game.PageManager.CloseAll(static page => page is PageId.Heroes or PageId.HeroDetail);
            MeasureOpening("bag", lobby.Inventory.OnStartContentAsync, () => game.PageManager.CurrentPage is InventoryPage);
            game.PageManager.CloseAll(static page => page is PageId.Inventory);
        }

        for (int i = 0; i < Restarts; i++)
        {
            GameService.Instance.Restart();
            Measure("after a restart");
        }
    }

    /// <summary>
    /// From the tap to the first picture with everything in it, for a player who has looked at the town for a moment. The time of the game's own
    /// thread is what a busy machine does not change; the longest frame is what the player may notice.
    /// </summary>
    private static void MeasureOpening(string what, Func<Task> way, Func<bool> isThere)
    {
        using var surface = SKSurface.Create(new SKImageInfo(720, 1280, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var renderer = new FrameRenderer();
        var player = AtPace(static _ => { });
        var game = GameService.Instance;
        player.Pass(FramesOfRest);
        game.PopupManager.CloseAll();
        player.Pass(FramesOfRest);
        renderer.Draw(surface, 720, 1280);
        double longest = 0, frameStart = ThreadTime.Now, begin = frameStart;
        player = AtPace(_ =>
        {
            longest = Math.Max(longest, ThreadTime.Now - frameStart);
            frameStart = ThreadTime.Now;
        });
        long start = Stopwatch.GetTimestamp();
        _ = game.SceneController.LobbyScene!.Enter(way);
        player.Until(isThere);
        double opening = ThreadTime.Now - begin;
        renderer.Draw(surface, 720, 1280);
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"{what,-18}{Stopwatch.GetElapsedTime(start).TotalMilliseconds,7:0} ms from the tap to its first picture; of the game's own thread {opening:0} ms, the longest frame {longest:0}, and {ThreadTime.Now - begin - opening:0} to draw it"));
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
