using SkiaSharp;

namespace ContentBuilder.Art;

/// <summary>Colour arithmetic and plain paints.</summary>
internal static class Ink
{
    public static SKColor Mix(SKColor a, SKColor b, float t) => new(
        (byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t),
        (byte)(a.Blue + (b.Blue - a.Blue) * t), (byte)(a.Alpha + (b.Alpha - a.Alpha) * t));

    public static SKColor Fade(this SKColor c, float alpha) => c.WithAlpha((byte)Math.Clamp(alpha * 255, 0, 255));

    /// <summary>Turns the hue part of the way to another hue, scales saturation and moves lightness (-100 = outline).</summary>
    public static SKColor Shift(SKColor c, float towardsHue, float turn, float saturation, float lightness)
    {
        c.ToHsl(out var h, out var s, out var l);
        var way = ((towardsHue - h + 540) % 360) - 180;
        h = (h + way * turn + 360) % 360;
        l = lightness <= -100 ? 12 + l * .26f : Math.Clamp(l + lightness, 6, 97);
        return SKColor.FromHsl(h, Math.Clamp(s * saturation, 0, 100), l);
    }

    public static SKPaint Fill(SKColor c, float blur = 0) => new()
    {
        Color = c,
        IsAntialias = true,
        MaskFilter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null,
    };

    public static SKPaint Stroke(SKColor c, float width, float blur = 0) => new()
    {
        Color = c,
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
        MaskFilter = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null,
    };

    /// <summary>Without dithering: its noise would turn into streaks where a sprite is stretched.</summary>
    public static SKPaint Down(SKRect r, params SKColor[] steps) => new()
    {
        IsAntialias = true,
        Shader = SKShader.CreateLinearGradient(new(r.MidX, r.Top), new(r.MidX, r.Bottom), steps, null, SKShaderTileMode.Clamp),
    };

    public static SKPaint Glow(float x, float y, float radius, params SKColor[] steps) => new()
    {
        IsAntialias = true,
        IsDither = true,
        Shader = SKShader.CreateRadialGradient(new(x, y), radius, steps, null, SKShaderTileMode.Clamp),
    };
}
