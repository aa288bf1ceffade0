namespace QvEngine.Drawing.Lettering;

/// <summary>Neighbouring characters of one style, or a picture among them.</summary>
internal readonly record struct TextSpan(int Start, int Length, TextStyle Style)
{
    /// <summary>The sprite that stands here as one character, or null for letters.</summary>
    public string? SpriteName { get; init; }

    /// <summary>Room of this width and height is left free, in units; 0 for letters.</summary>
    public float Blank { get; init; }
}
