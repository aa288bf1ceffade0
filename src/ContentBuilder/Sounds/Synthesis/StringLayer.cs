using ContentBuilder.Sounds.Script;
using QvEngine.Audio;

namespace ContentBuilder.Sounds.Synthesis;

/// <summary>
/// A plucked string: the jerk of the finger runs to and fro along it and loses some of its edge each time. So the bright beginning, the mellow
/// end and the difference between high and low notes come by themselves.
/// </summary>
internal sealed class StringLayer(SoundLine line) : Layer(line, "pick", "soft", "damp")
{
    /// <summary>A finger is never the same twice.</summary>
    private const float Roughness = .22f;

    private readonly float _place = line.Number("pick", .2f, .02f, .5f);
    private readonly float _softness = line.Number("soft", .3f, 0, .98f);
    private readonly float _damping = line.Number("damp", .2f, .02f, .5f);
    private readonly float _decay = line.Number("decay", 2, .05f, 30);

    public override void AddTo(Span<float> note, float hertz, float held, Random chance)
    {
        int samples = Samples(held);
        float period = Mixer.Rate / HertzAt(0, hertz);
        int length = (int)(period - _damping - .1f);

        // The rest of a wave that no whole number of samples can hold is a delay of its own.
        float rest = period - _damping - length, turn = (1 - rest) / (1 + rest);
        float kept = MathF.Pow(.001f, period / (_decay * Mixer.Rate));
        float[] wave = Pluck(length, chance);
        float last = 0, lastIn = 0, lastOut = 0, loudness = 0;
        for (int start = 0, place = 0; start < samples; start += Block)
        {
            float step = (LoudnessAt((float)(start + Block) / Mixer.Rate, held, haste: 0) - loudness) / Block;
            foreach (ref float sample in note.Slice(start, Block))
            {
                float now = wave[place];
                sample += now * loudness;
                loudness += step;
                float dull = kept * (((1 - _damping) * now) + (_damping * last));
                lastOut = (turn * (dull - lastOut)) + lastIn;
                (last, lastIn, wave[place]) = (now, dull, lastOut);
                if (++place == length) place = 0;
            }
        }
    }

    /// <summary>The string's shape when the finger lets go. What would have a knot at the finger does not sound.</summary>
    private float[] Pluck(int length, Random chance)
    {
        float[] jerk = new float[length];
        float smooth = 0, smoother = 0;

        // On a stiff string the high tones run ahead of the low ones. All at once they would click.
        int sweep = Math.Max(2, length / 4);
        float strength = MathF.Sqrt(2f * length / sweep);
        for (int round = 0; round < 2; round++)
            for (int i = 0; i < length; i++)
            {
                float left = Math.Max(0, sweep - i), tone = i < sweep ? strength * MathF.Cos(MathF.PI * left * left / (2 * sweep)) : 0;
                float push = tone + (Roughness * ((chance.NextSingle() * 2) - 1));
                smooth += (1 - _softness) * (push - smooth);
                smoother += (1 - (_softness / 2)) * (smooth - smoother);
                jerk[i] = smoother;
            }
        int finger = Math.Max(1, (int)(length * _place));
        return [.. jerk.Select((push, i) => push - jerk[(i + length - finger) % length])];
    }
}
