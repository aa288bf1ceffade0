namespace QvEngine.Audio;

/// <summary>One playing of a clip. It outlives a stop by a few milliseconds, in which it dies away. Touched only inside <see cref="Mixer.Gate"/>.</summary>
internal sealed class Voice
{
    /// <summary>A jump of the volume would click: from silence to full takes at least 8 ms.</summary>
    private const float LargestGainStep = 1 / (0.008f * Mixer.Rate);

    private AudioClip _clip = null!;
    private short[]? _samples;
    private Task<short[]>? _reading;
    private double _frame;
    private float _gain;
    private bool _hasSounded;

    /// <summary>Null once it was stopped or has ended.</summary>
    public object? Owner { get; set; }

    public float Volume { get; set; }

    public float Pitch { get; set; }

    public bool Loops { get; set; }

    public float Seconds
    {
        get => (float)(_frame / _clip.Rate);
        set => _frame = Math.Clamp((double)value * _clip.Rate, 0, _clip.Frames - 1);
    }

    private double Stride => (double)Pitch * _clip.Rate / Mixer.Rate;

    public void Begin(object owner, AudioClip clip) => (Owner, _clip, _frame, _gain, _hasSounded) = (owner, clip, 0, 0, false);

    public void End() => (Owner, _samples, _reading) = (null, null, null);

    /// <summary>Gets the samples. Unless it may wait for them, a long clip begins a moment later, when they have come.</summary>
    public void Load(bool mayWait)
    {
        if (_samples is not null) return;
        if (mayWait || !_clip.IsSlowToRead) _samples = _clip.ReadSamples();
        else _reading ??= Task.Run(_clip.ReadBeginning);
    }

    /// <summary>Lets time pass unheard. False at the end.</summary>
    public bool Skip(int frames)
    {
        _frame += frames * Stride;
        return Owner is not null && StaysInside();
    }

    /// <summary>Adds the next samples to a mix of two channels. False at the end.</summary>
    public bool AddTo(Span<float> mix)
    {
        if (_samples is null && _reading is { IsCompletedSuccessfully: true }) _samples = _reading.GetAwaiter().GetResult();
        if (_samples is null) return Owner is not null;
        if (_samples.Length == 0) return false;

        float wanted = Owner is null ? 0 : Volume;
        if (!_hasSounded && _frame == 0) _gain = wanted;
        _hasSounded = true;
        int channels = _clip.Channels, last = _clip.Frames - 1;
        double stride = Stride;
        for (int i = 0; i < mix.Length; i += 2)
        {
            _gain += Math.Clamp(wanted - _gain, -LargestGainStep, LargestGainStep);
            int whole = (int)_frame;
            float between = (float)(_frame - whole), scale = _gain / 32768;
            int here = whole * channels, next = whole < last ? here + channels : Loops ? 0 : here;
            mix[i] += float.Lerp(_samples[here], _samples[next], between) * scale;
            mix[i + 1] += float.Lerp(_samples[here + channels - 1], _samples[next + channels - 1], between) * scale;
            _frame += stride;
            if (!StaysInside()) return false;
        }

        return Owner is not null || _gain > 0;
    }

    private bool StaysInside()
    {
        if (_frame < _clip.Frames) return true;
        _frame %= _clip.Frames;
        return Loops;
    }
}
