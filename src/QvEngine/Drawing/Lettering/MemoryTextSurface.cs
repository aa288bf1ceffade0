using System.Runtime.InteropServices;
using SkiaSharp;

namespace QvEngine.Drawing.Lettering;

/// <summary>Keeps texts in ordinary memory, which the pictures in memory are drawn from.</summary>
internal sealed unsafe class MemoryTextSurface : ITextSurface
{
    private readonly int _stride;
    private uint* _pixels;

    public MemoryTextSurface(int width, int height)
    {
        // An odd distance from row to row: with a power of two the rows would fight for the same places in the processor's cache.
        _stride = width + 16;
        _pixels = (uint*)NativeMemory.AllocZeroed((nuint)(_stride * height), sizeof(uint));
        var info = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);
        Texture = new Texture("texts", SKImage.FromPixels(info, (nint)_pixels, _stride * sizeof(uint))) { HasSmallerCopies = false };
    }

    public Texture Texture { get; }

    public void Write(int x, int y, int width, int height, ReadOnlySpan<uint> pixels)
    {
        for (int row = 0; row < height; row++)
            pixels.Slice(row * width, width).CopyTo(new Span<uint>(_pixels + ((long)(y + row) * _stride) + x, width));
    }

    public void Dispose()
    {
        Texture.Dispose();
        NativeMemory.Free(_pixels);
        _pixels = null;
    }
}
