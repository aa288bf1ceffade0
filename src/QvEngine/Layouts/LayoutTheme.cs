namespace QvEngine.Layouts;

/// <summary>The styles and named values that all layouts share.</summary>
internal sealed class LayoutTheme
{
    private readonly Dictionary<string, LayoutElement> _styles = [];
    private readonly Dictionary<string, string> _values = [];

    public LayoutTheme(LayoutElement? root, List<LayoutException> faults)
    {
        foreach (var entry in root?.Children ?? [])
        {
            if (entry.Type == "Values")
                foreach (var (name, text) in entry.Attributes) _values[name] = text.Value;
            else if (entry.Type != "Style" || entry.Take("name") is not { } name)
                faults.Add(new LayoutException(entry.File, entry.Line, "a theme holds <Values name=\"value\" .../> and <Style name=\"...\" ...>."));
            else if (!_styles.TryAdd(name, entry))
                faults.Add(new LayoutException(entry.File, entry.Line, $"there are two styles '{name}'."));
        }
    }

    public LayoutElement? Style(string name) => _styles.GetValueOrDefault(name);

    /// <summary>Puts the named values in: "@gold" anywhere among the words of a text.</summary>
    public string Fill(string text)
    {
        if (!text.Contains('@')) return text;
        string[] words = text.Split(' ');
        for (int i = 0; i < words.Length; i++)
            if (words[i].StartsWith('@') && _values.TryGetValue(words[i][1..], out string? value)) words[i] = Fill(value);
        return string.Join(' ', words);
    }
}
