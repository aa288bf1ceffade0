using ContentBuilder.Sounds.Script;

namespace ContentBuilder.Sounds.Music;

/// <summary>
/// Bars between "|", of notes or of chords. The words of a bar share its time equally, and a word's parts between commas share the word's.
/// "-" holds what came before and "." rests.
/// </summary>
internal sealed class Phrase
{
    private readonly List<Stroke> _strokes = [];

    /// <param name="lines">All lines of one name: a long tune goes on in the next.</param>
    public Phrase(IEnumerable<SoundLine> lines)
    {
        foreach (var line in lines)
        {
            line.Allow();
            foreach (string bar in string.Join(' ', line.Words.Skip(2)).Split('|')) ReadBar(bar.Split(' ', StringSplitOptions.RemoveEmptyEntries), line);
        }
    }

    public int Bars { get; private set; }

    public IReadOnlyList<Stroke> Strokes => _strokes;

    private void ReadBar(string[] words, SoundLine line)
    {
        // Five or seven to the bar is far more often a slip than a wish.
        if (words.Length is not (1 or 2 or 3 or 4 or 6 or 8 or 12 or 16)) throw line.Fault($"bar {Bars + 1} of '{line.Name}' has {words.Length} words. Write 1, 2, 3, 4, 6, 8, 12 or 16.");
        for (int w = 0; w < words.Length; w++)
        {
            string[] parts = words[w].Split(',');
            double length = 1.0 / (words.Length * parts.Length);
            for (int p = 0; p < parts.Length; p++)
            {
                if (parts[p] != "-") _strokes.Add(new Stroke(parts[p], Bars + (((w * parts.Length) + p) * length), length, line));
                else if (_strokes.Count == 0) throw line.Fault("there is nothing to hold before the first '-'.");
                else _strokes[^1] = _strokes[^1] with { Length = _strokes[^1].Length + length };
            }
        }
        Bars++;
    }

    /// <summary>A word, with its start and its length in bars.</summary>
    internal readonly record struct Stroke(string Word, double Start, double Length, SoundLine Line);
}
