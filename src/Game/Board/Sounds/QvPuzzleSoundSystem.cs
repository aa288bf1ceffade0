/*
 * Lends audio sources to the board's sounds and takes them back once they fall silent. Initialize
 * fills the idle queue _list and the table of sounds, and until it has run PlaySound returns
 * false. PlaySound moves a source from _list to _activeList, adding a new one when none is idle,
 * and OnFrame moves it back. The table holds one entry for each sound, with its cached clip and
 * the time of its last play, by which repeats are held apart.
 */
using QvEngine;
using QvEngine.Audio;

namespace Game.Board.Sounds;

/// <summary>Plays the board's fixed sounds on a pool of sources. Forty blocks that land together make one sound, not forty.</summary>
public sealed class QvPuzzleSoundSystem : Component
{
    private const int SourcesMadeAhead = 25;
    private const string Folder = "MatchModule/";

    /// <summary>Three frames are exactly the usual interval, and rounding must not decide whether they exceed it.</summary>
    private const double Tolerance = 0.0001;

    private bool _initialized;
    private Dictionary<QfIngameSoundType, QfSoundInfoObject>? _soundPlayerContainer;
    private readonly Queue<AudioSource> _list = new(SourcesMadeAhead);
    private readonly List<AudioSource> _activeList = new(SourcesMadeAhead);

    public static string GetSoundResourcePath(QfIngameSoundType soundType)
    {
        switch (soundType)
        {
            case QfIngameSoundType.Block_Drop01: return "Sound/InGame_Drop_(BlockDrop)";
            // The files run one number ahead of the combos, because file 1 serves Block_Destroy:
            // Block_Combo01 plays number 2 and Block_Combo06 number 7.
            case QfIngameSoundType.Block_Combo01: return "Sound/Ingame_Block_Match_Combo_2";
            case QfIngameSoundType.Block_Combo02: return "Sound/Ingame_Block_Match_Combo_3";
            case QfIngameSoundType.Block_Combo03: return "Sound/Ingame_Block_Match_Combo_4";
            case QfIngameSoundType.Block_Combo04: return "Sound/Ingame_Block_Match_Combo_5";
            case QfIngameSoundType.Block_Combo05: return "Sound/Ingame_Block_Match_Combo_6";
            case QfIngameSoundType.Block_Combo06: return "Sound/Ingame_Block_Match_Combo_7";
            case QfIngameSoundType.Block_Destroy: return "Sound/Ingame_Block_Match_Combo_1";
            case QfIngameSoundType.Common_Shuffle: return "Sound/InGame_System_(Shuffle)";
            case QfIngameSoundType.Common_MergeSuccess: return "Sound/InGame_Drop_(SpecialLingMatch)";
            default:
                Log.Error($"잘못된 SoundType입니다. [ Type : {soundType} ]");
                return "";
        }
    }

    public bool Initialize()
    {
        for (int i = 0; i < SourcesMadeAhead; i++) _list.Enqueue(GameObject.Add<AudioSource>());
        _soundPlayerContainer ??= new(64);
        // Walks the enum's numbers from 1 to 10, so a new sound needs a number below MaxCount and
        // a path in the switch above. The present time counts as a last play, so a sound asked for
        // within the interval after this is refused.
        for (var type = QfIngameSoundType.Block_Drop01; type < QfIngameSoundType.MaxCount; type++)
            _soundPlayerContainer.TryAdd(type, new QfSoundInfoObject { Path = GetSoundResourcePath(type), LastPlayTime = Time.UnscaledNow });
        _initialized = true;
        return true;
    }

    /// <summary>False when there is no such sound, or when it began only a moment ago.</summary>
    public bool PlaySound(QfIngameSoundType soundType)
    {
        if (!_initialized || _soundPlayerContainer is null || !_soundPlayerContainer.TryGetValue(soundType, out var info)) return false;
        float interval = QvClientPuzzlePropertyData.Instance.m_SoundNextPlayDelayTime;
        // Each sound has its own time, so a drop does not hold back a combo. A refused request
        // leaves that time as it was and so does not lengthen the wait.
        if (!info.IsForcePlay && Time.UnscaledNow - info.LastPlayTime <= interval + Tolerance) return false;
        info.LastPlayTime = Time.UnscaledNow;

        var source = _list.Count > 0 ? _list.Dequeue() : GameObject.Add<AudioSource>();
        // The clip is looked up at the first play and kept in the entry; one that was not found is
        // looked up again next time.
        source.Clip = info.Clip ??= AudioClip.Find(Folder + info.Path);
        if (source.Clip is null) Log.Error($"사운드가 존재하지 않습니다. [ Path : {info.Path} ]");
        source.Volume = SoundEffects.Volume;
        source.Play();
        _activeList.Add(source);
        return true;
    }

    /// <summary>
    /// Without the table PlaySound returns false, while OnFrame still collects the sources that
    /// were playing.
    /// </summary>
    public void Release() => _soundPlayerContainer = null;

    protected override void OnFrame()
    {
        for (int i = 0; i < _activeList.Count; i++)
        {
            var source = _activeList[i];
            if (source == null || source.IsPlaying) continue;
            _list.Enqueue(source);
            _activeList.RemoveAt(i);
            // Leaving right after the removal keeps the index valid. At most one source a frame
            // comes back, the first in the list that has finished.
            return;
        }
    }

    /// <summary>Where a sound is and when it was last heard.</summary>
    private sealed class QfSoundInfoObject
    {
        public bool IsForcePlay { get; init; }

        public string Path { get; init; } = "";

        public double LastPlayTime { get; set; }

        public AudioClip? Clip { get; set; }
    }
}
