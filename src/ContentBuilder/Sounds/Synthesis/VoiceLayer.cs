using ContentBuilder.Sounds.Script;
using QvEngine.Audio;

namespace ContentBuilder.Sounds.Synthesis;

/// <summary>
/// Somebody who babbles: every note is a syllable. The throat hums, and the mouth lets through what is near the tones it is shaped for. It opens
/// from a consonant to one of the vowels, and on to the next.
/// </summary>
internal sealed class VoiceLayer : Layer
{
    private const float Highest = 9000;
    private const float OpeningSeconds = .035f;
    private const float ClosedMouth = 260;

    /// <summary>What a grown man's mouth favours, and how strongly.</summary>
    private static readonly Dictionary<string, float[]> Mouths = new()
    {
        ["a"] = [740, 1150, 2500, 3500],
        ["e"] = [500, 1850, 2500, 3500],
        ["i"] = [290, 2250, 3000, 3700],
        ["o"] = [500, 880, 2450, 3300],
        ["u"] = [320, 800, 2250, 3200],
    };

    private static readonly float[] Strengths = [1, .55f, .26f, .15f];
    private static readonly float[] Widths = [90, 120, 190, 260];

    /// <summary>Where the second tone of the mouth comes from after the lips (b, m, w), the tongue (d, n, l) and the palate (g, y).</summary>
    private static readonly float[] Consonants = [750, 1750, 2300];

    private readonly float[][] _vowels;
    private readonly float _size;

    public VoiceLayer(SoundLine line) : base(line, "size")
    {
        line.Word(1, "at least one vowel");
        _vowels = [.. line.Words.Skip(1).Select(vowel => Mouths.GetValueOrDefault(vowel) ?? throw line.Fault($"'{vowel}' is no vowel. Write a, e, i, o or u."))];
        _size = line.Number("size", 1, .5f, 2);
    }

    public override void AddTo(Span<float> note, float hertz, float held, Random chance)
    {
        note = note[..Samples(held)];
        int vowel = chance.Next(_vowels.Length);
        float[] first = _vowels[vowel], next = _vowels[(vowel + 1) % _vowels.Length];
        float consonant = Consonants[chance.Next(Consonants.Length)];
        int blocks = note.Length / Block;
        float[] pitches = new float[blocks], loudness = new float[blocks];
        float[][] mouth = new float[blocks][];
        for (int i = 0; i < blocks; i++)
        {
            float time = (float)(i + 1) * Block / Mixer.Rate, closed = MathF.Exp(-time / OpeningSeconds), onward = .35f * MathF.Min(1, time / held);
            (pitches[i], loudness[i]) = (HertzAt(time, hertz), LoudnessAt(time, held));
            mouth[i] = [.. first.Select((tone, f) => float.Lerp(float.Lerp(tone, next[f], onward), f switch { 0 => ClosedMouth, 1 => consonant, _ => tone }, closed) / _size)];
        }

        for (int partial = 1; partial * hertz < Highest; partial++)
        {
            double angle = chance.NextDouble() * .6;
            float strength = 0;
            for (int i = 0; i < blocks; i++)
            {
                float tone = pitches[i] * partial, passed = 0;
                for (int f = 0; f < Strengths.Length; f++)
                {
                    float off = (tone - mouth[i][f]) / Widths[f];
                    passed += Strengths[f] / (1 + (off * off));
                }
                float step = ((passed * loudness[i] / MathF.Sqrt(partial)) - strength) / Block;
                foreach (ref float sample in note.Slice(i * Block, Block))
                {
                    sample += strength * (float)Math.Sin(angle);
                    angle += Math.Tau * tone / Mixer.Rate;
                    strength += step;
                }
            }
        }
    }
}
