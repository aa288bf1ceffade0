using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>A painted sprite in pixels, cut down to what is visible of it.</summary>
internal sealed class Cutout : IDisposable
{
    /// <summary>Blurred shadows fade out over many pixels that nobody sees.</summary>
    private const int Faintest = 3;

    private Cutout(Sprite sprite, SKBitmap bitmap, SKRectI visible)
    {
        Sprite = sprite;
        Bitmap = bitmap;
        Visible = visible;
    }

    public Sprite Sprite { get; }
    public SKBitmap Bitmap { get; }

    /// <summary>The part of the bitmap that goes into the atlas.</summary>
    public SKRectI Visible { get; }

    /// <param name="sprite">What to paint.</param>
    /// <param name="density">Pixels for each unit.</param>
    public static Cutout Paint(Sprite sprite, float density = Atlas.Density)
    {
        int width = (int)MathF.Ceiling(sprite.Width * density), height = (int)MathF.Ceiling(sprite.Height * density);
        var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        bitmap.Erase(SKColors.Transparent);
        using var canvas = new SKCanvas(bitmap);
        canvas.Scale(density);
        sprite.Paint(canvas);
        canvas.Flush();
        // A stretched picture is cut along its borders, which count from the full size.
        var visible = sprite.Border.IsEmpty ? FindVisible(bitmap) : new SKRectI(0, 0, width, height);
        return new Cutout(sprite, bitmap, visible);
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
