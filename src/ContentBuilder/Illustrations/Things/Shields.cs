using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>Shields, seen from the front, round (0, 0).</summary>
internal static class Shields
{
    /// <summary>A lid of a boiler with a bolt of lightning.</summary>
    public static void Boiler(SKCanvas c)
    {
        c.Metal(Shape.Oval(0, 0, 80, 82), Palette.Steel, 2.8f);
        c.Metal(Shape.Oval(0, 0, 64, 66), Tone.Of("#F2B83A"), 2);
        using var bolt = Shape.Svg("M10,-46 L-28,8 L-4,8 L-14,46 L28,-10 L5,-10Z");
        c.Glow(bolt, Palette.Blue, 8);
        for (int i = 0; i < 6; i++) c.Metal(Shape.Oval(MathF.Cos(i * 1.047f) * 72, MathF.Sin(i * 1.047f) * 74, 5.4f, 5.4f), Palette.Gold, 1.5f);
    }

    /// <summary>A knight's, with a star.</summary>
    public static void Star(SKCanvas c, Tone color)
    {
        using var rim = Shape.Svg("M0,-84 C40,-82 66,-70 78,-62 C80,10 54,62 0,92 C-54,62 -80,10 -78,-62 C-66,-70 -40,-82 0,-84Z");
        c.Metal(rim, Palette.Gold, 2.8f);
        using var field = Shape.Move(rim, 0, 0, .8f, .8f);
        c.Cloth(field, color, 2.2f);
        c.Inside(field, () =>
        {
            c.Flat(Shape.Box(0, -90, 90, 190, 0), color.Shade.Fade(.5f));
            Studio.Catch(c, field, color.Light, 4);
        });
        c.Metal(Shape.Star(0, -4, 38, 20, 5, 6), Tone.Of("#FFF0CC"));
        foreach (var (x, y) in new[] { (0f, -76f), (-70f, -54f), (70f, -54f), (-58f, 20f), (58f, 20f), (0f, 82f) }) c.Metal(Shape.Oval(x, y, 4.6f, 4.6f), Palette.Steel, 1.5f);
    }
}
