using ContentBuilder.Sounds.Script;
using QvEngine.Audio;

namespace ContentBuilder.Sounds.Synthesis;

/// <summary>
/// A sum of pure tones. As in wood, strings and bells, the higher ones die sooner; as in a blown note, they also come later.
/// </summary>
internal sealed class ToneLayer : Layer
{
    private const float Highest = Mixer.Rate * .44f;
    private const float Inaudible = .0002f;

    private readonly (float Ratio, float Strength)[] _partials;
    private readonly float _damp, _bloom;
    private readonly float[] _tunings;

    public ToneLayer(SoundLine line) : base(line, "damp", "bloom", "chorus")
    {
        line.Word(1, "the strength of at least one partial");
        _partials = [.. line.Words.Skip(1).Select((word, i) => word.Split(':') is [var ratio, var strength]
            ? (line.NumberOf(ratio, .1f, 40), line.NumberOf(strength, 0, 4))
            : (i + 1f, line.NumberOf(word, 0, 4)))];
        _damp = line.Number("damp", .7f, 0, 3);
        _bloom = line.Number("bloom", 0, 0, 2);
        float cents = line.Number("chorus", 0, 0, 100);
        _tunings = cents == 0 ? [1] : [1, MathF.Pow(2, cents / 1200), MathF.Pow(2, -cents * .83f / 1200)];
    }

    public override void AddTo(Span<float> note, float hertz, float held, Random chance)
    {
        note = note[..Samples(held)];
        float[] course = new float[note.Length / Block];
        for (int i = 0; i < course.Length; i++) course[i] = HertzAt((float)i * Block / Mixer.Rate, hertz);
        foreach (float tuning in _tunings)
        {
            // The outer players of a chorus stay softer, so that the three never cancel each other.
            float share = tuning == 1 ? 1 : .42f;
            foreach (var (ratio, strength) in _partials)
                if (strength > 0) AddPartial(note, course, ratio * tuning, strength * share, held, tuning == 1 ? 0 : chance.NextSingle() * MathF.Tau);
        }
    }

    private void AddPartial(Span<float> note, float[] course, float ratio, float strength, float held, float phase)
    {
        float haste = MathF.Pow(ratio, _damp), lateness = 1 + (_bloom * MathF.Max(0, ratio - 1));
        var (y, x) = Math.SinCos(phase);
        float loudness = 0, turning = float.NaN;
        Turn turn = default;
        for (int block = 0; block < course.Length; block++)
        {
            float hertz = course[block] * ratio;
            float next = hertz > Highest ? 0 : strength * LoudnessAt((block + 1f) * Block / Mixer.Rate, held, lateness, haste);
            if (next < Inaudible && next < loudness && hertz <= Highest) return;

            if (hertz != turning)
            {
                turning = hertz;
                turn = new Turn(Math.Tau * hertz / Mixer.Rate);
            }

            float step = (next - loudness) / Block;
            turn.AddTo(note.Slice(block * Block, Block), ref x, ref y, loudness, step);
            loudness = next;
        }
    }
}
