using System.Collections.Concurrent;

namespace QvEngine;

/// <summary>
/// The files below a folder, found by their path without regard to letter case or the kind of slash. What lies in one of its folders is listed
/// once, when something there is first looked for: all lists together take a hard disk several seconds after the computer was switched on.
/// </summary>
public sealed class ResourceFolder(string root)
{
    /// <summary>By folder and name, both of which end with "/" for a folder.</summary>
    private readonly ConcurrentDictionary<string, Dictionary<string, string>> _lists = new(StringComparer.OrdinalIgnoreCase);

    public string Root => root;

    /// <summary>The paths of all files below one of its folders, with "/".</summary>
    /// <param name="folder">Such as "atlas/". Without it all are meant.</param>
    public IEnumerable<string> PathsIn(string folder = "") =>
        _lists.GetOrAdd(folder, List).Keys.SelectMany(name => name.EndsWith('/') ? PathsIn(folder + name) : [folder + name]);

    /// <summary>The whole path of a file on the disk, or null.</summary>
    public string? Find(string path)
    {
        path = path.Replace('\\', '/');
        return path.EndsWith('/') ? null : FindAny(path);
    }

    /// <summary>The same for a folder too, whose path ends with "/".</summary>
    private string? FindAny(string path)
    {
        int name = path.AsSpan().TrimEnd('/').LastIndexOf('/') + 1;
        return _lists.GetOrAdd(path[..name], List).GetValueOrDefault(path[name..]);
    }

    private Dictionary<string, string> List(string folder)
    {
        var list = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        string? place = folder.Length == 0 ? root : FindAny(folder);
        if (!Directory.Exists(place)) return list;
        foreach (string file in Directory.EnumerateFiles(place)) list[Path.GetFileName(file)] = file;
        foreach (string inner in Directory.EnumerateDirectories(place)) list[Path.GetFileName(inner) + "/"] = inner;
        return list;
    }
}
