using Game.Shell;
using QvEngine;
using QvEngine.Audio;
using QvEngine.Routines;
using QvEngine.Storage;

namespace Game.Services.Sounds;

/// <summary>
/// Plays all music and sounds of the game: one piece of music at a time, which melts into the next, and any number of effects on channels
/// that are used again. A sound that is missing is silent.
/// </summary>
public sealed partial class SoundManager : Component
{
    private const string MusicFolder = "Sounds/BGM/";
    private const string EffectFolder = "Sounds/Efx/";
    private const string ButtonFolder = "BuiltIn/Sounds/UI/";
    private const string VoiceFolder = "Sounds/Voice/";
    private const string MusicKey = "VolumeBgm";
    private const string EffectKey = "VolumeEffect";
    private const float UsualMusicVolume = 0.5f;
    private const int ChannelsAtStart = 10;

    // Four decibels less for each of a volley: all are heard, and together they are hardly louder than one.
    private const float VolleySeconds = 0.3f;
    private const float ShareInVolley = 0.63f;

    // Music that is faded to nothing ends. This little keeps it going unheard.
    private const float Silence = 0.0001f;

    private const float SavePause = 0.3f;

    private static readonly string[] FileExtensions = [".wav", ".ogg", ".mp3"];

    private readonly List<AudioSource> _channels = [];
    private AudioSource? _music;
    private AudioSource? _voice;
    private DelayedCall? _saving;
    private int _pauses;
    private bool _isMusicPaused;

    public float BgmVolume { get; private set; } = UsualMusicVolume;

    public float EffectVolume { get; private set; } = 1;

    /// <summary>The name of the music that plays, or "".</summary>
    public static string CurrentBgm => Instance._music != null && Instance._music.IsPlaying ? Instance._music.Clip?.Name ?? "" : "";

    private static SoundManager Instance => GameService.Instance.SoundManager;

    private float MusicNow => _pauses > 0 || _isMusicPaused ? Silence : Math.Max(BgmVolume, Silence);

    private float EffectNow => _pauses > 0 ? 0 : EffectVolume;

    /// <summary>Music by its name, such as "BGM_Campaign_Forest". What plays already goes on, also where two places share a tune.</summary>
    public static void Play_BGM(string bgmName, float crossFade = 0.5f, bool loop = true) => Instance.PlayMusic(bgmName, crossFade, loop);

    /// <summary>While the player reads how a battle went. It swells as the fanfare dies away.</summary>
    public static void PlayResultMusic() => Play_BGM("BGM_Result", crossFade: 4);

    public static void Stop_BGM()
    {
        if (Instance._music != null) Instance._music.Stop();
    }

    /// <summary>The music goes on unheard until <see cref="Resume_BGM"/>.</summary>
    public static void Pause_BGM() => Instance.PauseMusic(true);

    public static void Resume_BGM() => Instance.PauseMusic(false);

    /// <summary>Many of them in a row, or in one frame, are hardly louder than one.</summary>
    public static void PlayUISound(Btn btnType) => Play_SoundClipOneInSameTime(ButtonFolder, $"UI_Btn_{btnType}");

    /// <inheritdoc cref="PlayUISound(Btn)"/>
    public static void PlayUISound(Efx type, bool loop = false) => Play_SoundClipOneInSameTime(EffectFolder, $"UI_Efx_{type}", loop);

    /// <inheritdoc cref="PlayUISound(Btn)"/>
    public static void PlayUISoundOneInSameTime(Efx type, bool loop = false) => PlayUISound(type, loop);

    /// <summary>The tap on a hero.</summary>
    public static void Play_ClickSound() => Instance.Play(ButtonFolder + "UI_Btn_ClickHero", false);

    /// <summary>A hero says something. Whoever spoke before falls silent.</summary>
    public static void Play_Voice(string clipName)
    {
        StopVoice();
        Instance._voice = Instance.Play(VoiceFolder + clipName, false);
    }

    public static void StopVoice()
    {
        if (Instance._voice != null) Instance._voice.Stop();
        Instance._voice = null;
    }

    /// <param name="path">The folder with its closing slash.</param>
    public static void Play_SoundClip(string path, string clipName, bool loop = false) => Instance.Play(path + clipName, loop);

    public static void Play_SoundClip(AudioClip clip, bool loop = false) => Instance.Play(clip, loop);

    /// <summary>A sound that goes on until its channel is stopped.</summary>
    public static AudioSource Play_SoundLoop(string path, string clipName) => Instance.Play(path + clipName, true);

    /// <summary>Once in a frame. A volley is heard as one: what begins while its like has hardly begun is softer each time.</summary>
    public static void Play_SoundClipOneInSameTime(string path, string clipName, bool loop = false)
    {
        float share = 1;
        foreach (var channel in Instance._channels)
        {
            if (!channel.IsPlaying || channel.Position >= VolleySeconds || channel.Clip?.Name != clipName) continue;
            if (channel.Position <= 0) return;
            share *= ShareInVolley;
        }

        Instance.Play(path + clipName, loop).Volume *= share;
    }

    public static void Stop_EfxLoop(Efx type) => Stop_SoundClip($"UI_Efx_{type}");

