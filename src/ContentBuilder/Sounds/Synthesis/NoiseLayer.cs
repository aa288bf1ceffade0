using ContentBuilder.Sounds.Script;
using QvEngine.Audio;

namespace ContentBuilder.Sounds.Synthesis;

/// <summary>A band of noise: breath, wind, the skin of a drum. With <c>grains</c> it crackles.</summary>
internal sealed class NoiseLayer(SoundLine line) : Layer(line, "sharp", "grains")
{
    private const float GrainDecay = 1 - (1 / (.003f * Mixer.Rate));

    private readonly float _sharpness = line.Number("sharp", 1, .3f, 60);
    private readonly float _grainsPerSample = line.Number("grains", 0, 1, 2000) / Mixer.Rate;

    public override void AddTo(Span<float> note, float hertz, float held, Random chance)
    {
        int samples = Samples(held);
        Band first = default, second = default;
        float loudness = 0, grain = 1;
        for (int start = 0; start < samples; start += Block)
        {
            float time = (float)(start + Block) / Mixer.Rate;
            float middle = Math.Clamp(HertzAt(time, hertz), 20, Mixer.Rate * .4f);
            float turn = MathF.Tan(MathF.PI * middle / Mixer.Rate);

            // A narrow band lets less through; this makes it about as strong as a tone of the same level.
            float makeUp = MathF.Sqrt(_sharpness * Mixer.Rate / middle * .9f);
            float step = ((LoudnessAt(time, held) * makeUp) - loudness) / Block;
            foreach (ref float sample in note.Slice(start, Block))
            {
                if (_grainsPerSample > 0) grain = chance.NextSingle() < _grainsPerSample ? .6f + (1.4f * chance.NextSingle()) : MathF.Max(grain * GrainDecay, .001f);
                float noise = ((chance.NextSingle() * 2) - 1) * grain;
                sample += second.Pass(first.Pass(noise, turn, _sharpness), turn, _sharpness) * loudness;
                loudness += step;
            }
        }
    }

    /// <summary>A filter that stays calm while its middle moves.</summary>
    private struct Band
    {
        private float _band, _low;

        public float Pass(float input, float turn, float sharpness)
        {
            float band = (_band + (turn * (input - _low))) / (1 + (turn * (turn + (1 / sharpness))));
            _low += 2 * turn * band;
            _band = (2 * band) - _band;
            return band / sharpness;
        }
    }
}
