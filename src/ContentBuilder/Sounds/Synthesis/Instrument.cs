using ContentBuilder.Sounds.Script;
using QvEngine.Audio;

namespace ContentBuilder.Sounds.Synthesis;

/// <summary>Layers that sound together. Every note of every instrument comes out equally loud, so that levels mean the same everywhere.</summary>
internal sealed class Instrument
{
    private const int FadeSamples = 160;

    private readonly Layer[] _layers;

    public Instrument(SoundBlock block)
    {
        block.Head.Allow();
        if (block.Lines.Count == 0) throw block.Head.Fault("an instrument needs a 'tone', 'noise', 'string' or 'voice' line.");
        _layers = [.. block.Lines.Select<SoundLine, Layer>(static line => line.Kind switch
        {
            "tone" => new ToneLayer(line),
            "noise" => new NoiseLayer(line),
            "string" => new StringLayer(line),
            "voice" => new VoiceLayer(line),
            _ => throw line.Fault($"'{line.Kind}' is no layer. Write tone, noise, string or voice."),
        })];
    }

    /// <param name="take">Two takes of one note differ in their noise and in how a chorus beats.</param>
    public float[] Play(float pitch, float held, int take)
    {
        float[] note = new float[(int)(_layers.Max(layer => layer.Lasts(held)) * Mixer.Rate) + FadeSamples];
        var chance = new Random(((int)pitch * 31) + take);
        foreach (var layer in _layers) layer.AddTo(note, Pitch.Hertz(pitch), held, chance);
        float gain = 1 / MathF.Max(Loudness.Loudest(note), .0001f);
        for (int i = 0; i < note.Length; i++) note[i] *= gain * MathF.Min(1, (note.Length - 1f - i) / (2 * FadeSamples));
        return note;
    }
}
