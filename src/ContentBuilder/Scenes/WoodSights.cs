using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>What the stages of Murmur Wood are named after, about 100 units high. (0,0) is the ground in their middle.</summary>
internal static class WoodSights
{
    private static readonly Tone Plum = Tone.Of("#9A72E8");

    public static void WhisperingTree(SKCanvas c)
    {
        Scenery.Tree(c, 0, 0, .84f, "#9A72E8", false, 3.4f);
        foreach (float x in new[] { -16f, 16f })
        {
            c.Toy(Shape.Oval(x, -86, 10, 12), Palette.Snow, 2.6f, 4);
            c.Flat(Shape.Oval(x + 3, -84, 4.6f, 6), Palette.Ink);
        }
        c.Toy(Shape.Oval(0, -60, 7, 9), Plum with { Base = Palette.Ink }, 2.4f, 3);
        c.Line("M58,-72 q10,-6 8,-16 M70,-58 q14,-4 14,-18", SKColors.White.Fade(.9f), 4);
    }

    public static void Cobweb(SKCanvas c)
    {
        foreach (float x in new[] { -44f, 44f }) c.Toy(Shape.Limb(x * .9f, -88, 5, x, 0, 6), Palette.Wood, 2.8f);
        c.At(0, -48, .8f, () => Board.Obstacles.Web(c, 1));
    }

    public static void Hollow(SKCanvas c)
    {
        var honey = Palette.Yellow with { Base = SKColor.Parse("#FFB43C") };
        c.Toy(Shape.Balls(-40, 0, 14, -14, -4, 18, 16, -2, 19, 44, 2, 13), honey, 3, 9, .5f);
        foreach (var (x, y, r) in new[] { (-22f, -8f, 5f), (8f, -10f, 7f), (30f, -4f, 4f) }) c.Flat(Shape.Oval(x, y, r, r * .7f), SKColors.White.Fade(.7f));
        c.At(52, -18, .38f, () => IconBook.Paint(c, "boots"));
    }

    public static void Hut(SKCanvas c)
    {
        new House(84, 52, 46, Palette.Cream, Palette.Blue) { Depth = 40, Rise = 14 }.Draw(c, () => Town.Door(c, 0, 2, 30, 40));
        c.Toy(Shape.Balls(-58, -70, 13, -44, -78, 14, -34, -66, 12), Palette.Cream, 2.8f, 5);
        foreach (var (x, y, tone) in new[] { (-56f, -72f, Palette.Red), (-45f, -80f, Palette.Yellow), (-36f, -68f, Palette.Green) }) c.Flat(Shape.Oval(x, y, 4.6f, 4.6f), tone.Base);
    }

    public static void SpiltPaint(SKCanvas c)
    {
        foreach (var (x, y, r, tone) in new[] { (-26f, -2f, 18f, Palette.Red), (14f, 4f, 20f, Palette.Yellow), (46f, -4f, 14f, Palette.Blue) }) c.Toy(Shape.Oval(x, y, r * 1.3f, r * .5f), tone, 2, 4, .6f);
        c.At(-8, -18, 1, () =>
        {
            c.Toy(Shape.Round(4, (-18, -22), (18, -22), (14, 18), (-14, 18)), Palette.Steel, 3, 7);
            c.Toy(Shape.Oval(0, -22, 18, 6), Palette.Red, 2.6f, 3);
        }, -62);
    }

    public static void Egg(SKCanvas c)
    {
        c.Ground(0, 0, 90);
        using (var egg = Shape.Svg("M0,-88 C24,-88 34,-52 34,-34 C34,-12 18,-2 0,-2 C-18,-2 -34,-12 -34,-34 C-34,-52 -24,-88 0,-88Z")) c.Toy(egg, Palette.Cream, 3.2f, 12, .4f);
        foreach (var (x, y, r) in new[] { (-14f, -50f, 8f), (12f, -62f, 6f), (16f, -34f, 9f), (-8f, -26f, 6f) }) c.Flat(Shape.Oval(x, y, r, r), Tone.Of("#5CD0C0").Base);
        c.Toy(Shape.Svg("M-50,-18 C-30,-8 30,-8 50,-18 C48,4 30,10 0,10 C-30,10 -48,4 -50,-18Z"), Palette.Wood with { Base = Palette.Wood.Light }, 3, 7);
        c.Line("M-40,-8 L-20,2 M-8,-4 L10,6 M20,-4 L38,-10 M-24,6 L-4,0", Palette.Wood.Deep, 3);
    }

