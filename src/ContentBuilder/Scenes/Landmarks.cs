using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>What stands outside the town walls, and the Great Lantern above it.</summary>
internal static class Landmarks
{
    private static readonly Tone Sand = Tone.Of("#FFE0A6") with { Light = SKColor.Parse("#FFF6D6"), Line = SKColor.Parse("#A8683C") };

    /// <summary>The lamp that the whole story is about: a glass house on a tower, with a little light left in it.</summary>
    public static void GreatLantern(SKCanvas c, bool isLit = true)
    {
        using (var shaft = Shape.Round(6, (-34, -236), (34, -236), (44, 0), (-44, 0))) c.Toy(shaft, Sand, 3.6f, 11);
        c.Line("M-20,-60 L-8,-60 M6,-96 L22,-96 M-24,-140 L-10,-140 M4,-180 L18,-180", Sand.Shade, 6);
        c.Toy(Shape.Round(6, (-56, -252), (56, -252), (44, -228), (-44, -228)), Palette.Gold, 3.4f, 6);
        if (isLit) c.Halo(0, -300, 128, Palette.Sun, .95f);
        using var glass = Shape.Svg("M-40,-252 C-56,-290 -48,-330 -30,-346 L30,-346 C48,-330 56,-290 40,-252Z");
        c.Toy(glass, (isLit ? Palette.Yellow : Palette.Stone) with { Line = Palette.Gold.Line }, 3.8f, 13, .5f);
        c.Inside(glass, () =>
        {
            if (!isLit) return;
            c.Halo(0, -288, 46, SKColors.White);
            foreach (var (x, y, element) in new[] { (-22f, -272f, Element.Red), (20f, -276f, Element.Blue), (-8f, -312f, Element.Green), (24f, -318f, Element.Purple) })
                c.At(x, y, .15f, () => Board.Blocks.Draw(c, element));
        });
        using (var flame = Shape.Move(Shape.Svg(Icons.Marks.Flame), 0, 0, .95f, 1.05f, 0, -286))
            if (isLit) c.Toy(flame, Tone.Of("#FFB03A"), 2.6f, 6);
        c.Line("M-20,-346 C-30,-312 -30,-284 -22,-252 M20,-346 C30,-312 30,-284 22,-252", Palette.Gold.Line, 6.4f);
        c.Line("M-20,-346 C-30,-312 -30,-284 -22,-252 M20,-346 C30,-312 30,-284 22,-252", Palette.Gold.Light, 2.8f);
        using (var roof = Shape.Svg("M0,-412 C8,-388 30,-364 54,-348 C48,-334 -48,-334 -54,-348 C-30,-364 -8,-388 0,-412Z")) Town.Roof(c, roof, Palette.Red, 15);
        c.Toy(Shape.Oval(0, -414, 8, 8), Palette.Gold, 3, 0, .6f);
    }

    public static void Arena(SKCanvas c)
    {
        c.Ground(0, 0, 270, .4f);
        using (var back = Shape.Oval(0, -86, 122, 34)) c.Toy(back, Sand with { Base = Sand.Shade, Light = Sand.Base }, 3.4f, 7);
        c.Toy(Shape.Oval(0, -80, 104, 24), Tone.Of("#F3CF92"), 2.4f, 6);
        foreach (var (x, tone) in new[] { (-96f, Palette.Red), (-34f, Palette.Yellow), (34f, Palette.Green), (96f, Palette.Blue) }) Town.Flag(c, x, -96, tone, .9f);
        using var wall = Shape.Svg("M-124,-86 C-110,-58 110,-58 124,-86 L118,-8 C90,12 -90,12 -118,-8Z");
        c.Toy(wall, Sand, 3.8f, 13);
        c.Line("M-122,-66 C-100,-40 100,-40 122,-66", Palette.Gold.Line, 9);
        c.Line("M-122,-66 C-100,-40 100,-40 122,-66", Palette.Gold.Base, 5);
        foreach (float x in new[] { -88f, -52f, 52f, 88f })
        {
            float y = 4 - MathF.Abs(x) * .07f;
            using var arch = Shape.Svg($"M{x - 12},{y} L{x - 12},{y - 24} C{x - 12},{y - 42} {x + 12},{y - 42} {x + 12},{y - 24} L{x + 12},{y}Z");
            c.Toy(arch, Palette.Wood with { Light = Palette.Wood.Shade, Base = Palette.Wood.Deep, Shade = Palette.Wood.Line }, 2.6f, 5);
        }
        Town.Door(c, 0, 8, 48, 50);
        c.At(0, -58, .42f, () => PlaceIcons.Arena(c));
        Town.Skirt(c, -110, -30, 5);
        Town.Skirt(c, 34, 110, 7);
    }

