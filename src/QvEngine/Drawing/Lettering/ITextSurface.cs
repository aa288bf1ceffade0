namespace QvEngine.Drawing.Lettering;

/// <summary>A texture whose parts can be painted anew: on the graphics card or in memory.</summary>
internal interface ITextSurface : IDisposable
{
    Texture Texture { get; }

    /// <summary>Replaces a rectangle by premultiplied pixels: blue, green, red and opacity in this order in memory.</summary>
    void Write(int x, int y, int width, int height, ReadOnlySpan<uint> pixels);
}
