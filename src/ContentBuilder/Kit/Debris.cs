using ContentBuilder.Art;
using ContentBuilder.Board;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>What flies off when something on the board breaks or blows up: three pieces of each material, in a box of 100 x 100.</summary>
internal static class Debris
{
    private const float Outline = 6;

    private static readonly Tone Flame = new(Palette.Yellow.Light, Palette.Yellow.Base, Palette.Yellow.Shade, SKColor.Parse("#FF6A2E"), Palette.Red.Shade);

    public static void Stone(SKCanvas c, int kind)
    {
        using var rock = kind switch
        {
            0 => Shape.Round(7, (-42, -12), (-14, -40), (32, -32), (44, 12), (10, 40), (-32, 30)),
            1 => Shape.Round(6, (-6, -44), (42, 8), (24, 36), (-42, 26)),
            _ => Shape.Round(8, (-34, -26), (20, -34), (36, 18), (-18, 32)),
        };
        c.Toy(rock, Palette.Stone, Outline, 14);
        c.Inside(rock, () => c.Line("M-40,18 L-4,4 L12,-40 M-4,4 L26,34", Palette.Stone.Deep.Fade(.55f), 4));
    }

    public static void Plank(SKCanvas c, int kind)
    {
        using var plank = kind switch
        {
            0 => Shape.Round(2, (-48, -16), (34, -16), (48, -10), (32, -3), (44, 6), (28, 16), (-48, 16)),
            1 => Shape.Round(2, (-46, -12), (-30, -4), (-44, 4), (-32, 13), (46, 13), (32, 2), (42, -12)),
            _ => Shape.Round(2, (-46, 2), (10, -10), (46, -4), (14, 10)),
        };
        c.Toy(plank, Palette.Wood, 4.4f, 7);
        c.Inside(plank, () => c.Line("M-34,-5 L10,-6 M-18,6 L26,5", Palette.Wood.Deep.Fade(.7f), 2.6f));
        if (kind == 0) c.Toy(Shape.Oval(-36, 0, 5, 5), Palette.Steel, 2.4f, 3);
    }

    public static void BarkChip(SKCanvas c, int kind)
    {
        using var chip = Shape.Svg(kind switch
        {
            0 => "M-42,-14 C-16,-34 18,-34 42,-16 L32,0 L38,18 C14,4 -12,4 -34,20Z",
            1 => "M-38,-22 L30,-28 L22,-6 L40,16 L-14,26 L-26,4Z",
            _ => "M0,-36 C26,-34 40,-12 36,14 L-2,30 L-36,8 C-34,-18 -22,-34 0,-36Z",
        });
        c.Toy(chip, kind == 2 ? Palette.Wood with { Base = Palette.Wood.Light } : Obstacles.Bark, Outline, 10);
        c.Inside(chip, () => c.Line(kind == 2 ? "M-24,14 C-20,-26 22,-24 24,18 M-10,22 C-10,-6 10,-6 10,24" : "M-30,-10 C-8,-20 8,-18 28,-14", Obstacles.Bark.Deep.Fade(.7f), 4));
    }

    public static void Leaf(SKCanvas c, int kind, Tone tone)
    {
        float width = 22 + (kind * 7);
        using var leaf = Shape.Svg($"M-44,0 C-26,{-width * 1.5f} 20,{-width} 46,0 C20,{width} -26,{width * 1.5f} -44,0Z");
        c.Toy(leaf, tone, 5, 9);
        c.Line("M-46,0 L22,0 M-16,0 L-2,-12 M-4,0 L8,10", tone.Deep, 3.6f);
    }

    public static void Paper(SKCanvas c, int kind)
    {
        using var scrap = Shape.Round(3, (-34, -38), (30, -34 + (kind * 8)), (36, 22), (16, 16), (6, 36), (-12, 22 - (kind * 8)), (-32, 34));
        c.Toy(scrap, Palette.Cream, 5, 8);
        c.Line("M-20,-18 L16,-14 M-20,-2 L8,0", Palette.Cream.Line.Fade(.6f), 4);
    }

