using QvEngine.Audio;

namespace ContentBuilder.Sounds.Synthesis;

/// <summary>Reverberation: the first echoes from the walls, then eight of unrelated lengths that feed each other, and lose their height a little each time round.</summary>
internal static class Room
{
    private const float Brightness = .76f;
    private const float Rumble = MathF.Tau * 220 / Mixer.Rate;

    /// <summary>Milliseconds until the nearest walls answer. They tell the ear how large a room is, long before its reverberation does.</summary>
    private static readonly (int Left, int Right, float Strength)[] Walls = [(7, 11, .3f), (17, 13, .24f), (23, 29, .19f), (41, 37, .14f)];

    private static readonly int[] EchoLengths = [809, 1013, 1237, 1487, 1759, 2053, 2357, 2689];
    private static readonly int[] BlurLengths = [113, 163, 269, 379];

    /// <summary>Adds to both channels what the room makes of <paramref name="sent"/>, at about its loudness.</summary>
    public static void Add(float[] sent, float[] left, float[] right, float seconds)
    {
        foreach (var (toLeft, toRight, strength) in Walls)
        {
            Bounce(sent, left, toLeft, strength);
            Bounce(sent, right, toRight, strength);
        }
        Blur(sent);
        float[][] echoes = Array.ConvertAll(EchoLengths, static length => new float[length]);
        float[] kept = Array.ConvertAll(EchoLengths, length => MathF.Pow(.001f, length / (seconds * Mixer.Rate)));
        float gain = .8f * MathF.Sqrt(1 - (kept[3] * kept[3]));
        Span<int> places = stackalloc int[EchoLengths.Length];
        Span<float> heard = stackalloc float[EchoLengths.Length];
        for (int i = 0; i < sent.Length; i++)
        {
            float sum = 0;
            for (int e = 0; e < heard.Length; e++) sum += heard[e] += Brightness * (echoes[e][places[e]] - heard[e]);
            left[i] += gain * (heard[0] - heard[3] + heard[4] - heard[7]);
            right[i] += gain * (heard[1] - heard[2] + heard[5] - heard[6]);
            for (int e = 0; e < heard.Length; e++)
            {
                echoes[e][places[e]] = (kept[e] * (heard[(e + 3) & 7] - (sum / 4))) + ((e & 2) == 0 ? sent[i] : -sent[i]);
                if (++places[e] == echoes[e].Length) places[e] = 0;
            }
        }
    }

    private static void Bounce(float[] sent, float[] to, int milliseconds, float strength)
    {
        int delay = milliseconds * Mixer.Rate / 1000;
        for (int i = delay; i < to.Length; i++) to[i] += sent[i - delay] * strength;
    }

    /// <summary>Takes out the bass, which would muddy the room, and smears each knock so that no single echo stands out.</summary>
    private static void Blur(float[] samples)
    {
        float deep = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            // The trembling addition keeps a silent room out of the tiny numbers that processors are slow with.
            float sample = samples[i] + ((i & 4) == 0 ? 1e-12f : -1e-12f);
            deep += Rumble * (sample - deep);
            samples[i] = sample - deep;
        }
        foreach (int length in BlurLengths)
        {
            float[] earlier = new float[length];
            int place = 0;
            foreach (ref float sample in samples.AsSpan())
            {
                float inner = sample + (.65f * earlier[place]);
                (sample, earlier[place]) = (earlier[place] - (.65f * inner), inner);
                if (++place == length) place = 0;
            }
        }
    }
}
