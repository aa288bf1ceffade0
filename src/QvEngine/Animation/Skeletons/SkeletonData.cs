using System.Collections.Concurrent;
using System.IO.Compression;
using System.Numerics;
using QvEngine.Drawing;

namespace QvEngine.Animation.Skeletons;

/// <summary>
/// A figure that can move: its bones, what hangs on them, and its animations. It is read once from the folder "skeleton" and shared by
/// all that show it. <see cref="SkeletonReader"/> describes the file.
/// </summary>
public sealed class SkeletonData
{
    /// <summary>The package has the files a quarter as large.</summary>
    internal const string PackedEnding = ".gz";

    /// <summary>A figure that is read on another thread may need the rig of a second one.</summary>
    private static readonly ConcurrentDictionary<string, SkeletonData?> Loaded = new(StringComparer.OrdinalIgnoreCase);

    private readonly Matrix3x2[] _fromRest;
    private readonly Matrix3x2[] _localRest;

    internal SkeletonData(string name, Bone[] bones, Look[] looks, IEnumerable<SkeletonAnimation> animations)
    {
        (Name, Bones, Looks) = (name, bones, looks);
        Animations = animations.ToDictionary(static animation => animation.Name);
        _fromRest = Array.ConvertAll(bones, static bone => Matrix3x2.CreateTranslation(-bone.Position) * Turn(-bone.Angle));
        _localRest = Array.ConvertAll(bones, bone =>
            Turn(bone.Angle) * Matrix3x2.CreateTranslation(bone.Position) * (bone.Parent < 0 ? Matrix3x2.Identity : _fromRest[bone.Parent]));
        DeformStarts = StartDeforms(out int length);
        DeformLength = length;
    }

    public string Name { get; }

    /// <summary>The page with all pictures of the figure. Null for a rig, which has none.</summary>
    public Texture? Page { get; internal init; }

    public IEnumerable<string> AnimationNames => Animations.Keys;

    internal Bone[] Bones { get; }

    internal Slot[] Slots { get; init; } = [];

    /// <summary>The slots in the order in which they are drawn at rest.</summary>
    internal int[] Order { get; init; } = [];

    internal Look[] Looks { get; }

    /// <summary>For each skin the attachments behind <see cref="Looks"/>. The skin "default" also fills the gaps of the others.</summary>
    internal Dictionary<string, Attachment?[]> Skins { get; init; } = [];

    internal Dictionary<string, SkeletonAnimation> Animations { get; }

    /// <summary>For each look where the changes of its shape begin among those of all; -1: no animation changes it.</summary>
    internal int[] DeformStarts { get; }

    internal int DeformLength { get; }

    /// <summary>From the figure's space at rest into each bone's own space.</summary>
    internal ReadOnlySpan<Matrix3x2> FromRest => _fromRest;

    /// <summary>From each bone's own space to its parent's, at rest.</summary>
    internal ReadOnlySpan<Matrix3x2> LocalRest => _localRest;

    /// <summary>The figure, or null and one line in the log when it is missing or damaged.</summary>
    public static SkeletonData? Load(string name) => Loaded.TryGetValue(name, out var known) ? known : Keep(name, Read(name, FindFile(name)));

    /// <summary>The same, but its file and its pictures are read on other threads, so that no frame waits for them.</summary>
    public static async Task<SkeletonData?> LoadAsync(string name)
    {
        if (!Loaded.TryGetValue(name, out var data))
        {
            string? file = FindFile(name);
            data = Keep(name, await Task.Run(() => Read(name, file)));
        }

        if (data?.Page is { } page) await page.LoadAsync();
        return data;
    }

    /// <summary>The animation, or null.</summary>
    public SkeletonAnimation? Find(string animation) => Animations.GetValueOrDefault(animation);

    public bool HasSkin(string skin) => Skins.ContainsKey(skin);

    /// <summary>Frees the memory of the pictures. They come back when they are drawn again.</summary>
    public void Release() => Page?.Release();

    internal static void Reset() => Loaded.Clear();

    private static string? FindFile(string name) =>
        Resources.Expect($"skeleton/{name}.txt", Resources.FindFile($"skeleton/{name}.txt") ?? Resources.FindFile($"skeleton/{name}.txt{PackedEnding}"));

    /// <summary>Runs on any thread.</summary>
    private static (SkeletonData? Data, string? Fault) Read(string name, string? file)
    {
        try
        {
            return (file is null ? null : new SkeletonReader(name, $"skeleton/{name}.txt").Read(ReadText(file)), null);
        }
        catch (Exception error) when (error is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            return (null, error.Message);
        }
    }

    private static string ReadText(string file)
    {
        if (!file.EndsWith(PackedEnding, StringComparison.Ordinal)) return File.ReadAllText(file);
        try
        {
            using var reader = new StreamReader(new GZipStream(File.OpenRead(file), CompressionMode.Decompress));
            return reader.ReadToEnd();
        }
        catch (InvalidDataException error)
        {
            throw new InvalidDataException($"{file} is damaged: {error.Message}", error);
        }
    }

    /// <summary>Of two who asked at the same time, the second gets the figure of the first.</summary>
    private static SkeletonData? Keep(string name, (SkeletonData? Data, string? Fault) read)
    {
        if (Loaded.TryAdd(name, read.Data) && read.Fault is not null) Log.Error(read.Fault);
        return Loaded[name];
    }

    private static Matrix3x2 Turn(float degrees) => Matrix3x2.CreateRotation(degrees * (MathF.PI / 180));

    private int[] StartDeforms(out int length)
    {
        int[] counts = new int[Looks.Length];
        foreach (var animation in Animations.Values)
            foreach (var track in animation.Deforms) counts[track.Look] = Math.Max(counts[track.Look], track.Keys.Width);
        length = 0;
        for (int i = 0; i < counts.Length; i++)
        {
            int count = counts[i];
            counts[i] = count == 0 ? -1 : length;
            length += count;
        }

        return counts;
    }
}
