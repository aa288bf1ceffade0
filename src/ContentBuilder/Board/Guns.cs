using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Board;

/// <summary>Guns in two parts, seen from above: a foot that stands still, and a barrel that turns round (0,0) and recoils. Barrels point up.</summary>
internal static class Guns
{
    private static readonly Tone Bronze = Tone.Of("#E0964A"), Dusk = Tone.Of("#5B4A94");
    private static readonly Tone Bore = Palette.Navy with { Base = Palette.Ink, Light = Palette.Navy.Deep };

    public static void Carriage(SKCanvas c, Tone t)
    {
        using var bed = Shape.Box(-33, -16, 66, 58, 14);
        c.Drop(bed, 6, .5f);
        c.Toy(bed, t, 3.4f, 9);
        foreach (float x in new[] { -36f, 36f })
        {
            c.Toy(Shape.Box(x - 9, -12, 18, 56, 9), Palette.Wood, 3.4f, 6);
            c.Line($"M{x - 6},2 L{x + 6},2 M{x - 6},30 L{x + 6},30", Palette.Wood.Deep, 2.6f);
            c.Toy(Shape.Oval(x, 16, 6.5f, 6.5f), Palette.Gold, 2.4f, 0, .5f);
        }
    }

    public static void Plinth(SKCanvas c, Tone t)
    {
        using var foot = Shape.Regular(0, 1, 47, 8, 9, 22.5f);
        c.Drop(foot, 6, .5f);
        c.Toy(foot, t, 3.6f, 9);
        c.Toy(Shape.Oval(0, 1, 31, 31), t with { Light = t.Shade, Base = t.Deep, Shade = t.Deep }, 2.4f, 6);
        for (int i = 0; i < 4; i++) c.At(0, 1, 1, () => c.Toy(Shape.Oval(0, -37, 3.6f, 3.6f), Palette.Gold, 1.8f), (i * 90) + 45);
    }

    public static void Cannon(SKCanvas c, Tone t, Tone band)
    {
        using var barrel = Shape.Svg("M-16,-36 L16,-36 L23,10 C24,38 -24,38 -23,10Z");
        c.Drop(barrel, 4, .4f);
        c.Toy(Shape.Oval(0, 34, 7, 7), band, 2.8f, 0, .5f);
        c.Toy(barrel, t, 3.6f, 11, .45f);
        c.Toy(Shape.Box(-23, -12, 46, 10, 5), band, 2.8f, 4);
        using (var star = Shape.Star(0, 14, 12, 6.4f, 5, 3)) c.Toy(star, band, 2);
        Muzzle(c, -39, 22, band);
    }

    /// <summary>Short, fat and dented.</summary>
    public static void Mortar(SKCanvas c)
    {
        using var pot = Shape.Svg("M-22,-26 L22,-26 C24,-12 31,-4 31,10 C31,42 -31,42 -31,10 C-31,-4 -24,-12 -22,-26Z");
        c.Drop(pot, 4, .4f);
        c.Toy(pot, Bronze, 3.6f, 13, .4f);
        c.Line("M-29,2 C-12,10 12,10 29,2", Bronze.Deep, 3.4f);
        foreach (float x in new[] { -16f, 0f, 16f }) c.Toy(Shape.Oval(x, 20 - (MathF.Abs(x) * .2f), 3.6f, 3.6f), Palette.Gold, 1.8f);
        Muzzle(c, -30, 29, Tone.Of("#58C0A0"));
    }

    /// <summary>The cannon of the other side. It points down, and its muzzle is its mouth.</summary>
    public static void Grumbler(SKCanvas c)
    {
        foreach (bool isLeft in new[] { true, false })
            c.At(0, 0, 1, () => c.Toy(Shape.Round(4, (12, -28), (33, -45), (27, -14)), Palette.Cream, 2.8f), 0, isLeft);
        using var body = Shape.Svg("M-19,32 L19,32 L28,-8 C30,-44 -30,-44 -28,-8Z");
        c.Drop(body, 4, .4f);
        c.Toy(body, Dusk, 3.6f, 11, .35f);
        foreach (float side in new[] { -1f, 1f })
        {
            c.Toy(Shape.Oval(side * 12, -5, 8, 8), Palette.Yellow, 2);
            c.Flat(Shape.Oval(side * 11, -3, 3.2f, 4.4f), Palette.Ink);
            c.Line($"M{side * 22},-17 L{side * 4},-8", Palette.Ink, 5.4f);
        }

        Muzzle(c, 33, 24, Palette.Steel);
        foreach (float x in new[] { -8f, 8f }) c.Flat(Shape.Round(1.5f, (x - 4.5f, 27), (x + 4.5f, 27), (x, 37)), SKColors.White);
    }

    public static void Gatling(SKCanvas c, Tone t, Tone metal)
    {
        foreach (float x in new[] { -14f, 14f, 0f })
        {
            float top = x == 0 ? -43 : -40;
            c.Toy(Shape.Limb(x, 6, 7, x, top, 7), metal, 3, 4);
            c.Flat(Shape.Oval(x, top - 1, 3.8f, 3), Palette.Ink);
        }

        c.Toy(Shape.Box(-24, -29, 48, 10, 5), t, 2.8f, 4);
        using var drum = Shape.Box(-26, -8, 52, 44, 16);
        c.Drop(drum, 4, .4f);
        c.Toy(drum, t, 3.6f, 11, .5f);
        using var cog = Shape.Star(0, 14, 15, 10, 8, 2.5f);
        c.Toy(cog, metal, 2.4f);
        c.Flat(Shape.Oval(0, 14, 4, 4), t.Deep);
    }

    public static void Bomb(SKCanvas c)
    {
        c.Line("M12,-30 C16,-46 28,-46 34,-38", Palette.Wood.Line, 9);
        c.Line("M12,-30 C16,-46 28,-46 34,-38", Palette.Wood.Light, 4.6f);
        using var ball = Shape.Oval(-3, 8, 37, 37);
        c.Drop(ball, 6, .5f);
        c.Toy(ball, Dusk, 3.6f, 15, .6f);
        c.At(0, 0, 1, () => c.Toy(Shape.Box(-6, -39, 25, 14, 5), Palette.Gold, 2.8f, 4), 14);
    }

    private static void Muzzle(SKCanvas c, float y, float radius, Tone t)
    {
        c.Toy(Shape.Oval(0, y, radius, 11), t, 3.2f, 5);
        c.Toy(Shape.Oval(0, y - .5f, radius - 7, 5.6f), Bore, 1.6f);
    }
}
