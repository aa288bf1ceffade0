namespace QvEngine.Drawing.Lettering;

/// <summary>A line of a text: its glyphs, its width without blanks at its end, and its place from the block's upper left, all in units.</summary>
internal readonly record struct TextLine(int Start, int End, float Width, float Height)
{
    public float X { get; init; }

    /// <summary>The foot of the letters, counted downwards.</summary>
    public float Baseline { get; init; }

    /// <summary>Whether three dots stand after its last glyph.</summary>
    public bool IsCut { get; init; }
}
