using ContentBuilder.Sounds.Script;
using QvEngine.Audio;

namespace ContentBuilder.Sounds.Synthesis;

/// <summary>One ingredient of an instrument. All kinds swell, die away, slide and tremble in the same way.</summary>
internal abstract class Layer
{
    /// <summary>Pitch and loudness are worked out once for so many samples.</summary>
    protected const int Block = 16;

    /// <summary>A decay is the time in which a sound falls to a thousandth.</summary>
    private const float ToAThousandth = 6.9f;

    private readonly float _level, _hertz, _ratio, _attack, _decay, _release, _slide, _glide, _rise, _vibrato, _speed, _flutter;

    protected Layer(SoundLine line, params string[] ownSettings)
    {
        line.Allow(["level", "hz", "ratio", "attack", "decay", "release", "slide", "glide", "rise", "vibrato", "speed", "flutter", .. ownSettings]);
        _level = line.Level("level");
        _hertz = line.Number("hz", 0, 20, 14000);
        _ratio = line.Number("ratio", 1, .1f, 40);
        _attack = line.Number("attack", .002f, .0003f, 5);
        _decay = line.Number("decay", float.PositiveInfinity, .005f, 30);
        _release = line.Number("release", float.IsFinite(_decay) ? float.PositiveInfinity : .15f, .01f, 10);
        _slide = line.Number("slide", 0, -48, 48);
        _glide = line.Number("glide", .03f, .001f, 5);
        _rise = line.Number("rise", 0, -200, 200);
        _vibrato = line.Number("vibrato", 0, 0, 12);
        _speed = line.Number("speed", 5.2f, .1f, 60);
        _flutter = line.Number("flutter", 0, 0, 1);
    }

    /// <summary>Seconds until a note that is held so long has died away.</summary>
    public float Lasts(float held) => MathF.Min(_attack + _decay, held + _release);

    public abstract void AddTo(Span<float> note, float hertz, float held, Random chance);

    protected int Samples(float held) => (int)(Lasts(held) * Mixer.Rate) / Block * Block;

    protected float HertzAt(float time, float noteHertz)
    {
        // A player lets a note settle before it begins to sway.
        float sway = _vibrato * MathF.Min(1, time * _speed / 2) * MathF.Sin(MathF.Tau * _speed * time);
        float halfTones = (_slide * MathF.Exp(-time / _glide)) + (_rise * time) + sway;
        return (_hertz > 0 ? _hertz : noteHertz * _ratio) * MathF.Pow(2, halfTones / 12);
    }

    /// <param name="lateness">How many times slower than the layer this part of it swells.</param>
    /// <param name="haste">How many times faster it dies.</param>
    protected float LoudnessAt(float time, float held, float lateness = 1, float haste = 1)
    {
        float swell = MathF.Min(1, time / (_attack * lateness));
        float fall = (MathF.Max(0, time - _attack) * haste / _decay) + (MathF.Max(0, time - held) / _release);
        float tremble = _flutter == 0 ? 1 : 1 - (_flutter * (.5f - (.5f * MathF.Cos(MathF.Tau * _speed * time))));
        return _level * swell * swell * (3 - (2 * swell)) * MathF.Exp(-ToAThousandth * fall) * tremble;
    }
}
