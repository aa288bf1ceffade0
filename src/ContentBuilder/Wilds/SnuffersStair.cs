using ContentBuilder.Art;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Wilds;

/// <summary>The tower as one climbs it: storeys that stand on each other, with light in the windows of those that are won. (0,0) is the middle of a storey's floor.</summary>
internal static class SnuffersStair
{
    public const float Storey = 200;

    private static readonly Tone Warm = Tone.Of("#EFE0EE") with { Light = SKColors.White, Shade = SKColor.Parse("#C9B2E0"), Deep = SKColor.Parse("#A48CCB"), Line = SKColor.Parse("#54407E") };
    private static readonly Tone Dim = Tone.Of("#9C92CC") with { Light = SKColor.Parse("#B8B0E2"), Shade = SKColor.Parse("#7C70B4"), Deep = SKColor.Parse("#64589E"), Line = SKColor.Parse("#40316C") };

    public static void Floor(SKCanvas c, bool isLit)
    {
        var stone = isLit ? Warm : Dim;
        Hook(c, stone);
        using (var shaft = Shape.Box(-146, -Storey - 40, 292, Storey + 80, 2))
        {
            c.Toy(shaft, stone, 3.6f, 20);
            c.Inside(shaft, () =>
            {
                foreach (var (x, y) in new[] { (84f, -182f), (112f, -116f), (76f, -66f), (118f, -44f), (-70f, -176f), (-62f, -96f), (-74f, -58f) })
                {
                    c.Flat(Shape.Box(x, y, 34, 15, 6), stone.Shade.Fade(.6f));
                    c.Flat(Shape.Box(x + 2, y + 1, 30, 4, 2), stone.Light.Fade(.8f));
                }
                using var under = Ink.Fill(Palette.Ink.Fade(.3f), 6);
                c.DrawRect(new SKRect(-150, -Storey - 30, 150, -Storey + 14), under);
            });
        }
        Steps(c, isLit ? Palette.Wood : Dim with { Base = Dim.Light });
        Arch(c, isLit);
        using (var ledge = Shape.Box(-178, -24, 356, 24, 9)) c.Toy(ledge, stone with { Base = stone.Light }, 3.6f, 7);
        foreach (float x in new[] { -170f, 170f }) c.Toy(Shape.Box(x - 8, -54, 16, 34, 6), isLit ? Palette.Gold : Dim, 3, 4);
        if (!isLit) return;
        c.Halo(170, -62, 34, Palette.Sun, .9f);
        c.Toy(Shape.Oval(170, -60, 9, 10), Palette.Yellow, 2.4f, 0, .7f);
    }

    /// <summary>The way up, along the left side of the wall to the next ledge.</summary>
    private static void Steps(SKCanvas c, Tone tread)
    {
        for (int i = 0; i < 7; i++)
        {
            float x = -142 + (i * 11.5f), y = -50 - (i * 25.4f);
            c.Flat(Shape.Box(x + 4, y + 4, 52, 30, 5), Palette.Ink.Fade(.28f), 4);
            c.Toy(Shape.Box(x, y, 50, 30, 6), tread, 2.6f, 5);
        }
        c.Line("M-98,-92 L-30,-242", tread.Line, 9);
        c.Line("M-98,-92 L-30,-242", Palette.Gold.Base, 4.6f);
    }

    private static void Arch(SKCanvas c, bool isLit)
    {
        using var door = Shape.Svg("M-50,-22 L-50,-92 C-50,-152 50,-152 50,-92 L50,-22Z");
        if (isLit) c.Halo(0, -84, 150, SKColor.Parse("#FFC95A"), .85f);
        c.Rim(door, isLit ? Warm.Line : Dim.Line, 22);
        c.Rim(door, isLit ? Palette.Gold.Base : Dim.Light, 14);
        if (isLit) c.Fade(door, SKColor.Parse("#FFF3B0"), SKColor.Parse("#FFD257"), SKColor.Parse("#FF9E3D"));
        else c.Fade(door, SKColor.Parse("#3F3A86"), SKColor.Parse("#574C9E"), SKColor.Parse("#453A80"));
        c.Inside(door, () =>
        {
            var cloth = isLit ? Palette.Red : Palette.Navy;
            foreach (bool right in new[] { false, true })
                c.At(0, 0, 1, () => c.Toy(Shape.Svg("M-56,-150 L-6,-150 C-12,-118 -34,-104 -38,-78 C-36,-56 -38,-40 -36,-20 L-56,-20Z"), cloth, 2.4f, 6), flip: right);
            if (isLit) return;
            c.Line("M-14,-62 q7,7 14,0 q7,7 14,0", Dim.Light.Fade(.5f), 4);
        });
    }

    /// <summary>An iron arm on the right side. What the floor gives hangs from it.</summary>
    private static void Hook(SKCanvas c, Tone stone)
    {
        const string Arm = "M140,-184 L250,-184 C262,-184 262,-170 252,-168 M150,-150 C180,-152 200,-166 206,-184";
        c.Line(Arm, stone.Line, 12);
        c.Line(Arm, Palette.Gold.Base, 6);
    }

