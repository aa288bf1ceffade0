using ContentBuilder.Art;
using ContentBuilder.Icons;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>What people put up along a road, with the foot at (0, 0).</summary>
internal static class Works
{
    private static readonly Tone Iron = Tone.Of("#7A7FA8"), Copper = Tone.Of("#E08A4E"), Plank = Tone.Of("#C98B50");

    /// <summary>"dark": it has gone out.</summary>
    public static void Lamp(Easel e, Phrase p)
    {
        bool isLit = !p.Has("dark");
        Town.Lamp(e.Canvas, isLit);
        if (isLit) e.Lamp(0, -100, 88, 4);
    }

    /// <summary>thing X Y SIZE NAME: an icon of the game as a real object, with a shadow.</summary>
    public static void Thing(Easel e, Phrase p)
    {
        e.Canvas.Ground(0, 0, 60, .35f);
        e.Canvas.At(0, -34, .8f, () => IconBook.Paint(e.Canvas, p.Flags[0]));
    }

    public static void Fence(Easel e)
    {
        var c = e.Canvas;
        c.Toy(Shape.Limb(-66, -30, 4, 66, -28, 4), Plank, 2.2f, 3);
        c.Toy(Shape.Limb(-66, -14, 4, 66, -12, 4), Plank, 2.2f, 3);
        foreach (float x in new[] { -54f, -18f, 18f, 54f }) c.Toy(Shape.Round(4, (x - 6, -40), (x, -48), (x + 6, -40), (x + 6, 3), (x - 6, 3)), Plank, 2.4f, 4);
    }

    public static void Sign(Easel e)
    {
        var c = e.Canvas;
        c.Toy(Shape.Round(3, (-5, -74), (5, -76), (6, 3), (-6, 3)), Plank, 2.4f, 4);
        c.At(0, -60, 1, () => c.Toy(Shape.Round(4, (-30, -11), (26, -11), (40, 0), (26, 11), (-30, 11)), Plank with { Base = Plank.Light }, 2.4f, 5), -6);
        c.At(-2, -36, 1, () => c.Toy(Shape.Round(4, (24, -10), (-24, -10), (-38, 0), (-24, 10), (24, 10)), Plank, 2.4f, 5), 5);
    }

    public static void Barrels(Easel e)
    {
        Shops.Barrel(e.Canvas, -20, 0, 1.1f);
        Shops.Barrel(e.Canvas, 22, 2, 1);
        Shops.Barrel(e.Canvas, 2, 10, .9f);
    }

    public static void Crates(Easel e)
    {
        Crate(e, -26, 0, 46);
        Crate(e, 28, 2, 40);
        Crate(e, -4, -44, 36);
    }

    private static void Crate(Easel e, float x, float y, float size)
    {
        var c = e.Canvas;
        c.Toy(Shape.Box(x - size / 2, y - size, size, size, 4), Plank, 2.6f, 6);
        c.Rim(Shape.Box(x - size / 2 + 6, y - size + 6, size - 12, size - 12, 2), Plank.Deep, 2.6f);
        c.Line($"M{x - size / 2 + 8},{y - 8} L{x + size / 2 - 8},{y - size + 8}", Plank.Deep, 6);
        c.Line($"M{x - size / 2 + 8},{y - 8} L{x + size / 2 - 8},{y - size + 8}", Plank.Light, 3);
    }

    public static void Banner(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#FF4D4F");
        c.Toy(Shape.Limb(0, -168, 4, 0, 0, 5), Palette.Wood, 2.6f);
        c.Toy(Shape.Limb(-6, -158, 3, 44, -158, 3), Palette.Gold, 2);
        c.Toy(Shape.Svg("M4,-156 L42,-156 C44,-120 38,-100 42,-70 L23,-84 L5,-68 C8,-100 2,-124 4,-156Z"), t, 2.6f, 8);
        c.Toy(Shape.Star(23, -122, 11, 5.5f, 5, 2), Palette.Gold, 1.8f);
        c.Toy(Shape.Oval(0, -172, 6, 6), Palette.Gold, 2);
    }

    /// <summary>A mine car full of copper.</summary>
    public static void Cart(Easel e)
    {
        var c = e.Canvas;
        foreach (var (x, y, r) in new[] { (-22f, -60f, 13f), (6f, -66f, 15f), (26f, -58f, 11f) }) c.Toy(Shape.Regular(x, y, r, 6, 4, r * 7), Copper, 2.2f, 4, .4f);
        c.Toy(Shape.Round(7, (-46, -56), (46, -56), (36, -14), (-36, -14)), Iron, 3, 9);
        c.Toy(Shape.Box(-50, -62, 100, 11, 5), Iron with { Base = Iron.Light }, 2.6f, 4);
        foreach (float x in new[] { -30f, 0f, 30f }) c.Flat(Shape.Oval(x, -35, 3, 3), Iron.Light);
        foreach (float x in new[] { -22f, 22f })
        {
            c.Toy(Shape.Oval(x, -9, 12, 12), Iron with { Base = Iron.Shade }, 2.6f, 4);
            c.Toy(Shape.Oval(x, -9, 4.5f, 4.5f), Palette.Gold, 1.6f);
        }
    }

