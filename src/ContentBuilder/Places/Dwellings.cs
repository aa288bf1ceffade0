using ContentBuilder.Art;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>Houses and landmarks, with the middle of their threshold at (0, 0); a door is as high as a hero.</summary>
internal static class Dwellings
{
    private static readonly Tone Plaster = Tone.Of("#FFE9C4"), Plank = Tone.Of("#C98B50"), Brick = Tone.Of("#D98A6A");

    public static void Cottage(Easel e, Phrase p)
    {
        bool lit = p.Has("lit");
        new House(100, 66, 60, p.Color("#FFF0D0", 1), p.Color("#FF6A5A")) { Depth = 54, Rise = 20 }.Draw(e.Canvas, () =>
        {
            Town.Door(e.Canvas, -20, 2, 30, 42);
            Window(e, 22, -34, 26, 26, lit);
            Window(e, 0, -84, 18, 18, lit);
        });
        e.Canvas.Toy(Shape.Box(28, -160, 18, 40, 4), Brick, 2.8f, 5);
        Works.Steam(e, 38, -172, .5f);
    }

    /// <summary>A pane; at night there is a light behind it.</summary>
    public static void Window(Easel e, float x, float y, float w, float h, bool lit)
    {
        Town.Window(e.Canvas, x, y, w, h);
        if (!lit) return;
        e.Canvas.Flat(Shape.Box(x - w / 2, y - h / 2, w, h, 4), SKColor.Parse("#FFD76A").Fade(.85f));
        e.Canvas.Line($"M{x},{y - h / 2} L{x},{y + h / 2} M{x - w / 2},{y} L{x + w / 2},{y}", Palette.Wood.Deep, 2.6f);
        e.Glow(x, y, w * 2.7f, "#FFA838", .9f);
    }

    public static void Windmill(Easel e, Phrase p)
    {
        var c = e.Canvas;
        c.Ground(0, 0, 130, .4f);
        c.Toy(Shape.Round(7, (-32, -176), (32, -176), (50, 3), (-50, 3)), Plaster, 3.2f, 13);
        c.Line("M-38,-60 L-22,-60 M10,-100 L26,-100 M-28,-130 L-14,-130", Plaster.Deep, 5);
        Town.Door(c, 0, 4, 34, 50);
        Window(e, 0, -112, 24, 28, p.Has("lit"));
        using (var cap = Shape.Svg("M-44,-168 C-42,-214 -14,-230 0,-230 C16,-230 44,-214 44,-168Z")) Town.Roof(c, cap, p.Color("#FF5A4E"), 15);
        for (int i = 0; i < 4; i++)
            c.At(0, -184, 1, () =>
            {
                c.Toy(Shape.Box(-4.5f, -128, 9, 128, 4), Plank, 2.4f, 3);
                c.Toy(Shape.Round(5, (6, -124), (34, -118), (30, -30), (6, -34)), Palette.Snow, 2.4f, 6);
                c.Line("M6,-102 L33,-98 M6,-80 L32,-77 M6,-57 L31,-55 M20,-120 L19,-33", Plank.Base, 2.4f);
            }, i * 90 + 24);
        c.Toy(Shape.Oval(0, -184, 10, 10), Palette.Gold, 2.6f);
    }

    public static void Watermill(Easel e, Phrase p)
    {
        var c = e.Canvas;
        new House(120, 78, 64, Plaster, p.Color("#5AA0E8")) { Depth = 60, Rise = 22 }.Draw(c, () =>
        {
            Town.Door(c, 22, 2, 32, 46);
            Window(e, -24, -44, 28, 28, p.Has("lit"));
            Window(e, 0, -98, 20, 20, p.Has("lit"));
        });
        c.At(-74, -34, 1, () =>
        {
            for (int i = 0; i < 8; i++) c.At(0, 0, 1, () => c.Toy(Shape.Round(3, (-5, -62), (13, -62), (13, -44), (-5, -44)), Plank, 2, 3), i * 45);
            c.Rim(Shape.Oval(0, 0, 46, 46), Plank.Line, 13);
            c.Rim(Shape.Oval(0, 0, 46, 46), Plank.Base, 8);
            for (int i = 0; i < 4; i++) c.At(0, 0, 1, () => c.Toy(Shape.Limb(0, -44, 3.4f, 0, 44, 3.4f), Plank, 2), i * 45);
            c.Toy(Shape.Oval(0, 0, 9, 9), Palette.Gold, 2.4f);
        });
        c.Flat(Shape.Oval(-74, 28, 44, 9), SKColors.White.Fade(.85f), 2);
    }

