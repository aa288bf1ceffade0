using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>A painted sprite in pixels, cut down to what is visible of it.</summary>
internal sealed class Cutout : IDisposable
{
    /// <summary>Blurred shadows fade out over many pixels that nobody sees.</summary>
    private const int Faintest = 3;

    private Cutout(Sprite sprite, SKSizeI size, SKRectI visible, SKBitmap bitmap)
    {
        Sprite = sprite;
        Size = size;
        Visible = visible;
        Bitmap = bitmap;
    }

    public Sprite Sprite { get; }

    /// <summary>Pixels of the whole sprite.</summary>
    public SKSizeI Size { get; }

    /// <summary>The part of the sprite that goes into the atlas.</summary>
    public SKRectI Visible { get; }

    /// <summary>The pixels of that part.</summary>
    public SKBitmap Bitmap { get; }

    /// <param name="sprite">What to paint.</param>
    /// <param name="density">Pixels for each unit.</param>
    public static Cutout Paint(Sprite sprite, float density = Atlas.Density)
    {
        int width = (int)MathF.Ceiling(sprite.Width * density), height = (int)MathF.Ceiling(sprite.Height * density);
        using var slate = Slate.Take(width, height);
        using var canvas = new SKCanvas(slate.Bitmap);
        canvas.Scale(density);
        sprite.Paint(canvas);
        canvas.Flush();
        // A stretched picture is cut along its borders, which count from the full size.
        var visible = sprite.Border.IsEmpty ? FindVisible(slate.Bitmap) : new SKRectI(0, 0, width, height);
        var bitmap = new SKBitmap(slate.Bitmap.Info.WithSize(visible.Size));
        using var pixels = slate.Bitmap.PeekPixels();
        pixels.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, visible.Left, visible.Top);
        return new Cutout(sprite, new SKSizeI(width, height), visible, bitmap);
    }

    public void Dispose() => Bitmap.Dispose();

    private static SKRectI FindVisible(SKBitmap bitmap)
    {
        var pixels = bitmap.GetPixelSpan();
        var (width, height, rowBytes) = (bitmap.Width, bitmap.Height, bitmap.RowBytes);
        int left = width, top = height, right = 0, bottom = 0;
        for (int y = 0; y < height; y++)
        {
            // A part of a figure leaves most of its bitmap untouched, and that is skipped many pixels at a time.
            var row = pixels.Slice(y * rowBytes, width * 4);
            int first = row.IndexOfAnyExcept((byte)0), last = row.LastIndexOfAnyExcept((byte)0);
            if (first < 0) continue;
            for (int x = first / 4; x <= last / 4; x++)
            {
                if (row[x * 4 + 3] <= Faintest) continue;
                (left, right) = (Math.Min(left, x), Math.Max(right, x + 1));
                (top, bottom) = (Math.Min(top, y), Math.Max(bottom, y + 1));
            }
        }
        if (right == 0) return new SKRectI(0, 0, 1, 1);
        // One clear pixel all round lets the edge fade out when the picture is drawn between two pixels.
        return new SKRectI(Math.Max(0, left - 1), Math.Max(0, top - 1), Math.Min(width, right + 1), Math.Min(height, bottom + 1));
    }
}
