using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>What the stages of Clover Meadow are named after, about 100 units high. (0,0) is the ground in their middle.</summary>
internal static class Sights
{
    private static readonly Tone Straw = Tone.Of("#FFCF5A");

    /// <summary>Seat of the Boulder King, with a piece of the wick shining behind it.</summary>
    public static void Throne(SKCanvas c)
    {
        c.Halo(0, -96, 110, Palette.Sun, 1);
        var stone = Palette.Stone with { Light = SKColor.Parse("#F2F2FF"), Base = SKColor.Parse("#C3C7E4") };
        using (var back = Shape.Round(12, (-44, 0), (-52, -96), (-26, -122), (-14, -104), (0, -134), (14, -104), (26, -122), (52, -96), (44, 0))) c.Toy(back, stone, 3.4f, 13);
        using (var inner = Shape.Round(10, (-24, -20), (-26, -80), (0, -98), (26, -80), (24, -20))) c.Toy(inner, Palette.Red, 2.6f, 8);
        c.At(0, -62, .34f, () => IconBook.Paint(c, "crown"));
        c.Toy(Shape.Box(-46, -30, 92, 34, 12), stone, 3.2f, 9);
        foreach (float x in new[] { -54f, 54f }) c.Toy(Shape.Box(x - 13, -50, 26, 54, 10), stone, 3.2f, 8);
        c.Toy(Shape.Balls(-56, -50, 9, -44, -54, 8), Palette.Green, 2, 4);
        c.Toy(Shape.Balls(52, -52, 8, 62, -48, 7), Palette.Green, 2, 4);
    }

    public static void Signpost(SKCanvas c)
    {
        c.Ground(0, 0, 60);
        c.Toy(Shape.Limb(0, -84, 5, 0, 0, 6), Palette.Wood, 2.8f);
        c.Toy(Shape.Round(4, (-30, -80), (28, -84), (42, -70), (30, -56), (-30, -58)), Palette.Wood with { Base = Palette.Wood.Light }, 2.8f, 6);
        c.Toy(Shape.Round(4, (28, -48), (-26, -50), (-40, -38), (-28, -26), (28, -28)), Palette.Wood with { Base = Palette.Wood.Light }, 2.8f, 6);
        c.Line("M-18,-70 L20,-72 M-22,-38 L16,-38", Palette.Wood.Deep, 4);
    }

    public static void MushroomRing(SKCanvas c)
    {
        foreach (var (x, y, s, tone) in new[] { (-22f, -20f, .7f, Palette.Red), (22f, -20f, .7f, Tokens), (-50f, -8f, .9f, Tokens), (50f, -8f, .9f, Palette.Red), (-26f, 6f, 1.1f, Palette.Red), (26f, 8f, 1.05f, Tokens) })
            c.At(x, y, s, () =>
            {
                c.Ground(0, 0, 34);
                using (var stem = Shape.Svg("M-7,-20 C-9,-8 -9,0 -6,2 C-2,4 4,4 7,2 C9,-2 9,-10 7,-20Z")) c.Toy(stem, Palette.Cream, 2.6f, 4);
                using (var cap = Shape.Svg("M-24,-16 C-26,-36 -11,-46 0,-46 C13,-46 27,-36 24,-16 C12,-10 -12,-10 -24,-16Z")) c.Toy(cap, tone, 2.8f, 8, .4f);
                foreach (var (dx, dy, r) in new[] { (-10f, -28f, 4.4f), (7f, -35f, 3.8f), (14f, -22f, 3.4f) }) c.Flat(Shape.Oval(dx, dy, r, r * .8f), Palette.Cream.Light);
            });
    }

    private static Tone Tokens => Tone.Of("#FF9A4A");

    public static void DaisyRise(SKCanvas c)
    {
        using (var mound = Shape.Svg("M-74,8 C-58,-24 -30,-42 0,-42 C32,-42 58,-24 76,8 C40,16 -40,16 -74,8Z")) c.Toy(mound, Scenery.Meadow with { Line = SKColor.Parse("#3E9A46") }, 2, 13);
        foreach (var (x, y, r) in new[] { (-46f, -6f, 9f), (-26f, -24f, 8f), (-8f, -10f, 10f), (4f, -32f, 8f), (24f, -18f, 9f), (46f, -4f, 9f), (18f, 2f, 10f), (-30f, 6f, 8f) }) c.Flower(x, y, r, Palette.Snow);
    }

