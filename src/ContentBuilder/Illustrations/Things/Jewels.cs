using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>What else a head wears, in head units: crowns, ears, glasses.</summary>
internal static class Jewels
{
    public static void CatEars(SKCanvas c, Tone fur, Tone inside)
    {
        foreach (var (ear, hollow) in new[]
        {
            ("M-50,-34 C-62,-62 -62,-88 -56,-104 C-36,-94 -18,-78 -8,-60 C-20,-52 -38,-44 -50,-34Z", "M-46,-44 C-54,-62 -54,-80 -50,-92 C-36,-84 -24,-72 -18,-60Z"),
            ("M18,-62 C28,-80 44,-96 64,-106 C68,-86 64,-62 52,-38 C44,-48 30,-56 18,-62Z", "M28,-62 C36,-76 46,-86 58,-94 C60,-80 56,-62 49,-48Z"),
        })
        {
            using var shell = Shape.Svg(ear);
            using var hole = Shape.Svg(hollow);
            c.Cloth(shell, fur, 1.3f);
            c.Cloth(hole, inside, .8f);
            c.Fold(fur, 1.4f, hole.Bounds.MidX, hole.Bounds.Bottom, hole.Bounds.MidX - 2, hole.Bounds.MidY, hole.Bounds.MidX + 2, hole.Bounds.Top + 10);
        }
    }

    public static void Wreath(SKCanvas c)
    {
        using var vine = Ribbon.Flow(-50, -18, 4, -34, -42, 5, 2, -54, 5, 38, -44, 5, 50, -22, 3);
        c.Cloth(vine, Palette.Green, 1.4f);
        foreach (var (x, y, turn) in new[] { (-48f, -20f, -60f), (-20f, -50f, -20f), (18f, -55f, 10f), (46f, -32f, 50f) })
            c.At(x, y, 1, () => c.Cloth(Shape.Svg("M0,2 C-9,-4 -9,-16 0,-24 C9,-16 9,-4 0,2Z"), Tone.Of("#7ED04A"), 1.2f), turn);
        foreach (var (x, y, r, color) in new[] { (-38f, -34f, 13f, "#FF8AB4"), (-8f, -52f, 15f, "#FFF8EE"), (26f, -51f, 13f, "#FFC24A"), (46f, -28f, 9f, "#FF8AB4") }) c.Flower(x, y, r, Tone.Of(color));
    }

    /// <summary>A band with a moon of its own.</summary>
    public static void MoonTiara(SKCanvas c)
    {
        using var band = Ribbon.Flow(-50, -14, 3, -24, -35, 4.4f, 6, -40, 5, 38, -33, 4.4f, 54, -16, 3);
        c.Metal(band, Palette.Gold, 1.5f);
        c.Toy(Shape.Oval(6, -42, 17, 17), Palette.Purple, 2, 6, .6f);
        using var moon = Shape.Oval(8, -44, 12.5f, 12.5f).Op(Shape.Oval(14, -49, 10.5f, 10.5f), SKPathOp.Difference);
        c.Flat(moon, Palette.Gold.Light);
    }

    /// <summary>The crescent that stands behind the head.</summary>
    public static void MoonDisc(SKCanvas c)
    {
        c.Halo(14, -50, 120, Palette.Yellow.Light, .6f);
        using var moon = Shape.Oval(18, -46, 100, 98).Op(Shape.Oval(-14, -72, 84, 82), SKPathOp.Difference);
        c.Metal(moon, Palette.Gold, 2.2f);
    }

    /// <summary>A single glass on the near eye, for faces.</summary>
    public static void Monocle(SKCanvas c)
    {
        using var lens = Shape.Balls(18, 3, 12.5f, 36, 3, 11.5f, 18, 22, 12.5f, 36, 22, 11.5f);
        c.Flat(lens, Palette.Green.Light.Fade(.22f));
        c.Inside(lens, () => c.Line("M14,18 L30,-8 M20,26 L40,-4", SKColors.White.Fade(.5f), 3.4f));
        c.Rim(lens, Palette.Gold.Line, 5);
        c.Rim(lens, Palette.Gold.Base, 2.8f);
        c.Line("M43,20 C54,34 52,52 44,70", Palette.Gold.Line, 3);
        c.Line("M43,20 C54,34 52,52 44,70", Palette.Gold.Light, 1.5f);
    }

    /// <summary>Round glasses, for faces.</summary>
    public static void Glasses(SKCanvas c)
    {
        foreach (var (x, rx) in new[] { (-15f, 20f), (28f, 17f) })
        {
            using var lens = Shape.Oval(x, 13, rx, 20);
            c.Flat(lens, SKColors.White.Fade(.14f));
            c.Inside(lens, () => c.Line(FormattableString.Invariant($"M{x - 14},20 L{x + 4},-8 M{x - 7},26 L{x + 11},-3"), SKColors.White.Fade(.45f), 3.2f));
            c.Rim(lens, Palette.Gold.Line, 4.6f);
            c.Rim(lens, Palette.Gold.Base, 2.6f);
        }

        c.Line("M5,10 C7,7 9,7 11,10 M-35,9 L-46,5", Palette.Gold.Line, 3.6f);
    }

    /// <summary>An inventor's goggles, pushed up on the forehead.</summary>
    public static void Goggles(SKCanvas c)
    {
        using (var strap = Ribbon.Flow(-54, -20, 6, -30, -42, 7, 4, -48, 7, 38, -44, 7, 56, -24, 6)) c.Cloth(strap, Tone.Of("#8A5240"), 1.6f);
        foreach (var (x, y, r) in new[] { (-16f, -44f, 19f), (27f, -46f, 17f) })
        {
            c.Metal(Shape.Oval(x, y, r, r), Palette.Gold, 1.8f);
            c.Toy(Shape.Oval(x, y, r * .68f, r * .68f), Palette.Blue, 1.5f, 6, .7f);
        }
    }
}