    public static void Stop_SoundClip(string name)
    {
        foreach (var channel in Instance._channels)
            if (channel.IsPlaying && channel.Clip?.Name == name) channel.Stop();
    }

    /// <summary>No effects until <see cref="Resume_Efx"/>. The player's own setting stays.</summary>
    public static void Pause_Efx() => Instance.SetEffectVolume(0);

    public static void Resume_Efx() => Instance.SetEffectVolume(Preferences.GetFloat(EffectKey, 1));

    /// <summary>Silence while a film or an advert is shown. Each call wants its <see cref="ResumeSounds"/>.</summary>
    public static void PauseSounds() => Instance.Pause(1);

    public static void ResumeSounds() => Instance.Pause(-1);

    /// <summary>What the lobby's pages and popups play.</summary>
    public static async Task ReadAhead()
    {
        await AudioClip.ReadAhead("Sounds/UI/");
        await AudioClip.ReadAhead(EffectFolder + "UI_");
    }

    /// <summary>The name of a sound without ".wav", ".ogg" or ".mp3".</summary>
    public static string Remove_FileExtension(string name) =>
        FileExtensions.FirstOrDefault(name.Contains) is { } extension ? name.Replace(extension, "", StringComparison.Ordinal) : name;

    /// <summary>Gives back the memory of all sounds that are not playing.</summary>
    public void Unuse_Resources()
    {
        foreach (var channel in _channels)
            if (!channel.IsPlaying) channel.Clip = null;
        AudioClip.ForgetAll();
    }

    public void OnInitialize()
    {
        _ = AudioClip.ReadAhead(ButtonFolder);
        BgmVolume = Preferences.GetFloat(MusicKey, UsualMusicVolume);
        EffectVolume = Preferences.GetFloat(EffectKey, 1);
        (_pauses, _isMusicPaused) = (0, false);
        UpdateVolume();
    }

    public void SetAndSaveVolume(float bgm, float effect)
    {
        (BgmVolume, EffectVolume) = (Math.Clamp(bgm, 0, 1), Math.Clamp(effect, 0, 1));
        Preferences.SetFloat(MusicKey, BgmVolume);
        Preferences.SetFloat(EffectKey, EffectVolume);
        UpdateVolume();

        // A finger on a slider brings another volume with each frame, and the disk may take longer than that.
        _saving?.Cancel();
        _saving = CallLater(SavePause, Preferences.Save);
    }

    protected override void OnCreated()
    {
        for (int i = 0; i < ChannelsAtStart; i++) AddChannel();
    }

    private void PlayMusic(string bgmName, float crossFade, bool loop)
    {
        // "BGM_Campaign_Forest" lies in the folder of its kind.
        string name = bgmName[(bgmName.LastIndexOf('/') + 1)..];
        string folder = name.Split('_') is [_, var kind, ..] && Enum.TryParse(kind, out Bgm _) ? $"{kind}/" : "";
        var clip = AudioClip.Find(MusicFolder + folder + name);
        if (_music != null && _music.IsPlaying)
        {
            if (clip is not null && clip.SoundsLike(_music.Clip))
            {
                (_music.Clip, _music.Loop) = (clip, loop);
                return;
            }

            _music.FadeTo(0, crossFade);
        }

        _music = FreeChannel();
        _music.Clip = clip;
        (_music.Loop, _music.Volume) = (loop, 0);
        _music.Play();
        _music.FadeTo(MusicNow, crossFade);
    }

    private AudioSource Play(string path, bool loop) => Play(AudioClip.Find(path), loop);

    private AudioSource Play(AudioClip? clip, bool loop)
    {
        var channel = FreeChannel();
        channel.Clip = clip;
        (channel.Loop, channel.Volume) = (loop, VolumeOf(loop));
        channel.Play();
        return channel;
    }

    private void Pause(int change)
    {
        _pauses = Math.Max(_pauses + change, 0);
        UpdateVolume();
    }

    private void PauseMusic(bool isPaused)
    {
        _isMusicPaused = isPaused;
        UpdateVolume();
    }

    private void SetEffectVolume(float volume)
    {
        EffectVolume = volume;
        UpdateVolume();
    }

    private void UpdateVolume()
    {
        SoundEffects.Volume = EffectNow;
        foreach (var channel in _channels)
        {
            // Music that makes way for the next piece ends as it began to.
            if (!channel.IsPlaying || channel.IsFadingOut) continue;
            if (channel == _music) channel.FadeTo(MusicNow, 0);
            else channel.Volume = VolumeOf(channel.Loop);
        }
    }

    /// <summary>What goes on and on is heard as the music is.</summary>
    private float VolumeOf(bool loop) => loop ? MusicNow : EffectNow;

    /// <summary>Music or a voice that is over gives its channel away, and what plays there then is neither.</summary>
    private AudioSource FreeChannel()
    {
        var free = _channels.Find(static channel => !channel.IsPlaying);
        if (free == null) return AddChannel();
        if (free == _music) _music = null;
        if (free == _voice) _voice = null;
        return free;
    }

    private AudioSource AddChannel()
    {
        var channel = new GameObject("Channel", GameObject).Add<AudioSource>();
        _channels.Add(channel);
        return channel;
    }
}