    public static void Lighthouse(Easel e)
    {
        var c = e.Canvas;
        c.Ground(0, 0, 130, .4f);
        using (var shaft = Shape.Round(6, (-28, -226), (28, -226), (46, 3), (-46, 3)))
        {
            c.Toy(shaft, Palette.Snow, 3.4f, 13);
            c.Inside(shaft, () => { for (int i = 0; i < 3; i++) c.Toy(Shape.Round(2, (-60, -206 + i * 72), (60, -212 + i * 72), (60, -176 + i * 72), (-60, -170 + i * 72)), Palette.Red, 0, 9); });
        }
        Town.Door(c, 0, 4, 32, 48);
        c.Toy(Shape.Box(-42, -238, 84, 14, 6), Palette.Navy, 3, 4);
        c.Toy(Shape.Round(5, (-22, -280), (22, -280), (24, -238), (-24, -238)), Palette.Yellow, 3, 6, .5f);
        c.Line("M-8,-280 L-8,-238 M8,-280 L8,-238", Palette.Navy.Base, 4);
        using (var roof = Shape.Svg("M0,-322 C8,-300 24,-288 36,-278 L-36,-278 C-24,-288 -8,-300 0,-322Z")) Town.Roof(c, roof, Palette.Red, 12);
        e.Glow(0, -258, 150, "#FFE58A", .95f);
    }

    /// <summary>The frame over a shaft, with its wheel.</summary>
    public static void Headframe(Easel e)
    {
        var c = e.Canvas;
        c.Ground(0, 0, 150, .4f);
        c.Toy(Shape.Oval(0, -2, 54, 15), Palette.Navy with { Base = Palette.Ink, Light = Palette.Ink }, 3, 5);
        foreach (var (a, b) in new[] { (-62f, -20f), (62f, 20f) }) c.Toy(Shape.Limb(a, 0, 9, b, -178, 7), Plank, 3, 5);
        foreach (float y in new[] { -54f, -110f }) c.Toy(Shape.Limb(-56 - y * .24f - 12, y, 5, 56 + y * .24f + 12, y, 5), Plank, 2.4f, 3);
        c.Line("M-46,-52 L34,-108 M46,-52 L-34,-108", Plank.Line, 9);
        c.Line("M-46,-52 L34,-108 M46,-52 L-34,-108", Plank.Base, 5);
        c.Line("M0,-178 L0,-6", Palette.Ink, 3);
        Works.Cog(c, 0, -184, 40, Tone.Of("#E08A4E"), 12);
        c.At(0, -22, .5f, () => Works.Cart(e));
        c.Toy(Shape.Round(6, (0, -262), (52, -222), (-52, -222)), Palette.Red, 3, 6);
        e.Lamp(-52, -96, 50, 2);
        c.Toy(Shape.Oval(-52, -96, 8, 9), Palette.Yellow, 2.2f, 0, .7f);
    }

    /// <summary>A tree that somebody lives in.</summary>
    public static void Hollow(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var bark = Tone.Of("#8E5E50");
        c.Ground(0, 0, 190, .4f);
        c.Toy(Shape.Svg("M-92,8 C-60,-8 -52,-40 -48,-92 C-46,-130 -60,-152 -92,-176 L-68,-190 C-48,-176 -34,-170 -24,-190 L28,-190 C36,-168 54,-172 78,-192 L98,-176 C64,-150 50,-124 52,-88 C54,-40 64,-8 100,10 C70,4 56,14 36,8 C12,16 -16,14 -36,8 C-56,14 -70,4 -92,8Z"), bark, 3.2f, 20);
        c.Line("M-30,-150 C-22,-110 -36,-70 -32,-30 M34,-150 C26,-110 40,-80 34,-40", bark.Deep.Fade(.6f), 4);
        Town.Door(c, 0, 4, 44, 62);
        Window(e, -4, -104, 26, 30, true);
        Puffs.Draw(c, p.Color("#9A6AE0"), 2.4f, true, e.Random.Next(99), (-108, -178, 34), (112, -180, 34), (-56, -184, 36), (62, -186, 36), (0, -190, 38), (-126, -218, 36), (128, -222, 35), (-76, -236, 44), (80, -238, 44), (0, -240, 50), (-36, -284, 42), (42, -286, 40), (2, -312, 34));
        foreach (var (x, y, color) in new[] { (-84f, -138f, "#FFD02E"), (86f, -140f, "#FF9A7A"), (58f, -118f, "#8BEBFF") }) Trees.Lantern(e, x, y, color);
    }

