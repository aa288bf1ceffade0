namespace QvEngine.Drawing.Lettering;

/// <summary>A place on a page where a line of text is kept while it is seen.</summary>
internal sealed class TextSlot(TextPage page)
{
    public TextPage Page { get; } = page;

    public int X { get; set; }

    public int Y { get; set; }

    public int Width { get; set; }

    public int Height { get; set; }

    /// <summary>The frame in which it was last drawn.</summary>
    public long LastFrame { get; set; }

    /// <summary>Its place was given to another text.</summary>
    public bool IsLost { get; set; }
}
