using QvEngine;
using QvEngine.Audio;

namespace Bench;

/// <summary>How many seconds of sound the mixer makes in one second of a processor.</summary>
internal static class SoundBench
{
    private const int SecondsPerRound = 10;

    public static void Run()
    {
        var clip = new AudioClip("hum", [.. Enumerable.Range(0, 2 * Mixer.Rate).Select(static i => (short)(4000 * Math.Sin(i * 0.03)))], Mixer.Rate, 2);
        Mixer.Heard += static _ => { };
        Rounds.PrintHeader();
        foreach (int count in new[] { 1, 32 })
        {
            FrameLoop.Reset();
            for (int i = 0; i < count; i++)
            {
                var source = new GameObject("source").Add<AudioSource>();
                (source.Clip, source.Loop) = (clip, true);
                source.Play();
            }

            Rounds.Measure($"mix of {count}", "second", Mix);
        }
    }

    private static int Mix()
    {
        for (int i = 0; i < SecondsPerRound * 60; i++) FrameLoop.Step();
        return SecondsPerRound;
    }
}
