namespace QvEngine.Drawing;

/// <summary>Finds sprites by name in all atlases, and single pictures as sprites. Names ignore letter case.</summary>
public static class Sprites
{
    private static readonly Dictionary<string, Sprite> All = new(StringComparer.OrdinalIgnoreCase);
    private static readonly Dictionary<string, Atlas> Atlases = new(StringComparer.OrdinalIgnoreCase);
    private static bool _isRead;

    /// <summary>The sprite, or null and a line in the log. "white" is always there.</summary>
    public static Sprite? Find(string name) => Resources.Expect(name, FindIfAny(name));

    /// <summary>The same without the line in the log, for names that may well have no picture.</summary>
    public static Sprite? FindIfAny(string name)
    {
        ReadAtlases();
        if (All.TryGetValue(name, out var sprite)) return sprite;
        if (Resources.FindPicture(name) is not { } picture) return null;
        return All[name] = Sprite.Of(picture);
    }

    /// <summary>The sprite of one atlas, or null and a line in the log.</summary>
    public static Sprite? Find(string name, string atlas) => Atlas(atlas)?.Find(name);

    public static Atlas? Atlas(string name)
    {
        ReadAtlases();
        return Resources.Expect($"atlas/{name}", Atlases.GetValueOrDefault(name));
    }

    internal static void Reset()
    {
        All.Clear();
        Atlases.Clear();
        _isRead = false;
    }

    private static void ReadAtlases()
    {
        if (_isRead) return;
        _isRead = true;
        All[Sprite.White.Name] = Sprite.White;
        foreach (var folder in Resources.Folders)
        {
            foreach (string path in folder.PathsIn("atlas/").Order(StringComparer.Ordinal))
                if (path.EndsWith(".txt", StringComparison.OrdinalIgnoreCase)) ReadAtlas(Path.GetFileNameWithoutExtension(path), folder.Find(path)!);
            if (folder != Resources.Folders[^1]) ReadPictures(folder);
        }
    }

    /// <summary>
    /// Single pictures of a folder also take the place of atlas sprites in the folders behind it. They are known by their paths and by their
    /// names alone.
    /// </summary>
    private static void ReadPictures(ResourceFolder folder)
    {
        const string Pictures = "picture/";
        foreach (string path in folder.PathsIn(Pictures))
        {
            string name = Path.ChangeExtension(path[Pictures.Length..], null);
            if (Resources.FindPicture(name) is not { } picture) continue;
            var sprite = Sprite.Of(picture);
            All.TryAdd(name, sprite);
            All.TryAdd(Path.GetFileName(name), sprite);
        }
    }

    private static void ReadAtlas(string name, string file)
    {
        if (Atlases.ContainsKey(name)) return;
        try
        {
            var atlas = Drawing.Atlas.Read(name, file, static page => Resources.FindPictureFile($"atlas/{page}"));
            Atlases.Add(name, atlas);
            foreach (var sprite in atlas.Sprites) All.TryAdd(sprite.Name, sprite);
        }
        catch (Exception error) when (error is IOException or InvalidDataException or FormatException)
        {
            Log.Error($"Atlas {name}", error);
        }
    }
}
