namespace QvEngine.Drawing.Memory;

/// <summary>Premultiplied pixels of a texture, or of a smaller copy of it: blue, green, red and opacity in this order in memory.</summary>
internal readonly unsafe struct TextureLevel(uint* pixels, int width, int height, int stride)
{
    /// <summary>Rows that lie so many bytes apart fight for the same places in the processor's cache.</summary>
    private const int BadDistance = 4096;

    public readonly uint* Pixels = pixels;
    public readonly int Width = width;
    public readonly int Height = height;

    /// <summary>Pixels from row to row.</summary>
    public readonly int Stride = stride;

    /// <summary>How far the rows of a picture should lie apart, in pixels.</summary>
    public static int StrideFor(int width) => IsBad(width * sizeof(uint)) ? width + 16 : width;

    public static bool IsBad(int rowBytes) => rowBytes % BadDistance == 0;
}