    public static void NestTown(SKCanvas c)
    {
        Scenery.Tree(c, 0, 0, .86f, "#7C6AE0", false, 3.4f);
        foreach (var (x, y, tone) in new[] { (-28f, -76f, Palette.Red), (12f, -104f, Palette.Yellow), (32f, -64f, Palette.Blue) })
        {
            c.Toy(Shape.Box(x - 11, y - 10, 22, 22, 4), Palette.Cream, 2.6f, 4);
            c.Toy(Shape.Round(3, (x, y - 26), (x + 17, y - 8), (x - 17, y - 8)), tone, 2.6f, 4);
            c.Flat(Shape.Oval(x, y + 1, 4.6f, 4.6f), Palette.Ink);
        }
    }

    public static void FireflyBall(SKCanvas c)
    {
        foreach (float x in new[] { -50f, 50f }) c.Toy(Shape.Limb(x, -80, 4, x, 0, 5), Palette.Navy, 2.6f);
        Town.Bunting(c, -50, -78, 50, -78, 12);
        foreach (var (x, y) in new[] { (-28f, -34f), (0f, -46f), (26f, -28f), (-8f, -18f), (14f, -10f) })
        {
            c.Halo(x, y, 22, SKColor.Parse("#FFE86A"), 1);
            c.Toy(Shape.Oval(x, y, 5.4f, 5.4f), Palette.Yellow, 2);
        }
    }

    public static void Socks(SKCanvas c)
    {
        foreach (float x in new[] { -54f, 54f }) c.Toy(Shape.Limb(x, -70, 4, x, 0, 5), Palette.Wood, 2.6f);
        c.Line("M-54,-66 Q0,-54 54,-66", Palette.Wood.Line, 3);
        foreach (var (x, tone) in new[] { (-34f, Palette.Red), (-10f, Palette.Yellow), (14f, Palette.Blue), (38f, Palette.Green) })
            c.At(x, -58, 1, () =>
            {
                c.Toy(Shape.Svg("M-7,0 L7,0 L7,22 C12,26 18,30 14,37 C4,40 -6,34 -7,26Z"), tone, 2.6f, 4);
                c.Toy(Shape.Box(-8, -3, 16, 8, 3), Palette.Cream, 2, 2);
            });
    }

    public static void Bog(SKCanvas c)
    {
        c.Toy(Shape.Oval(0, 0, 62, 20), Board.Obstacles.Mud, 3, 8, .3f);
        foreach (float x in new[] { -14f, 14f })
        {
            c.Toy(Shape.Oval(x, -20, 12, 13), Palette.Yellow, 2.8f, 4);
            c.Flat(Shape.Oval(x + 2, -18, 3.4f, 7), Palette.Ink);
        }
        foreach (var (x, y, r) in new[] { (-42f, -12f, 7f), (44f, -10f, 9f), (34f, -26f, 5f) }) c.Toy(Shape.Oval(x, y, r, r), Board.Obstacles.Mud, 2.2f, 0, .8f);
    }

    public static void HauntedFence(SKCanvas c)
    {
        using (var ghost = Shape.Svg("M-24,-6 C-28,-50 -18,-82 2,-82 C22,-82 32,-50 28,-6 C18,-14 12,0 2,-8 C-8,0 -14,-14 -24,-6Z")) c.Toy(ghost, Palette.Snow, 3, 10);
        foreach (float x in new[] { -8f, 12f }) c.Flat(Shape.Oval(x, -54, 4.4f, 6.4f), Palette.Ink);
        c.Flat(Shape.Oval(2, -40, 4.4f, 5), Palette.Ink);
        c.Line("M-56,-22 L56,-22 M-56,-8 L56,-8", Plum.Line, 9);
        c.Line("M-56,-22 L56,-22 M-56,-8 L56,-8", Plum.Base, 5);
        for (int i = -2; i <= 2; i++) c.Toy(Shape.Round(3, (i * 24 - 7, -30), (i * 24, -40), (i * 24 + 7, -30), (i * 24 + 6, 4), (i * 24 - 6, 4)), Plum, 2.6f, 4);
    }

    public static void Books(SKCanvas c)
    {
        c.Ground(0, 0, 100);
        foreach (var (x, y, w, tone) in new[] { (0f, -8f, 84f, Palette.Red), (-4f, -26f, 76f, Palette.Green), (6f, -44f, 70f, Palette.Blue), (-2f, -62f, 60f, Palette.Yellow) })
        {
            c.Toy(Shape.Box(x - w / 2, y - 9, w, 18, 5), tone, 2.8f, 5);
            c.Flat(Shape.Box(x + w / 2 - 14, y - 5, 12, 10, 2), Palette.Cream.Light);
        }
        c.At(0, -88, .4f, () => IconBook.Paint(c, "library"));
    }