    /// <summary>A copper pot as high as a house, on its fire.</summary>
    public static void Pot(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#E8874A");
        foreach (var (x, turn) in new[] { (-34f, 14f), (34f, -14f) }) c.At(x, -4, 1, () => c.Toy(Shape.Limb(-26, 0, 8, 26, 0, 8), Palette.Wood, 2.4f), turn);
        e.Lamp(0, -8, 90, 6, "#FF9A3C");
        using (var pot = Shape.Svg("M-66,-96 C-84,-60 -70,-14 -34,-10 L34,-10 C70,-14 84,-60 66,-96Z")) c.Toy(pot, t, 3, 18, .25f);
        c.Toy(Shape.Box(-76, -110, 152, 20, 9), t with { Base = t.Light }, 2.8f, 6);
        c.Line("M-70,-70 C-90,-70 -92,-40 -68,-44 M70,-70 C90,-70 92,-40 68,-44", t.Line, 9);
        c.Line("M-70,-70 C-90,-70 -92,-40 -68,-44 M70,-70 C90,-70 92,-40 68,-44", t.Base, 5);
        foreach (float x in new[] { -48f, -16f, 16f, 48f }) c.Flat(Shape.Oval(x, -92, 3, 3), t.Deep);
        Steam(e, -20, -118, 1);
        Steam(e, 24, -124, .8f);
    }

    public static void Steam(Easel e, float x, float y, float s)
    {
        for (int i = 0; i < 5; i++) Relief.Patch(e.Canvas, x + MathF.Sin(i * 1.3f) * 14 * s, y - i * 20 * s, (16 + i * 7) * s, (14 + i * 6) * s, SKColors.White, .6f - i * .1f);
    }

    /// <summary>Two cogs in a wooden frame, as the mine's machines have them.</summary>
    public static void Cogs(Easel e)
    {
        var c = e.Canvas;
        Cog(c, -26, -58, 46, Copper, 10);
        Cog(c, 42, -92, 32, Palette.Gold, 8);
        Cog(c, 48, -28, 28, Iron, 8);
    }

    public static void Cog(SKCanvas c, float x, float y, float r, Tone t, int teeth)
    {
        var points = new (float, float)[teeth * 4];
        for (int i = 0; i < points.Length; i++)
        {
            float a = (i + .5f) * MathF.Tau / points.Length, d = i % 4 < 2 ? r : r * .78f;
            points[i] = (x + MathF.Cos(a) * d, y + MathF.Sin(a) * d);
        }
        c.Toy(Shape.Round(r * .06f, points), t, 2.8f, r * .2f);
        c.Rim(Shape.Oval(x, y, r * .5f, r * .5f), t.Deep.Fade(.7f), r * .1f);
        c.Toy(Shape.Oval(x, y, r * .26f, r * .26f), t with { Base = t.Deep, Light = t.Shade }, 2, 3);
    }

    public static void Tent(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#FF7A5A");
        using var side = Shape.Svg("M0,-112 C14,-70 44,-24 92,-6 L40,4Z");
        c.Toy(side, t with { Light = t.Base, Base = t.Shade }, 2.8f, 8);
        using var front = Shape.Svg("M0,-112 C-10,-70 -40,-24 -74,2 C-40,8 10,8 42,4 C30,-30 10,-70 0,-112Z");
        c.Toy(front, t, 2.8f, 10);
        c.Inside(front, () => c.Flat(Shape.Svg("M0,-114 C-6,-70 -22,-24 -40,10 L-20,10 C-8,-30 -2,-70 0,-114Z M0,-114 C4,-70 14,-30 24,10 L42,10 C26,-30 8,-70 0,-114Z"), Palette.Cream.Light.Fade(.9f)));
        c.Toy(Shape.Svg("M-4,-66 C-10,-40 -18,-16 -24,5 L14,5 C10,-18 4,-44 -4,-66Z"), Palette.Ink is var ink ? new Tone(ink, ink, ink, ink, t.Line) : t, 1.6f);
        Town.Flag(c, 0, -108, Palette.Yellow, .6f);
        e.Glow(-6, -14, 44, "#FFB45A", .7f);
    }

    public static void Boat(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#FF5A5A");
        c.Toy(Shape.Limb(0, -158, 4, 0, -20, 5), Palette.Wood, 2.4f);
        c.Toy(Shape.Svg("M6,-152 C50,-120 64,-70 62,-38 C40,-44 24,-44 6,-38Z"), Palette.Cream, 2.6f, 10);
        c.Toy(Shape.Svg("M-6,-136 C-32,-108 -48,-70 -50,-38 C-34,-44 -20,-44 -6,-38Z"), t, 2.6f, 8);
        c.Toy(Shape.Svg("M-78,-34 C-40,-24 40,-24 84,-40 C78,-12 60,4 40,6 L-42,6 C-62,2 -74,-12 -78,-34Z"), Plank, 3, 10);
        c.Line("M-74,-26 C-40,-16 40,-16 80,-31", t.Base, 7);
        c.Flat(Shape.Oval(0, 6, 92, 6), SKColors.White.Fade(.8f));
    }

    public static void Bollards(Easel e)
    {
        var c = e.Canvas;
        foreach (float x in new[] { -60f, 0f, 60f })
        {
            c.Toy(Shape.Round(6, (x - 11, -58), (x + 11, -58), (x + 12, 4), (x - 12, 4)), Plank, 2.8f, 6);
            c.Toy(Shape.Oval(x, -58, 12, 5), Plank with { Base = Plank.Light }, 2.2f, 3);
        }
        c.Line("M-60,-38 Q-30,-14 0,-38 Q30,-14 60,-38", Palette.Wood.Line, 8);
        c.Line("M-60,-38 Q-30,-14 0,-38 Q30,-14 60,-38", Palette.Cream.Deep, 4.6f);
    }
}
