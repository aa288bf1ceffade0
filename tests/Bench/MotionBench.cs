using QvEngine;
using QvEngine.Drawing;

namespace Bench;

/// <summary>What a frame costs in which a lot moves: 1,000 frames/s are one millisecond for each. Nothing is put on a screen.</summary>
internal static partial class MotionBench
{
    private const int FramesPerRound = 300;

    private static readonly FrameRenderer Renderer = new();

    public static void Run()
    {
        Log.Written += static (level, message) => Console.WriteLine($"{level}: {message}");
        Rounds.PrintHeader();
        MeasureTweens();
        MeasureSkeletons();
        MeasureParticles();
    }

    /// <summary>Measures updates, and where <paramref name="draws"/> says so the collecting of what is to be drawn too.</summary>
    private static void Measure(string name, bool draws, Action prepare)
    {
        FrameLoop.Reset();
        prepare();
        Rounds.Measure(name, "frame", () =>
        {
            for (int i = 0; i < FramesPerRound; i++)
            {
                FrameLoop.Step();
                if (draws) Renderer.Collect(720, 1280);
            }

            return FramesPerRound;
        });
        FrameLoop.Reset();
    }
}
