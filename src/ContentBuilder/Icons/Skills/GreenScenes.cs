using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using ContentBuilder.Illustrations.Things;
using ContentBuilder.Kit;
using SkiaSharp;

namespace ContentBuilder.Icons.Skills;

internal static class GreenScenes
{
    private const string Leaf = "M0,0 C-6,-14 4,-28 22,-28 C26,-12 16,0 0,0Z";

    public static readonly SkillScene[] All =
    [
        new("fern", Element.Green, Watering), new("toby", Element.Green, Arrows), new("moss", Element.Green, Brambles), new("clover", Element.Green, Fireworks), new("barley", Element.Green, Harvest),
        new("pastel", Element.Green, Blots), new("dozer", Element.Green, Pillow),
    ];

    private static void Watering(SKCanvas c)
    {
        c.Line("M-38,-14 C-52,-30 -22,-44 -10,-26", Frames.Bronze.Line, 10);
        c.Line("M-38,-14 C-52,-30 -22,-44 -10,-26", Frames.Bronze.Light, 4.6f);
        using (var spout = Shape.Round(2, (-8, 4), (24, -24), (19, -30), (35, -38), (42, -22), (30, -18), (-4, 20))) c.Toy(spout, Frames.Bronze, 4, 4);
        using (var can = Shape.Round(7, (-41, -16), (-3, -24), (6, 16), (-33, 24))) c.Toy(can, Frames.Bronze, 4, 8, .4f);
        foreach (var (x, y) in new[] { (33f, -7f), (23f, 3f), (38f, 6f) }) c.Toy(Shape.Move(Shape.Svg(Marks.Drop), 0, 0, .3f, .34f, x, y), Palette.Blue, 2.6f, 2);
        c.Line("M22,44 L22,28", Palette.Green.Line, 7);
        foreach (bool flip in new[] { false, true }) c.At(22, 32, .82f, () => c.Toy(Shape.Svg(Leaf), Palette.Green, 4.4f, 5), flip ? -8 : 8, flip);
    }

    private static void Arrows(SKCanvas c)
    {
        foreach (float turn in new[] { -30f, 30f, 0f })
            c.At(0, 36, 1, () =>
            {
                c.Toy(Shape.Limb(0, 4, 3, 0, -60, 3), Palette.Wood, 3.6f);
                c.Toy(Shape.Round(2, (-11, -55), (0, -78), (11, -55), (0, -60)), Palette.Steel, 4, 4);
                c.Toy(Shape.Round(2, (0, -16), (10, -8), (10, 8), (0, 0), (-10, 8), (-10, -8)), turn == 0 ? Palette.Yellow : Palette.Red, 3.6f, 4);
            }, turn);
    }

    private static void Brambles(SKCanvas c)
    {
        using (var heart = Shape.Move(Shape.Svg(Marks.Heart), 0, 0, 1.78f, 1.72f, 0, 2)) c.Toy(heart, Palette.Red, 4, 10, .4f);
        const string Vine = "M-47,-2 C-26,-26 -8,-14 4,4 C14,18 32,20 47,2";
        foreach (var (x, y, turn) in new[] { (-30f, -16f, -10f), (-4f, -12f, 40f), (24f, 8f, 6f), (-17f, -8f, 190f), (8f, 14f, 214f), (35f, 16f, 165f) })
            c.At(x, y, 1, () => c.Toy(Shape.Round(1, (-8, 5), (0, -18), (8, 5)), Palette.Green, 4, 3), turn);
        c.Line(Vine, Palette.Green.Line, 18);
        c.Line(Vine, Palette.Green.Shade, 10);
        c.Line(Vine, Palette.Green.Light, 3);
    }

    private static void Fireworks(SKCanvas c)
    {
        var sparks = new[] { Palette.Yellow, Palette.Red, Palette.Blue, Palette.Purple };
        for (int i = 0; i < 4; i++)
        {
            var spark = sparks[i];
            c.At(0, 0, 1, () => c.Toy(Shape.Star(0, -36, 13, 6, 5, 2.4f), spark, 3.4f, 3, .3f), (i * 90) + 4);
        }
        for (int i = 0; i < 4; i++) c.At(0, 0, 1, () => c.Toy(Shape.Move(Shape.Svg(Marks.Heart), 0, 0, .78f, .8f, 0, -19), Palette.Green, 4, 7, .4f), (i * 90) + 45);
        c.Toy(Shape.Oval(0, 0, 5, 5), Palette.Yellow, 2.4f);
    }

    private static void Harvest(SKCanvas c) => c.At(-2, 4, 1, () =>
    {
        c.Toy(Shape.Limb(0, 0, 4.4f, 0, 50, 5), Palette.Wood, 4);
        const string Prongs = "M-24,-42 L-24,-18 C-24,-4 24,-4 24,-18 L24,-42 M0,-48 L0,0";
        c.Line(Prongs, Palette.Steel.Line, 14.5f);
        c.Line(Prongs, Palette.Steel.Base, 7.5f);
        c.Line("M-25.5,-40 L-25.5,-18 M-1.5,-46 L-1.5,-8 M22.5,-40 L22.5,-18", SKColors.White, 2.6f);
        foreach (bool flip in new[] { false, true }) c.At(0, 14, 1.05f, () => c.Toy(Shape.Svg(Leaf), Palette.Green, 4, 6, .3f), flip ? -6 : 6, flip);
    }, 30);

    private static void Blots(SKCanvas c)
    {
        Paints.Blot(c, -15, -11, .8f, Palette.Blue);
        Paints.Blot(c, 19, 18, .7f, Palette.Yellow, 60);
        Studio.Bold(2, () => c.At(-5, 9, .29f, () => Paints.Brush(c), 42));
    }

    /// <summary>Somebody has just been wished a good night.</summary>
    private static void Pillow(SKCanvas c)
    {
        c.Toy(Shape.Star(6, 4, 44, 27, 10, 4), Palette.Yellow, 4, 7);
        Studio.Bold(2, () =>
        {
            c.At(-20, 36, .4f, () => Pillows.Pillow(c), 26);
            Pillows.Feather(c, -32, -20, .7f, -30);
            Pillows.Feather(c, 36, 26, .6f, 60);
        });
    }
}
