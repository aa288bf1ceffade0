namespace QvEngine.Drawing.Lettering;

/// <summary>
/// One letter or picture of a text, in the order of reading. Lengths are parts of the text's size, so that a text is shaped once and
/// fits any size.
/// </summary>
internal struct TextGlyph
{
    /// <summary>Null for pictures, gaps and line ends.</summary>
    public Font? Font;

    /// <summary>The picture that stands here, if it is one.</summary>
    public Sprite? Sprite;

    public ushort Id;

    /// <summary>The span that it belongs to.</summary>
    public int Span;

    /// <summary>Where its first character stands in the text as it was set, tags included.</summary>
    public int Source;

    /// <summary>How many characters without tags stand before it.</summary>
    public int Ordinal;

    /// <summary>The character, or its first one.</summary>
    public int Codepoint;

    public float Advance;
    public float OffsetX;
    public float OffsetY;

    /// <summary>From the line's left edge, in units. Set when lines are broken.</summary>
    public float X;
}
