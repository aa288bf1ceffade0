using System.Globalization;

namespace ContentBuilder.Sounds.Script;

/// <summary>One line of a sound file: plain words, and settings written as <c>name=value</c>. It knows its place, for faults.</summary>
internal sealed class SoundLine
{
    private readonly string _file;
    private readonly int _number;

    public SoundLine(string file, int number, string text)
    {
        (_file, _number, Text) = (file, number, text);
        foreach (string word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word.Split('=') is not [var name, var value]) Words.Add(word);
            else if (!Settings.TryAdd(name, value)) throw Fault($"'{name}' is set twice.");
        }
        if (Words.Count == 0) throw Fault("a line begins with a word, not with a setting.");
    }

    public string Text { get; }

    public List<string> Words { get; } = [];

    public OrderedDictionary<string, string> Settings { get; } = [];

    public string Kind => Words[0];

    public string Name => Word(1, "a name");

    public ContentException Fault(string message) => new(_file, _number, message);

    public SoundLine WithoutKind() => new(_file, _number, Text[Kind.Length..]);

    public string Word(int index, string what) => index < Words.Count ? Words[index] : throw Fault($"{what} must follow '{Words[^1]}'.");

    /// <summary>Refuses every other setting, so that a slip of the pen is not just ignored.</summary>
    public void Allow(params string[] names)
    {
        if (Settings.Keys.FirstOrDefault(name => !names.Contains(name)) is { } unknown)
            throw Fault($"there is no setting '{unknown}' here. There are: {string.Join(' ', names)}.");
    }

    public float Number(string setting, float usual, float least, float most) =>
        Settings.TryGetValue(setting, out string? text) ? NumberOf(text, least, most) : usual;

    /// <summary>A setting in decibels, as a factor.</summary>
    public float Level(string setting, float usual = 0, float most = 12) => MathF.Pow(10, Number(setting, usual, -60, most) / 20);

    /// <summary>How loud a sound or a piece comes out, as a factor. Fanfares have -17: far above that somebody lost a digit.</summary>
    public float Loudness(float usual) => Level("loud", usual, most: -10);

    public float NumberOf(string text, float least, float most) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out float number) && number >= least && number <= most
            ? number
            : throw Fault($"'{text}' is no number from {least} to {most}.");
}
