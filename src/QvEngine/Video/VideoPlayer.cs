using QvEngine.Audio;
using QvEngine.Drawing;
using QvEngine.Platform;

namespace QvEngine.Video;

/// <summary>
/// Plays a film into a <see cref="Texture"/>; a <see cref="RawImage"/> on the same object shows it by itself. Every play that is not stopped
/// ends in <see cref="Ended"/> or <see cref="Failed"/>. Hiding the player stops it. The speed of the game does not change the film's.
/// </summary>
public sealed class VideoPlayer : Component
{
    private const int PatienceSeconds = 20;

    private FilmDecoder? _decoder;
    private AudioSource? _sound;
    private bool _wantsToPlay;
    private int _framesPlayed;
    private int _picturesTaken;
    private int _framesWaited;

    /// <summary>The first picture is there, and with it <see cref="Texture"/> and the size.</summary>
    public event Action? Prepared;

    /// <summary>The last picture was shown.</summary>
    public event Action? Ended;

    /// <summary>The film or the program that decodes it is missing or broken. The player has stopped, and the log says why.</summary>
    public event Action<string>? Failed;

    /// <summary>A path in the package, a whole path on the disk, or an http or https address.</summary>
    public string Url { get; set; } = "";

    /// <summary>Counts from the next <see cref="Prepare"/> on.</summary>
    public bool Loop { get; set; }

    public bool PlayOnShown { get; set; }

    /// <summary>Of the film's sound, 0 to 1.</summary>
    public float Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            if (_sound != null) _sound.Volume = field;
        }
    } = 1;

    public bool IsPrepared { get; private set; }

    /// <summary>True from <see cref="Play"/> on, also while the film is still being prepared.</summary>
    public bool IsPlaying => _decoder is not null && _wantsToPlay;

    /// <summary>How much of the film was played, in seconds. It jumps where pictures were left out.</summary>
    public float Position => _framesPlayed / 60f;

    /// <summary>One texture for the whole film. It keeps the last picture after the end.</summary>
    public Texture? Texture { get; private set; }

    public int Width => Texture?.Width ?? 0;

    public int Height => Texture?.Height ?? 0;

    /// <summary>Without a window, time runs faster than any decoder: there the frame waits for its picture.</summary>
    private static TimeSpan Patience => TimeSpan.FromSeconds(GameLoop.Window is null ? PatienceSeconds : 0);

    /// <summary>Begins to read the film at <see cref="Url"/> from its start.</summary>
    public void Prepare()
    {
        Stop();
        _decoder = new FilmDecoder(Resources.FindFile(Url) ?? Url, Loop);
    }

    /// <summary>Plays as soon as the film is prepared, which it sees to if need be.</summary>
    public void Play()
    {
        if (_decoder is null) Prepare();
        _wantsToPlay = true;
    }

    public void Stop()
    {
        _decoder?.Dispose();
        (_decoder, IsPrepared, _wantsToPlay) = (null, false, false);
        _framesPlayed = _picturesTaken = _framesWaited = 0;
        if (_sound != null) _sound.Clip = null;
    }

    /// <inheritdoc />
    protected internal override void OnShown()
    {
        if (PlayOnShown) Play();
    }

    internal override void Animate()
    {
        if (_decoder is null) return;
        if (!IsPrepared) TakeFirstPicture(_decoder);
        else if (_wantsToPlay) Advance(_decoder);
    }

    /// <inheritdoc />
    protected internal override void OnHidden() => Stop();

    /// <inheritdoc />
    protected internal override void OnDestroyed() => Texture?.Dispose();

    private void TakeFirstPicture(FilmDecoder decoder)
    {
        if (decoder.Take(Patience) is not { } picture)
        {
            WaitOrEnd(decoder);
            return;
        }

        Texture?.Dispose();
        Texture = new Texture(Url, picture) { HasSmallerCopies = false };
        if (Get<RawImage>() is { } screen) screen.Texture = Texture;
        (IsPrepared, _picturesTaken, _framesWaited) = (true, 1, 0);
        Prepared?.Invoke();
    }

    private void Advance(FilmDecoder decoder)
    {
        if (_framesPlayed++ == 0) StartSound(decoder.Sound);

        // The sound never waits, so after a stall the pictures catch up with it.
        if (!Loop && _sound != null && _sound.IsPlaying) _framesPlayed = Math.Max(_framesPlayed, (int)(_sound.Position * 60) - 2);
        while (_picturesTaken <= _framesPlayed * FilmDecoder.PicturesPerSecond / 60)
        {
            if (decoder.Take(Patience) is not { } picture)
            {
                WaitOrEnd(decoder);
                return;
            }

            Texture!.Replace(picture);
            (_picturesTaken, _framesWaited) = (_picturesTaken + 1, 0);
        }
    }

    private void StartSound(AudioClip? clip)
    {
        if (_sound == null) _sound = GameObject.Add<AudioSource>();
        (_sound.Clip, _sound.Volume, _sound.Loop) = (clip, Volume, Loop);
        _sound.Play();
    }

    private void WaitOrEnd(FilmDecoder decoder)
    {
        if (decoder.HasEnded) End(decoder.Fault ?? (IsPrepared ? null : "it has no pictures"));
        else if (Patience > TimeSpan.Zero || ++_framesWaited > PatienceSeconds * 60) End($"no picture came for {PatienceSeconds} seconds");
    }

    private void End(string? fault)
    {
        Stop();
        if (fault is null)
        {
            Ended?.Invoke();
            return;
        }

        Log.Warning($"The film {Url} cannot be played: {fault}");
        Failed?.Invoke(fault);
    }
}
