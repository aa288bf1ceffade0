using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace ContentBuilder.Art;

/// <summary>An empty bitmap to paint on, whose memory is used again: the first touch of fresh memory can take longer than the painting.</summary>
internal sealed class Slate : IDisposable
{
    private static readonly ConcurrentBag<Slate> Idle = [];

    private nint _memory;
    private int _size;

    private Slate()
    {
    }

    /// <summary>Holds its picture until the slate is disposed.</summary>
    public SKBitmap Bitmap { get; } = new();

    public static Slate Take(int width, int height)
    {
        if (!Idle.TryTake(out var slate)) slate = new Slate();
        slate.Clear(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        return slate;
    }

    public void Dispose() => Idle.Add(this);

    private void Clear(SKImageInfo info)
    {
        if (info.BytesSize > _size)
        {
            Marshal.FreeHGlobal(_memory);
            (_memory, _size) = (Marshal.AllocHGlobal(info.BytesSize), info.BytesSize);
        }

        Bitmap.InstallPixels(info, _memory, info.RowBytes);
        Bitmap.GetPixelSpan().Clear();
    }
}
