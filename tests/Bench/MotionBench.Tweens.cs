using System.Collections;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Routines;

namespace Bench;

/// <summary>A thousand of each: tweens and routines.</summary>
internal static partial class MotionBench
{
    private const int Many = 1000;
    private const float Long = 3600;

    private static void MeasureTweens()
    {
        Measure("1,000 tweens", false, AddTweens);
        Measure("1,000 routines", false, AddRoutines);
        FrameLoop.Reset();
        var owners = Enumerable.Range(0, Many).Select(static _ => new GameObject("owner").Add<Image>()).ToArray();
        Rounds.Measure("start and hide", "routine", () =>
        {
            foreach (var owner in owners) owner.StartRoutine(Walk(false));
            foreach (var owner in owners) owner.GameObject.SetActive(false);
            foreach (var owner in owners) owner.GameObject.SetActive(true);
            FrameLoop.Step();
            return Many;
        });
        FrameLoop.Reset();
    }

    /// <summary>They outlast the measurement.</summary>
    public static void AddTweens()
    {
        for (int i = 0; i < Many; i++)
        {
            var image = new GameObject("moved").Add<Image>();
            if (i % 2 == 0) image.Transform.MoveTo(new(100, 100), Long);
            else image.FadeTo(0, Long);
        }
    }

    /// <summary>Half of them run every frame, half wait for a time.</summary>
    public static void AddRoutines()
    {
        for (int i = 0; i < Many; i++) new GameObject("walker").Add<Image>().StartRoutine(Walk(i % 2 == 0));
    }

    private static IEnumerator Walk(bool waits)
    {
        var pause = Wait.Seconds(0.5f);
        while (true) yield return waits ? pause : null;
    }
}
