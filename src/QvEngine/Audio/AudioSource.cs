using QvEngine.Layouts;

namespace QvEngine.Audio;

/// <summary>
/// A channel that plays one clip at a time. Hiding or destroying it ends the sound. The speed of the game changes neither sounds nor fades.
/// </summary>
public sealed class AudioSource : Component
{
    private AudioClip? _clip;
    private Voice? _voice;
    private float _volume = 1;
    private float _pitch = 1;
    private bool _loop;
    private float _startSeconds;
    private long _startFrame;
    private (float From, float To, float Seconds, float Elapsed)? _fade;

    /// <summary>What <see cref="Play"/> plays; none is silence. Another clip ends the one that is playing, but the same recording under another name goes on.</summary>
    public AudioClip? Clip
    {
        get => _clip;
        set
        {
            if (_clip == value) return;
            if (value is null || !value.SoundsLike(_clip)) Stop();
            _clip = value;
        }
    }

    /// <summary>0 to 1. Setting it ends a fade.</summary>
    public float Volume
    {
        get => _volume;
        set
        {
            _fade = null;
            SetVolume(value);
        }
    }

    /// <summary>Speed and height: 2 is an octave up.</summary>
    public float Pitch
    {
        get => _pitch;
        set
        {
            _pitch = float.IsNaN(value) ? 1 : Math.Clamp(value, 0.05f, 8);
            TellVoice();
        }
    }

    public bool Loop
    {
        get => _loop;
        set
        {
            _loop = value;
            TellVoice();
        }
    }

    public bool PlayOnShown { get; set; }

    public bool IsPlaying => _voice is not null && ReferenceEquals(_voice.Owner, this);

    /// <summary>Whether a fade is about to end the sound.</summary>
    public bool IsFadingOut => _fade is { To: <= 0 };

    /// <summary>Seconds into the clip. It does not move in the frame of <see cref="Play"/>: 0 means "just started".</summary>
    [NotInLayout]
    public float Position
    {
        get
        {
            using var scope = Mixer.Gate.EnterScope();
            if (!IsPlaying) return _voice is null ? _startSeconds : 0;
            return _startFrame == Time.Frame ? _startSeconds : _voice!.Seconds;
        }
        set
        {
            bool wasPlaying = IsPlaying;
            LetGo();
            _startSeconds = value > 0 ? value : 0;
            if (wasPlaying) Begin();
        }
    }

    /// <summary>Plays from the beginning, or from a <see cref="Position"/> that was set while it was silent. A hidden source plays nothing.</summary>
    public void Play()
    {
        _fade = null;
        if (_voice is not null) Stop();
        Begin();
    }

    public void Stop()
    {
        LetGo();
        (_fade, _startSeconds) = (null, 0);
    }

    /// <summary>Moves the volume evenly. A fade to 0 stops the sound at its end.</summary>
    public void FadeTo(float volume, float seconds)
    {
        _fade = (_volume, volume, seconds, 0);
        if (seconds <= 0) Animate();
    }

    /// <inheritdoc />
    protected internal override void OnShown()
    {
        if (PlayOnShown) Play();
    }

    internal override void Animate()
    {
        if (_fade is not { } fade) return;
        fade.Elapsed += Time.UnscaledDelta;
        bool isOver = fade.Elapsed >= fade.Seconds - Time.Tolerance;
        _fade = isOver ? null : fade;
        SetVolume(isOver ? fade.To : float.Lerp(fade.From, fade.To, fade.Elapsed / fade.Seconds));
        if (isOver && fade.To <= 0) Stop();
    }

    /// <inheritdoc />
    protected internal override void OnHidden() => Stop();

    private void Begin()
    {
        if (_clip is null || !IsActiveAndEnabled) return;
        _startFrame = Time.Frame;
        _voice = Mixer.Start(this, _clip, _volume, _pitch, _loop, _startSeconds);
    }

    private void LetGo()
    {
        using var scope = Mixer.Gate.EnterScope();
        if (IsPlaying) _voice!.Owner = null;
        _voice = null;
    }

    private void SetVolume(float volume)
    {
        _volume = volume > 0 ? MathF.Min(volume, 1) : 0;
        TellVoice();
    }

    private void TellVoice()
    {
        using var scope = Mixer.Gate.EnterScope();
        if (IsPlaying) (_voice!.Volume, _voice.Pitch, _voice.Loops) = (_volume, _pitch, _loop);
    }
}
