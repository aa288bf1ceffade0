namespace ContentBuilder;

/// <summary>Remembers beside the outputs which job made which files from which inputs.</summary>
internal sealed class StampFile
{
    /// <summary>Never equals a real stamp, so the job runs again.</summary>
    public const string Failed = "failed";
    private const string Name = "stamps.txt";
    private readonly string _folder;
    private readonly Dictionary<string, (string Stamp, string[] Files)> _old = [];
    private readonly SortedDictionary<string, (string Stamp, string[] Files)> _new = new(StringComparer.Ordinal);

    public StampFile(string folder)
    {
        _folder = folder;
        string path = Path.Combine(folder, Name);
        if (!File.Exists(path)) return;
        foreach (string line in File.ReadLines(path))
            if (line.Split('\t') is [var job, var stamp, .. var files])
                _old[job] = (stamp, files);
    }

    /// <summary>Keeps the outputs of the last run if they still hold.</summary>
    public bool Keep(string job, string stamp)
    {
        if (!_old.TryGetValue(job, out var last) || last.Stamp != stamp) return false;
        if (!last.Files.All(file => File.Exists(Path.Combine(_folder, file)))) return false;
        _new[job] = last;
        return true;
    }

    /// <summary>May be called from any thread.</summary>
    public void Set(string job, string stamp, IEnumerable<string> files)
    {
        lock (_new) _new[job] = (stamp, [.. files]);
    }

    /// <summary>Writes the stamps.</summary>
    /// <param name="prune">Removes the files that no job makes any more.</param>
    public void Save(bool prune)
    {
        var wanted = _new.Values.SelectMany(entry => entry.Files).ToHashSet();
        foreach (var (job, last) in _old)
        {
            if (!prune) _new.TryAdd(job, last);
            // What a failed job made earlier is better than a hole in the game.
            else if (_new.TryGetValue(job, out var now) && now.Stamp == Failed) _new[job] = (Failed, [.. now.Files.Union(last.Files)]);
            else foreach (string file in last.Files.Where(file => !wanted.Contains(file))) File.Delete(Path.Combine(_folder, file));
        }
        string path = Path.Combine(_folder, Name);
        File.WriteAllLines(path + ".part", _new.Select(entry => string.Join('\t', [entry.Key, entry.Value.Stamp, .. entry.Value.Files])));
        File.Move(path + ".part", path, overwrite: true);
    }
}
