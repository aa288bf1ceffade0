namespace QvEngine.Drawing.Lettering;

/// <summary>A place on a page where a line of text is kept while it is seen.</summary>
internal sealed class TextSlot(TextPage page, int x, int y, int width, int height)
{
    public TextPage Page { get; } = page;

    public int X { get; } = x;

    public int Y { get; } = y;

    public int Width { get; } = width;

    public int Height { get; } = height;

    /// <summary>The frame in which it was last drawn.</summary>
    public long LastFrame { get; set; }

    /// <summary>Its place was given to another text.</summary>
    public bool IsLost { get; set; }
}
