using NVorbis;

namespace QvEngine.Audio;

/// <summary>
/// A sound or a piece of music. Finding one reads only its length. A short one keeps its samples after the first play; those of a long one
/// are read on another thread and held only while it plays. Of packed music never more than a few seconds lie in memory.
/// </summary>
public sealed class AudioClip
{
    /// <summary>The package's list of sounds: in each line a path that the game may ask for, and behind tabs the files that play in turn.</summary>
    internal const string ListPath = "sound/paths.txt";

    private const string OwnPlaces = "Sounds/";
    private const int MostSamplesKept = 300_000;

    private static readonly Dictionary<string, AudioClip?> Known = new(StringComparer.OrdinalIgnoreCase);
    private static readonly Dictionary<string, SoundFile> OpenFiles = [];
    private static Dictionary<string, string[]>? _files;

    private readonly SoundFile? _file;
    private readonly short[]? _made;
    private AudioClip[] _otherTakes = [];
    private int _playings;

    /// <summary>A sound that is made by the program. With two channels the samples are left, right, left ...</summary>
    public AudioClip(string name, short[] samples, int rate, int channels)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(samples.Length, channels);
        (Name, _made, Rate, Channels, Frames) = (name, samples, rate, channels, samples.Length / channels);
    }

    private AudioClip(string name, SoundFile file) => (Name, _file, Rate, Channels, Frames) = (name, file, file.Rate, file.Channels, file.Frames);

    /// <summary>The paths of all sounds of the package.</summary>
    public static IEnumerable<string> Paths => Files.Keys;

    /// <summary>The last part of the path.</summary>
    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length => (float)Frames / Rate;

    internal int Rate { get; }

    internal int Channels { get; }

    internal int Frames { get; }

    internal bool IsMusic => _file is VorbisFile;

    internal bool IsSlowToRead => Kept is null && Frames * Channels > MostSamplesKept;

    private short[]? Kept => _made ?? _file!.Kept;

    private static Dictionary<string, string[]> Files => _files ??= ReadList();

    /// <summary>The sound at a path such as "Sounds/UI/UI_Btn_Click". Null, and one line in the log, when it is missing or damaged.</summary>
    public static AudioClip? Find(string path)
    {
        if (Known.TryGetValue(path, out var clip)) return clip;
        string asked = path.Replace('\\', '/');
        string[] files = Files.GetValueOrDefault(asked) ?? [asked + ".wav"];
        clip = Open(asked, files[0]);
        if (clip is not null && files.Length > 1) clip._otherTakes = [.. files.Skip(1).Select(file => Open(asked, file)).OfType<AudioClip>()];
        return Known[path] = clip;
    }

    /// <summary>A sound in the bytes of an Ogg Vorbis file, such as a download. May be called on any thread.</summary>
    /// <exception cref="InvalidDataException">They are none.</exception>
    public static AudioClip FromBytes(string name, byte[] bytes)
    {
        try
        {
            using var reader = new VorbisReader(new MemoryStream(bytes));
            short[] samples = new short[reader.TotalSamples * reader.Channels];
            float[] part = new float[VorbisFile.PartLength];
            for (int at = 0; at < samples.Length;) at += VorbisFile.Read(reader, part, samples.AsSpan(at));
            return new AudioClip(name, samples, reader.SampleRate, reader.Channels);
        }
        catch (Exception fault) when (fault is ArgumentException or InvalidOperationException or IOException)
        {
            throw new InvalidDataException($"The sound {name} is damaged: {fault.Message}", fault);
        }
    }

    /// <summary>
    /// Reads all short sounds below a folder on other threads, one after another, so that even the first of them is heard at once. Without a
    /// device nobody hears any.
    /// </summary>
    public static async Task ReadAhead(string folder)
    {
        foreach (string path in Paths.Where(path => path.StartsWith(folder, StringComparison.OrdinalIgnoreCase)).ToArray())
            if (AudioDevice.IsOpenSoon && Find(path) is { IsMusic: false } clip)
                await Task.Run(() => Array.ForEach([clip, .. clip._otherTakes], static take => take.ReadSamples()));
    }

    /// <summary>Gives back the memory of all sounds. Whoever plays one keeps it, and the next <see cref="Find"/> reads anew.</summary>
    public static void ForgetAll()
    {
        Known.Clear();
        OpenFiles.Clear();
    }

    internal static void Reset()
    {
        ForgetAll();
        _files = null;
    }

    /// <summary>Whether both are one recording, perhaps under two names.</summary>
    public bool SoundsLike(AudioClip? other) => this == other || (_file is not null && _file == other?._file);

    /// <summary>A sound that is heard often has several takes, each a little different: they follow each other.</summary>
    internal AudioClip NextTake()
    {
        int take = _playings++ % (_otherTakes.Length + 1);
        return take == 0 ? this : _otherTakes[take - 1];
    }

    /// <param name="frame">With which it begins.</param>
    internal MusicStream OpenMusic(int frame) => new((VorbisFile)_file!, frame);

    /// <summary>Empty, with a line in the log, when the file can no longer be read.</summary>
    internal short[] ReadSamples()
    {
        if (Kept is { } kept) return kept;
        try
        {
            return IsSlowToRead ? _file!.ReadSamples() : _file!.Kept = _file.ReadSamples();
        }
        catch (Exception fault) when (fault is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Warning($"The sound {_file!.Path} cannot be read: {fault.Message}");
            return _file.Kept = [];
        }
    }

    private static AudioClip? Open(string path, string listed)
    {
        if (Resources.Expect(path, Resources.FindFile(listed)) is not { } file) return null;
        try
        {
            if (!OpenFiles.TryGetValue(file, out var sound)) OpenFiles[file] = sound = SoundFile.Open(file);
            return new AudioClip(path[(path.LastIndexOf('/') + 1)..], sound);
        }
        catch (Exception fault) when (fault is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Warning($"The sound {file} is damaged: {fault.Message}");
            return null;
        }
    }

    /// <summary>A folder's sounds are those of its list and those that lie where they are asked for. What stands in several folders comes from the first.</summary>
    private static Dictionary<string, string[]> ReadList()
    {
        var files = new Dictionary<string, string[]>(StringComparer.OrdinalIgnoreCase);
        foreach (var folder in Resources.Folders)
        {
            foreach (string path in folder.PathsIn(OwnPlaces)) files.TryAdd(Path.ChangeExtension(path, null), [path]);
            if (folder.Find(ListPath) is not { } list) continue;
            foreach (string line in File.ReadLines(list))
                if (line.Split('\t') is [var path, _, ..] words) files.TryAdd(path, words[1..]);
        }

        return files;
    }
}
