using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace QvEngine.Audio;

/// <summary>The player's loudspeakers. Without any, or after they were lost, the game goes on in silence and takes the next that appear.</summary>
public static unsafe class AudioDevice
{
    /// <summary>How many frames the device takes at once: 7 ms. As many wait meanwhile, so that a sound starts within 15 ms.</summary>
    private const int FramesAtOnce = 320;

    private const int FramesOfSilenceUntilLost = 120;
    private const int MostLossesInARow = 3;
    private const int FloatsAtOnce = 1024;
    private const int FramesBetweenLooks = 180;

    private static SDL_AudioStream* _stream;
    private static volatile int _framesUnasked;
    private static volatile int _lossesInARow;
    private static int _framesUntilLook;

    /// <summary>SDL's name for the sound server through which the game is heard, or null where there is none between it and the devices.</summary>
    private static string? _server;

    /// <summary>A device came or went. Sounds keep their places.</summary>
    public static event Action? Changed;

    /// <summary>Whether the mix is heard.</summary>
    public static bool IsOpen => _stream != null;

    /// <summary>Opens the system's usual device. The stream follows when the player chooses another one.</summary>
    internal static void Open()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) || !TryOpenStream())
            Log.Warning($"No sound device: {SDL_GetError()}. The game goes on without sound.");
        _server = SDL_GetCurrentAudioDriver() is "pulseaudio" or "pipewire" ? SDL_GetCurrentAudioDriver() : null;
    }

    internal static void Close()
    {
        if (IsOpen) SDL_DestroyAudioStream(_stream);
        _stream = null;
    }

    internal static void OnAdded()
    {
        if (IsOpen || !TryOpenStream()) return;
        Log.Info("A sound device was found.");
        Changed?.Invoke();
    }

    internal static void OnRemoved(SDL_AudioDeviceID device)
    {
        if (_server is not null) _framesUntilLook = FramesBetweenLooks;
        if (IsOpen && device == SDL_GetAudioStreamDevice(_stream)) Lose();
    }

    /// <summary>A device may also just stop asking for sound. Whoever waits for the end of a clip would then wait for ever.</summary>
    internal static void Watch()
    {
        if (IsOpen && ++_framesUnasked > FramesOfSilenceUntilLost) Lose();
        if (_framesUntilLook > 0 && --_framesUntilLook == 0) LookForServer();
    }

    /// <summary>
    /// The system's sound server may be started anew, after an update or a crash. SDL then sees all devices go, feeds one that swallows the
    /// sound, and hears of the new server only when it begins again itself.
    /// </summary>
    private static void LookForServer()
    {
        if (HasDevices()) return;
        bool wasOpen = IsOpen;
        Close();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);

        // Another way to the loudspeakers would keep them from the server.
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, _server);
        bool isBack = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO) && HasDevices() && TryOpenStream();
        if (isBack) Log.Info("The sound server is back.");
        else _framesUntilLook = FramesBetweenLooks;
        if (wasOpen || isBack) Changed?.Invoke();
    }

    private static bool HasDevices()
    {
        using var devices = SDL_GetAudioPlaybackDevices();
        return devices is { Count: > 0 };
    }

    private static void Lose()
    {
        Close();

        // A dead device can often still be opened, and then never asks for sound.
        bool isReplaced = ++_lossesInARow < MostLossesInARow && TryOpenStream();
        Log.Warning(isReplaced ? "The sound device was lost. A new one is opened." : "The sound device was lost. The game goes on without sound.");
        Changed?.Invoke();
    }

    private static bool TryOpenStream()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, $"{FramesAtOnce}");
        var format = new SDL_AudioSpec { format = SDL_AudioFormat.SDL_AUDIO_F32LE, channels = 2, freq = Mixer.Rate };
        _stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, 0);
        _framesUnasked = 0;
        if (IsOpen && !SDL_ResumeAudioStreamDevice(_stream)) Close();
        return IsOpen;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint state, SDL_AudioStream* stream, int neededBytes, int allBytes)
    {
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
