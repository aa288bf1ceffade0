using System.Diagnostics;
using System.Globalization;
using Game.Shell;
using QvEngine;
using QvEngine.Audio;
using SDL;
using static SDL.SDL3;

namespace Bench;

/// <summary>How many seconds of sound the mixer makes in one second of a processor, and how long a sound takes from its cause to the loudspeaker.</summary>
internal static class SoundBench
{
    private const int SecondsPerRound = 10;

    public static void Run()
    {
        MeasureStarts();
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

    /// <summary>
    /// Plays every effect of the game for the first time, and then again, on a device that takes samples as a real one does but is silent. What
    /// lobby and battle read ahead is read ahead here too; voices and stories are not.
    /// </summary>
    private static unsafe void MeasureStarts()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy");
        ContentPackage.Open();
        AudioDevice.Open();
        while (!AudioDevice.IsOpen) FrameLoop.Step();
        SDL_AudioSpec device;
        int frames;
        SDL_GetAudioDeviceFormat(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &device, &frames);
        double buffer = 1000.0 * frames / device.freq;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{"from cause to sound, ms",-40}{"median",10}{"slowest",10}   of that the device's buffer {buffer:0.0}"));
        string[] effects = [.. AudioClip.Paths.Where(static path => !path.Contains("/BGM/", StringComparison.Ordinal))];
        MainThread.Install();
        foreach (string folder in (string[])["BuiltIn/Sounds/UI/", "Sounds/UI/", "Sounds/Efx/UI_", "Sounds/Ingame/"])
            for (var reading = AudioClip.ReadAhead(folder); !reading.IsCompleted; SDL_Delay(1)) FrameLoop.Step();
        foreach (string time in (string[])["first time", "again"])
        {
            var all = effects.Select(path => (Path: path, Time: Start(path))).ToArray();
            Tell($"  {effects.Length} effects, {time}", all.Select(one => (one.Path, one.Time.Heard + buffer)));
            Tell("    of that the frame's thread", all.Select(static one => (one.Path, one.Time.Read)));
        }

        if (!AudioDevice.IsOpen) Console.WriteLine("  The device was lost meanwhile: these figures mean nothing.");
        AudioDevice.Close();
    }

    private static void Tell(string what, IEnumerable<(string Path, double Time)> effects)
    {
        var all = effects.OrderBy(static one => one.Time).ToArray();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{what,-40}{all[all.Length / 2].Time,10:0.0}{all[^1].Time,10:0.0}   {all[^1].Path}"));
    }

    /// <summary>Until its samples are there, and until the device has taken the first of them.</summary>
    private static (double Read, double Heard) Start(string path)
    {
        var source = new GameObject("source").Add<AudioSource>();
        long cause = Stopwatch.GetTimestamp();
        source.Clip = AudioClip.Find(path);
        source.Play();
        double read = Stopwatch.GetElapsedTime(cause).TotalMilliseconds;
        FrameLoop.Step();
        while (source.Position <= 0) Thread.SpinWait(50);
        double heard = Stopwatch.GetElapsedTime(cause).TotalMilliseconds;
        source.GameObject.DestroyNow();
        return (read, heard);
    }
}
