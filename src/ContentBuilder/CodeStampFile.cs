using System.Reflection;

namespace ContentBuilder;

/// <summary>Keeps the stamps that <see cref="CodeReach"/> found until the program itself changes: finding them takes longer than all else of a run in which little is due.</summary>
internal sealed class CodeStampFile
{
    private const string Name = "code.txt";
    private readonly string _path;
    private readonly string _root;
    private readonly string _program = string.Join(' ', Directory.GetFiles(AppContext.BaseDirectory, "*.pdb").Order(StringComparer.Ordinal)
        .Select(static symbols => Assembly.Load(Path.GetFileNameWithoutExtension(symbols)).ManifestModule.ModuleVersionId));

    private readonly Dictionary<string, string> _old = [];
    private readonly SortedDictionary<string, string> _new = new(StringComparer.Ordinal);

    /// <param name="folder">Where the outputs lie.</param>
    /// <param name="root">The content folder.</param>
    public CodeStampFile(string folder, string root)
    {
        _root = root;
        _path = Path.Combine(folder, Name);
        if (!File.Exists(_path)) return;
        string[] lines = File.ReadAllLines(_path);
        if (lines.Length == 0 || lines[0] != _program) return;
        foreach (string line in lines.AsSpan(1))
            if (line.Split('\t') is [var job, var stamp])
                _old[job] = stamp;
    }

    /// <summary>May be called from any thread.</summary>
    public string Of(Job job)
    {
        if (!_old.TryGetValue(job.Name, out string? stamp)) stamp = CodeReach.Stamp(job.Make, job.Code, _root);
        lock (_new) return _new[job.Name] = stamp;
    }

    public void Save()
    {
        if (_new.Count > 0) File.WriteAllLines(_path, _new.Select(static entry => $"{entry.Key}\t{entry.Value}").Prepend(_program));
    }
}