    /// <summary>A whole link of a chain, one that is bent open, and half of one.</summary>
    public static void Link(SKCanvas c, int kind)
    {
        using var wire = Shape.Svg(kind switch
        {
            0 => "M-18,-19 L18,-19 A19,19 0 0 1 18,19 L-18,19 A19,19 0 0 1 -18,-19Z",
            1 => "M2,-28 L-18,-19 A19,19 0 0 0 -18,19 L18,19 A19,19 0 0 0 28,-16",
            _ => "M20,-22 L-8,-19 A19,19 0 0 0 -8,19 L10,20",
        });
        c.Rim(wire, Palette.Steel.Line, 22);
        c.Rim(wire, Palette.Steel.Shade, 13);
        c.At(-1.4f, -2, 1, () => c.Rim(wire, Palette.Steel.Light, 6, 1));
    }

    /// <summary>A torn corner of a web, and two loose threads.</summary>
    public static void Thread(SKCanvas c, int kind)
    {
        string threads = kind switch
        {
            0 => "M-40,34 L-14,-42 M-40,34 L20,-22 M-40,34 L44,20 M-20,-24 Q-8,-6 8,-10 Q8,10 26,23 M-30,4 Q-22,12 -16,12 Q-16,22 -6,28",
            1 => "M-44,10 C-30,-30 -8,-26 -4,0 C0,26 26,24 44,-14",
            _ => "M-42,-14 C-10,-30 30,-20 24,6 C18,26 -8,14 4,-2 C14,-12 34,4 42,22",
        };
        c.Line(threads, Palette.Snow.Line, 10);
        c.Line(threads, SKColors.White, 5.4f);
    }

    /// <summary>A drop that flies to the right.</summary>
    public static void Drop(SKCanvas c, Tone tone) =>
        c.Toy(Shape.Svg("M-46,0 C-20,-10 -4,-28 16,-28 C54,-28 54,28 16,28 C-4,28 -20,10 -46,0Z"), tone, Outline, 10, .7f);

    public static void Bubble(SKCanvas c, Tone tone) => c.Toy(Shape.Oval(0, 0, 42, 42), tone with { Base = tone.Light }, Outline, 14, .8f);

    /// <summary>A round cloud of fire.</summary>
    public static void Fire(SKCanvas c, int kind) => Cloud(c, kind, Flame);

    public static void Dust(SKCanvas c, int kind) => Cloud(c, kind, Palette.Cream with { Line = Palette.Cream.Deep });

    /// <summary>The star of a blow, hot white at its heart.</summary>
    public static void Bang(SKCanvas c)
    {
        c.Toy(Shape.Star(0, 0, 54, 29, 10, 2), Flame, 1.8f, 7);
        c.Flat(Shape.Star(0, 0, 40, 22, 10, 2, -72), Palette.Yellow.Light, .5f);
        c.Flat(Shape.Star(0, 0, 28, 15, 10, 2), SKColors.White, .5f);
    }

    /// <summary>The same star in the colour of an element.</summary>
    public static void Pop(SKCanvas c, Tone tone)
    {
        c.Toy(Shape.Star(0, 0, 54, 29, 10, 2, -80), tone, 2.4f, 7);
        c.Flat(Shape.Star(0, 0, 40, 22, 10, 2, -62), tone.Light, .5f);
        c.Flat(Shape.Star(0, 0, 28, 15, 10, 2, -80), SKColors.White, .5f);
    }

    /// <summary>A cloud of any colour: smoke, spray, gas.</summary>
    public static void Mist(SKCanvas c, int kind, Tone tone) => Cloud(c, kind, tone);

    private static void Cloud(SKCanvas c, int kind, Tone tone)
    {
        using var cloud = kind switch
        {
            0 => Shape.Balls(0, 0, 30, -24, -12, 21, 6, -25, 22, 27, 2, 20, 8, 26, 20, -22, 19, 19),
            1 => Shape.Balls(0, 0, 28, -26, 4, 21, -8, -22, 24, 24, -12, 20, 18, 20, 24, -12, 26, 16),
            _ => Shape.Balls(-14, -8, 30, 20, -10, 23, 14, 20, 25, -20, 22, 19),
        };
        c.Toy(cloud, tone, 2.4f, 16);
        c.Flat(Shape.Balls(-10, -12, 15, 6, -16, 10), tone.Light, 3);
    }
}
