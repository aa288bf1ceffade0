/*
 * Times frames of a battle scene on OpenGL and in memory, then frames with many idle objects, and
 * prints median, lowest and highest of each. Every measurement first runs frames that it does not
 * count, then fills an array by frame, which Print sorts and shows. The two battle measurements
 * share one scene that simply goes on, and each ends with CountBytes, which looks at allocations
 * instead of time.
 */
using System.Diagnostics;
using System.Globalization;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Tests.Drawing;
using SkiaSharp;

namespace Bench;

/// <summary>What a heavy battle frame costs, and how much of that is ours: the same batches are also drawn with nothing round them.</summary>
internal static class DrawBench
{
    private const int Width = 720;
    private const int Height = 1280;
    /// <summary>
    /// Odd, so that the median is a measured frame: index 30, with 30 values on either side.
    /// </summary>
    private const int Frames = 61;
    private const int SteadyFrames = 600;
    private const int IdleObjects = 10_000;

    public static void Run()
    {
        Log.Written += static (level, message) => Console.WriteLine($"{level}: {message}");
        Console.WriteLine($"{"milliseconds",-44}{"median",10}{"lowest",10}{"highest",10}");
        var scene = new BattleScene();
        // The context is disposed at the end of this statement, before the drawing in memory
        // starts; without OpenGL the other measurements still run.
        using (var gl = OffscreenGl.TryCreate())
            if (gl is null) Console.WriteLine("No OpenGL on this machine.");
            else MeasureGl(gl, scene);
        MeasureMemory(scene);
        // Comes last because it resets the static FrameLoop; the battle scene is not used after
        // it.
        MeasureIdle();
    }

    private static void MeasureGl(OffscreenGl gl, BattleScene scene)
    {
        using var surface = gl.MakeSurface(Width, Height);
        var renderer = new FrameRenderer(gl.Context);
        var (whole, bare, own, ratio) = (new double[Frames], new double[Frames], new double[Frames], new double[Frames]);
        // The 20 frames below zero warm up caches and compiled code. They do all the work but
        // store nothing, as the arrays begin at 0.
        for (int i = -20; i < Frames; i++)
        {
            long start = Stopwatch.GetTimestamp();
            scene.Advance();
            renderer.Collect(Width, Height);
            double collected = Elapsed(start);
            renderer.Replay(surface);
            // The second argument waits until the graphics card is done; otherwise the time would
            // cover only the handing over of commands.
            gl.Context.Flush(true, true);
            double drawn = Elapsed(start);

            // The list collected above is drawn once more, without advancing the scene or
            // collecting, so both times are for the same batches.
            start = Stopwatch.GetTimestamp();
            renderer.Replay(surface);
            gl.Context.Flush(true, true);
            if (i < 0) continue;
            (own[i], whole[i], bare[i]) = (collected, drawn, Elapsed(start));
            // Taken frame by frame, from two times measured right after each other: 6 ms against 4
            // ms gives 1.5. It has to happen before Print, which sorts each array by itself and so
            // breaks up the pairs.
            ratio[i] = whole[i] / bare[i];
        }

        Print("OpenGL: battle frame", whole);
        // The number of batches is that of the last frame collected.
        Print($"OpenGL: its {renderer.List.Steps.Length} batches alone", bare);
        Print("OpenGL: ratio of the two", ratio);
        Print("OpenGL: of the frame our own work", own);
        CountBytes("OpenGL", () =>
        {
            scene.Advance();
            renderer.Draw(surface, Width, Height);
            gl.Context.Flush(true, true);
        });
    }

    private static void MeasureMemory(BattleScene scene)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        var renderer = new FrameRenderer();
        var times = new double[Frames];
        for (int i = -20; i < Frames; i++)
        {
            long start = Stopwatch.GetTimestamp();
            scene.Advance();
            renderer.Draw(surface, Width, Height);
            if (i >= 0) times[i] = Elapsed(start);
        }

        Print("Memory: battle frame", times);
        CountBytes("Memory", () =>
        {
            scene.Advance();
            renderer.Draw(surface, Width, Height);
        });
    }

    /// <summary>Objects that are there but show and do nothing: closed pages, pooled rows, holders.</summary>
    private static void MeasureIdle()
    {
        FrameLoop.Reset();
        var renderer = new FrameRenderer();
        var times = new double[Frames];
        for (int i = 0; i < IdleObjects / 10; i++)
        {
            // A row and its nine parts are ten objects, so 1,000 rows make the 10,000.
            var parent = new GameObject("row");
            for (int j = 1; j < 10; j++) new GameObject("part", parent).Add<ContactBox>().Enabled = false;
        }

        for (int i = -200; i < Frames; i++)
        {
            long start = Stopwatch.GetTimestamp();
            FrameLoop.Step();
            renderer.Collect(Width, Height);
            if (i >= 0) times[i] = Elapsed(start);
        }

        Print($"{IdleObjects:N0} idle objects", times);
    }

    private static void CountBytes(string name, Action frame)
    {
        // These frames let buffers and pools grow to their size, so that what is counted
        // afterwards recurs in a steady game. The counter knows only managed memory of this
        // thread, not what Skia takes natively.
        for (int i = 0; i < 300; i++) frame();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < SteadyFrames; i++) frame();
        Console.WriteLine($"{$"{name}: bytes in {SteadyFrames} frames",-44}{GC.GetAllocatedBytesForCurrentThread() - before,10:N0}");
    }

    private static double Elapsed(long start) => Stopwatch.GetElapsedTime(start).TotalMilliseconds;

    private static void Print(string name, double[] values)
    {
        // Sorts the caller's own array, so the order of frames is lost. Lowest and highest are
        // then its two ends.
        Array.Sort(values);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name,-44}{values[values.Length / 2],10:0.00}{values[0],10:0.00}{values[^1],10:0.00}"));
    }
}