    public static void Berries(SKCanvas c)
    {
        Scenery.Bush(c, -26, 0, .92f, "#48B890", false, 3);
        Scenery.Bush(c, 28, 2, .84f, "#5FCB9A", false, 3);
        foreach (var (x, y) in new[] { (-48f, -16f), (-32f, -30f), (-14f, -14f), (8f, -10f), (24f, -28f), (44f, -14f), (-28f, -6f) }) c.Toy(Shape.Oval(x, y, 8, 8), Palette.Purple, 2.4f, 0, .9f);
    }

    public static void JamJar(SKCanvas c)
    {
        c.Ground(0, 0, 80);
        c.Toy(Shape.Box(-30, -66, 60, 68, 16), Palette.Purple with { Base = SKColor.Parse("#D8408C") }, 3.2f, 11, .6f);
        c.Toy(Shape.Box(-20, -44, 40, 26, 6), Palette.Cream, 2.4f, 4);
        c.At(0, -31, .2f, () => IconBook.Paint(c, "heart"));
        c.Toy(Shape.Svg("M-36,-62 C-34,-80 -20,-88 0,-88 C20,-88 34,-80 36,-62 C28,-54 20,-66 12,-58 C4,-50 -4,-50 -12,-58 C-20,-66 -28,-54 -36,-62Z"), Palette.Red, 3, 7);
    }

    public static void BiscuitCottage(SKCanvas c)
    {
        new House(84, 50, 46, Tone.Of("#F0B878"), Tone.Of("#FF9CC6")) { Depth = 40, Rise = 14 }.Draw(c, () => Town.Door(c, 0, 2, 30, 40));
        foreach (var (x, y, tone) in new[] { (-30f, -20f, Palette.Red), (30f, -22f, Palette.Green), (0f, -62f, Palette.Yellow) }) c.Toy(Shape.Oval(x, y, 7, 7), tone, 2.4f, 0, .9f);
    }

    public static void Dam(SKCanvas c)
    {
        foreach (var (x, y, turn) in new[] { (-22f, -8f, 6f), (22f, -10f, -8f), (0f, -26f, 3f) })
            c.At(x, y, 1, () =>
            {
                c.Toy(Shape.Box(-36, -9, 72, 18, 9), Palette.Wood, 2.8f, 6);
                c.Toy(Shape.Oval(34, 0, 7, 9), Palette.Cream, 2.2f, 3);
            }, turn);
    }

    public static void Clearing(SKCanvas c)
    {
        c.Halo(0, -10, 70, SKColor.Parse("#E8E0FF"), .9f);
        for (int i = 0; i < 6; i++)
        {
            float angle = i * MathF.PI / 3 + .4f;
            Mushroom(c, MathF.Cos(angle) * 44, MathF.Sin(angle) * 15, .62f);
        }
        c.At(0, -44, .3f, () => IconBook.Paint(c, "sleep"));
    }

    public static void SilkenStair(SKCanvas c)
    {
        c.Line("M-40,0 L18,-92 M-4,6 L50,-84", SKColors.White, 4.4f);
        for (int i = 0; i < 6; i++) c.Line($"M{-36 + i * 11},{-7 - i * 16} L{0 + i * 10},{-1 - i * 16}", Palette.Snow.Shade, 5);
        c.Halo(34, -90, 34, SKColors.White, .9f);
    }

    /// <summary>Small mushroom with a cap that shines from inside.</summary>
    public static void Mushroom(SKCanvas c, float x, float y, float s) => c.At(x, y, s, () =>
    {
        c.Halo(0, -24, 56, SKColor.Parse("#7CF0E0"), .6f);
        using (var stem = Shape.Svg("M-6,-18 C-8,-8 -8,0 -6,2 C-2,4 4,4 7,2 C8,-2 8,-10 6,-18Z")) c.Toy(stem, Tone.Of("#E8E0FF"), 2.4f, 4);
        using (var cap = Shape.Svg("M-23,-16 C-24,-34 -10,-42 0,-42 C12,-42 25,-34 23,-16 C12,-10 -12,-10 -23,-16Z")) c.Toy(cap, Tone.Of("#4ED8D0"), 2.6f, 8, .5f);
        foreach (var (dx, dy, r) in new[] { (-10f, -26f, 4f), (6f, -32f, 3.4f), (13f, -21f, 3f) }) c.Flat(Shape.Oval(dx, dy, r, r * .8f), SKColors.White.Fade(.9f));
    });
}
