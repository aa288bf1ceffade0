using QvEngine;
using QvEngine.Drawing;
using QvEngine.Tests.Drawing;
using SkiaSharp;

namespace Bench;

/// <summary>What a heavy battle frame costs, and how much of that is ours: the same batches are also drawn with nothing round them.</summary>
internal static partial class SpeedBench
{
    private static void MeasureBattle()
    {
        var scene = new BattleScene();
        using (var gl = OffscreenGl.TryCreate())
        {
            if (gl is null) Console.WriteLine("No OpenGL on this machine.");
            else
            {
                using var target = gl.MakeSurface(Width, Height);
                using var renderer = new FrameRenderer(gl.Context);
                MeasureBattle("OpenGL", scene, renderer, target, () => gl.Context.Flush(true, true));
            }
        }

        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var inMemory = new FrameRenderer();
        MeasureBattle("in memory", scene, inMemory, surface, null);
    }

    /// <param name="way">What draws.</param>
    /// <param name="scene">The battle.</param>
    /// <param name="renderer">Collects and replays it.</param>
    /// <param name="surface">Where to.</param>
    /// <param name="driver">Lets the driver do its work and waits for it. Null: there is none, and replaying paints the pixels.</param>
    private static void MeasureBattle(string way, BattleScene scene, FrameRenderer renderer, SKSurface surface, Action? driver)
    {
        void Prepare()
        {
            scene.Advance();
            FrameLoop.Step();
            renderer.Collect(Width, Height);
        }

        void Replay() => renderer.Replay(surface);
        void Finish() => driver?.Invoke();

        // The frames are steady once every text has shown its longest number, and every digit has been painted.
        for (int i = 0; i < BattleScene.RoundFrames; i++) Prepare();
        var costs = Sample(() => (Prepare: Milliseconds(Prepare), Calls: Milliseconds(Replay), Driver: Milliseconds(Finish), Bare: Milliseconds(Replay) + Milliseconds(Finish)));
        Print($"heavy battle frame, {way}, ms", costs.Select(static cost => cost.Prepare + cost.Calls + cost.Driver));
        Print($"  its {renderer.List.Steps.Length} batches alone, ms", costs.Select(static cost => cost.Bare));
        Print("  ratio of the two", costs.Select(static cost => (cost.Prepare + cost.Calls + cost.Driver) / cost.Bare), 1.15);
        Print(driver is null ? "  beside the painting of pixels, ms" : "  beside the driver's work, ms", costs.Select(cost => cost.Prepare + (driver is null ? 0 : cost.Calls)), 4);
        CountBytes($"  bytes in {SteadyFrames} such frames", () =>
        {
            Prepare();
            Replay();
            Finish();
        });
    }
}
