using System.Globalization;
using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>A line of a place: a word, then numbers, colours ("#58BE48") and flags in any order.</summary>
internal sealed class Phrase
{
    private readonly string _file;
    private readonly int _line;
    private readonly List<float> _numbers = [];
    private readonly List<string> _colors = [];
    private readonly List<string> _flags = [];

    public Phrase(string file, int line, string text)
    {
        (_file, _line) = (file, line);
        string[] words = text.Split((char[])[' ', '\t'], StringSplitOptions.RemoveEmptyEntries);
        Word = words[0];
        foreach (string word in words.Skip(1))
        {
            if (word[0] == '#') _colors.Add(SKColor.TryParse(word, out _) ? word : throw Wrong($"{word} is no colour such as #58BE48"));
            else if (word.Split(',') is var parts && parts.All(static part => float.TryParse(part, CultureInfo.InvariantCulture, out _)))
                _numbers.AddRange(parts.Select(static part => float.Parse(part, CultureInfo.InvariantCulture)));
            else _flags.Add(word);
        }
    }

    public string Word { get; }
    public IReadOnlyList<float> Numbers => _numbers;
    public IReadOnlyList<string> Colors => _colors;
    public IReadOnlyList<string> Flags => _flags;

    /// <summary>The flag of a line that has only one.</summary>
    public string Name => _flags.Count == 1 ? _flags[0] : throw Wrong($"expected: {Word} NAME");

    /// <summary>Every line has luck of its own, which does not change when others are added.</summary>
    public int Seed => (int)(_numbers.Sum(static number => number * 7.13f) + Word.Length * 31 + _numbers.Count) & 0xFFFF;

    public float Number(int index, float otherwise = 0) => index < _numbers.Count ? _numbers[index] : otherwise;

    public Tone Color(string otherwise, int index = 0) => Tone.Of(index < _colors.Count ? _colors[index] : otherwise);

    public bool Has(string flag) => _flags.Contains(flag);

    /// <summary>Numbers from a place on, as points.</summary>
    public (float X, float Y)[] Points(int from = 0)
    {
        var points = new (float, float)[(_numbers.Count - from) / 2];
        for (int i = 0; i < points.Length; i++) points[i] = (_numbers[from + 2 * i], _numbers[from + 2 * i + 1]);
        return points;
    }

    public ContentException Wrong(string message) => new(_file, _line, message);
}