    /// <summary>Circus tent of the Moth Parade, hung with lamps that moths cannot resist.</summary>
    public static void MothTent(SKCanvas c)
    {
        var (dark, light) = (Tone.Of("#5B6BD8"), Palette.Cream with { Line = Tone.Of("#5B6BD8").Line });
        c.Ground(0, 0, 230, .4f);
        using (var wall = Shape.Round(8, (-92, -84), (92, -84), (100, 2), (-100, 2)))
        {
            c.Toy(wall, dark, 3.6f, 11);
            c.Inside(wall, () =>
            {
                for (int i = -2; i <= 2; i++) c.Toy(Shape.Round(2, (i * 42 - 10, -90), (i * 42 + 10, -90), (i * 45 + 11, 8), (i * 45 - 11, 8)), light, 0, 5);
            });
        }
        using (var entry = Shape.Svg("M-24,2 C-26,-30 -14,-52 0,-62 C14,-52 26,-30 24,2Z")) c.Toy(entry, Palette.Navy with { Base = Palette.Ink }, 3.4f, 7);
        using (var top = Shape.Svg("M0,-196 C14,-150 60,-108 116,-90 C110,-66 96,-64 88,-78 C80,-60 62,-60 54,-78 C44,-58 26,-58 18,-78 C10,-58 -10,-58 -18,-78 C-26,-58 -44,-58 -54,-78 C-62,-60 -80,-60 -88,-78 C-96,-64 -110,-66 -116,-90 C-60,-108 -14,-150 0,-196Z"))
        {
            c.Toy(top, light, 3.8f, 11);
            c.Inside(top, () =>
            {
                foreach (var (a, b, x1, x2) in new[] { (-4f, -1f, -104f, -68f), (-1f, 1f, -18f, 18f), (1f, 4f, 68f, 104f) })
                    c.Toy(Shape.Svg($"M{a},-196 C{x1 * .2f},-150 {x1 * .6f},-110 {x1},-60 L{x2},-60 C{x2 * .6f},-110 {x2 * .2f},-150 {b},-196Z"), dark, 0, 6);
                Brush.Edge(c, top, Palette.Ink.Fade(.3f), -6, -8, 7);
            });
        }
        Town.Flag(c, 0, -190, Palette.Yellow);
        foreach (var (x, y) in new[] { (-88f, -56f), (-54f, -52f), (54f, -52f), (88f, -56f) })
        {
            c.Halo(x, y, 22, Palette.Sun, .9f);
            c.Toy(Shape.Oval(x, y, 7, 8), Palette.Yellow, 2.2f, 0, .7f);
        }
        foreach (var (x, y, s) in new[] { (-120f, -110f, .17f), (124f, -128f, .2f), (70f, -168f, .15f) }) c.At(x, y, s, () => Board.ThemeBlocks.Butterfly(c, Element.Purple));
        Town.Skirt(c, -96, -30, 4);
        Town.Skirt(c, 30, 96, 3);
    }

    /// <summary>Kite Isle, moored to the ground by a rope.</summary>
    public static void KiteIsland(SKCanvas c)
    {
        c.Line("M-8,-40 C-30,-24 -20,-10 -44,0", Palette.Wood.Line, 4);
        c.Ground(0, 0, 150, .22f);
        using (var earth = Shape.Svg("M-92,-112 C-80,-84 -56,-82 -44,-58 C-34,-38 -18,-42 -6,-18 C6,-38 24,-38 34,-60 C46,-82 80,-84 92,-112Z")) c.Toy(earth, Tone.Of("#C08A5E"), 3.6f, 15);
        c.Line("M-58,-92 L-46,-84 M-20,-70 L-12,-58 M30,-84 L40,-92 M6,-92 L14,-84", Tone.Of("#C08A5E").Deep, 5);
        Scenery.Tree(c, -44, -112, .62f, "#5CC63F", true);
        Scenery.Tree(c, 56, -114, .5f, "#FF9CC6");
        c.At(4, -122, .6f, () => new House(70, 44, 42, Palette.Cream, Palette.Red) { Depth = 34, Rise = 12 }.Draw(c, () => Town.Door(c, 0, 2, 26, 32)));
        using (var turf = Shape.Svg("M-102,-114 C-100,-130 -50,-126 0,-126 C50,-126 100,-130 102,-114 C94,-94 78,-102 64,-96 C46,-88 34,-100 14,-94 C-6,-88 -24,-100 -44,-94 C-64,-90 -96,-96 -102,-114Z")) c.Toy(turf, Palette.Green, 3.4f, 9);
        c.Line("M60,-130 C84,-160 76,-190 104,-214", Palette.Ink, 2.4f);
        c.At(106, -222, 1, () =>
        {
            using var kite = Shape.Round(3, (0, -28), (20, -2), (0, 32), (-20, -2));
            c.Toy(kite, Palette.Yellow, 3, 5);
            c.Inside(kite, () => c.Flat(Shape.Box(0, -40, 40, 80, 0), Palette.Red.Base.Fade(.9f)));
            c.Line("M0,-28 L0,32 M-20,-2 L20,-2", Palette.Ink, 2.4f);
        }, 28);
    }
}