    /// <summary>An inn on a quay or a street, three storeys high.</summary>
    public static void Tall(Easel e, Phrase p)
    {
        var c = e.Canvas;
        bool lit = p.Has("lit");
        new House(92, 140, 54, p.Color("#FFE0B4", 1), p.Color("#5A78D8")) { Depth = 50, Rise = 18 }.Draw(c, () =>
        {
            c.Line("M-42,-56 L42,-56 M-42,-106 L42,-106 M-43,2 L-43,-140 M43,2 L43,-140", Palette.Wood.Base, 6);
            Town.Door(c, -16, 2, 28, 42);
            Window(e, 20, -30, 22, 22, lit);
            foreach (float x in new[] { -21f, 21f }) Window(e, x, -82, 20, 24, lit && x < 0);
            Window(e, 0, -126, 22, 22, lit);
            Window(e, 0, -162, 15, 15, false);
        });
    }

    /// <summary>A chimney as those who live on roofs see it.</summary>
    public static void Chimney(Easel e)
    {
        var c = e.Canvas;
        c.Toy(Shape.Round(5, (-38, -140), (38, -140), (42, 6), (-42, 6)), Brick, 3, 11);
        for (int i = 0; i < 12; i++) c.Flat(Shape.Box(-36 + i % 3 * 26 + i / 3 % 2 * 8 - 4, -132 + i / 3 * 34, 22, 26, 5), (i % 2 == 0 ? Brick.Light : Brick.Deep).Fade(.4f));
        c.Toy(Shape.Box(-48, -158, 96, 24, 7), Brick with { Base = Brick.Light }, 3, 6);
        foreach (float x in new[] { -20f, 20f }) c.Toy(Shape.Round(4, (x - 12, -188), (x + 12, -188), (x + 14, -156), (x - 14, -156)), Tone.Of("#E08A5A"), 2.6f, 5);
        Works.Steam(e, -16, -204, 1.1f);
    }

    /// <summary>A window that looks out of a roof. "dark": everybody behind it sleeps.</summary>
    public static void Dormer(Easel e, Phrase p)
    {
        var c = e.Canvas;
        c.Toy(Shape.Round(5, (-48, -92), (0, -134), (48, -92), (48, 8), (-48, 8)), Plaster, 3, 11);
        Window(e, 0, -44, 44, 56, !p.Has("dark"));
        using var roof = Shape.Round(7, (0, -164), (74, -90), (56, -78), (0, -128), (-56, -78), (-74, -90));
        c.Toy(roof, p.Color("#8468D8"), 3.2f, 8);
    }

    public static void Igloo(Easel e)
    {
        var c = e.Canvas;
        c.Ground(0, 0, 170, .35f);
        using (var dome = Shape.Svg("M-78,4 C-80,-74 -34,-96 0,-96 C40,-96 80,-70 80,4Z"))
        {
            c.Toy(dome, Palette.Snow, 3, 20);
            c.Inside(dome, () => c.Line("M-90,-26 C-30,-14 30,-14 90,-26 M-80,-56 C-30,-44 30,-44 80,-56 M-40,-100 L-44,-54 M0,-100 L0,-48 M40,-100 L44,-54 M-62,-52 L-66,-22 M-22,-47 L-23,-16 M22,-47 L23,-16 M62,-52 L66,-22", Palette.Snow.Deep, 3));
        }
        using var door = Shape.Svg("M-34,6 C-36,-44 -18,-56 0,-56 C18,-56 38,-44 36,6Z");
        c.Toy(door, Palette.Snow, 3, 8);
        using var hole = Shape.Svg("M-20,6 C-20,-30 -10,-38 0,-38 C12,-38 22,-30 21,6Z");
        c.Fade(hole, SKColor.Parse("#FFB45A"), SKColor.Parse("#FFE08A"));
        e.Lamp(0, -12, 70, 6);
    }

    public static void Castle(Easel e) => Town.Gate(e.Canvas);
    public static void Tower(Easel e) => Town.Tower(e.Canvas);
    public static void Market(Easel e) => Shops.Market(e.Canvas);
    public static void MothTent(Easel e) => Landmarks.MothTent(e.Canvas);
    public static void Balloon(Easel e) => Town.Balloon(e.Canvas);

    public static void Lantern(Easel e, Phrase p)
    {
        Landmarks.GreatLantern(e.Canvas, !p.Has("dark"));
        if (!p.Has("dark")) e.Glow(0, -300, 170, "#FFE08A", .9f);
    }
}
