using System.Runtime.InteropServices;

namespace QvEngine.Drawing.Lettering;

/// <summary>
/// Plans the lines of a text: they are alike in length, or full where words stand beside a straight edge, and in Japanese and Chinese end between
/// sentences or phrases, but no more than full ones would be. Where there is room, one more is better than a broken Japanese phrase.
/// The width has no say in what is best, so that a text which gets just the room that it measured keeps its lines.
/// </summary>
internal sealed class PhraseLines
{
    /// <summary>What it costs to end a line within a sentence. For comparison: a line of ten letters costs 100, one of eleven 121.</summary>
    private const float BrokenSentence = 50;

    private const float BrokenPhrase = 200;

    /// <summary>The same in languages that part their words with blanks.</summary>
    private const float BrokenWords = 25;

    /// <summary>Nothing tells where Chinese phrases end.</summary>
    private const float BrokenChinese = 100;

    private const float BeforeNumber = 70;

    private const float AfterComma = 2;

    /// <summary>Where blanks part the words: one that is left to the last line.</summary>
    private const float LoneWord = 10;

    /// <summary>By glyph: what it costs to begin a line with it.</summary>
    private readonly List<float> _breaks = [];

    /// <summary>By glyph: the best lines for the rest of the text if one begins here.</summary>
    private readonly List<Rest> _rests = [];

    private TextLanguage _language;
    private bool _mayGrow;
    private bool _fills;

    public void Plan(ReadOnlySpan<TextGlyph> glyphs, float size, float width, TextLanguage language, bool mayGrow, bool isCentred)
    {
        (_language, _mayGrow) = (language, mayGrow);
        _fills = HasWords && !isCentred;
        CollectionsMarshal.SetCount(_breaks, glyphs.Length + 1);
        CollectionsMarshal.SetCount(_rests, glyphs.Length + 1);
        _rests[^1] = default;
        for (int i = glyphs.Length - 1; i >= 0; i--)
        {
            _breaks[i] = BreakCost(glyphs, i);
            _rests[i] = Best(glyphs, i, size, width);
        }
    }

    /// <summary>Blanks part what belongs together.</summary>
    private bool HasWords => _language is not (TextLanguage.Japanese or TextLanguage.SimplifiedChinese or TextLanguage.TraditionalChinese);

    /// <summary>Where the line ends that begins here.</summary>
    public int EndOf(int start) => _rests[start].End;

    private float BreakCost(ReadOnlySpan<TextGlyph> glyphs, int i)
    {
        if (i == 0) return float.PositiveInfinity;
        int last = glyphs[i - 1].Codepoint, next = glyphs[i].Codepoint;
        int beforeLast = i > 1 ? glyphs[i - 2].Codepoint : 0, afterNext = i + 1 < glyphs.Length ? glyphs[i + 1].Codepoint : 0;
        if (!LineBreaks.IsAllowed(beforeLast, last, next)) return float.PositiveInfinity;
        if (HasWords) return LineBreaks.IsOneOf(".,:;!?…", beforeLast) ? 0 : BrokenWords;
        if (_language != TextLanguage.Japanese) return ChineseCost(last, next);
        if (JapanesePhrases.IsPause(last, next)) return 0;
        return JapanesePhrases.IsEnd(beforeLast, last, next, afterNext) ? BrokenSentence : BrokenPhrase;
    }

    /// <summary>A full stop ends a line better than a comma, and a blank only sets off a number.</summary>
    private static float ChineseCost(int last, int next)
    {
        if (LineBreaks.IsBlank(last)) return BeforeNumber;
        if (!JapanesePhrases.IsPause(last, next)) return BrokenChinese;
        return last == '，' ? AfterComma : 0;
    }

    /// <summary>Tries all ends for the line that begins with a glyph. What comes after them is planned already.</summary>
    private Rest Best(ReadOnlySpan<TextGlyph> glyphs, int start, float size, float width)
    {
        var best = new Rest(start, int.MaxValue, 0);
        float x = 0, inked = 0;
        bool isOneWord = true;
        int i = start;
        for (; i < glyphs.Length && glyphs[i].Codepoint != '\n'; i++)
        {
            bool isBlank = LineBreaks.IsBlank(glyphs[i].Codepoint);
            float end = x + (glyphs[i].Advance * size);
            bool isFull = end > width && i > start && !isBlank;
            if (i > start && float.IsFinite(_breaks[i])) best = best.Or(_rests[i].After(i, Cost(i, inked / size, _breaks[i]), _mayGrow && _breaks[i] == BrokenPhrase ? 2 : 1));
            // A word that is wider than the line is broken where the line ends.
            else if (isFull && best.Lines == int.MaxValue) best = _rests[i].After(i, Cost(i, inked / size, BrokenPhrase));
            if (isFull) return best;
            x = end;
            isOneWord &= !isBlank;
            if (!isBlank) inked = end;
        }

        bool isLone = isOneWord && _breaks[start] == BrokenWords;
        return best.Or(_rests[Math.Min(i + 1, glyphs.Length)].After(i, Cost(i, inked / size, 0) + (isLone ? LoneWord : 0)));
    }

    /// <summary>Long lines cost most, and so all become alike. Beside a straight edge words fill them instead: the later a line ends, the better.</summary>
    private float Cost(int end, float letters, float breakCost) => _fills ? -end / 100f : (letters * letters) + breakCost;

    /// <param name="End">Where its first line ends.</param>
    /// <param name="Lines">How many there are.</param>
    /// <param name="Cost">What their ends and lengths cost.</param>
    private readonly record struct Rest(int End, int Lines, float Cost)
    {
        public Rest Or(Rest other) => other.Lines < Lines || (other.Lines == Lines && other.Cost < Cost) ? other : this;

        /// <summary>With one more line before it.</summary>
        public Rest After(int end, float cost, int lines = 1) => new(end, Lines + lines, Cost + cost);
    }
}
