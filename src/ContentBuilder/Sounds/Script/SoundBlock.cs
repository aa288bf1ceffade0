namespace ContentBuilder.Sounds.Script;

/// <summary>An instrument, a sound or a piece of music as it is written: a heading and the indented lines below it.</summary>
/// <param name="Folders">Where the game finds a sound.</param>
internal sealed record SoundBlock(SoundLine Head, IReadOnlyList<string> Folders)
{
    public List<SoundLine> Lines { get; } = [];

    public string Name => Head.Name;

    /// <summary>All that it says, to tell whether it changed.</summary>
    public string Text => string.Join('\n', Lines.Prepend(Head).Select(static line => line.Text));

    public IEnumerable<SoundLine> LinesOf(string kind) => Lines.Where(line => line.Kind == kind);
}
