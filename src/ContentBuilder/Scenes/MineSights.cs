using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>What the stages of Copperpot Mines are named after, about 100 units high. (0,0) is the ground in their middle.</summary>
internal static class MineSights
{
    private static readonly Tone Copper = Tone.Of("#F08A4C") with { Light = SKColor.Parse("#FFD8A0") };

    /// <summary>The pot that gave the mines their name. Something in it croaks.</summary>
    public static void CopperPot(SKCanvas c)
    {
        c.Halo(0, -90, 130, Palette.Sun, 1);
        c.Ground(0, 0, 170);
        foreach (float x in new[] { -34f, 34f }) c.Toy(Shape.Limb(x, -10, 8, x * 1.2f, 0, 7), Copper, 3);
        using (var belly = Shape.Svg("M-68,-86 C-80,-40 -60,-4 0,-4 C60,-4 80,-40 68,-86Z")) c.Toy(belly, Copper, 3.8f, 18, .35f);
        c.Toy(Shape.Oval(0, -88, 74, 18), Copper, 3.6f, 7);
        c.Toy(Shape.Oval(0, -88, 60, 12), Palette.Yellow, 2.6f, 5);
        foreach (int side in new[] { -1, 1 }) c.Line($"M{side * 72},-66 C{side * 100},-66 {side * 100},-34 {side * 70},-38", Copper.Line, 13);
        foreach (int side in new[] { -1, 1 }) c.Line($"M{side * 72},-66 C{side * 100},-66 {side * 100},-34 {side * 70},-38", Copper.Base, 7);
        foreach (float x in new[] { -48f, -16f, 16f, 48f }) c.Toy(Shape.Oval(x, -64 + MathF.Abs(x) * -.06f, 5, 5), Palette.Gold, 2.2f, 0, .8f);
    }

    public static void Entrance(SKCanvas c)
    {
        using (var rock = Shape.Round(26, (-74, 4), (-80, -70), (-44, -124), (30, -130), (76, -80), (74, 4))) c.Toy(rock, Tone.Of("#7C84D8"), 3.6f, 20);
        using (var hole = Shape.Svg("M-34,2 L-34,-52 C-34,-86 34,-86 34,-52 L34,2Z")) c.Toy(hole, Palette.Navy with { Base = Palette.Ink }, 3, 10);
        foreach (float x in new[] { -38f, 38f }) c.Toy(Shape.Box(x - 8, -72, 16, 76, 5), Palette.Wood, 3, 6);
        c.Toy(Shape.Box(-54, -88, 108, 20, 7), Palette.Wood with { Base = Palette.Wood.Light }, 3, 6);
        c.Halo(0, -58, 40, Palette.Sun, .8f);
        c.At(0, -56, .3f, () => IconBook.Paint(c, "lantern"));
    }

    public static void LowBeam(SKCanvas c)
    {
        foreach (float x in new[] { -44f, 44f }) c.Toy(Shape.Box(x - 8, -66, 16, 70, 5), Palette.Wood, 3, 6);
        c.At(0, -64, 1, () => c.Toy(Shape.Box(-60, -10, 120, 22, 7), Palette.Wood with { Base = Palette.Wood.Light }, 3, 7), 5);
        foreach (var (x, y, r) in new[] { (-10f, -92f, 11f), (14f, -98f, 9f), (32f, -86f, 7f) }) c.Toy(Shape.Star(x, y, r, r * .5f, 5, 2), Palette.Yellow, 2.4f, 3);
    }

