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
        Buffer.ClearContents();
        Buffer.AddUtf16(text.Characters, start, length);
        Buffer.GuessSegmentProperties();
        font.Shaper.Shape(Buffer);
        int first = glyphs.Count;
        float unit = scale / font.UnitsPerEm;
        var infos = Buffer.GetGlyphInfoSpan();
        var positions = Buffer.GetGlyphPositionSpan();
        bool isComplete = true;
        for (int i = 0; i < infos.Length; i++)
        {
            int at = (int)infos[i].Cluster;
            isComplete &= infos[i].Codepoint != 0;
            glyphs.Add(new TextGlyph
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

        if (!isComplete) Complete(first, scale, glyphs);
    }

    /// <summary>Takes missing characters from other fonts. What no font has keeps the box of the first.</summary>
    private static void Complete(int first, float scale, List<TextGlyph> glyphs)
    {
        for (int i = first; i < glyphs.Count; i++)
        {
            var glyph = glyphs[i];
            if (glyph.Id != 0) continue;
            if (Font.WithCharacter(glyph.Codepoint, glyph.Font!.Weight) is not { } other || !other.Shaper.TryGetNominalGlyph(glyph.Codepoint, out uint id)) continue;
            glyph.Font = other;
            glyph.Id = (ushort)id;
            glyph.Advance = other.Shaper.GetHorizontalGlyphAdvance(id) * scale / other.UnitsPerEm;
            glyphs[i] = glyph;
        }
    }
}
