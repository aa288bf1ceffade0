namespace QvEngine.Audio;

/// <summary>One playing of a clip. It outlives a stop by a few milliseconds, in which it dies away. Touched only inside <see cref="Mixer.Gate"/>.</summary>
internal sealed class Voice
{
    /// <summary>A jump of the volume would click: from silence to full takes at least 8 ms.</summary>
    private const float LargestGainStep = 1 / (0.008f * Mixer.Rate);

    private AudioClip _clip = null!;
    private short[]? _samples;
    private Task<short[]>? _reading;
    private MusicStream? _music;
    private long _musicStart;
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

    public void End()
    {
        CloseMusic();
        (Owner, _samples, _reading) = (null, null, null);
    }

    /// <summary>Gets the samples. Unless it may wait for them, music and other long clips begin a moment later, when they have come.</summary>
    public void Load(bool mayWait)
    {
        if (_clip.IsMusic)
        {
            bool isNew = _music is null;
            if (_music is null) (_music, _musicStart) = (_clip.OpenMusic((int)_frame), -(int)_frame);
            if (mayWait) _music.Execute();
            else if (isNew) _music.Begin();
        }
        else if (_samples is not null) return;
        else if (mayWait || !_clip.IsSlowToRead) _samples = _clip.ReadSamples();
        else _reading ??= Task.Run(_clip.ReadSamples);
    }

    /// <summary>Lets time pass unheard. False at the end.</summary>
    public bool Skip(int frames)
    {
        CloseMusic();
        _frame += frames * Stride;
        return Owner is not null && StaysInside();
    }

    /// <summary>Adds the next samples to a mix of two channels. False at the end.</summary>
    public bool AddTo(Span<float> mix)
    {
        if (_music is not null) return AddMusicTo(mix);
        if (_samples is null && _reading is { IsCompletedSuccessfully: true }) _samples = _reading.GetAwaiter().GetResult();
        if (_samples is null) return Owner is not null;
        if (_samples.Length == 0) return false;

        float wanted = BeginPart();
        int channels = _clip.Channels, last = _clip.Frames - 1;
        double stride = Stride;
        for (int i = 0; i < mix.Length; i += 2)
        {
            int whole = (int)_frame, here = whole * channels;
            Add(mix, i, _samples, here, whole < last ? here + channels : Loops ? 0 : here, wanted);
            _frame += stride;
            if (!StaysInside()) return false;
        }

        return Owner is not null || _gain > 0;
    }

    private bool AddMusicTo(Span<float> mix)
    {
        if (_music!.IsBroken) return false;
        double stride = Stride;
        int needed = (int)(mix.Length / 2 * stride) + 2;
        if (!_music.Has(_musicStart + (long)_frame + (_hasSounded ? needed : Math.Max(needed, MusicStream.Lead)))) return Owner is not null;

        float wanted = BeginPart();
        for (int i = 0; i < mix.Length; i += 2)
        {
            long whole = _musicStart + (long)_frame;
            Add(mix, i, _music.Samples, _music.IndexOf(whole), _music.IndexOf(whole + 1), wanted);
            _frame += stride;
            if (!StaysInside()) return false;
        }

        _music.Pass(_musicStart + (long)_frame);
        return Owner is not null || _gain > 0;
    }

    /// <summary>The volume to go to.</summary>
    private float BeginPart()
    {
        float wanted = Owner is null ? 0 : Volume;
        if (!_hasSounded && _frame == 0) _gain = wanted;
        _hasSounded = true;
        return wanted;
    }

    private void Add(Span<float> mix, int i, short[] samples, int here, int next, float wanted)
    {
        _gain += Math.Clamp(wanted - _gain, -LargestGainStep, LargestGainStep);
        float between = (float)(_frame - (int)_frame), scale = _gain / 32768;
        int right = _clip.Channels - 1;
        mix[i] += float.Lerp(samples[here], samples[next], between) * scale;
        mix[i + 1] += float.Lerp(samples[here + right], samples[next + right], between) * scale;
    }

    private bool StaysInside()
    {
        if (_frame < _clip.Frames) return true;
        double rest = _frame % _clip.Frames;
        _musicStart += (long)(_frame - rest);
        _frame = rest;
        return Loops;
    }

    private void CloseMusic()
    {
        _music?.Close();
        _music = null;
    }
}
