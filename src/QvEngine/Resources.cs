using QvEngine.Drawing;

namespace QvEngine;

/// <summary>
/// What the game brings with it, by path without regard to letter case or the kind of slash. What is missing is null and one line in the
/// log. Sprites are found by <see cref="Sprites"/>.
/// </summary>
public static class Resources
{
    private static readonly string[] PictureEndings = [PackedPicture.Ending, ".png", ".jpg"];
    private static readonly Dictionary<string, Texture> Pictures = new(StringComparer.OrdinalIgnoreCase);
    private static readonly HashSet<string> Missing = new(StringComparer.OrdinalIgnoreCase);
    private static ResourceFolder[] _folders = [];

    /// <summary>The place in a content file whose names are looked for at the moment.</summary>
    [ThreadStatic]
    private static (string File, int Line)? _naming;

    /// <summary>The folders in use.</summary>
    public static IReadOnlyList<ResourceFolder> Folders => _folders;

    /// <summary>Takes all resources from these folders from now on. What stands in several comes from the first.</summary>
    public static void Use(params string[] folders)
    {
        _folders = Array.ConvertAll(folders, static folder => new ResourceFolder(folder));
        TextureMemory.Reset();
        Pictures.Clear();
        Missing.Clear();
        Sprites.Reset();
        Audio.AudioClip.Reset();
        Animation.Skeletons.SkeletonData.Reset();
        Animation.Clips.Clip.Reset();
    }

    /// <summary>The whole path of a file on the disk, or null.</summary>
    public static string? FindFile(string path)
    {
        foreach (var folder in _folders)
            if (folder.Find(path) is { } file) return file;
        return null;
    }

    /// <summary>The whole path of a picture's file in whatever form it is there, or null.</summary>
    /// <param name="path">Without the ending.</param>
    internal static string? FindPictureFile(string path)
    {
        foreach (var folder in _folders)
            foreach (string ending in PictureEndings)
                if (folder.Find(path + ending) is { } file) return file;
        return null;
    }

    public static byte[]? ReadBytes(string path) => Expect(path, FindFile(path)) is { } file ? File.ReadAllBytes(file) : null;

    public static string? ReadText(string path) => Expect(path, FindFile(path)) is { } file ? File.ReadAllText(file) : null;

    /// <summary>
    /// A picture from the folder "picture". Its ending may be left out. Its pixels are read when it is first drawn, or before by
    /// <see cref="Texture.LoadAsync"/>.
    /// </summary>
    public static Texture? Picture(string name) => FindPicture(name) ?? Expect<Texture>($"picture/{name}", null);

    /// <summary>A picture from another folder of the package, by its whole path there. Null: there is none.</summary>
    public static Texture? FindPictureAt(string path)
    {
        if (Pictures.TryGetValue(path, out var known)) return known;
        return FindFile(path) is { } file ? Pictures[path] = new Texture(Path.GetFileNameWithoutExtension(path), file) : null;
    }

    internal static Texture? FindPicture(string name)
    {
        if (Pictures.TryGetValue(name, out var known)) return known;
        string? file = FindPictureFile($"picture/{name}") ?? FindFile($"picture/{name}");
        return file is null ? null : Pictures[name] = new Texture(name, file);
    }

    /// <summary>Takes a step that may look for what this line names: what it misses is reported with the place.</summary>
    internal static void LookFor(string file, int line, Action step)
    {
        var around = _naming;
        _naming = (file, line);
        try { step(); }
        finally { _naming = around; }
    }

    /// <summary>Passes on what was found, and reports once what was not.</summary>
    internal static T? Expect<T>(string path, T? found) where T : class
    {
        if (found is null && Missing.Add(path)) Log.Warning(_naming is var (file, line) ? $"{file}({line}): resource {path} is missing." : $"Resource {path} is missing.");
        return found;
    }
}