    public static void TumbledWall(SKCanvas c)
    {
        c.Ground(0, 0, 150);
        foreach (var (x, y, w, h, turn) in new[]
        {
            (-58f, -14f, 30f, 18f, 0f), (-28f, -14f, 30f, 18f, 0f), (2f, -14f, 28f, 18f, 0f), (-46f, -32f, 30f, 18f, 0f), (-17f, -32f, 28f, 18f, 2f), (-54f, -50f, 28f, 18f, 0f), (-28f, -50f, 24f, 17f, 6f),
            (-58f, -66f, 24f, 16f, 3f), (34f, -10f, 28f, 17f, 24f), (58f, -6f, 24f, 16f, -18f), (14f, -30f, 24f, 16f, 26f),
        })
            c.At(x, y, 1, () => c.Toy(Shape.Box(-w / 2, -h / 2, w, h, 6), Palette.Stone with { Base = SKColor.Parse("#C6CAE2") }, 2.6f, 5), turn);
        c.Toy(Shape.Balls(-66, -76, 8, -54, -80, 9, -42, -62, 7), Palette.Green, 2, 4);
    }

    public static void Oak(SKCanvas c)
    {
        Scenery.Tree(c, 0, 0, .86f, "#E8A23C", false, 3.2f);
        foreach (var (x, y) in new[] { (-30f, -70f), (8f, -92f), (30f, -60f), (-8f, -56f), (56f, 0f), (-50f, 4f) })
            c.At(x, y, .8f, () =>
            {
                c.Toy(Shape.Oval(0, 3, 6, 8), Palette.Wood with { Base = Palette.Wood.Light }, 2.4f);
                c.Toy(Shape.Svg("M-8,0 C-8,-8 8,-8 8,0 C4,3 -4,3 -8,0Z"), Palette.Wood, 2.4f);
            });
    }

    public static void UpsetCart(SKCanvas c)
    {
        c.Ground(0, 0, 130);
        c.At(-12, -22, 1, () =>
        {
            c.Toy(Shape.Round(5, (-44, -18), (40, -18), (32, 14), (-36, 14)), Palette.Wood with { Base = Palette.Wood.Light }, 3, 8);
            c.Line("M-38,-4 L36,-4", Palette.Wood.Deep, 3);
            c.Toy(Shape.Limb(38, 0, 4, 74, 10, 3), Palette.Wood, 2.6f);
        }, -24);
        c.At(-30, -46, 1, () => Wheel(c));
        c.At(8, -10, .86f, () => Wheel(c));
        foreach (var (x, y) in new[] { (40f, -4f), (54f, 2f), (66f, -8f), (30f, 6f), (78f, 6f) }) c.Toy(Shape.Oval(x, y, 8, 8), Palette.Red, 2.4f, 0, .8f);
    }

    private static void Wheel(SKCanvas c)
    {
        c.Toy(Shape.Oval(0, 0, 20, 20), Palette.Wood, 3, 6);
        c.Flat(Shape.Oval(0, 0, 13, 13), Palette.Wood.Line);
        c.Line("M-13,0 L13,0 M0,-13 L0,13 M-9,-9 L9,9 M-9,9 L9,-9", Palette.Wood.Light, 3);
        c.Toy(Shape.Oval(0, 0, 5, 5), Palette.Gold, 2);
    }

    /// <summary>It was not here yesterday. It is asleep again.</summary>
    public static void SleepyRock(SKCanvas c)
    {
        c.Ground(0, 0, 120);
        using (var rock = Shape.Round(22, (-54, 4), (-58, -46), (-26, -86), (24, -84), (56, -48), (56, 4))) c.Toy(rock, Palette.Stone with { Base = SKColor.Parse("#AEB4DA") }, 3.2f, 16);
        c.Toy(Shape.Balls(-30, -80, 12, -10, -88, 15, 14, -84, 13, 32, -74, 9), Palette.Green, 2.6f, 6);
        c.Line("M-28,-42 q9,9 18,0 M12,-42 q9,9 18,0", Palette.Ink, 4);
        c.Line("M-6,-22 q7,-6 14,0", Palette.Ink, 3.6f);
        c.Line("M-44,-20 L-36,-12 M44,-30 L38,-18", Palette.Stone.Deep, 3);
    }

