using ContentBuilder.Sounds.Synthesis;

namespace ContentBuilder.Sounds.Script;

/// <summary>All files of <c>content/Sounds</c>, read. Its README says how they are written.</summary>
internal sealed class SoundBook
{
    private readonly OrderedDictionary<string, SoundBlock> _blocks = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, Instrument> _instruments = [];

    public SoundBook(IEnumerable<string> files)
    {
        foreach (string file in files) Read(file);
        foreach (var block in All("instrument")) _instruments[block.Name] = new Instrument(block);
    }

    public IEnumerable<SoundBlock> All(string kind) => _blocks.Values.Where(block => block.Head.Kind == kind);

    public Instrument Instrument(string name, SoundLine asker) =>
        _instruments.GetValueOrDefault(name) ?? throw asker.Fault($"there is no instrument '{name}'.");

    /// <summary>The block that another one is <c>like</c>, if it says so, and then the block itself.</summary>
    public SoundBlock[] WithModel(SoundBlock block)
    {
        if (!block.Head.Settings.TryGetValue("like", out string? name)) return [block];
        var model = _blocks.GetValueOrDefault($"{block.Head.Kind} {name}") ?? throw block.Head.Fault($"there is no {block.Head.Kind} '{name}'.");
        return model.Head.Settings.ContainsKey("like") ? throw block.Head.Fault($"'{name}' is itself like another one: name that one.") : [model, block];
    }

    /// <summary>All that decides how a block sounds, as text: of the instruments only those whose names occur in it, so that a new voice plays no old sound anew.</summary>
    public string TextOf(SoundBlock block)
    {
        string text = string.Join('\n', WithModel(block).Concat(All("patterns")).Select(static used => used.Text));
        return string.Join('\n', All("instrument").Where(instrument => text.Contains(instrument.Name, StringComparison.Ordinal)).Select(static used => used.Text).Prepend(text));
    }

    private void Read(string file)
    {
        SoundBlock? block = null;
        List<string> folders = [];
        int number = 0;
        foreach (string written in File.ReadLines(file))
        {
            number++;
            // A sharp stands directly behind its note, a comment's sign never does.
            string text = (" " + written.Replace('\t', ' ')).Split(" #")[0].Trim();
            if (text.Length == 0) continue;
            var line = new SoundLine(file, number, text);
            if (char.IsWhiteSpace(written[0])) (block ?? throw line.Fault("an indented line needs a heading above it.")).Lines.Add(line);
            else if (line.Kind == "folder") folders = line.Words[1..];
            else block = Begin(line, folders);
        }
    }

    private SoundBlock Begin(SoundLine head, List<string> folders)
    {
        if (head.Kind is not ("instrument" or "sound" or "music" or "patterns"))
            throw head.Fault($"'{head.Kind}' begins nothing. Write instrument, sound, music, patterns or folder.");
        if (head.Kind is "sound" or "music" && folders.Count == 0) throw head.Fault("a line such as 'folder Sounds/UI' must stand above sounds and music.");
        if (head.Name.AsSpan().ContainsAny('/', '\\')) throw head.Fault("a name has no slashes.");
        var block = new SoundBlock(head, folders);
        return _blocks.TryAdd($"{head.Kind} {head.Name}", block) ? block : throw head.Fault($"there is already a {head.Kind} '{head.Name}'.");
    }
}
