namespace QvEngine.Audio;

/// <summary>
/// Adds up all that plays. With a device, the device's thread asks for the mix, so a slow frame never tears the sound. Without one, every
/// update lets a sixtieth of a second pass: sounds begin and end as they would, and nothing is read or mixed unless somebody listens.
/// </summary>
public static class Mixer
{
    /// <summary>Samples a second in each of the two channels.</summary>
    public const int Rate = 32000;

    private const float Ceiling = 0.97f;
    private const float Recovery = 1 / (0.15f * Rate);

    internal static readonly Lock Gate = new();

    private static readonly List<Voice> Playing = new(64);
    private static readonly Stack<Voice> Free = new(64);
    private static readonly float[] StepMix = new float[((Rate / 60) + 1) * 2];
    private static float _limit = 1;
    private static int _owedSixtieths;

    /// <summary>While no device plays: the mix of each update, left, right, left ...</summary>
    public static event Action<ReadOnlySpan<float>>? Heard;

    /// <summary>How many sounds were started so far.</summary>
    internal static long Started { get; private set; }

    internal static Voice Start(object owner, AudioClip clip, float volume, float pitch, bool loops, float seconds)
    {
        // Whoever mixes must not wait until a file is read.
        var take = clip.NextTake();
        if (AudioDevice.IsOpen && !take.IsMusic && !take.IsSlowToRead) take.ReadSamples();

        using var scope = Gate.EnterScope();
        var voice = Free.Count > 0 ? Free.Pop() : new Voice();
        voice.Begin(owner, take);
        (voice.Volume, voice.Pitch, voice.Loops, voice.Seconds) = (volume, pitch, loops, seconds);
        if (AudioDevice.IsOpen) voice.Load(mayWait: false);
        Playing.Add(voice);
        Started++;
        return voice;
    }

    internal static void RunFrame()
    {
        AudioDevice.Watch();
        if (AudioDevice.IsOpen)
        {
            LoadAll(mayWait: false);
            return;
        }

        (int frames, _owedSixtieths) = Math.DivRem(_owedSixtieths + Rate, 60);
        if (Heard is null)
        {
            Skip(frames);
            return;
        }

        LoadAll(mayWait: true);
        var mix = StepMix.AsSpan(0, frames * 2);
        Fill(mix);
        Heard(mix);
    }

    internal static void Fill(Span<float> mix)
    {
        mix.Clear();
        using var scope = Gate.EnterScope();
        for (int i = Playing.Count - 1; i >= 0; i--)
            if (!Playing[i].AddTo(mix)) Retire(i);
        Limit(mix);
    }

    internal static void Reset()
    {
        using var scope = Gate.EnterScope();
        for (int i = Playing.Count - 1; i >= 0; i--) Retire(i);
        (_limit, _owedSixtieths) = (1, 0);
    }

    private static void LoadAll(bool mayWait)
    {
        using var scope = Gate.EnterScope();
        foreach (var voice in Playing) voice.Load(mayWait);
    }

    private static void Skip(int frames)
    {
        using var scope = Gate.EnterScope();
        for (int i = Playing.Count - 1; i >= 0; i--)
            if (!Playing[i].Skip(frames)) Retire(i);
    }

    private static void Retire(int index)
    {
        Playing[index].End();
        Free.Push(Playing[index]);
        Playing.RemoveAt(index);
    }

    /// <summary>When a whole board bursts at once, everything steps back for a moment instead of crackling.</summary>
    private static void Limit(Span<float> mix)
    {
        for (int i = 0; i < mix.Length; i += 2)
        {
            float peak = MathF.Max(MathF.Abs(mix[i]), MathF.Abs(mix[i + 1]));
            _limit = MathF.Min(1, _limit + (Recovery * _limit));
            if (peak * _limit > Ceiling) _limit = Ceiling / peak;
            mix[i] *= _limit;
            mix[i + 1] *= _limit;
        }
    }
}
