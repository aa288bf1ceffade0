using System.Diagnostics;
using System.Globalization;
using Game.Board.Effects;
using Game.Tests.Board;
using QvEngine;
using QvEngine.Drawing;

namespace Bench;

/// <summary>
/// The heaviest move there is: two colour gems merge on the largest board, on which every block is a special one.
/// A frame is the rules, the presentation with all effects, and the collecting of what is to be drawn.
/// </summary>
internal static class BoardBench
{
    private const int WarmUpRounds = 12;
    private const int Rounds = 15;
    private const int MaxFrames = 2000;

    public static void Run()
    {
        using var rig = new BoardRig();
        var renderer = new FrameRenderer();
        var frames = new List<Frame>(MaxFrames);
        var best = new List<Frame>();
        for (int round = -WarmUpRounds; round < Rounds; round++)
        {
            PlayMove(rig, renderer, frames);
            if (round == -WarmUpRounds) Print("first time", frames);
            if (round < 0) continue;

            // The move is the same each time, so the least that a frame ever took is its cost without the machine's other load.
            best = round == 0 ? [.. frames] : [.. best.Zip(frames, (a, b) => a.Milliseconds <= b.Milliseconds ? a : b)];
        }

        Print($"each frame's best of {Rounds}", best);
        foreach (string error in rig.Errors) Console.WriteLine(error);
    }

    private static void PlayMove(BoardRig rig, FrameRenderer renderer, List<Frame> frames)
    {
        Chance.Seed(1);
        rig.Start(Stages.Fireworks());
        rig.Swap(4, 5, 5, 5);
        frames.Clear();
        do
        {
            long allocated = GC.GetAllocatedBytesForCurrentThread();
            long start = Stopwatch.GetTimestamp();
            rig.Step();
            renderer.Collect((int)Screen.Width, (int)Screen.Height);
            frames.Add(new Frame(
                Stopwatch.GetElapsedTime(start).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - allocated, QvPuzzleUIEffect.ActiveCount, renderer.List.Steps.Length));
        }
        while (!rig.IsInputOpen && frames.Count < MaxFrames);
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
