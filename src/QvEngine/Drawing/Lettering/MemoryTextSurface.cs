using System.Runtime.InteropServices;
using SkiaSharp;

namespace QvEngine.Drawing.Lettering;

/// <summary>Keeps texts in ordinary memory, which the pictures in memory are drawn from.</summary>
internal sealed unsafe class MemoryTextSurface : ITextSurface
{
    private readonly int _width;
    private uint* _pixels;

    public MemoryTextSurface(int width, int height)
    {
        _width = width;
        _pixels = (uint*)NativeMemory.AllocZeroed((nuint)(width * height), sizeof(uint));
        var info = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);
        Texture = new Texture("texts", SKImage.FromPixels(info, (nint)_pixels, width * sizeof(uint))) { HasSmallerCopies = false };
    }

    public Texture Texture { get; }

    public void Write(int x, int y, int width, int height, ReadOnlySpan<uint> pixels)
    {
        for (int row = 0; row < height; row++)
            pixels.Slice(row * width, width).CopyTo(new Span<uint>(_pixels + ((long)(y + row) * _width) + x, width));
    }

    public void Dispose()
    {
        Texture.Dispose();
        NativeMemory.Free(_pixels);
        _pixels = null;
    }
}
