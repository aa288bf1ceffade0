using System.Runtime.InteropServices;

namespace QvEngine.Drawing.Lettering;

/// <summary>Places the letters of one text: reads its tags, shapes it, breaks it into lines and fits it into its rectangle.</summary>
internal sealed class TextLayout
{
    /// <summary>From line to line, as a part of the size.</summary>
    private const float LineHeight = 1.25f;

    /// <summary>From the foot of the capital letters to their middle, as a part of the size.</summary>
    private const float CapitalMiddle = 0.365f;

    private readonly TagReader _reader = new();
    private readonly List<TextGlyph> _glyphs = [];
    private readonly List<TextLine> _lines = [];
    private PhraseLines? _phrases;
    private TextLanguage _language;
    private bool _isWrapped;

    /// <summary>What a text took when its lines were planned last: it may get just this room, and keeps its lines there.</summary>
    private float _plannedWidth;

    public ReadOnlySpan<TextGlyph> Glyphs => CollectionsMarshal.AsSpan(_glyphs);

    public ReadOnlySpan<TextLine> Lines => CollectionsMarshal.AsSpan(_lines);

    public ReadOnlySpan<TextSpan> Spans => CollectionsMarshal.AsSpan(_reader.Spans);

    /// <summary>The text without tags.</summary>
    public ReadOnlySpan<char> Characters => _reader.Characters;

    public float Width { get; private set; }

    public float Height { get; private set; }

    /// <summary>One of the three dots that end a cut line.</summary>
    public TextGlyph Dot { get; private set; }

    /// <summary>First step: letters and their widths. Needed again only when the text or its font changes.</summary>
    public void Read(string text, bool hasTags, Font font, float size, bool joinsLines)
    {
        _reader.Read(text, hasTags, size, joinsLines);
        _plannedWidth = 0;
        _language = font.Face;
        _glyphs.Clear();
        for (int i = 0; i < _reader.Spans.Count; i++)
        {
            var span = _reader.Spans[i];
            var style = span.Style;
            int first = _glyphs.Count;
            if (span.SpriteName is not null || span.Blank > 0)
            {
                var sprite = span.SpriteName is null ? null : Sprites.Find(span.SpriteName);
                float width = sprite is null ? span.Blank / size : style.Scale * sprite.Size.X / sprite.Size.Y;
                _glyphs.Add(new TextGlyph { Sprite = sprite, Span = i, Source = _reader.Sources[span.Start], Ordinal = span.Start, Codepoint = 0xFFFC, Advance = width });
            }
            else
            {
                TextShaper.Shape(_reader, span.Start, span.Length, i, style.IsBold ? font.Bolder : font, style.Scale, _glyphs);
            }

            if (style.Pitch > 0) SetPitch(CollectionsMarshal.AsSpan(_glyphs)[first..], style.Pitch * style.Scale);
        }

        font.Shaper.TryGetNominalGlyph('.', out uint dot);
        Dot = new TextGlyph { Font = font, Id = (ushort)dot, Codepoint = '.', Advance = font.Shaper.GetHorizontalGlyphAdvance(dot) / (float)font.UnitsPerEm };
    }

    /// <summary>Second step: lines of at most <paramref name="width"/> units. Sets <see cref="Width"/> and <see cref="Height"/>.</summary>
    public void Break(float size, float width, float lineSpacing) => Fill(size, width, lineSpacing, plan: null);

    /// <summary>
    /// After the second step: lines that keep the phrases whole where no blanks part them, and leave no crumb to the last one. They are as many,
    /// or more where a phrase would break and <paramref name="height"/> has room for them. Takes the same values.
    /// </summary>
    public void KeepPhrases(float size, float width, float lineSpacing, float height, bool isCentred)
    {
        bool isJapanese = _language == TextLanguage.Japanese;
        if (!_isWrapped || (!isJapanese && !LeavesCrumb(isCentred) && MathF.Abs(width - _plannedWidth) >= 1)) return;
        _phrases ??= new PhraseLines();
        bool mayGrow = isJapanese && Height < height;
        Follow(mayGrow);
        if (mayGrow && Height > height + 0.5f) Follow(false);
        _plannedWidth = MathF.Ceiling(Width);

        void Follow(bool grows)
        {
            _phrases.Plan(Glyphs, size, width, _language, grows, isCentred);
            Fill(size, width, lineSpacing, _phrases);
        }
    }

    /// <summary>Third step: keeps as many lines as fit, but at least one, and marks where letters were left out.</summary>
    public void Cut(float size, float width, float height)
    {
        int count = _lines.Count;
        float used = 0;
        for (int i = 0; i < _lines.Count; i++)
        {
            used += _lines[i].Height;
            if (i == 0 || used <= height + 0.5f) continue;
            count = i;
            break;
        }

        bool isLastCut = count < _lines.Count;
        _lines.RemoveRange(count, _lines.Count - count);
        float dots = 3 * Dot.Advance * size;
        for (int i = 0; i < count; i++)
        {
            var line = _lines[i];
            if (line.Width <= width + 0.5f && !(isLastCut && i == count - 1)) continue;
            int end = line.End;
            while (end > line.Start + 1 && (_glyphs[end - 1].X + (_glyphs[end - 1].Advance * size) + dots > width || LineBreaks.IsBlank(_glyphs[end - 1].Codepoint))) end--;
            _lines[i] = line with { End = end, IsCut = true, Width = end == line.Start ? dots : _glyphs[end - 1].X + (_glyphs[end - 1].Advance * size) + dots };
        }

        (Width, Height) = (0, 0);
        foreach (var line in _lines) (Width, Height) = (MathF.Max(Width, line.Width), Height + line.Height);
    }

