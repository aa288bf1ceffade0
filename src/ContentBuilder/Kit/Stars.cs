using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>Grades, ranks and medals.</summary>
internal static class Stars
{
    public static void Star(SKCanvas c, Tone t)
    {
        using var star = Shape.Star(0, 3, 50, 26, 5, 10);
        c.Toy(star, t, 6.5f, 11);
        if (t != Palette.Off) c.Line("M-8,-20 L-13,-9", SKColors.White, 6);
    }

    /// <summary>Empty place for a star, sunk into the plate.</summary>
    public static void Socket(SKCanvas c)
    {
        using var star = Shape.Star(0, 3, 48, 25, 5, 10);
        c.Flat(star, SKColor.Parse("#D9B987"));
        c.Inside(star, () => Brush.Edge(c, star, Palette.Cream.Line.Fade(.75f), 2, 6, 5));
        c.Rim(star, SKColors.White.Fade(.35f), 2);
    }

    /// <summary>Medal of a place in a ranking. The number is written by the game; the first three have their metal and wings or leaves.</summary>
    public static void Rank(SKCanvas c, int place)
    {
        var t = place switch { 1 => Palette.Gold, 2 => Palette.Steel, 3 => Frames.Bronze, _ => Palette.Cream };
        if (place <= 3)
            foreach (float s in new[] { 1f, -1f })
                c.At(0, 0, 1, () =>
                {
                    for (int i = 0; i < 4; i++)
                    {
                        float a = (62 - i * 36) * MathF.PI / 180;
                        c.At(MathF.Cos(a) * 39, 4 + MathF.Sin(a) * 38, 1, () => c.Toy(Shape.Svg("M0,11 C-9,4 -8,-8 0,-14 C8,-8 9,4 0,11Z"), place == 1 ? Palette.Green : t, 2.8f, 4), 140 - i * 38);
                    }
                }, 0, s < 0);
        using (var edge = place <= 3 ? Shape.Star(0, 2, 35, 31, 14, 4) : Shape.Oval(0, 2, 33, 33)) c.Toy(edge, t, 4.2f, 8, place <= 3 ? .3f : 0);
        c.Toy(Shape.Oval(0, 2, 23, 23), t with { Base = t.Light, Light = SKColors.White }, 2.4f, 5);
        if (place > 3) return;
        using var crown = Shape.Move(Shape.Svg(Icons.Marks.Crown), 0, 0, .8f, .66f, 0, -37);
        c.Toy(crown, t, 3.4f, 4);
    }
}