    public static void Thistles(SKCanvas c)
    {
        foreach (var (x, y, s) in new[] { (-34f, -2f, .9f), (0f, 2f, 1.15f), (32f, -4f, .95f), (-16f, -14f, .7f), (18f, -16f, .75f) })
            c.At(x, y, s, () =>
            {
                c.Line("M0,0 C-2,-14 2,-22 0,-36", Palette.Green.Deep, 4);
                c.Toy(Shape.Svg("M0,-8 C-12,-8 -18,-16 -20,-22 C-10,-22 -4,-18 0,-12 C6,-20 12,-22 20,-22 C18,-14 10,-8 0,-8Z"), Palette.Green, 1.8f, 4);
                c.Toy(Shape.Star(0, -52, 15, 9, 8, 2), Palette.Purple, 2.2f, 4);
                c.Toy(Shape.Oval(0, -40, 10, 9), Palette.Green, 2.2f, 4);
            });
    }

    public static void Butterflies(SKCanvas c)
    {
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 6 - row % 2; i++)
                c.Flower(-50 + i * 20 + row % 2 * 10, -18 + row * 11, 8, row switch { 0 => Tone.Of("#FF8FB8"), 1 => Palette.Yellow, _ => Palette.Blue });
        foreach (var (x, y, s, element) in new[] { (-34f, -50f, .26f, Element.Purple), (14f, -62f, .3f, Element.Red), (46f, -42f, .24f, Element.Blue) }) c.At(x, y, s, () => Board.ThemeBlocks.Butterfly(c, element), x / 3);
    }

    public static void Haystacks(SKCanvas c)
    {
        foreach (var (x, y, s) in new[] { (28f, -8f, .8f), (-22f, 0f, 1f) })
            c.At(x, y, s, () =>
            {
                c.Ground(0, 0, 76);
                using var stack = Shape.Svg("M-34,2 C-38,-28 -22,-58 0,-62 C22,-58 38,-28 34,2 C14,8 -14,8 -34,2Z");
                c.Toy(stack, Straw, 2.8f, 11);
                c.Inside(stack, () => c.Line("M-22,-10 l4,-14 M-8,-4 l2,-16 M8,-8 l2,-14 M20,-4 l-1,-14 M-12,-32 l4,-12 M6,-34 l2,-12 M0,-50 l1,-10", Straw.Deep.Fade(.7f), 3));
                c.Line("M-31,-22 Q0,-12 31,-22", Palette.Red.Base, 5);
            });
    }

    public static void Woodyard(SKCanvas c)
    {
        c.Ground(0, 0, 120);
        foreach (var (x, y) in new[] { (-44f, -10f), (-22f, -10f), (0f, -10f), (-33f, -29f), (-11f, -29f), (-22f, -48f) })
        {
            c.Toy(Shape.Oval(x, y, 11.5f, 11.5f), Palette.Wood, 2.6f, 4);
            c.Toy(Shape.Oval(x, y, 7.5f, 7.5f), Palette.Wood with { Base = SKColor.Parse("#FFDFA8") }, 0, 3);
            c.Rim(Shape.Oval(x, y, 4, 4), Palette.Wood.Shade, 1.6f);
        }
        c.Toy(Shape.Svg("M24,-18 L58,-18 L61,2 C50,6 32,6 21,2Z"), Palette.Wood, 2.6f, 6);
        c.Toy(Shape.Oval(41, -18, 17, 7), Palette.Wood with { Base = SKColor.Parse("#FFDFA8") }, 2.2f, 3);
        c.Toy(Shape.Limb(44, -20, 3, 62, -52, 3), Palette.Wood with { Base = Palette.Wood.Light }, 2.4f);
        c.Toy(Shape.Round(4, (34, -34), (52, -26), (46, -14), (32, -18)), Palette.Steel, 2.6f, 4);
    }

    /// <summary>The mill without its sails, which turn: they are a sprite of their own, 96 units above the ground.</summary>
    public static void Mill(SKCanvas c)
    {
        c.Ground(0, 0, 120, .4f);
        using (var tower = Shape.Round(6, (-26, -92), (26, -92), (38, 2), (-38, 2))) c.Toy(tower, Palette.Cream, 3.4f, 11);
        Town.Door(c, 0, 2, 24, 34);
        Town.Window(c, 0, -58, 15, 18);
        using (var roof = Shape.Svg("M0,-134 C10,-122 26,-104 36,-92 C26,-84 -26,-84 -36,-92 C-26,-104 -10,-122 0,-134Z")) Town.Roof(c, roof, Palette.Red, 12);
        Town.Skirt(c, -36, 36, 5);
    }

    public static void Sails(SKCanvas c)
    {
        for (int i = 0; i < 4; i++)
            c.At(0, 0, 1, () =>
            {
                c.Toy(Shape.Round(3, (2, -14), (20, -14), (20, -66), (2, -66)), Palette.Snow with { Line = Palette.Wood.Line }, 2.4f, 5);
                c.Line("M2,-30 L20,-30 M2,-47 L20,-47 M11,-14 L11,-66", Palette.Wood.Light, 2.4f);
                c.Toy(Shape.Limb(0, 0, 3, 0, -70, 2.6f), Palette.Wood, 2.4f);
            }, i * 90);
        c.Toy(Shape.Oval(0, 0, 8, 8), Palette.Gold, 2.6f, 0, .7f);
    }

    public static void Ducks(SKCanvas c)
    {
        foreach (var (x, y, s, flip) in new[] { (-34f, 8f, 1f, false), (10f, -4f, .8f, true), (36f, 10f, .62f, true) })
            c.At(x, y, s, () =>
            {
                c.Flat(Shape.Oval(0, 4, 24, 6), SKColors.White.Fade(.6f));
                c.Toy(Shape.Svg("M-24,-8 C-16,-14 -4,-14 6,-10 C14,-8 20,-4 18,2 C10,8 -12,8 -20,2 C-24,-2 -26,-6 -24,-8Z"), Palette.Yellow, 2.6f, 6);
                c.Toy(Shape.Oval(14, -20, 10, 10), Palette.Yellow, 2.6f, 4);
                c.Toy(Shape.Svg("M22,-21 L34,-17 L22,-14Z"), Tone.Of("#FF8A3C"), 2);
                c.Flat(Shape.Oval(16, -22, 2, 2.4f), Palette.Ink);
            }, 0, flip);
        foreach (float x in new[] { -70f, -62f, 66f }) c.Line($"M{x},6 L{x + 1},-24", Palette.Green.Deep, 3);
        foreach (float x in new[] { -69f, 67f }) c.Toy(Shape.Box(x - 4, -38, 8, 18, 4), Palette.Wood, 2);
    }

    public static void Paddock(SKCanvas c)
    {
        foreach (float y in new[] { -24f, 0f })
        {
            c.Line($"M-42,{y - 14} L42,{y - 14} M-42,{y - 4} L42,{y - 4}", Palette.Wood.Line, 7);
            c.Line($"M-42,{y - 14} L42,{y - 14} M-42,{y - 4} L42,{y - 4}", Palette.Cream.Light, 3.6f);
            for (float x = -42; x <= 42; x += 21) c.Toy(Shape.Box(x - 4, y - 24, 8, 28, 3), Palette.Cream with { Line = Palette.Wood.Line }, 2, 3);
            if (y < 0) c.At(4, -8, .5f, () => Board.Blocks.Draw(c, Element.Green));
        }
    }

    public static void Scarecrow(SKCanvas c)
    {
        c.Line("M0,0 L0,-54 M-30,-44 L30,-44", Palette.Wood.Line, 8);
        c.Line("M0,0 L0,-54 M-30,-44 L30,-44", Palette.Wood.Base, 4);
        c.Toy(Shape.Round(5, (-24, -52), (24, -52), (20, -18), (-20, -18)), Palette.Blue, 2.6f, 6);
        c.Toy(Shape.Oval(0, -64, 13, 13), Palette.Cream, 2.6f, 5);
        c.Line("M-6,-66 l4,4 m0,-4 l-4,4 M3,-66 l4,4 m0,-4 l-4,4 M-5,-57 q5,4 10,0", Palette.Ink, 2);
        c.Toy(Shape.Svg("M-22,-72 C-10,-78 10,-78 22,-72 C14,-70 12,-74 10,-92 C4,-98 -6,-98 -10,-92 C-12,-74 -14,-70 -22,-72Z"), Straw, 2.6f, 5);
        c.At(34, -10, .36f, () => IconBook.Paint(c, "chest"));
    }

    public static void Rocks(SKCanvas c)
    {
        c.Ground(0, 0, 110);
        foreach (var (x, y, r) in new[] { (34f, -4f, 15f), (-34f, -2f, 18f), (0f, 4f, 26f) })
        {
            using var rock = Shape.Regular(x, y - r * .8f, r, 7, r * .4f, 70 + x);
            c.Toy(rock, Palette.Stone, 2.8f, r * .45f);
        }
        c.Line("M-22,-56 l-8,-12 M-2,-62 l0,-14 M18,-56 l8,-12", Palette.Cream.Light, 4.6f);
    }
}
