using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>Icons around (0,0) in a 100 x 100 box, built from at most five toy parts. Scale with Canvas.At.</summary>
internal static partial class Icons
{
    public static void Coin(SKCanvas c)
    {
        var t = Palette.Gold;
        c.Toy(Shape.Oval(4, 4, 41, 42), t with { Light = t.Shade, Base = t.Deep }, 4.5f);
        c.Toy(Shape.Oval(-2, -2, 41, 42), t, 4.5f, 9);
        c.DrawOval(-2, -2, 30, 31, Ink.Stroke(t.Shade, 4));
        using var star = Shape.Star(-2, -1, 24, 12, 5, 5);
        c.Toy(star, Palette.Yellow with { Line = t.Deep }, 3);
        c.Line("M-32,-16 C-28,-26 -22,-32 -13,-35", SKColors.White, 6);
    }

    public static void Crystal(SKCanvas c)
    {
        var t = Tone.Of("#FF5FC8") with { Light = SKColor.Parse("#FFC4F2"), Line = SKColor.Parse("#8A1E78") };
        using var gem = Shape.Round(6, (-24, -38), (24, -38), (45, -8), (0, 46), (-45, -8));
        c.Toy(gem, t, 4.5f, 9);
        c.Flat(Shape.Round(2, (-22, -35), (22, -35), (15, -9), (-15, -9)), t.Light.Fade(.95f));
        c.Flat(Shape.Round(2, (-15, -7), (15, -7), (0, 41)), Ink.Mix(t.Base, t.Light, .5f));
        c.Flat(Shape.Round(2, (17, -7), (41, -7), (4, 38)), t.Shade.Fade(.8f));
        c.Line("M-30,-16 L-22,-29", SKColors.White, 6);
        Spark(c, 26, -28, 15);
    }

    public static void Energy(SKCanvas c)
    {
        using var bolt = Shape.Round(8, (14, -48), (-34, 8), (-7, 10), (-16, 48), (34, -10), (6, -12));
        c.Toy(bolt, Palette.Yellow, 5, 9);
        c.Line("M6,-32 L-16,-5", SKColors.White, 6);
    }

    public static void Spark(SKCanvas c, float x, float y, float r)
    {
        using var s = Shape.Star(x, y, r, r * .28f, 4, 1.5f);
        c.Flat(s, SKColors.White);
    }

    public static void Heart(SKCanvas c)
    {
        using var h = Blocks.Silhouette(Element.Red);
        c.Toy(h, Palette.Red, 5, 12);
        c.Line("M-30,-14 C-30,-22 -25,-28 -18,-28", SKColors.White, 7);
    }

    public static void Lock(SKCanvas c)
    {
        var t = Palette.Gold;
        c.Line("M-11,-4 L-11,-12 C-11,-27 11,-27 11,-12 L11,-4", t.Line, 13);
        c.Line("M-11,-4 L-11,-12 C-11,-27 11,-27 11,-12 L11,-4", Palette.Steel.Base, 7);
        c.Toy(Shape.Box(-20, -6, 40, 32, 10), t, 3.4f, 7, .4f);
        c.Flat(Shape.Oval(0, 7, 4.6f, 4.6f), t.Line);
        c.Flat(Shape.Limb(0, 8, 2, 0, 16, 2.6f), t.Line);
    }

    public static void Potion(SKCanvas c)
    {
        using (var glass = Shape.Svg("M-13,-38 L13,-38 L13,-18 C34,-8 42,12 36,28 C32,42 18,46 0,46 C-18,46 -32,42 -36,28 C-42,12 -34,-8 -13,-18Z"))
        {
            c.Toy(glass, Palette.Snow, 4.5f, 8);
            using var liquid = Shape.Svg("M-33,6 C-20,-2 -8,12 8,6 C18,2 26,2 33,6 C38,24 30,40 0,41 C-30,40 -38,24 -33,6Z");
            c.Toy(liquid, Palette.Red, 0, 8);
            c.Flat(Shape.Oval(-10, 22, 5, 5), SKColors.White.Fade(.6f));
            c.Flat(Shape.Oval(12, 28, 3.5f, 3.5f), SKColors.White.Fade(.6f));
        }
        c.Toy(Shape.Box(-17, -48, 34, 16, 6), Palette.Wood, 4);
        c.Line("M-24,2 C-23,-4 -19,-8 -15,-10", SKColors.White, 6);
    }