    public static void Minecart(SKCanvas c)
    {
        c.Line("M-64,4 L64,4", Palette.Steel.Line, 8);
        c.Line("M-64,3 L64,3", Palette.Steel.Base, 4);
        c.Toy(Shape.Balls(-26, -56, 14, -4, -62, 16, 20, -56, 15), Palette.Gold, 3, 7, .5f);
        c.Toy(Shape.Round(6, (-48, -54), (48, -54), (36, -12), (-36, -12)), Palette.Steel with { Base = Palette.Steel.Shade }, 3.2f, 9);
        c.Line("M-44,-40 L44,-40", Palette.Steel.Light, 4);
        foreach (float x in new[] { -22f, 22f })
        {
            c.Toy(Shape.Oval(x, -6, 12, 12), Palette.Navy, 3, 4);
            c.Toy(Shape.Oval(x, -6, 4, 4), Palette.Gold, 2);
        }
    }

    public static void Fort(SKCanvas c)
    {
        foreach (var (x, y) in new[] { (-28f, -22f), (18f, -22f), (-6f, -64f) }) c.At(x, y, .46f, () => Board.Obstacles.Crate(c, 3));
        Town.Flag(c, -4, -84, Palette.Navy, .9f);
    }

    public static void Barrels(SKCanvas c)
    {
        c.Ground(0, 0, 100);
        foreach (var (x, y) in new[] { (24f, -22f), (-24f, -22f), (0f, -62f) })
        {
            using var barrel = Shape.Svg($"M{x - 17},{y - 22} C{x - 24},{y - 8} {x - 24},{y + 8} {x - 17},{y + 22} L{x + 17},{y + 22} C{x + 24},{y + 8} {x + 24},{y - 8} {x + 17},{y - 22}Z");
            c.Toy(barrel, Palette.Red, 3, 8);
            c.Line($"M{x - 21},{y - 11} L{x + 21},{y - 11} M{x - 21},{y + 11} L{x + 21},{y + 11}", Palette.Gold.Base, 5);
        }
    }

    public static void Lake(SKCanvas c)
    {
        c.Toy(Shape.Oval(0, 0, 68, 22), Tone.Of("#5CD8E8") with { Light = SKColor.Parse("#E0FFFF") }, 3, 9);
        c.Line("M-40,-4 l22,0 M6,6 l28,0 M-10,-12 l18,0", SKColors.White.Fade(.9f), 4);
        c.At(20, -26, .36f, () => IconBook.Paint(c, "fish"), -18);
    }

    public static void Cousin(SKCanvas c)
    {
        Sights.SleepyRock(c);
        c.At(2, -104, .4f, () => IconBook.Paint(c, "crown"), 8);
    }

    public static void Key(SKCanvas c)
    {
        c.Halo(0, -56, 56, Palette.Sun, .9f);
        c.Toy(Shape.Round(6, (-30, -20), (30, -20), (38, 4), (-38, 4)), Palette.Stone, 3, 7);
        c.At(0, -56, .72f, () => IconBook.Paint(c, "key"), -14);
    }

    public static void Locksmith(SKCanvas c)
    {
        new House(90, 54, 48, Tone.Of("#E8D8FF"), Palette.Gold) { Depth = 42, Rise = 14 }.Draw(c, () => Town.Door(c, 0, 2, 30, 40));
        c.At(-4, -72, .34f, () => IconBook.Paint(c, "lock"));
    }

    public static void Bats(SKCanvas c)
    {
        foreach (float x in new[] { -54f, 54f }) c.Toy(Shape.Limb(x, -86, 5, x, 0, 6), Palette.Wood, 2.8f);
        c.Toy(Shape.Limb(-60, -86, 5, 60, -86, 5), Palette.Wood with { Base = Palette.Wood.Light }, 2.8f);
        foreach (float x in new[] { -30f, 2f, 32f })
        {
            c.Toy(Shape.Svg($"M{x},-82 C{x + 15},-78 {x + 16},-50 {x},-38 C{x - 16},-50 {x - 15},-78 {x},-82Z"), Palette.Purple, 2.8f, 6);
            c.Toy(Shape.Round(2, (x - 9, -44), (x - 6, -28), (x, -38), (x + 6, -28), (x + 9, -44)), Palette.Purple, 2.4f, 3);
            c.Line($"M{x - 7},-50 q3,3 5,0 M{x + 2},-50 q3,3 5,0", Palette.Ink, 2.4f);
        }
    }

