namespace QvEngine.Drawing.Memory;

/// <summary>Premultiplied pixels of a texture, or of a smaller copy of it: blue, green, red and opacity in this order in memory.</summary>
internal readonly unsafe struct TextureLevel(uint* pixels, int width, int height, int stride)
{
    public readonly uint* Pixels = pixels;
    public readonly int Width = width;
    public readonly int Height = height;

    /// <summary>Pixels from row to row.</summary>
    public readonly int Stride = stride;
}
