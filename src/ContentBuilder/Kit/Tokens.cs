using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Kit;

/// <summary>What heroes throw onto the board with their skills, nose up, in a box of 100 x 100.</summary>
internal static class Tokens
{
    private const float Outline = 4.5f;

    public static readonly Tone Rose = Tone.Of("#FF8FB8");

    /// <summary>A small paper lantern: the sign of every Lamplighter's troop.</summary>
    public static void Lantern(SKCanvas c)
    {
        c.Line("M-10,-34 C-10,-52 10,-52 10,-34", Palette.Gold.Line, 5);
        c.Toy(Shape.Oval(0, 2, 35, 33), Palette.Yellow, Outline, 12);
        c.Halo(0, 2, 28, SKColors.White);
        c.Line("M-10,-28 C-24,-10 -24,14 -10,32 M10,-28 C24,-10 24,14 10,32", Palette.Yellow.Deep.Fade(.6f), 3);
        foreach (float y in new[] { -38f, 30f }) c.Toy(Shape.Box(-17, y, 34, 12, 5), Palette.Red, Outline, 4);
    }

    public static void PawPrint(SKCanvas c)
    {
        c.Toy(Shape.Svg("M0,-4 C20,-4 34,16 30,30 C26,44 10,36 0,36 C-10,36 -26,44 -30,30 C-34,16 -20,-4 0,-4Z"), Rose, Outline, 9, .5f);
        foreach (var (x, y) in new[] { (-36f, -8f), (-14f, -30f), (14f, -30f), (36f, -8f) }) c.Toy(Shape.Oval(x, y, 10, 13), Rose, Outline, 6);
    }

    public static void Card(SKCanvas c)
    {
        c.Toy(Shape.Box(-31, -44, 62, 88, 10), Palette.Cream, Outline, 8);
        c.Toy(Shape.Round(4, (0, -28), (20, 0), (0, 28), (-20, 0)), Palette.Purple, 3, 6, .6f);
    }

    public static void Firework(SKCanvas c)
    {
        c.Line("M0,20 L0,50", Palette.Wood.Deep, 6);
        using var tube = Shape.Box(-16, -20, 32, 50, 6);
        c.Toy(tube, Palette.Cream, Outline, 7);
        c.Inside(tube, () => c.Line("M-20,4 L20,-10 M-20,26 L20,12", Palette.Red.Base, 9));
        c.Toy(Shape.Round(5, (0, -54), (27, -14), (-27, -14)), Palette.Red, Outline, 8, .6f);
    }

    public static void Ball(SKCanvas c, Tone tone) => c.Toy(Shape.Oval(0, 0, 36, 36), tone, Outline, 14, .8f);

    public static void Snowflake(SKCanvas c)
    {
        foreach (var (color, width) in new[] { (Palette.Blue.Shade, 15f), (SKColors.White, 8f) })
            for (int i = 0; i < 6; i++)
                c.At(0, 0, 1, () => c.Line("M0,0 L0,-44 M-11,-36 L0,-25 L11,-36", color, width), i * 60);
    }

    public static void Pennant(SKCanvas c)
    {
        c.Toy(Shape.Svg("M-18,-38 C4,-44 18,-24 46,-22 C26,-4 6,6 -18,4Z"), Palette.Red, Outline, 8);
        c.Toy(Shape.Box(-26, -40, 9, 88, 4), Palette.Wood, Outline, 3);
        c.Toy(Shape.Oval(-21.5f, -42, 8, 8), Palette.Gold, Outline, 4, .7f);
    }

    public static void Moon(SKCanvas c) =>
        c.Toy(Shape.Svg("M12,-44 C-52,-46 -58,42 4,44 C24,44 38,32 44,18 C2,32 -20,-18 12,-44Z"), Palette.Purple with { Base = Palette.Purple.Light }, Outline, 10, .6f);

    public static void Arrow(SKCanvas c, Tone head, Tone feather)
    {
        c.Toy(Shape.Round(3, (0, 14), (16, 28), (16, 50), (0, 40), (-16, 50), (-16, 28)), feather, Outline, 5);
        c.Toy(Shape.Box(-3.5f, -24, 7, 66, 3), Palette.Wood, 3.4f, 3);
        c.Toy(Shape.Round(3, (0, -54), (19, -16), (0, -22), (-19, -16)), head, Outline, 6, .7f);
    }

    /// <summary>A toy windmill of four paper sails.</summary>
    public static void Pinwheel(SKCanvas c, Tone first, Tone second)
    {
        for (int i = 0; i < 4; i++)
        {
            var tone = i % 2 == 0 ? first : second;
            c.At(0, 0, 1, () => c.Toy(Shape.Svg("M0,0 L-4,-48 C22,-44 32,-18 0,0Z"), tone, Outline, 7), i * 90);
        }

        c.Toy(Shape.Oval(0, 0, 8, 8), Palette.Gold, 3.4f, 4, .7f);
    }

    /// <summary>A round plate with a golden rim, on which a sign stands out from the board.</summary>
    public static void Plate(SKCanvas c)
    {
        using var rim = Shape.Oval(0, 0, 47, 47);
        c.Drop(rim, 2, .4f);
        c.Toy(rim, Palette.Gold, 1.8f, 4);
        c.Toy(Shape.Oval(0, 0, 40, 40), Palette.Cream with { Line = Palette.Gold.Deep }, 1.2f, 7);
    }

    public static void Star(SKCanvas c) => c.Toy(Shape.Star(0, 3, 52, 26, 5, 7), Palette.Yellow, Outline, 11, .7f);
}
