namespace QvEngine.Drawing.Memory;

/// <summary>A part of a picture that can be painted on. Columns and rows count from the whole picture's corner.</summary>
internal readonly unsafe struct PixelArea(uint* firstPixel, int stride, int left, int top, int right, int bottom)
{
    public readonly int Left = left;
    public readonly int Top = top;
    public readonly int Right = right;
    public readonly int Bottom = bottom;

    /// <summary>Pixels from row to row.</summary>
    public readonly int Stride = stride;

    public uint* Pixel(int x, int y) => firstPixel + ((long)(y - Top) * Stride) + (x - Left);

    /// <summary>The part that also lies between these columns and rows. It may be empty.</summary>
    public PixelArea Cut(int left, int top, int right, int bottom)
    {
        (left, top) = (Math.Max(left, Left), Math.Max(top, Top));
        (right, bottom) = (Math.Max(left, Math.Min(right, Right)), Math.Max(top, Math.Min(bottom, Bottom)));
        return new PixelArea(Pixel(left, top), Stride, left, top, right, bottom);
    }

    public void Fill(uint color)
    {
        for (int y = Top; y < Bottom; y++) new Span<uint>(Pixel(Left, y), Right - Left).Fill(color);
    }
}