    /// <summary>Last step: sets each line's place in the block.</summary>
    public void Align(float size, TextAlign align, float width)
    {
        float y = 0;
        foreach (ref var line in CollectionsMarshal.AsSpan(_lines))
        {
            float x = align switch { TextAlign.Left => 0, TextAlign.Center => (width - line.Width) / 2, _ => width - line.Width };
            line = line with { X = x, Baseline = y + (line.Height / 2) + (CapitalMiddle * size * TallestScale(line)) };
            y += line.Height;
        }
    }

    /// <summary>What fits a width of a line, from one of its glyphs on: nearly always the whole line.</summary>
    public TextLine PartOf(in TextLine line, int start, float size, float width)
    {
        if (line.Width <= width) return line;
        int end = start + 1;
        while (end < line.End && _glyphs[end].X + (_glyphs[end].Advance * size) - _glyphs[start].X <= width) end++;
        return line with { Start = start, End = end, IsCut = line.IsCut && end == line.End };
    }

    /// <summary>
    /// Whether a paragraph ends with next to nothing on a line of its own, or a Chinese line with the first characters of a sentence.
    /// But for that lines are full. Beside a straight edge a longer word may stand alone: shorter lines look there like a break that somebody forgot.
    /// </summary>
    private bool LeavesCrumb(bool isCentred)
    {
        const int Few = 4; // with the full stop
        float little = Width * (isCentred ? 0.4f : 0.3f);
        bool isChinese = _language is TextLanguage.SimplifiedChinese or TextLanguage.TraditionalChinese;
        foreach (var line in _lines)
        {
            if (line.Start == 0 || line.End == line.Start || _glyphs[line.Start - 1].Codepoint == '\n') continue;
            if (isChinese && (BeginsSentence(line.Start - 1) || BeginsSentence(line.Start - 2))) return true;
            if (line.End < _glyphs.Count && _glyphs[line.End].Codepoint != '\n') continue;
            bool isShort = line.Width < little, isWord = IsOneWord(line);
            if (isChinese ? line.End - line.Start <= Few : isCentred ? isShort || isWord : isShort && isWord) return true;
        }

        return false;
    }

    private bool BeginsSentence(int glyph)
    {
        if (glyph < 1) return false;
        int before = _glyphs[glyph - 1].Codepoint, here = _glyphs[glyph].Codepoint;
        return JapanesePhrases.IsPause(before, here) && LineBreaks.IsAllowed(0, before, here);
    }

    private bool IsOneWord(in TextLine line)
    {
        for (int i = line.Start; i < line.End; i++)
            if (LineBreaks.IsBlank(_glyphs[i].Codepoint)) return false;
        return true;
    }

    /// <summary>Fills each line up to its end, or as far as the plan says.</summary>
    private void Fill(float size, float width, float lineSpacing, PhraseLines? plan)
    {
        _lines.Clear();
        (Width, Height, _isWrapped) = (0, 0, false);
        var glyphs = CollectionsMarshal.AsSpan(_glyphs);
        int start = 0, lastBreak = -1;
        float x = 0, inked = 0, inkedAtBreak = 0;
        for (int i = 0; i < glyphs.Length; i++)
        {
            ref var glyph = ref glyphs[i];
            if (glyph.Codepoint == '\n')
            {
                AddLine(start, i, inked, size, lineSpacing);
                (start, lastBreak, x, inked) = (i + 1, -1, 0, 0);
                continue;
            }

            if (i > start && LineBreaks.IsAllowed(i > 1 ? glyphs[i - 2].Codepoint : 0, glyphs[i - 1].Codepoint, glyph.Codepoint)) (lastBreak, inkedAtBreak) = (i, inked);
            float end = x + (glyph.Advance * size);
            if (i > start && (plan?.EndOf(start) == i || (end > width && !LineBreaks.IsBlank(glyph.Codepoint))))
            {
                // A word that is wider than the line is broken where the line ends.
                if (lastBreak < 0) (lastBreak, inkedAtBreak) = (i, inked);
                AddLine(start, lastBreak, inkedAtBreak, size, lineSpacing);
                (start, i, lastBreak, x, inked, _isWrapped) = (lastBreak, lastBreak - 1, -1, 0, 0, true);
                continue;
            }

            glyph.X = x;
            x = end;
            if (!LineBreaks.IsBlank(glyph.Codepoint)) inked = end;
        }

        AddLine(start, glyphs.Length, inked, size, lineSpacing);
    }

    private static void SetPitch(Span<TextGlyph> glyphs, float pitch)
    {
        foreach (ref var glyph in glyphs)
        {
            glyph.OffsetX += (pitch - glyph.Advance) / 2;
            glyph.Advance = pitch;
        }
    }

    private float TallestScale(TextLine line)
    {
        float scale = 0;
        for (int i = line.Start, last = -1; i < line.End; i++)
        {
            if (_glyphs[i].Span == last) continue;
            last = _glyphs[i].Span;
            var span = _reader.Spans[last];
            scale = MathF.Max(scale, span.Style.Scale);
        }

        return scale == 0 ? 1 : scale;
    }

    private void AddLine(int start, int end, float width, float size, float lineSpacing)
    {
        var line = new TextLine(start, end, width, 0);
        line = line with { Height = TallestScale(line) * size * LineHeight * lineSpacing };
        _lines.Add(line);
        Width = MathF.Max(Width, width);
        Height += line.Height;
    }
}
