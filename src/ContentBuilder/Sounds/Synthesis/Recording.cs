using QvEngine.Audio;

namespace ContentBuilder.Sounds.Synthesis;

/// <summary>Notes played in a room, in two channels.</summary>
internal sealed class Recording
{
    private const int Takes = 2;

    /// <summary>Above this, peaks are rounded off; none reaches <see cref="Ceiling"/>.</summary>
    private const float Knee = .6f, Ceiling = .9f;

    /// <summary>A rest is not to be raised to a hiss.</summary>
    private const double Faintest = .06;

    private float[] _left, _right;

    /// <param name="take">The same notes are never struck twice in quite the same way.</param>
    public Recording(IReadOnlyList<Note> notes, float roomSeconds, int take = 0)
    {
        // Music repeats its notes, and playing one costs far more than adding it.
        var played = new Dictionary<(Instrument, float, int, int), float[]>();
        var sounds = notes.Select((note, i) =>
        {
            var key = (note.Instrument, note.Pitch, Hundredths: Math.Max(1, (int)MathF.Round(note.Held * 100)), Take: (i % Takes) + (take * Takes));
            if (!played.TryGetValue(key, out float[]? sound)) played[key] = sound = note.Instrument.Play(note.Pitch, key.Hundredths / 100f, key.Take);
            return (Note: note, Start: (int)(note.Time * Mixer.Rate), Samples: sound);
        }).ToList();

        int length = sounds.Max(static sound => sound.Start + sound.Samples.Length) + (int)(roomSeconds * Mixer.Rate);
        (_left, _right) = (new float[length], new float[length]);
        float[] sent = new float[length];
        foreach (var (note, start, samples) in sounds)
        {
            var (right, left) = MathF.SinCos((Math.Clamp(note.Pan, -1, 1) + 1) * MathF.PI / 4);
            Add(samples, _left.AsSpan(start), note.Level * left);
            Add(samples, _right.AsSpan(start), note.Level * right);
            Add(samples, sent.AsSpan(start), note.Level * note.Room);
        }
        Room.Add(sent, _left, _right, roomSeconds);
    }

    public float Loudest => (Loudness.Loudest(_left) + Loudness.Loudest(_right)) / 2;

    public float Average => (Loudness.Average(_left) + Loudness.Average(_right)) / 2;

    /// <summary>Makes it a loop: what still rings after the end is heard over the beginning, as it would be the second time through.</summary>
    public void Wrap(double seconds)
    {
        int length = (int)Math.Round(seconds * Mixer.Rate);
        (_left, _right) = (Wrapped(_left), Wrapped(_right));

        float[] Wrapped(float[] channel)
        {
            float[] loop = new float[length];
            for (int start = 0; start < channel.Length; start += length) Add(channel.AsSpan(start, Math.Min(length, channel.Length - start)), loop, 1);
            return loop;
        }
    }

    /// <summary>A hand on the fader of a loop: what is softer than its average comes halfway up, what is louder goes halfway down. So it still grows, but nobody reaches for the volume.</summary>
    public void Even()
    {
        float[] gains = [.. Loudness.Swell(_left, _right).Select(static energy => (float)Math.Pow(Math.Max(energy, Faintest), -.25))];
        for (int i = 0; i < _left.Length; i++)
        {
            double place = (double)i * gains.Length / _left.Length;
            int slice = (int)place;
            float gain = float.Lerp(gains[slice], gains[(slice + 1) % gains.Length], (float)(place - slice));
            _left[i] *= gain;
            _right[i] *= gain;
        }
    }

    /// <summary>Cuts off the end that nobody would hear, and lets the rest die away to nothing.</summary>
    /// <param name="loud">How loud its loudest moment will be: the end of a soft sound is lost sooner.</param>
    public void Trim(float loud)
    {
        float faint = Loudest * MathF.Max(.006f, .001f / loud);
        int length = _left.Length;
        while (length > 1 && MathF.Abs(_left[length - 1]) + MathF.Abs(_right[length - 1]) < faint) length--;
        (_left, _right) = (_left[..length], _right[..length]);
        int fade = length / 8;
        for (int i = 0; i < fade; i++)
        {
            _left[length - 1 - i] *= (float)i / fade;
            _right[length - 1 - i] *= (float)i / fade;
        }
    }

    /// <summary>Left, right, left ...</summary>
    public short[] ToSamples(float gain)
    {
        short[] samples = new short[_left.Length * 2];
        for (int i = 0; i < _left.Length; i++) (samples[2 * i], samples[(2 * i) + 1]) = (ToSample(_left[i] * gain), ToSample(_right[i] * gain));
        return samples;
    }

    private static short ToSample(float value)
    {
        float size = MathF.Abs(value);
        if (size > Knee) value = MathF.CopySign(Knee + ((Ceiling - Knee) * MathF.Tanh((size - Knee) / (Ceiling - Knee))), value);
        return (short)MathF.Round(value * short.MaxValue);
    }

    private static void Add(ReadOnlySpan<float> samples, Span<float> to, float gain)
    {
        for (int i = 0; i < samples.Length; i++) to[i] += samples[i] * gain;
    }
}
