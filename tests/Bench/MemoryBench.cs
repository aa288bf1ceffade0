using System.Diagnostics;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using Showings;
using SkiaSharp;

namespace Bench;

/// <summary>What the pictures of many pages leave in memory, with a budget and without one, each in a process of its own.</summary>
internal static class MemoryBench
{
    private const int FramesPerPage = 130;

    private static readonly string[] Pages =
        ["Home", "Heroes", "Cards", "Monsters", "Portraits", "Helpers", "Townsfolk", "Blocks", "Effects", "Specials", "Skills", "Icons", "Buttons", "Surfaces", "Lists", "Texts", "Filters"];

    public static void Run()
    {
        Console.WriteLine($"{"program after a walk through " + Pages.Length + " pages, MB",-60}{"all of it",12}{"pictures",12}");
        foreach (string budget in (string[])["none", "usual"])
        {
            using var walk = Process.Start("dotnet", [typeof(MemoryBench).Assembly.Location, "memory", budget]);
            walk.WaitForExit();
        }
    }

    public static void Take(string budget)
    {
        if (budget == "none") TextureMemory.Budget = long.MaxValue;
        ContentPackage.Open();
        using var surface = SKSurface.Create(new SKImageInfo(720, 1280, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var renderer = new FrameRenderer();
        foreach (string page in Pages)
        {
            Showing.TryOpen($"Gallery/{page}", out _);
            for (int i = 0; i < FramesPerPage; i++)
            {
                FrameLoop.Step();
                if (i % 2 == 0) renderer.Draw(surface, 720, 1280);
            }

            while (Scenes.Active.Roots.Length > 0) Scenes.Active.Roots[0].DestroyNow();
        }

        GC.Collect();
        using var program = Process.GetCurrentProcess();
        Console.WriteLine($"{"  with budget: " + budget,-60}{program.WorkingSet64 >> 20,12}{TextureMemory.Used >> 20,12}");
    }
}
