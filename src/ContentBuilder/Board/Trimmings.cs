/*
 * Draws small overlays and markers around (0, 0) in fixed colours, with no element passed in. Each
 * method stands alone and layers a bright or dark shape over a larger one, so the larger has to be
 * painted first.
 */
using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Board;

/// <summary>Small things that flicker, rise and count on blocks.</summary>
internal static class Trimmings
{
    public static void Flash(SKCanvas c)
    {
        c.Halo(0, 0, 55, Palette.Yellow.Shade, .8f);
        using var outer = Shape.Star(0, 0, 50, 22, 7, 4);
        // Both stars have seven points, so the white core follows the rays of the outer star.
        using var inner = Shape.Star(0, 0, 30, 15, 7, 4);
        c.Rim(outer, Palette.Yellow.Deep, 6);
        c.Flat(outer, Palette.Yellow.Base);
        c.Flat(inner, SKColors.White, 1.5f);
    }

    /// <summary>A golden sun that stands behind a block.</summary>
    public static void Setting(SKCanvas c)
    {
        using var sun = Shape.Star(0, 0, 57, 45, 12, 4);
        c.Toy(sun, Palette.Gold, 2.6f, 7);
    }

    /// <summary>Its tip points down.</summary>
    public static void Flame(SKCanvas c)
    {
        using var flame = Shape.Svg("M0,50 C-12,26 -28,4 -28,-18 C-28,-52 28,-52 28,-18 C28,4 12,26 0,50Z");
        c.Fade(flame, Palette.Yellow.Base, Palette.Yellow.Deep);
        // The same path serves as the white core: scaled by .55 about its new origin, its tip
        // moves from y 50 to 13.5.
        c.At(0, -14, .55f, () => c.Flat(flame, SKColors.White, 2));
    }

    public static void Bubble(SKCanvas c)
    {
        using var ball = Shape.Oval(0, 0, 44, 44);
        c.Flat(ball, SKColors.White.Fade(.35f));
        c.Rim(ball, SKColors.White, 11);
        c.Flat(Shape.Oval(-14, -16, 10, 10), SKColors.White);
    }

    /// <summary>Points up.</summary>
    public static void Chevron(SKCanvas c)
    {
        using var arrow = Shape.Round(12, (0, -46), (48, 8), (20, 8), (20, 42), (-20, 42), (-20, 8), (-48, 8));
        c.Toy(arrow, Palette.Cream with { Line = Palette.Ink }, 8, 12);
    }

    /// <summary>Dark, because the number on it is white, yellow or red.</summary>
    public static void Counter(SKCanvas c)
    {
        c.Toy(Shape.Oval(0, 0, 45, 45), Palette.Cream with { Line = Palette.Ink }, 6, 8);
        // Radius 37 inside 45 leaves a cream ring of 8.
        c.Fade(Shape.Oval(0, 0, 37, 37), Palette.Ink, Palette.Navy.Deep);
    }

    public static void Shot(SKCanvas c)
    {
        // The core sits 4 higher, so yellow shows 4 units at the top but 12 at the bottom.
        c.Flat(Shape.Oval(0, 0, 20, 46), Palette.Yellow.Shade, 4);
        c.Flat(Shape.Oval(0, -4, 10, 38), SKColors.White, 2);
    }
}
