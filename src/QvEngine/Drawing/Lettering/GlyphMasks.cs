using SkiaSharp;

namespace QvEngine.Drawing.Lettering;

/// <summary>
/// Letters painted once in each size and thickness, so that a text that changes is put together from ready pieces. A letter may begin
/// at a quarter of a pixel: that keeps the distances even.
/// </summary>
internal static class GlyphMasks
{
    private const int MaxBytes = 24 << 20;

    /// <summary>Steps of size and thickness in a pixel.</summary>
    private const float Steps = 8;

    private static readonly Dictionary<Key, GlyphMask> Masks = [];
    private static readonly SKPaint Paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, Color = SKColors.White };
    private static readonly SKRect[] Bounds = new SKRect[1];
    private static int _bytes;

    /// <summary>A letter of a size in pixels, thickened by a round stroke of a width in pixels. Of its place x only the fraction counts.</summary>
    public static GlyphMask Find(Font font, ushort glyph, float size, float stroke, bool isItalic, float x)
    {
        var key = new Key(font, glyph, (short)MathF.Round(size * Steps), (short)MathF.Round(stroke * Steps), isItalic, (byte)((x - MathF.Floor(x)) * 4));
        if (Masks.TryGetValue(key, out var mask)) return mask;
        if (_bytes > MaxBytes)
        {
            Masks.Clear();
            _bytes = 0;
        }

        mask = Make(key);
        _bytes += mask.Coverage.Length + ((mask.Colors?.Length ?? 0) * sizeof(uint)) + 100;
        Masks.Add(key, mask);
        return mask;
    }

    private static GlyphMask Make(Key key)
    {
        using var font = new SKFont(key.Font.Typeface, key.Size / Steps) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None, SkewX = key.IsItalic ? -0.2f : 0 };
        using var path = font.GetGlyphPath(key.Glyph);
        if (path is null || path.IsEmpty) return MakePicture(font, key.Glyph, key.Quarter / 4f);

        float stroke = key.Stroke / Steps, x = key.Quarter / 4f;
        var bounds = path.TightBounds;
        bounds.Offset(x, 0);
        bounds.Inflate(stroke / 2, stroke / 2);
        var area = SKRectI.Ceiling(bounds, outwards: true);
        var coverage = new byte[area.Width * area.Height];
        if (coverage.Length == 0) return new GlyphMask(0, 0, 0, 0, coverage);
        unsafe
        {
            fixed (byte* pixels = coverage)
            {
                using var surface = SKSurface.Create(new SKImageInfo(area.Width, area.Height, SKColorType.Alpha8), (nint)pixels, area.Width);
                surface.Canvas.Translate(x - area.Left, -area.Top);
                Paint.Style = stroke > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
                Paint.StrokeWidth = stroke;
                surface.Canvas.DrawPath(path, Paint);
            }
        }

        return new GlyphMask(area.Left, area.Top, area.Width, area.Height, coverage);
    }

    /// <summary>A character that has colours of its own, such as an emoji, and no outline.</summary>
    private static GlyphMask MakePicture(SKFont font, ushort glyph, float x)
    {
        font.GetGlyphWidths([glyph], default, Bounds, null);
        var area = SKRectI.Ceiling(Bounds[0], outwards: true);
        if (area.IsEmpty) return new GlyphMask(0, 0, 0, 0, []);
        area.Right++;
        var (colors, coverage) = (new uint[area.Width * area.Height], new byte[area.Width * area.Height]);
        unsafe
        {
            fixed (uint* pixels = colors)
            {
                using var surface = SKSurface.Create(new SKImageInfo(area.Width, area.Height, SKColorType.Bgra8888, SKAlphaType.Premul), (nint)pixels, area.Width * sizeof(uint));
                using var builder = new SKTextBlobBuilder();
                builder.AddRun([glyph], font);
                using var picture = builder.Build();
                Paint.Style = SKPaintStyle.Fill;
                surface.Canvas.DrawText(picture, x - area.Left, -area.Top, Paint);
            }
        }

        for (int i = 0; i < colors.Length; i++) coverage[i] = (byte)(colors[i] >> 24);
        return new GlyphMask(area.Left, area.Top, area.Width, area.Height, coverage, colors);
    }

    private readonly record struct Key(Font Font, ushort Glyph, short Size, short Stroke, bool IsItalic, byte Quarter);
}
