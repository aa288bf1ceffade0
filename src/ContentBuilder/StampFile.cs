namespace ContentBuilder;

/// <summary>Remembers beside the outputs which job made which files from which inputs.</summary>
internal sealed class StampFile : IDisposable
{
    /// <summary>Never equals a real stamp, so the job runs again.</summary>
    public const string Failed = "failed";
    private const string Name = "stamps.txt";
    private readonly string _folder;
    private readonly string _path;
    private readonly Dictionary<string, (string Stamp, string[] Files)> _old = [];
    private readonly SortedDictionary<string, (string Stamp, string[] Files)> _new = new(StringComparer.Ordinal);
    private StreamWriter? _journal;

    public StampFile(string folder)
    {
        _folder = folder;
        _path = Path.Combine(folder, Name);
        if (!File.Exists(_path)) return;
        string text = File.ReadAllText(_path);
        // Of two lines for a job the later one holds. A last one without its end is torn.
        foreach (var line in text.AsSpan(0, text.LastIndexOf('\n') + 1).EnumerateLines())
            if (line.ToString().Split('\t') is [var job, var stamp, .. var files])
                _old[job] = (stamp, files);
    }

    public void Dispose() => _journal?.Dispose();

    /// <summary>Keeps the outputs of the last run if they still hold.</summary>
    public bool Keep(string job, string stamp)
    {
        if (!_old.TryGetValue(job, out var last) || last.Stamp != stamp) return false;
        // A power cut leaves files empty that were written just before.
        if (!last.Files.All(file => new FileInfo(Path.Combine(_folder, file)) is { Exists: true, Length: > 0 })) return false;
        _new[job] = last;
        return true;
    }

    /// <summary>
    /// Called before the first job runs. From here on the file knows only what is whole, at any moment: a run that is broken off leaves
    /// nothing half done behind, and what it finished is not made again.
    /// </summary>
    public void Begin()
    {
        Write(_new.Concat(_old.Where(entry => !_new.ContainsKey(entry.Key)).Select(static entry => KeyValuePair.Create(entry.Key, (Failed, entry.Value.Files)))));
        _journal = new StreamWriter(_path, append: true) { AutoFlush = true };
    }

    /// <summary>May be called from any thread.</summary>
    public void Set(string job, string stamp, IReadOnlyCollection<string> files)
    {
        lock (_new)
        {
            _new[job] = (stamp, [.. files]);
            // Only the end knows what to do with files that a job made before and no longer makes.
            if (stamp != Failed && (!_old.TryGetValue(job, out var last) || last.Files.All(files.Contains))) _journal!.WriteLine(LineOf(job, _new[job]));
        }
    }

    /// <summary>Writes the stamps.</summary>
    /// <param name="prune">Removes the files that no job makes any more.</param>
    public void Save(bool prune)
    {
        _journal?.Dispose();
        var wanted = _new.Values.SelectMany(entry => entry.Files).ToHashSet();
        foreach (var (job, last) in _old)
        {
            if (!prune) _new.TryAdd(job, last);
            // What a failed job made earlier is better than a hole in the game.
            else if (_new.TryGetValue(job, out var now) && now.Stamp == Failed) _new[job] = (Failed, [.. now.Files.Union(last.Files)]);
            else foreach (string file in last.Files.Where(file => !wanted.Contains(file))) File.Delete(Path.Combine(_folder, file));
        }
        Write(_new);
    }

    private void Write(IEnumerable<KeyValuePair<string, (string Stamp, string[] Files)>> entries)
    {
        File.WriteAllLines(_path + ".part", entries.Select(static entry => LineOf(entry.Key, entry.Value)));
        File.Move(_path + ".part", _path, overwrite: true);
    }

    private static string LineOf(string job, (string Stamp, string[] Files) entry) => string.Join('\t', [job, entry.Stamp, .. entry.Files]);
}
