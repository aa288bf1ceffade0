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
        using var pixels = slate.Bitmap.PeekPixels();
        // A stretched picture is cut along its borders, which count from the full size.
        var visible = sprite.Border.IsEmpty ? FindVisible(pixels) : new SKRectI(0, 0, width, height);
        var bitmap = new SKBitmap(slate.Bitmap.Info.WithSize(visible.Size));
        pixels.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, visible.Left, visible.Top);
        return new Cutout(sprite, new SKSizeI(width, height), visible, bitmap);
    }

    public void Dispose() => Bitmap.Dispose();

    private static SKRectI FindVisible(SKPixmap picture)
    {
        var box = Extent.Of(picture, Faintest);
        if (box.IsEmpty) return new SKRectI(0, 0, 1, 1);

        // One clear pixel all round lets the edge fade out when the picture is drawn between two pixels. Then its sides go
        // outwards to multiples of the padding, as its place on the page does.
        return new SKRectI(RoundDown(box.Left - 1), RoundDown(box.Top - 1),
            Math.Min(picture.Width, AtlasPacker.RoundUp(box.Right + 1)), Math.Min(picture.Height, AtlasPacker.RoundUp(box.Bottom + 1)));

        static int RoundDown(int length) => Math.Max(0, length) / AtlasPacker.Padding * AtlasPacker.Padding;
    }
}
