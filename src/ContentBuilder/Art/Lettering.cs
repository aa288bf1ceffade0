using SkiaSharp;

namespace ContentBuilder.Art;

/// <summary>
/// Lettering. The bold face gets a round-joined stroke of its own colour, which turns it into a soft, chunky toy letter
/// in every language the face covers; text on pictures also gets a dark rim and a short shadow.
/// </summary>
internal static class Lettering
{
    private static readonly SKTypeface Face = FaceOf("JP");

    [ThreadStatic]
    private static SKTypeface? _regional;

    /// <summary>Letters as they are written in a region ("KR", "JP", "TC" or "SC"): the same character has another shape in each.</summary>
    public static void AsIn(string region, Action write)
    {
        _regional = FaceOf(region);
        try { write(); }
        finally { _regional = null; }
    }

    public static SKFont Font(float size) => new(_regional ?? Face, size) { Edging = SKFontEdging.Antialias, Subpixel = true };

    public static float Width(string text, float size)
    {
        using var f = Font(size);
        return f.MeasureText(text) + size * .08f;
    }

    /// <summary>Text on a picture: rim + shadow. y is the middle of the capital letters, so callers can centre by eye.</summary>
    public static void Title(this SKCanvas c, string text, float x, float y, float size, SKColor fill, SKColor rim,
        float rimWidth = 0, SKTextAlign align = SKTextAlign.Center, float maxWidth = 0, SKColor? fillLow = null)
    {
        if (rimWidth <= 0) rimWidth = MathF.Max(2.2f, size * .13f);
        Draw(c, text, x, y, size, fill, fillLow ?? fill, rim, rimWidth, align, maxWidth);
    }

    /// <summary>Plain text on a quiet panel.</summary>
    public static void Text(this SKCanvas c, string text, float x, float y, float size, SKColor fill,
        SKTextAlign align = SKTextAlign.Center, float maxWidth = 0) =>
        Draw(c, text, x, y, size, fill, fill, SKColors.Transparent, 0, align, maxWidth);

    private static SKTypeface FaceOf(string region) => SKTypeface.FromFamilyName("Noto Sans CJK " + region, SKFontStyle.Bold) ?? SKTypeface.Default;

    private static void Draw(SKCanvas c, string text, float x, float y, float size, SKColor top, SKColor low, SKColor rim,
        float rimWidth, SKTextAlign align, float maxWidth)
    {
        var width = Width(text, size);
        if (maxWidth > 0 && width + rimWidth * 2 > maxWidth)
        {
            size *= maxWidth / (width + rimWidth * 2);
            width = Width(text, size);
        }
        using var font = Font(size);
        var left = align switch { SKTextAlign.Center => x - width / 2, SKTextAlign.Right => x - width, _ => x } + size * .04f;
        var baseline = y + size * .365f;
        using var path = font.GetTextPath(text, new SKPoint(left, baseline));
        if (path is null) return;
        var fat = size * .045f;
        if (rimWidth > 0)
        {
            using var shadow = Ink.Stroke(rim.Fade(.55f), rimWidth * 2 + fat);
            c.At(0, size * .085f + 1, 1, () => c.DrawPath(path, shadow));
            using var edge = Ink.Stroke(rim, rimWidth * 2 + fat);
            c.DrawPath(path, edge);
        }
        using var body = Ink.Down(new SKRect(left, y - size * .36f, left + width, y + size * .36f), top, low);
        body.Style = SKPaintStyle.StrokeAndFill;
        body.StrokeWidth = fat;
        body.StrokeJoin = SKStrokeJoin.Round;
        c.DrawPath(path, body);
    }
}
