using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Murmur Wood at dusk: from a lamp at its edge, past everything that whispers, to the tent in which Madame Moth pours tea.</summary>
internal static class WoodMap
{
    public static readonly SKPoint[] Stops =
    [
        new(562, 996), new(448, 986), new(332, 1002), new(206, 966), new(96, 902), new(174, 838), new(290, 822), new(408, 838), new(526, 820), new(626, 750),
        new(572, 676), new(458, 652), new(348, 674), new(236, 660), new(132, 612), new(212, 556), new(308, 540), new(406, 546), new(444, 466), new(398, 402),
    ];

    private static readonly SKColor Dusk = SKColor.Parse("#C2A4FA");

    public static void Paint(SKCanvas c)
    {
        Sky(c);
        Hills(c);
        Water(c);
        var walk = new Walk(c, [new(716, 1150), new(668, 1060)], Stops);
        walk.Road(Tone.Of("#F4CFDC") with { Light = SKColor.Parse("#FFF0F0"), Shade = SKColor.Parse("#B98AC8") }, SKColor.Parse("#A874B8"), SKColor.Parse("#3A3A90"));
        walk.Bridge(154, 578, -14);
        walk.Bridge(146, 934, 30);
        walk.Stops();
        Things(c, walk);
        var random = new Random(5);
        for (int i = 0; i < 34; i++)
        {
            float x = random.Next(720), y = 420 + random.Next(720), r = 1.6f + 2 * (float)random.NextDouble();
            c.Halo(x, y, r * 7, SKColor.Parse("#FFF08A"), .7f);
            c.Flat(Shape.Oval(x, y, r, r), SKColor.Parse("#FFFDE0"));
        }
    }

    private static void Hills(SKCanvas c)
    {
        Scenery.Hill(c, "M-20,420 C60,340 190,350 260,392 C360,336 520,350 590,398 C640,366 690,366 740,402 L740,560 L-20,560Z", Tone.Of("#9A6AD0") with { Light = SKColor.Parse("#E8A0D8") });
        Scenery.Lit(c, Dusk, () =>
        {
            foreach (var (x, y, s, color) in new[] { (40f, 440f, .6f, "#5FCB9A"), (110f, 424f, .5f, "#FF9CC6"), (210f, 420f, .44f, "#5FCB9A"), (500f, 430f, .44f, "#FF9CC6"), (560f, 440f, .56f, "#5FCB9A"), (640f, 436f, .6f, "#FF9CC6"), (704f, 450f, .7f, "#5FCB9A") })
                Scenery.Tree(c, x, y, s, color, false, 1.6f);
        });
        foreach (var (outline, color) in new[]
        {
            ("M-20,480 C120,430 240,400 320,376 C400,364 470,380 520,430 C600,470 660,470 740,500 L740,1300 L-20,1300Z", "#58C8B0"),
            ("M-20,600 C110,566 250,590 380,600 C500,592 620,586 740,624 L740,1300 L-20,1300Z", "#46B8A6"),
            ("M-20,730 C110,764 240,732 360,742 C500,738 620,704 740,748 L740,1300 L-20,1300Z", "#54C6AC"),
            ("M-20,832 C100,820 240,884 380,902 C520,902 640,860 740,892 L740,1300 L-20,1300Z", "#42B2A4"),
        }) Scenery.Hill(c, outline, Tone.Of(color) with { Light = SKColor.Parse("#B8FFD0"), Shade = SKColor.Parse("#3E90A8") });
        var random = new Random(9);
        for (int i = 0; i < 110; i++)
        {
            float y = 500 + random.Next(780);
            Scenery.Tuft(c, random.Next(720), y, .3f + (y - 400) / 1800, Tone.Of(i % 2 == 0 ? "#8CF0B8" : "#2F98A0"));
        }
        // The last of the sun lies on the far slopes, the night already on the near ones.
        using var evening = Ink.Down(new SKRect(0, 380, Walk.Width, Walk.Height), SKColor.Parse("#FFB070").Fade(0), SKColor.Parse("#F090A0").Fade(.3f), SKColor.Parse("#6A50D0").Fade(.3f), SKColor.Parse("#4A38B0").Fade(.5f));
        evening.BlendMode = SKBlendMode.SoftLight;
        c.DrawRect(new SKRect(0, 380, Walk.Width, Walk.Height), evening);
    }

    private static void Water(SKCanvas c)
    {
        SKPoint[] way = [new(150, 506), new(160, 548), new(154, 590), new(80, 650), new(14, 706), new(60, 774), new(160, 826), new(192, 884), new(144, 940), new(52, 984), new(-40, 1010)];
        var water = Palette.Blue with { Light = SKColor.Parse("#C8D8FF"), Base = SKColor.Parse("#7C9CF4"), Shade = SKColor.Parse("#6478E0") };
        using var banks = Walk.Band(way, 25, .8f);
        using var stream = Walk.Band(way, 19, .8f);
        c.Flat(banks, SKColor.Parse("#3C7C98").Fade(.85f), 2);
        c.At(0, 2, 1, () => c.Toy(stream, water, 0, 6));
        foreach (var point in way) c.Flat(Shape.Box(point.X - 12, point.Y + 4, 22, 3, 1.5f), SKColors.White.Fade(.7f));
    }

