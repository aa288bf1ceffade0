using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>Shields, seen from the front, round (0, 0).</summary>
internal static class Shields
{
    /// <summary>The smith's.</summary>
    public static void Anvil(SKCanvas c) => Heater(c, Tone.Of("#F0A52A"), "M-40,-30 L32,-30 C44,-30 48,-24 50,-18 C36,-14 26,-10 20,-2 C18,8 22,14 30,20 L30,30 L-24,30 L-24,20 C-14,14 -12,6 -14,-4 C-24,-8 -36,-12 -40,-30Z");

    /// <summary>The town guard's.</summary>
    public static void Tower(SKCanvas c) => Heater(c, Palette.Blue, "M-34,34 L-34,-30 L-22,-30 L-22,-20 L-8,-20 L-8,-30 L8,-30 L8,-20 L22,-20 L22,-30 L34,-30 L34,34 L12,34 L12,14 C12,0 -12,0 -12,14 L-12,34Z");

    /// <summary>The bottom of a bucket stops a dragon.</summary>
    public static void Bucket(SKCanvas c)
    {
        c.Metal(Shape.Oval(0, 0, 86, 90), Palette.Steel, 2.8f);
        c.Cloth(Shape.Oval(0, 0, 73, 77), Palette.Red, 2);
        c.Metal(Shape.Oval(0, 0, 55, 58), Palette.Steel, 2, 30);
        Magic.Flame(c, 0, 36, .94f, Tone.Of("#FF8A2E"));
        for (int i = 0; i < 8; i++) c.Metal(Shape.Oval(MathF.Cos(i * .785f) * 79.5f, MathF.Sin(i * .785f) * 83.5f, 4.6f, 4.6f), Palette.Gold, 1.4f);
        c.Flat(Shape.Svg("M-60,-40 C-48,-66 -20,-76 4,-76 C-22,-66 -42,-52 -52,-28Z"), SKColors.White.Fade(.55f), 1);
    }

    /// <summary>A lid of a boiler with a bolt of lightning.</summary>
    public static void Boiler(SKCanvas c)
    {
        c.Metal(Shape.Oval(0, 0, 80, 82), Palette.Steel, 2.8f);
        c.Metal(Shape.Oval(0, 0, 64, 66), Tone.Of("#F2B83A"), 2);
        using var bolt = Shape.Svg("M10,-46 L-28,8 L-4,8 L-14,46 L28,-10 L5,-10Z");
        c.Glow(bolt, Palette.Blue, 8);
        for (int i = 0; i < 6; i++) c.Metal(Shape.Oval(MathF.Cos(i * 1.047f) * 72, MathF.Sin(i * 1.047f) * 74, 5.4f, 5.4f), Palette.Gold, 1.5f);
    }

    private static void Heater(SKCanvas c, Tone color, string sign)
    {
        using var rim = Shape.Svg("M0,-84 C40,-82 66,-70 78,-62 C80,10 54,62 0,92 C-54,62 -80,10 -78,-62 C-66,-70 -40,-82 0,-84Z");
        c.Metal(rim, Palette.Steel, 2.8f);
        using var field = Shape.Move(rim, 0, 0, .8f, .8f);
        c.Cloth(field, color, 2.2f);
        c.Inside(field, () =>
        {
            c.Flat(Shape.Box(0, -90, 90, 190, 0), color.Shade.Fade(.5f));
            Studio.Catch(c, field, color.Light, 4);
        });
        c.Metal(Shape.Svg(sign), Tone.Of("#FFF0CC"));
        foreach (var (x, y) in new[] { (0f, -76f), (-70f, -54f), (70f, -54f), (-58f, 20f), (58f, 20f), (0f, 82f) }) c.Metal(Shape.Oval(x, y, 4.6f, 4.6f), Palette.Gold, 1.5f);
    }
}