    public static void Chest(SKCanvas c)
    {
        c.Toy(Shape.Box(-44, -8, 88, 48, 10), Palette.Wood, 4.5f, 9);
        using (var lid = Shape.Svg("M-46,-4 C-48,-34 -34,-42 0,-42 C34,-42 48,-34 46,-4Z"))
            c.Toy(lid, Tone.Of("#E0603A"), 4.5f, 9, .3f);
        foreach (var x in new[] { -32f, 22f })
            c.Toy(Shape.Box(x, -36, 11, 74, 4), Palette.Gold, 3);
        c.Toy(Shape.Box(-46, -9, 92, 11, 5), Palette.Gold, 3.4f);
        c.Toy(Shape.Box(-12, -15, 24, 26, 7), Palette.Gold, 3.4f);
        c.Flat(Shape.Oval(0, -3, 4, 5), Palette.Gold.Line);
    }

    public static void Gift(SKCanvas c)
    {
        c.Toy(Shape.Box(-36, -8, 72, 50, 9), Palette.Blue, 4.5f, 9);
        c.Toy(Shape.Box(-10, -8, 20, 50, 2), Palette.Yellow, 3);
        c.Toy(Shape.Box(-43, -22, 86, 22, 8), Palette.Blue, 4.5f);
        c.Toy(Shape.Box(-10, -22, 20, 22, 2), Palette.Yellow, 3);
        using (var bow = Shape.Svg("M0,-20 C-36,-18 -36,-52 -16,-46 C-6,-43 0,-30 0,-20 C0,-30 6,-43 16,-46 C36,-52 36,-18 0,-20Z"))
            c.Toy(bow, Palette.Yellow, 4);
        c.Toy(Shape.Oval(0, -22, 8, 7), Palette.Yellow, 3);
    }

    public static void Mail(SKCanvas c)
    {
        c.Toy(Shape.Box(-44, -30, 88, 62, 11), Palette.Cream, 4.5f, 9);
        c.Line("M-38,26 L-12,2 M38,26 L12,2", Palette.Cream.Deep, 4.5f);
        using (var flap = Shape.Round(8, (-42, -28), (42, -28), (0, 10)))
            c.Toy(flap, Palette.Cream, 4);
        c.Toy(Shape.Oval(0, 6, 13, 13), Palette.Red, 3.4f, 0, .6f);
    }

    public static void Trophy(SKCanvas c)
    {
        c.Line("M-26,-28 C-52,-32 -46,4 -18,4 M26,-28 C52,-32 46,4 18,4", Palette.Gold.Line, 15);
        c.Line("M-26,-28 C-52,-32 -46,4 -18,4 M26,-28 C52,-32 46,4 18,4", Palette.Gold.Base, 7);
        c.Toy(Shape.Limb(0, 8, 7, 0, 30, 9), Palette.Gold, 4);
        c.Toy(Shape.Box(-26, 26, 52, 18, 6), Palette.Wood, 4.4f);
        using (var cup = Shape.Svg("M-31,-44 L31,-44 C34,-8 18,14 0,14 C-18,14 -34,-8 -31,-44Z"))
            c.Toy(cup, Palette.Gold, 4.5f, 9, .4f);
        using var star = Shape.Star(0, -18, 15, 7, 5, 3);
        c.Toy(star, Palette.Cream, 2.4f);
    }

    public static void Scroll(SKCanvas c)
    {
        c.Toy(Shape.Box(-32, -36, 64, 72, 5), Palette.Cream, 4.5f, 7);
        c.Line("M-18,-14 L18,-14 M-18,0 L18,0 M-18,14 L6,14", Palette.Cream.Deep, 5);
        foreach (var y in new[] { -38f, 36f })
            c.Toy(Shape.Box(-42, y - 9, 84, 18, 9), Palette.Cream, 4.5f, 6);
        c.Toy(Shape.Oval(18, 18, 11, 11), Palette.Red, 3);
    }

    public static void Key(SKCanvas c) => c.At(0, 0, 1, () =>
    {
        using (var ring = Ink.Stroke(Palette.Gold.Line, 20))
            c.DrawCircle(0, -24, 17, ring);
        using (var bit = Shape.Join(Shape.Limb(0, -6, 6, 0, 42, 6), Shape.Box(0, 18, 21, 10, 3), Shape.Box(0, 34, 16, 10, 3)))
            c.Toy(bit, Palette.Gold, 4.5f, 6);
        using (var ring = Ink.Stroke(Palette.Gold.Base, 11))
            c.DrawCircle(0, -24, 17, ring);
        c.Line("M-15,-30 C-12,-38 -6,-41 2,-41", SKColors.White.Fade(.9f), 4);
    }, 35);

    public static void Cog(SKCanvas c)
    {
        using (var cog = Shape.Star(0, 0, 47, 35, 8, 8))
            c.Toy(cog, Palette.Steel, 4.5f, 9);
        c.Toy(Shape.Oval(0, 0, 15, 15), Palette.Navy with { Line = Palette.Steel.Line }, 3.4f);
    }
}
