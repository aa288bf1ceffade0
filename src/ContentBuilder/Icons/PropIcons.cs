using ContentBuilder.Art;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Icons;

/// <summary>Things that the events' pictures show. They are no items, so that no sprite is made of them unasked.</summary>
internal static class PropIcons
{
    private const float Outline = 3.6f;

    public static readonly Icon[] All =
    [
        new("lantern", Tokens.Lantern), new("comet", PlaceIcons.Comet), new("kite", Kite), new("signpost", Signpost), new("teapot", Teapot), new("birthday_cake", BirthdayCake),
    ];

    private static void Kite(SKCanvas c)
    {
        c.Line("M2,24 C-6,44 -22,30 -38,46", Palette.Ink, 2.6f);
        foreach (var (x, y) in new[] { (-12f, 38f), (-31f, 42f) }) c.Toy(Shape.Svg($"M{x - 5},{y - 7} L{x + 5},{y + 7} L{x - 5},{y + 7} L{x + 5},{y - 7}Z"), Palette.Blue, 2);
        using var sail = Shape.Round(5, (8, -50), (40, -16), (2, 30), (-28, -20));
        c.Toy(sail, Palette.Red, Outline, 8);
        c.Inside(sail, () =>
        {
            c.Toy(Shape.Round(1, (6, -18), (8, -52), (44, -16)), Palette.Yellow, 0, 5);
            c.Toy(Shape.Round(1, (6, -18), (2, 32), (-32, -20)), Palette.Yellow, 0, 5);
        });
        c.Line("M8,-47 L2,26 M-25,-20 L37,-16", Palette.Red.Line, 2.4f);
    }

    private static void Signpost(SKCanvas c)
    {
        c.Toy(Shape.Box(-6, -48, 12, 94, 5), Palette.Wood, 2.6f, 4);
        foreach (var (y, tone, left) in new[] { (-28f, Palette.Red, true), (2f, Palette.Blue, false) })
            c.At(0, y, 1, () =>
            {
                c.Toy(Shape.Round(4, (-30, -12), (30, -12), (46, 0), (30, 12), (-30, 12)), tone, 2.6f, 5);
                c.Line("M-18,0 L26,0 M19,-6 L26,0 L19,6", Palette.Cream.Light, 3.4f);
            }, left ? 5 : -4, left);
    }

    private static void Teapot(SKCanvas c)
    {
        var china = Palette.Snow with { Line = Palette.Blue.Line };
        c.Line("M-28,-6 C-56,-18 -54,26 -26,24", china.Line, 13);
        c.Line("M-28,-6 C-56,-18 -54,26 -26,24", china.Base, 7);
        c.Toy(Shape.Svg("M24,4 C36,4 34,-12 40,-18 L50,-18 C46,0 48,24 24,30Z"), china, 3, 4);
        using var pot = Shape.Svg("M-18,-20 L18,-20 C42,-6 42,34 18,44 L-18,44 C-42,34 -42,-6 -18,-20Z");
        c.Toy(pot, china, 3, 10, .4f);
        c.Inside(pot, () => c.Line("M-40,32 Q0,42 40,32", Palette.Blue.Base, 7));
        c.Flower(0, 10, 13, Palette.Blue);
        c.Toy(Shape.Oval(0, -33, 6, 6), Palette.Gold, 2.6f);
        c.Toy(Shape.Svg("M-22,-18 C-18,-33 18,-33 22,-18Z"), Palette.Blue, 3, 4);
    }

    private static void BirthdayCake(SKCanvas c)
    {
        c.Toy(Shape.Oval(0, 40, 49, 8), Palette.Snow, 2);
        Tier(c, 40, 10, 30);
        Tier(c, 27, -14, 25);
        foreach (var (x, tone) in new[] { (-15f, Palette.Blue), (0f, Palette.Green), (15f, Palette.Purple) })
        {
            c.Toy(Shape.Box(x - 2.5f, -31, 5, 18, 2), tone, 1.4f);
            c.At(x, -39, .27f, () => c.Toy(Shape.Svg(Marks.Flame), Palette.Yellow, 5));
        }

        foreach (float x in new[] { -33f, 33f }) c.Toy(Shape.Oval(x, 6, 5.5f, 5.5f), Palette.Red, 1.6f, 0, .8f);
    }

    private static void Tier(SKCanvas c, float half, float top, float height)
    {
        using var sponge = Shape.Box(-half, top, 2 * half, height, 7);
        c.Toy(sponge, Tokens.Rose, 2, 7);
        float[] drips = [.. Enumerable.Range(0, 7).SelectMany(i => new[] { (i - 3) * half / 3.4f, top + 5 + (i % 2 * 3), half / 5 })];
        c.Inside(sponge, () => c.Toy(Shape.Join(Shape.Balls(drips), Shape.Box(-half, top - 4, 2 * half, 9, 0)), Palette.Cream, 0, 3));
    }
}