    public static void RainbowSeam(SKCanvas c)
    {
        foreach (var (x, color) in new[] { (-48f, "#FF6A6A"), (-24f, "#FFC85A"), (0f, "#7CE060"), (24f, "#5CC8FF"), (48f, "#B88CFF") }) Crystal(c, x, MathF.Abs(x) * .1f, .66f, color, x / 5);
    }

    public static void Vault(SKCanvas c)
    {
        c.Ground(0, 0, 110);
        c.Toy(Shape.Oval(0, -48, 50, 50), Palette.Steel with { Base = Palette.Steel.Shade }, 3.6f, 12);
        c.Toy(Shape.Oval(0, -48, 36, 36), Palette.Steel, 3, 9);
        c.Line("M-22,-48 L22,-48 M0,-70 L0,-26 M-15,-63 L15,-33 M-15,-33 L15,-63", Palette.Gold.Line, 9);
        c.Line("M-22,-48 L22,-48 M0,-70 L0,-26 M-15,-63 L15,-33 M-15,-33 L15,-63", Palette.Gold.Base, 4.6f);
        c.Toy(Shape.Oval(0, -48, 9, 9), Palette.Gold, 2.6f, 0, .7f);
        c.At(50, -10, .34f, () => IconBook.Paint(c, "dia"));
    }

    public static void LeakyTunnel(SKCanvas c)
    {
        using (var rock = Shape.Round(20, (-58, 4), (-60, -54), (-28, -88), (30, -86), (60, -50), (58, 4))) c.Toy(rock, Tone.Of("#7C84D8"), 3.2f, 15);
        using (var hole = Shape.Svg("M-28,2 L-28,-34 C-28,-62 28,-62 28,-34 L28,2Z")) c.Toy(hole, Palette.Navy with { Base = Palette.Ink }, 3, 8);
        foreach (var (x, y) in new[] { (-12f, -34f), (8f, -22f), (16f, -42f) }) c.Toy(Shape.Svg($"M{x},{y - 12} C{x + 8},{y} {x + 6},{y + 8} {x},{y + 8} C{x - 6},{y + 8} {x - 8},{y} {x},{y - 12}Z"), Palette.Blue, 2, 0, .8f);
    }

    public static void Ledger(SKCanvas c)
    {
        foreach (float x in new[] { -34f, 34f }) c.Toy(Shape.Box(x - 5, -34, 10, 38, 4), Palette.Wood, 2.6f, 4);
        c.Toy(Shape.Box(-48, -46, 96, 16, 6), Palette.Wood with { Base = Palette.Wood.Light }, 3, 6);
        c.At(0, -68, .6f, () => IconBook.Paint(c, "library"));
    }

    public static void WindUps(SKCanvas c)
    {
        c.At(-26, -30, .5f, () => IconBook.Paint(c, "gear"));
        c.At(24, -34, .62f, () => IconBook.Paint(c, "toy"));
    }

    public static void Crystal(SKCanvas c, float x, float y, float s, string color, float turn) => c.At(x, y, s, () =>
    {
        var t = Tone.Of(color);
        c.Halo(0, -40, 84, t.Light, .55f);
        foreach (var (dx, height, lean) in new[] { (-20f, 52f, -20f), (20f, 46f, 22f), (0f, 84f, 0f) })
            c.At(dx, 0, 1, () =>
            {
                using var shard = Shape.Round(4, (0, -height), (14, -height + 20), (12, 6), (-12, 6), (-14, -height + 20));
                c.Toy(shard, t, 2.6f, 7);
                c.Flat(Shape.Round(1.5f, (-1, -height + 5), (-2, 2), (-9, 2), (-11, -height + 21)), t.Light.Fade(.9f));
                c.Line($"M5,{-height + 20} L5,{-height * .4f}", SKColors.White.Fade(.6f), 2.4f);
            }, lean);
    }, turn);
}
