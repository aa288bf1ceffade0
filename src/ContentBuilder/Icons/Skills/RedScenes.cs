using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.Things;
using SkiaSharp;

namespace ContentBuilder.Icons.Skills;

internal static class RedScenes
{
    private static readonly Tone Flame = Palette.Yellow with { Base = SKColor.Parse("#FFA62E"), Shade = SKColor.Parse("#FF6A2E"), Deep = SKColor.Parse("#E03A2E"), Line = Palette.Red.Line };
    private static readonly Tone Crust = Tone.Of("#E89A45");

    public static readonly SkillScene[] All =
    [
        new("pip", Element.Red, Sweep), new("otto", Element.Red, Bomb), new("rosa", Element.Red, Bun), new("juno", Element.Red, Bucket), new("pepper", Element.Red, Pan), new("poppy", Element.Red, Corn),
    ];

    /// <summary>A stroke that draws a tail of fire.</summary>
    private static void Sweep(SKCanvas c)
    {
        using (var tail = Shape.Svg("M16,-44 C32,-38 44,-24 45,-8 C48,-10 50,-13 50,-18 C54,0 48,20 34,30 C39,31 43,30 47,27 C38,42 18,48 0,43 C3,46 6,47 10,48 C-8,50 -24,44 -34,32 C-10,36 10,26 17,8 C23,-8 22,-28 16,-44Z")) c.Toy(tail, Flame, 4, 9);
        c.Flat(Shape.Svg("M25,-30 C40,-12 38,16 18,30 C6,38 -8,39 -20,36 C2,34 20,22 25,4 C28,-8 28,-20 25,-30Z"), Palette.Yellow.Light);
        c.At(-8, -5, .84f, () => IconBook.Paint(c, "weapon_attacker"));
    }

    private static void Bomb(SKCanvas c)
    {
        const string Flight = "M-41,28 C-40,10 -34,-4 -24,-14 M-31,41 C-34,36 -34,30 -34,26";
        c.Line(Flight, Palette.Red.Line, 10);
        c.Line(Flight, SKColors.White, 4.6f);
        c.Line("M20,-16 C24,-28 32,-28 33,-24", Palette.Wood.Line, 8);
        c.Line("M20,-16 C24,-28 32,-28 33,-24", Palette.Cream.Shade, 4);
        c.Toy(Shape.Star(33, -27, 13, 6, 7, 2), Palette.Yellow, 3);
        c.At(17, -11, 1, () => c.Toy(Shape.Box(-10, -7, 20, 13, 4), Palette.Steel, 4), 40);
        c.Toy(Shape.Oval(1, 10, 29, 29), Palette.Navy, 4, 10, .5f);
        c.Line("M-9,0 L9,0 L0,23", Palette.Navy.Line, 11);
        c.Line("M-9,0 L9,0 L0,23", SKColors.White, 6.4f);
    }

    private static void Bun(SKCanvas c)
    {
        foreach (float x in new[] { -19f, 0f, 19f })
        {
            string steam = FormattableString.Invariant($"M{x},-12 C{x - 9},-20 {x + 9},-27 {x},-37");
            c.Line(steam, Palette.Red.Line.Fade(.7f), 8.5f);
            c.Line(steam, SKColors.White, 5);
        }
        using (var bun = Shape.Svg("M-37,20 C-40,-4 -20,-14 0,-14 C20,-14 40,-4 37,20 C36,30 -36,30 -37,20Z")) c.Toy(bun, Crust, 4, 10, .35f);
        c.Line("M-18,-4 C-12,2 -12,8 -15,14 M2,-8 C8,-2 8,6 4,13 M21,-3 C26,3 26,8 23,14", Crust.Deep, 5);
        using var cloth = Shape.Round(4, (-42, 20), (-24, 28), (0, 22), (24, 28), (42, 20), (32, 41), (-32, 41));
        c.Toy(cloth, Palette.Snow with { Line = Palette.Red.Line }, 4, 6);
        c.Flat(Shape.Move(Shape.Svg(Marks.Heart), 0, 0, .38f, .36f, 0, 33), Palette.Red.Base);
    }

    private static void Bucket(SKCanvas c)
    {
        using (var fire = Shape.Svg("M-27,6 C-38,-10 -28,-20 -25,-32 C-20,-28 -16,-24 -14,-18 C-13,-30 -6,-38 3,-44 C3,-34 10,-30 13,-22 C16,-26 18,-30 19,-34 C28,-24 36,-10 27,6Z")) c.Toy(fire, Flame, 4, 8);
        c.Flat(Shape.Svg("M-14,6 C-20,-8 -6,-12 -1,-26 C4,-16 18,-8 14,6Z"), Palette.Yellow.Light);
        using (var pail = Shape.Round(6, (-34, 2), (34, 2), (25, 42), (-25, 42))) c.Toy(pail, Palette.Steel, 4, 9, .3f);
        c.Toy(Shape.Box(-37, -3, 74, 11, 5), Palette.Gold, 3.6f, 4);
        c.Flat(Shape.Move(Shape.Svg(Marks.Flame), 0, 0, .66f, .6f, 0, 25), Palette.Red.Base);
    }

    private static void Pan(SKCanvas c)
    {
        c.Toy(Shape.Star(-7, -5, 43, 27, 9, 4, -70), Palette.Yellow, 4, 7);
        c.Toy(Shape.Limb(12, 12, 6, 37, 37, 7.5f), Palette.Wood, 4);
        c.Toy(Shape.Oval(-7, -5, 27, 27), Palette.Navy, 4, 8);
        c.Toy(Shape.Oval(-7, -5, 18, 18), Palette.Navy with { Base = SKColor.Parse("#6876CE") }, 2.4f, 6, .4f);
    }

    /// <summary>The bag is full, and then it is not.</summary>
    private static void Corn(SKCanvas c) => Studio.Bold(1.9f, () =>
    {
        c.At(0, 38, .66f, () => Popcorn.Bag(c));
        foreach (var (x, y, size, turn) in new[] { (-26f, -18f, 1.05f, 0f), (1f, -27f, 1.3f, 60f), (27f, -17f, 1.05f, 130f) }) Popcorn.Grain(c, x, y, size, turn);
    });
}
