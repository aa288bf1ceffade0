using System.Globalization;
using System.Numerics;
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Bench;

/// <summary>
/// What the engine promises, each figure beside its aim. Times are processor time, and what is compared takes turns, so that other load on
/// the machine disturbs them little.
/// </summary>
internal static partial class SpeedBench
{
    private const int Width = 720;
    private const int Height = 1280;
    private const int Samples = 61;
    private const int WarmUpSamples = 60;
    private const int FramesPerSample = 50;
    private const int SteadyFrames = 600;

    public static void Run()
    {
        Log.Written += static (level, message) => Console.WriteLine($"{level}: {message}");
        Console.WriteLine($"{"",-62}{"median",9}{"lowest",9}{"highest",9}{"aim",12}");
        MeasureBattle();
        MeasureLists();
        MeasureMarket();
        MeasureFrames("10,000 idle objects, ms a frame", 0.5, static () =>
        {
            for (int i = 0; i < 1000; i++)
            {
                var row = new GameObject("row");
                for (int j = 1; j < 10; j++) new GameObject("part", row).Add<Idle>();
            }
        });
        MeasureFrames("1,000 routines and 1,000 tweens, ms a frame", 1, static () =>
        {
            MotionBench.AddRoutines();
            MotionBench.AddTweens();
        });
    }

    /// <summary>A frame is an update and the collecting of what is to be drawn.</summary>
    /// <param name="isSteady">Nothing begins or ends in them, so they should allocate nothing.</param>
    private static void MeasureFrames(string name, double aim, Action prepare, bool isSteady = true)
    {
        FrameLoop.Reset();
        prepare();
        using var renderer = new FrameRenderer();
        void Frame()
        {
            FrameLoop.Step();
            renderer.Collect(Width, Height);
        }

        Print(name, Sample(() => Milliseconds(Frame, FramesPerSample)), aim);
        if (isSteady) CountBytes($"  bytes in {SteadyFrames} such frames", Frame);
    }

    private static void MeasureLists()
    {
        FrameLoop.Reset();
        ContentPackage.Open();
        using var renderer = new FrameRenderer();
        ListView few = MakeList(20), many = MakeList(10_000);
        int frame = 0;

        // Half a row a frame, up and down, so that the short list always has somewhere to go. The long one does so far from its ends.
        void Scroll(ListView list)
        {
            float way = frame++ * 48f % 1600;
            list.Offset = new Vector2(0, ((list.Count - 20) * 48) + (way < 800 ? way : 1600 - way));
            FrameLoop.Step();
            renderer.Collect(Width, Height);
        }

        double Cost(ListView list)
        {
            few.GameObject.SetActive(list == few);
            many.GameObject.SetActive(list == many);
            Scroll(list);
            return Milliseconds(() => Scroll(list), 4 * FramesPerSample);
        }

        var costs = Sample(() => (Few: Cost(few), Many: Cost(many)));
        Print("scrolling 20 rows, ms a frame", costs.Select(static cost => cost.Few));
        Print("scrolling 10,000 rows, ms a frame", costs.Select(static cost => cost.Many));
        Print("  ratio of the two (the same, within the noise)", costs.Select(static cost => cost.Many / cost.Few), 1.1);
        CountBytes($"  bytes in {SteadyFrames} such frames", () => Scroll(many));
    }

    private static ListView MakeList(int rows)
    {
        var list = LayoutLibrary.Read("""
            <List size="600 1000">
              <Image style="row" height="96" also="Button"><Image sprite="itemicon_mi_gold" /><Text part="label" /><Button style="primary" text="Go" /></Image>
            </List>
            """).Create<ListView>();
        string[] texts = [.. Enumerable.Range(0, 20).Select(static i => $"Row {i}")];
        list.Init<Button>(rows, (row, index) => row.Text = texts[index % texts.Length]);
        list.Refill();
        return list;
    }

    private static T[] Sample<T>(Func<T> measure) => Enumerable.Range(0, WarmUpSamples + Samples).Select(_ => measure()).ToArray()[WarmUpSamples..];

    private static double Milliseconds(Action work, int times = 1)
    {
        var start = Environment.CpuUsage.TotalTime;
        for (int i = 0; i < times; i++) work();
        return (Environment.CpuUsage.TotalTime - start).TotalMilliseconds / times;
    }

    private static void CountBytes(string name, Action frame)
    {
        for (int i = 0; i < WarmUpSamples; i++) frame();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < SteadyFrames; i++) frame();
        long bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name,-62}{bytes,9:N0}{"",18}{0,12}  {Verdict(bytes == 0)}"));
    }

    private static void Print(string name, IEnumerable<double> samples, double? aim = null)
    {
        double[] values = [.. samples.Order()];
        double median = values[values.Length / 2];
        Console.Write(string.Create(CultureInfo.InvariantCulture, $"{name,-62}{median,9:0.000}{values[0],9:0.000}{values[^1],9:0.000}"));
        Console.WriteLine(aim is null ? "" : string.Create(CultureInfo.InvariantCulture, $"{"<=",7}{aim,5:0.00}  {Verdict(median <= aim)}"));
    }

    private static string Verdict(bool isMet) => isMet ? "met" : "MISSED";

    private sealed class Idle : Component;
}
