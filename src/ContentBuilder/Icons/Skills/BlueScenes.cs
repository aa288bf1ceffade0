using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.Things;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Icons.Skills;

internal static class BlueScenes
{
    public static readonly SkillScene[] All =
    [
        new("marla", Element.Blue, Hat), new("sela", Element.Blue, Spear), new("finn", Element.Blue, Gull), new("drip", Element.Blue, Tea), new("coral", Element.Blue, static c => c.At(0, 4, .78f, () => Kit.Crests.Wave(c))),
        new("flurry", Element.Blue, Scoops), new("belle", Element.Blue, Bell),
    ];

    /// <summary>Dew that falls out of a witch's hat.</summary>
    private static void Hat(SKCanvas c)
    {
        foreach (var (x, y, size) in new[] { (-23f, 26f, .62f), (2f, 30f, .74f), (26f, 23f, .62f) })
        {
            c.Line(FormattableString.Invariant($"M{x},{y - 30} L{x},{y - 10}"), SKColors.White.Fade(.85f), 5);
            c.Toy(Shape.Move(Shape.Svg(Marks.Drop), 0, 0, size, size, x, y), Palette.Blue, 4, 5, .8f);
        }
        using (var cone = Shape.Svg("M-24,-4 C-20,-22 -10,-36 8,-44 C18,-47 28,-42 31,-34 C24,-36 18,-34 17,-28 C17,-18 20,-10 24,-4Z")) c.Toy(cone, Palette.Purple, 4, 8);
        using (var brim = Shape.Svg("M-43,1 C-34,-12 34,-12 43,1 C30,10 -30,10 -43,1Z")) c.Toy(brim, Palette.Purple, 4, 5);
        c.Line("M-22,-8 C-8,-3 8,-3 22,-8", Palette.Gold.Base, 5.4f);
        using var star = Shape.Star(2, -21, 10, 5, 5, 2);
        c.Toy(star, Palette.Yellow, 2.8f);
    }

    /// <summary>The spear stands before a heart.</summary>
    private static void Spear(SKCanvas c)
    {
        using (var shield = Shape.Svg("M0,-36 C11,-30 22,-28 32,-29 C34,2 24,22 0,34 C-24,22 -34,2 -32,-29 C-22,-28 -11,-30 0,-36Z")) c.Toy(shield, Palette.Steel, 4, 9, .3f);
        using (var heart = Shape.Move(Shape.Svg(Marks.Heart), 0, 0, .9f, .9f, 0, -2)) c.Toy(heart, Palette.Red, 3.6f, 7, .5f);
        c.At(0, 0, 1, () =>
        {
            c.Toy(Shape.Limb(0, -18, 3.6f, 0, 52, 3.6f), Palette.Gold, 4);
            c.Toy(Shape.Round(3, (0, -56), (11, -32), (0, -18), (-11, -32)), Palette.Blue with { Light = SKColors.White }, 4, 5, .5f);
        }, 45);
    }

    /// <summary>One stroke for him, one for the gulls.</summary>
    private static void Gull(SKCanvas c)
    {
        var blade = Palette.Yellow with { Line = Palette.Blue.Line };
        foreach (bool flip in new[] { false, true }) c.At(0, 12, 1, () => c.Toy(Shape.Svg("M-42,-20 C-14,-14 16,6 38,32 C10,22 -22,6 -42,-20Z"), blade, 4, 4), 0, flip);
        using (var wings = Shape.Svg("M0,-8 C-8,-26 -28,-36 -45,-28 C-38,-24 -38,-18 -34,-16 C-30,-14 -28,-8 -22,-7 C-18,2 -8,8 0,9 C8,8 18,2 22,-7 C28,-8 30,-14 34,-16 C38,-18 38,-24 45,-28 C28,-36 8,-26 0,-8Z")) c.Toy(wings, Palette.Snow with { Line = Palette.Blue.Line }, 4, 6);
        c.Toy(Shape.Oval(0, -9, 10, 11), Palette.Snow with { Line = Palette.Blue.Line }, 3.4f, 4);
        c.Toy(Shape.Round(1.5f, (-6, -7), (6, -7), (0, 4)), Palette.Gold, 2.6f);
        foreach (float x in new[] { -4.5f, 4.5f }) c.Flat(Shape.Oval(x, -12, 2, 2.6f), Palette.Ink);
    }

    private static void Tea(SKCanvas c)
    {
        using (var heart = Shape.Move(Shape.Svg(Marks.Heart), 0, 0, .8f, .78f, -3, -25)) c.Toy(heart, Palette.Red with { Light = SKColors.White, Base = SKColor.Parse("#FF8FA8") }, 4, 6, .4f);
        c.Line("M22,8 C44,2 42,30 18,28", Palette.Blue.Line, 13);
        c.Line("M22,8 C44,2 42,30 18,28", Palette.Snow.Light, 6);
        c.Toy(Shape.Oval(-4, 37, 38, 7), Palette.Snow with { Line = Palette.Blue.Line }, 4, 3);
        using (var cup = Shape.Svg("M-33,-1 L26,-1 C26,20 18,36 -3.5,36 C-25,36 -33,20 -33,-1Z")) c.Toy(cup, Palette.Snow with { Line = Palette.Blue.Line }, 4, 9, .3f);
        c.Line("M-29,14 C-14,20 8,20 22,14", Palette.Blue.Base, 5.5f);
        c.Toy(Shape.Oval(-3.5f, 0, 28, 6), Frames.Bronze, 3, 3);
    }

    private static void Scoops(SKCanvas c) => Studio.Bold(1.9f, () =>
    {
        c.At(-12, 25, .34f, () => Snow.Cone(c), 14);
        foreach (var (x, y, r) in new[] { (27f, -24f, 11f), (32f, 6f, 8f), (-31f, -26f, 7f) }) Snow.Ball(c, x, y, r);
    });

    private static void Bell(SKCanvas c)
    {
        const string Sound = "M-40,-14 C-44,-24 -42,-34 -34,-42 M-28,-10 C-31,-18 -30,-26 -24,-32 M32,28 C40,26 46,18 47,10 M26,18 C31,16 35,12 36,6";
        c.Line(Sound, Palette.Blue.Line, 9);
        c.Line(Sound, SKColors.White, 4.4f);
        Studio.Bold(2, () => c.At(-22, 34, .48f, () => Bells.Hand(c), 42));
    }
}
