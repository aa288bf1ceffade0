using System.Buffers;
using System.Text;
using HarfBuzzSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace QvEngine.Drawing.Lettering;

/// <summary>Turns characters into glyphs with their widths, kerning and joined forms.</summary>
internal static class TextShaper
{
    private static readonly Buffer Buffer = new() { ClusterLevel = ClusterLevel.MonotoneCharacters };

    /// <summary>Adds the glyphs of a piece of one style.</summary>
    public static void Shape(TagReader text, int start, int length, int span, Font font, float scale, List<TextGlyph> glyphs)
    {
        while (length > 0)
        {
            int part = text.Characters.Slice(start, length).IndexOf('\n');
            if (part < 0) part = length;
            if (part > 0) ShapeLine(text, start, part, span, font, scale, glyphs);
            if (part < length) glyphs.Add(new TextGlyph { Span = span, Codepoint = '\n', Source = text.Sources[start + part], Ordinal = start + part });
            start += part + 1;
            length -= part + 1;
        }
    }

    private static void ShapeLine(TagReader text, int start, int length, int span, Font font, float scale, List<TextGlyph> glyphs)
    {
        int first = glyphs.Count;
        if (!ShapePart(text, start, length, span, font, scale, glyphs, first, isStopgap: false)) Complete(text, start + length, first, span, scale, glyphs);
    }

    /// <summary>Inserts the glyphs of some characters.</summary>
    /// <returns>Whether the font has them all.</returns>
    private static bool ShapePart(TagReader text, int start, int length, int span, Font font, float scale, List<TextGlyph> glyphs, int place, bool isStopgap)
    {
        Buffer.ClearContents();
        Buffer.AddUtf16(text.Characters, start, length);
        Buffer.GuessSegmentProperties();

        // The game's own fonts write from left to right. What others write the other way comes out of them in the order in which it is seen.
        if (!isStopgap) Buffer.Direction = Direction.LeftToRight;
        font.Shaper.Shape(Buffer);
        float unit = scale / font.UnitsPerEm;
        var infos = Buffer.GetGlyphInfoSpan();
        var positions = Buffer.GetGlyphPositionSpan();
        bool isComplete = true;
        for (int i = 0; i < infos.Length; i++)
        {
            int at = (int)infos[i].Cluster;
            isComplete &= infos[i].Codepoint != 0;
            glyphs.Insert(place + i, new TextGlyph
            {
                Font = font,
                Id = (ushort)infos[i].Codepoint,
                Span = span,
                Source = text.Sources[at],
                Ordinal = at,
                Codepoint = Rune.DecodeFromUtf16(text.Characters[at..], out var rune, out _) == OperationStatus.Done ? rune.Value : text.Characters[at],
                Advance = positions[i].XAdvance * unit,
                OffsetX = positions[i].XOffset * unit,
                OffsetY = positions[i].YOffset * unit,
            });
        }

        return isComplete;
    }

    /// <summary>Takes missing characters from other fonts, those that belong together at once. What no font has keeps the box of the first.</summary>
    private static void Complete(TagReader text, int end, int first, int span, float scale, List<TextGlyph> glyphs)
    {
        for (int i = first; i < glyphs.Count; i++)
        {
            if (glyphs[i].Id != 0 || Font.WithCharacter(glyphs[i].Codepoint, glyphs[i].Font!.Weight) is not { } other || !other.Has(glyphs[i].Codepoint)) continue;
            int next = i + 1;
            while (next < glyphs.Count && (glyphs[next].Id == 0 || IsJoiner(glyphs[next].Codepoint)) && other.Has(glyphs[next].Codepoint)) next++;
            int start = glyphs[i].Ordinal, length = (next < glyphs.Count ? glyphs[next].Ordinal : end) - start, rest = glyphs.Count - next;
            glyphs.RemoveRange(i, next - i);
            ShapePart(text, start, length, span, other, scale, glyphs, i, isStopgap: true);
            i = glyphs.Count - rest - 1;
        }
    }

    /// <summary>What makes one emoji of several characters, and has no look of its own.</summary>
    private static bool IsJoiner(int codepoint) => codepoint is 0x200D or 0xFE0F;
}