    /// <summary>The lamp room above the last floor: whoever is up here first lights it.</summary>
    public static void Top(SKCanvas c)
    {
        using (var neck = Shape.Box(-120, -130, 240, 150, 8)) c.Toy(neck, Dim, 3.6f, 16);
        foreach (float x in new[] { -66f, 0f, 66f })
        {
            using var pane = Shape.Svg($"M{x - 25},-14 L{x - 25},-78 C{x - 25},-116 {x + 25},-116 {x + 25},-78 L{x + 25},-14Z");
            c.Rim(pane, Dim.Line, 14);
            c.Rim(pane, Palette.Gold.Base, 8);
            c.Fade(pane, SKColor.Parse("#5F7AE0"), SKColor.Parse("#B0A0F0"));
        }
        c.Toy(Shape.Box(-178, -22, 356, 24, 9), Dim with { Base = Dim.Light }, 3.6f, 7);
        c.Toy(Shape.Box(-164, -142, 328, 26, 10), Palette.Gold, 3.6f, 7);
        using (var roof = Shape.Svg("M10,-392 C22,-322 92,-196 196,-134 C150,-104 -150,-104 -196,-134 C-92,-196 -14,-316 10,-392Z")) Town.Roof(c, roof, Palette.Purple, 30);
        c.Halo(10, -404, 96, Palette.Sun, .95f);
        c.Toy(Shape.Star(10, -404, 36, 18, 5, 6), Palette.Gold, 3.6f, 8, .5f);
    }

    /// <summary>The hill that the tower stands on. Its upper edge is the first floor's ledge.</summary>
    public static void Ground(SKCanvas c)
    {
        Scenery.Lit(c, SKColor.Parse("#C6C8FA"), () =>
        {
            Scenery.Hill(c, "M-420,120 C-300,40 -180,8 0,4 C180,8 300,40 420,120 L420,700 L-420,700Z", Scenery.Meadow);
            Scenery.Turf(c, new SKRect(-380, 130, 380, 600), 5, 60);
            foreach (var (x, y, s, color) in new[] { (-290f, 96f, 1.1f, "#FF9CC6"), (300f, 104f, 1.2f, "#5CC63F"), (-204f, 58f, .6f, "#5CC63F"), (216f, 62f, .66f, "#FF9CC6") }) Scenery.Tree(c, x, y, s, color);
            using (var foot = Shape.Svg("M-150,-10 L150,-10 C154,30 166,70 184,104 C90,126 -90,126 -184,104 C-166,70 -154,30 -150,-10Z")) c.Toy(foot, Warm, 3.6f, 18);
            Town.Door(c, 0, 106, 84, 96);
            for (int i = 0; i < 4; i++) c.Toy(Shape.Box(-64 - (i * 12), 106 + (i * 16), 128 + (i * 24), 18, 7), Palette.Stone with { Light = SKColors.White }, 3, 5);
            Town.Skirt(c, -180, -80, 5);
            foreach (var (x, y, s) in new[] { (-160f, 112f, 1f), (168f, 114f, 1.1f) }) Scenery.Bush(c, x, y, s);
        });
        foreach (float x in new[] { -96f, 96f }) c.At(x, 150, 1.1f, () => Town.Lamp(c));
    }

    /// <summary>Evening: the higher one looks, the darker it is.</summary>
    public static void Sky(SKCanvas c)
    {
        var area = new SKRect(0, 0, 720, 1280);
        using (var sky = Ink.Down(area, SKColor.Parse("#2B3088"), SKColor.Parse("#4A48B8"), SKColor.Parse("#8462CC"), SKColor.Parse("#E583BC"), SKColor.Parse("#FFB48C"), SKColor.Parse("#FFDC9C"))) c.DrawRect(area, sky);
        var chance = new Random(21);
        for (int i = 0; i < 110; i++)
        {
            float x = chance.Next(720), y = chance.Next(620), r = .8f + (2 * chance.NextSingle());
            c.Flat(Shape.Oval(x, y, r, r), SKColors.White.Fade(.95f - (y / 700)));
            if (i % 14 == 0) Icons.MoneyIcons.Sparkle(c, x, y, 9);
        }
        using (var sun = Ink.Glow(90, 1180, 760, SKColor.Parse("#FFE7A0").Fade(.75f), SKColor.Parse("#FFC07A").Fade(.25f), SKColor.Parse("#FFC07A").Fade(0)))
        {
            sun.BlendMode = SKBlendMode.Screen;
            c.DrawRect(area, sun);
        }
        Scenery.Lit(c, SKColor.Parse("#FFC4D4"), () =>
        {
            foreach (var (x, y, s, flip) in new[] { (80f, 760f, .8f, false), (640f, 900f, 1.1f, true), (600f, 620f, .5f, false), (60f, 1060f, 1.2f, true) }) Scenery.Cloud(c, x, y, s, .2f, flip);
        });
    }
}
