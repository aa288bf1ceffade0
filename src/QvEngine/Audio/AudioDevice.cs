using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace QvEngine.Audio;

/// <summary>
/// The player's loudspeakers. Without any, or after they were lost, the game goes on in silence and takes the next that appear. A sound server
/// may keep anybody waiting who opens or closes something. So another thread does that, one thing at a time, and until it is done there is silence.
/// </summary>
public static unsafe class AudioDevice
{
    /// <summary>How many frames the device takes at once: 7 ms. As many wait meanwhile, so that a sound starts within 15 ms.</summary>
    private const int FramesAtOnce = 320;

    /// <summary>PulseAudio splits this again and comes for the parts one by one: with less it is too late now and then, which crackles.</summary>
    private const int FramesAtOnceForPulse = 1024;

    private const int FramesOfSilenceUntilLost = 120;
    private const int MostLossesInARow = 3;
    private const int FloatsAtOnce = 1024;
    private const int FramesBetweenLooks = 180;
    private const int MillisecondsToClose = 1000;

    private static volatile SDL_AudioStream* _stream;

    /// <summary>The stream that is being opened in place of the last one, or null. It ends with 0 where there is none.</summary>
    private static Task<nint>? _change;
    private static bool _wasAddedMeanwhile;
    private static bool _isMissed;
    private static volatile int _framesUnasked;
    private static volatile int _lossesInARow;
    private static int _framesUntilLook;

    /// <summary>SDL's name for the sound server through which the game is heard, or null where there is none between it and the devices.</summary>
    private static volatile string? _server;

    /// <summary>Whether the mix is heard.</summary>
    public static bool IsOpen => _stream != null;

    /// <summary>Whether the mix is heard, or may be in a moment.</summary>
    internal static bool IsOpenSoon => IsOpen || _change is not null;

    /// <summary>
    /// Held while SDL's whole sound begins or ends. Whoever reads events has to have it too: SDL then looks for news of devices, in places that
    /// are just being made or given back.
    /// </summary>
    internal static Lock Renewal { get; } = new();

    /// <summary>Opens the system's usual device. The stream follows when the player chooses another one.</summary>
    internal static void Open() => Change(static _ =>
    {
        SoundServer.AwaitAnswer();
        nint stream = StartSound() ? OpenStream() : 0;
        if (stream == 0) Log.Warning($"No sound device: {SDL_GetError()}. The game goes on without sound.");
        _server = SDL_GetCurrentAudioDriver() is "pulseaudio" or "pipewire" ? SDL_GetCurrentAudioDriver() : null;
        return stream;
    });

    /// <summary>A sound server that does not answer keeps the game's end waiting for a moment only.</summary>
    internal static void Close()
    {
        if (_change?.Wait(MillisecondsToClose) == false) return;
        _wasAddedMeanwhile = false;
        TakeChange();
        Change(static last =>
        {
            CloseStream(last);
            StopSound();
            return 0;
        });
        if (_change!.Wait(MillisecondsToClose)) _change = null;
    }

    internal static void OnAdded()
    {
        _wasAddedMeanwhile = _change is not null;
        if (!IsOpenSoon) Change(static _ => OpenStream());
    }

    internal static void OnRemoved(SDL_AudioDeviceID device)
    {
        if (_server is not null) _framesUntilLook = FramesBetweenLooks;
        if (IsOpen && device == SDL_GetAudioStreamDevice(_stream)) Lose();
    }

    /// <summary>A device may also just stop asking for sound. Whoever waits for the end of a clip would then wait for ever.</summary>
    internal static void Watch()
    {
        if (_change is not null)
        {
            if (_change.IsCompleted) TakeChange();
            return;
        }

        if (IsOpen && ++_framesUnasked > FramesOfSilenceUntilLost) Lose();
        else if (_framesUntilLook > 0 && --_framesUntilLook == 0) LookForServer();
    }

    /// <summary>Leaves the stream to another thread, which gives back the next one.</summary>
    private static void Change(Func<nint, nint> change)
    {
        nint last = (nint)_stream;
        _stream = null;
        _change = Task.Factory.StartNew(() => change(last), CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
    }

    private static void TakeChange()
    {
        if (_change is null) return;
        _stream = (SDL_AudioStream*)_change.GetAwaiter().GetResult();
        (_change, _framesUnasked) = (null, 0);
        if (IsOpen && _isMissed) Log.Info("There is sound again.");
        _isMissed = !IsOpen;
        if (IsOpen) _wasAddedMeanwhile = false;
        else if (_wasAddedMeanwhile) OnAdded();
        else if (_server is not null) _framesUntilLook = FramesBetweenLooks;
    }

    /// <summary>
    /// The system's sound server may be started anew, after an update or a crash. SDL then sees all devices go, feeds one that swallows the
    /// sound, and hears of the new server only when it begins again itself.
    /// </summary>
    private static void LookForServer()
    {
        if (HasDevices())
        {
            // One that answers late may have refused the last stream.
            if (_lossesInARow < MostLossesInARow) OnAdded();
            return;
        }

        Replace(static () =>
        {
            SoundServer.AwaitAnswer();
            StopSound();

            // Another way to the loudspeakers would keep them from the server.
            SDL_SetHint(SDL_HINT_AUDIO_DRIVER, _server);
            return StartSound() && HasDevices() ? OpenStream() : 0;
        });
    }

    private static bool HasDevices()
    {
        using var devices = SDL_GetAudioPlaybackDevices();
        return devices is { Count: > 0 };
    }

    private static void Lose()
    {
        // A dead device can often still be opened, and then never asks for sound.
        bool mayOpen = ++_lossesInARow < MostLossesInARow;
        Replace(() => mayOpen ? OpenStream() : 0);
    }

    private static void Replace(Func<nint> open)
    {
        if (IsOpen) Log.Warning("The sound device was lost. The game goes on without sound until there is one again.");
        _isMissed = true;
        Change(last =>
        {
            CloseStream(last);
            return open();
        });
    }

    private static bool StartSound()
    {
        using var scope = Renewal.EnterScope();
        return SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    private static void StopSound()
    {
        using var scope = Renewal.EnterScope();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    private static nint OpenStream()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, $"{(SDL_GetCurrentAudioDriver() == "pulseaudio" ? FramesAtOnceForPulse : FramesAtOnce)}");
        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 2, freq = Mixer.Rate };
        var stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, 0);
        if (stream == null || SDL_ResumeAudioStreamDevice(stream)) return (nint)stream;
        SDL_DestroyAudioStream(stream);
        return 0;
    }

    private static void CloseStream(nint stream)
    {
        if (stream != 0) SDL_DestroyAudioStream((SDL_AudioStream*)stream);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint state, SDL_AudioStream* stream, int neededBytes, int allBytes)
    {
        // One that was given up may still ask. The game's time already passes without it.
        if (stream != _stream) return;
        _framesUnasked = _lossesInARow = 0;
        float* mix = stackalloc float[FloatsAtOnce];
        for (int left = (neededBytes + 7) / 8 * 2; left > 0; left -= FloatsAtOnce)
        {
            int count = Math.Min(left, FloatsAtOnce);
            Mixer.Fill(new Span<float>(mix, count));
            SDL_PutAudioStreamData(stream, (nint)mix, count * sizeof(float));
        }
    }
}
