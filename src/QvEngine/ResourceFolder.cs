namespace QvEngine;

/// <summary>
/// The files below a folder, found by their path without regard to letter case or the kind of slash. The list is made once, when the
/// folder is opened.
/// </summary>
public sealed class ResourceFolder
{
    private readonly Dictionary<string, string> _files = new(StringComparer.OrdinalIgnoreCase);

    public ResourceFolder(string root)
    {
        Root = root;
        if (!Directory.Exists(root)) return;
        foreach (string file in Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories))
            _files[Path.GetRelativePath(root, file).Replace('\\', '/')] = file;
    }

    public string Root { get; }

    /// <summary>The paths of all files, with "/".</summary>
    public IEnumerable<string> Paths => _files.Keys;

    /// <summary>The whole path of a file on the disk, or null.</summary>
    public string? Find(string path) => _files.GetValueOrDefault(path.Replace('\\', '/'));
}
