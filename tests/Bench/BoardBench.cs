using System.Diagnostics;
using System.Globalization;
using Game.Board.Effects;
using Battle.Tests.Board;
using QvEngine;
using QvEngine.Drawing;
using SkiaSharp;

namespace Bench;

/// <summary>
/// The heaviest move there is: two colour gems merge on the largest board, on which every block is a special one.
/// A frame is the rules, the presentation with all effects, and the collecting of what is to be drawn.
/// </summary>
internal static class BoardBench
{
    private const int Width = 720;
    private const int Height = 1280;
    private const int WarmUpRounds = 30;
    private const int Rounds = 15;
    private const int MaxFrames = 2000;

    public static void Run()
    {
        using var rig = new BoardRig();
        foreach (InputDelay delay in InputDelay.All)
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"input opens {delay.Measure(rig):0.000} s after the last block stands, when {delay.Move}"));
        }

        var renderer = new FrameRenderer();
        void Collect() => renderer.Collect(Width, Height);

        Print("the first time, with compiling and filling the pools", PlayMove(rig, renderer, Collect));
        for (int i = 0; i < WarmUpRounds; i++) PlayMove(rig, renderer, Collect);

        // The move is the same each time, so each frame can be compared with itself: the median leaves out the machine's other load.
        List<Frame>[] rounds = [.. Enumerable.Range(0, Rounds).Select(_ => PlayMove(rig, renderer, Collect))];
        int count = rounds.Min(round => round.Count);
        Print($"each frame's median of {Rounds} times", [.. Enumerable.Range(0, count).Select(i => rounds.Select(round => round[i]).OrderBy(frame => frame.Milliseconds).ElementAt(Rounds / 2))]);

        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        void Draw() => renderer.Draw(surface, Width, Height);
        PlayMove(rig, renderer, Draw);
        Print("with all pixels painted in memory, as without a graphics card", PlayMove(rig, renderer, Draw));
        foreach (string error in rig.Errors) Console.WriteLine(error);
    }

    private static List<Frame> PlayMove(BoardRig rig, FrameRenderer renderer, Action draw)
    {
        var frames = new List<Frame>(MaxFrames);
        Chance.Seed(1);
        rig.Start(Stages.Fireworks());
        draw();
        rig.Swap(4, 5, 5, 5);
        do
        {
            long allocated = GC.GetAllocatedBytesForCurrentThread();
            long start = Stopwatch.GetTimestamp();
            rig.Step();
            draw();
            frames.Add(new Frame(
                Stopwatch.GetElapsedTime(start).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - allocated, QvPuzzleUIEffect.ActiveCount, renderer.List.Steps.Length));
        }
        while (!rig.IsInputOpen && frames.Count < MaxFrames);
        return frames;
    }

    private static void Print(string name, List<Frame> frames) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"""
        9 x 10, everything bursting, {name}
          {frames.Count} frames, up to {frames.Max(frame => frame.Effects)} effects and {frames.Max(frame => frame.Batches)} batches at once
          ms a frame: mean {frames.Average(frame => frame.Milliseconds):0.00}, heaviest {frames.Max(frame => frame.Milliseconds):0.00}
          allocated:  {frames.Sum(frame => frame.Bytes):N0} bytes in the whole move, none in {frames.Count(frame => frame.Bytes == 0)} frames
        """));

    /// <summary>What one frame cost and held.</summary>
    private readonly record struct Frame(double Milliseconds, long Bytes, int Effects, int Batches);
}