    private static void Things(SKCanvas c, Walk walk)
    {
        void Tree(float x, float y, float size, string color) => walk.Put(x, y, size, () => Scenery.Lit(c, Dusk, () => Scenery.Tree(c, 0, 0, 1, color, false, 3.2f)));

        walk.Put(292, 376, 1.12f, () => Landmarks.MothTent(c));
        walk.Put(520, 944, .74f, () => WoodSights.WhisperingTree(c));
        walk.Put(426, 936, .84f, () => WoodSights.Cobweb(c));
        walk.Put(326, 942, .9f, () => WoodSights.Hollow(c));
        walk.Put(238, 908, .56f, () => WoodSights.Hut(c));
        walk.Put(44, 884, .86f, () => WoodSights.SpiltPaint(c));
        walk.Put(226, 780, .9f, () => WoodSights.Egg(c));
        walk.Put(316, 766, .84f, () => WoodSights.NestTown(c));
        walk.Put(420, 782, .92f, () => WoodSights.FireflyBall(c));
        walk.Put(536, 768, .92f, () => WoodSights.Socks(c));
        walk.Put(676, 704, .9f, () => WoodSights.Bog(c));
        walk.Put(566, 624, .92f, () => WoodSights.HauntedFence(c));
        walk.Put(452, 604, .38f, () => Shops.Library(c));
        walk.Put(350, 628, .96f, () => WoodSights.Books(c));
        walk.Put(240, 612, .96f, () => WoodSights.Berries(c));
        walk.Put(56, 628, .96f, () => WoodSights.JamJar(c));
        walk.Put(204, 510, .74f, () => WoodSights.BiscuitCottage(c));
        walk.Put(306, 500, .9f, () => WoodSights.Dam(c));
        walk.Put(380, 504, .9f, () => WoodSights.Clearing(c));
        walk.Put(500, 476, .9f, () => WoodSights.SilkenStair(c));
        walk.Put(634, 998, 1, () => Town.Lamp(c));
        foreach (var (x, y, size, color) in new[]
        {
            (36f, 868f, .7f, "#5FCB9A"), (696f, 960f, .76f, "#FF9CC6"), (628f, 904f, .64f, "#5FCB9A"), (30f, 560f, .7f, "#FF9CC6"), (680f, 566f, .8f, "#5FCB9A"), (622f, 546f, .66f, "#FF9CC6"), (700f, 850f, .54f, "#5FCB9A"),
            (56f, 1056f, .7f, "#5FCB9A"), (702f, 500f, .8f, "#5FCB9A"), (570f, 512f, .6f, "#5FCB9A"), (70f, 480f, .7f, "#5FCB9A"), (18f, 486f, .8f, "#FF9CC6"), (18f, 1010f, .7f, "#FF9CC6"), (120f, 1090f, .6f, "#FF9CC6"),
        }) Tree(x, y, size, color);
        walk.Scatter(12, 92, kind =>
        {
            if (kind % 3 == 0) WoodSights.Mushroom(c, 0, 0, .9f);
            else Scenery.Lit(c, Dusk, () => Scenery.Bush(c, 0, 0, .6f, kind % 2 == 0 ? "#5FCB9A" : "#48B890", true, 3));
        });
        walk.Draw();
    }

    private static void Sky(SKCanvas c)
    {
        using (var sky = Ink.Down(new SKRect(0, 0, 720, 400), SKColor.Parse("#3C3A9E"), SKColor.Parse("#7A58C8"), SKColor.Parse("#E87FB0"), SKColor.Parse("#FFC27A"), SKColor.Parse("#FFE6A0"))) c.DrawRect(new SKRect(0, 0, 720, 640), sky);
        var random = new Random(12);
        for (int i = 0; i < 46; i++)
        {
            float x = random.Next(720), y = random.Next(190), r = .8f + 1.6f * (float)random.NextDouble();
            c.Flat(Shape.Oval(x, y, r, r), SKColors.White.Fade(.9f - y / 260));
            if (i % 9 == 0) Icons.MoneyIcons.Sparkle(c, x, y, 7);
        }
        foreach (var (radius, alpha) in new[] { (330f, .55f), (150f, .8f) })
        {
            using var glow = Ink.Glow(560, 262, radius, SKColor.Parse("#FFD27A").Fade(alpha), SKColor.Parse("#FF9A6A").Fade(alpha * .35f), SKColor.Parse("#FF9A6A").Fade(0));
            glow.BlendMode = SKBlendMode.Screen;
            c.DrawCircle(560, 262, radius, glow);
        }
        c.Fade(Shape.Oval(560, 250, 46, 46), SKColor.Parse("#FFFBE0"), SKColor.Parse("#FFD886"));
        // The moon already stands opposite.
        using (var moon = Shape.Move(Shape.Svg(Icons.Marks.Moon), 0, 0, 1.3f, 1.3f, 116, 84))
        {
            c.Halo(116, 84, 84, SKColor.Parse("#C8B8FF"), .5f);
            c.Toy(moon, Tone.Of("#FFF0C0"), 0, 8);
        }
        foreach (var (x, y, s, flip) in new[] { (240f, 190f, .62f, false), (470f, 142f, .5f, true), (660f, 212f, .55f, false) })
            Scenery.Tinted(c, SKColor.Parse("#FF9EC0"), .55f, () => Scenery.Cloud(c, x, y, s, .1f, flip));
    }
}
