using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Copperpot Mines: one cave as large as a valley, with daylight from the left and, at its far end, the Great Copper Pot.</summary>
internal static class MineMap
{
    private static readonly Tone Rock = Tone.Of("#8A90E0") with { Light = SKColor.Parse("#CDD6FF") };

    public static void Paint(SKCanvas c)
    {
        using (var depth = Ink.Glow(430, 300, 700, SKColor.Parse("#FFE0A0"), SKColor.Parse("#8FB8F0"), SKColor.Parse("#5C6CD0"), SKColor.Parse("#443C98"))) c.DrawRect(Walk.Area, depth);
        Wall(c, "M-20,430 C40,330 90,380 130,320 C160,270 190,330 220,390 C300,420 360,400 420,400 C480,400 520,330 560,390 C610,330 660,370 700,320 L740,330 L740,620 L-20,620Z", "#7C8EE4");
        Shafts(c);
        Roof(c);
        Ground(c);
        var walk = new Walk(c, [new(66, 1138), new(96, 1164), new(176, 1136)], MeadowMap.Stops);
        walk.Road(Tone.Of("#F0CFA4") with { Light = SKColor.Parse("#FFF0D4"), Shade = SKColor.Parse("#B98A70") }, SKColor.Parse("#A87858"), SKColor.Parse("#3A3080"));
        walk.Bridge(566, 578, 14);
        walk.Bridge(574, 934, -30);
        walk.Stops();
        Things(c, walk);
        var random = new Random(8);
        for (int i = 0; i < 36; i++)
        {
            float x = random.Next(720), y = random.Next(1200), r = 1.2f + 2 * (float)random.NextDouble();
            c.Halo(x, y, r * 5, SKColor.Parse("#FFF0C0"), .6f);
            c.Flat(Shape.Oval(x, y, r * .7f, r * .7f), SKColors.White);
        }
    }

    private static void Wall(SKCanvas c, string outline, string color)
    {
        using var wall = Shape.Svg(outline);
        c.Toy(wall, Tone.Of(color) with { Light = SKColor.Parse("#B4C8FF") }, 0, 18);
    }

    /// <summary>Dripstones, and between them the miners' lanterns.</summary>
    private static void Roof(SKCanvas c)
    {
        using var roof = Shape.Svg("M-20,-20 L740,-20 L740,250 C720,236 716,200 706,170 C694,200 684,196 676,150 C660,120 640,110 616,116 C606,176 590,180 580,118 C560,100 530,96 506,104 C496,150 482,150 474,104 C440,88 400,92 372,100 C360,138 348,138 340,100 C310,92 280,96 258,108 C248,196 230,200 222,112 C190,104 160,112 140,126 C128,232 108,236 100,138 C76,140 60,160 52,184 C44,262 28,264 20,200 C10,220 0,250 -20,270Z");
        c.Drop(roof, 12, .45f);
        c.Toy(roof, Tone.Of("#5652B4") with { Light = SKColor.Parse("#A4B4F8") }, 2.6f, 18);
        foreach (var (x, y, length) in new[] { (300f, 96f, 96f), (540f, 98f, 70f) })
        {
            c.Line($"M{x},{y} L{x},{y + length}", Palette.Navy.Line, 4);
            c.Halo(x, y + length + 18, 92, SKColor.Parse("#FFD070"), .9f);
            c.At(x, y + length + 20, .56f, () => Icons.IconBook.Paint(c, "lantern"));
        }
    }

    private static void Ground(SKCanvas c)
    {
        foreach (var (outline, color) in new[]
        {
            ("M-20,560 C120,520 210,470 290,430 C360,396 470,390 530,430 C590,470 640,520 740,540 L740,1300 L-20,1300Z", "#9AA0EA"),
            ("M-20,628 C120,586 250,590 380,600 C500,592 620,560 740,590 L740,1300 L-20,1300Z", "#8C92E2"),
            ("M-20,748 C110,704 240,738 360,742 C500,732 620,762 740,728 L740,1300 L-20,1300Z", "#9CA2EC"),
            ("M-20,892 C100,864 240,902 380,902 C520,884 640,816 740,830 L740,1300 L-20,1300Z", "#8C92E0"),
        }) Scenery.Hill(c, outline, Tone.Of(color) with { Light = Rock.Light });
        // Copper dust everywhere.
        foreach (var (x, y, w) in new[] { (330f, 470f, 110f), (520f, 520f, 90f), (120f, 610f, 120f), (420f, 640f, 150f), (610f, 700f, 90f), (250f, 770f, 160f), (480f, 800f, 120f), (90f, 880f, 120f), (380f, 930f, 170f), (250f, 1080f, 200f), (560f, 1100f, 190f), (60f, 1220f, 160f) })
            c.Flat(Shape.Oval(x, y, w, w * .22f), SKColor.Parse("#FFB884").Fade(.42f), 16);
        SKPoint[] way = [new(566, 514), new(560, 548), new(560, 584), new(640, 650), new(706, 706), new(660, 774), new(560, 826), new(528, 884), new(576, 940), new(668, 984), new(760, 1010)];
        using var banks = Walk.Band(way, 25, .8f);
        using var stream = Walk.Band(way, 19, .8f);
        c.Flat(banks, SKColor.Parse("#5C4C9C").Fade(.85f), 2);
        c.At(0, 2, 1, () => c.Toy(stream, Tone.Of("#5CD8E8") with { Light = SKColor.Parse("#E0FFFF") }, 0, 6));
        foreach (var point in way) c.Flat(Shape.Box(point.X - 12, point.Y + 4, 22, 3, 1.5f), SKColors.White.Fade(.8f));
        var random = new Random(21);
        for (int i = 0; i < 70; i++)
        {
            float x = random.Next(720), y = 560 + random.Next(700), r = (4 + random.Next(8)) * Walk.Size(y);
            c.Flat(Shape.Oval(x, y + r * .4f, r * 1.2f, r * .5f), SKColor.Parse("#6468C0").Fade(.5f));
            c.Flat(Shape.Oval(x, y, r, r * .5f), Rock.Light.Fade(.8f));
        }
    }

    private static void Things(SKCanvas c, Walk walk)
    {
        walk.Put(446, 380, 1.5f, () => MineSights.CopperPot(c));
        walk.Put(62, 1136, .92f, () => MineSights.Entrance(c));
        walk.Put(222, 946, .9f, () => MineSights.LowBeam(c));
        walk.Put(318, 944, .8f, () => c.At(0, -46, 1, () => Board.Machines.Turret(c)));
        walk.Put(420, 944, .9f, () => MineSights.Minecart(c));
        walk.Put(500, 902, .8f, () => c.At(0, -44, 1, () => Board.Machines.Cannon(c, 1)));
        walk.Put(676, 874, .86f, () => MineSights.Fort(c));
        walk.Put(494, 780, .9f, () => Sights.Rocks(c));
        walk.Put(404, 774, .8f, () => c.At(0, -42, 1, () => Board.Guns.Bomb(c)));
        walk.Put(300, 784, .9f, () => MineSights.Barrels(c));
        walk.Put(190, 768, .9f, () => MineSights.Lake(c));
        walk.Put(46, 700, .92f, () => MineSights.Cousin(c));
        walk.Put(152, 626, .9f, () => MineSights.Key(c));
        walk.Put(252, 604, .66f, () => MineSights.Locksmith(c));
        walk.Put(364, 628, .94f, () => MineSights.Bats(c));
        walk.Put(476, 616, .86f, () => MineSights.RainbowSeam(c));
        walk.Put(660, 656, .94f, () => MineSights.Vault(c));
        walk.Put(560, 506, .84f, () => MineSights.LeakyTunnel(c));
        walk.Put(428, 502, .84f, () => MineSights.Ledger(c));
        walk.Put(348, 510, .84f, () => MineSights.WindUps(c));
        foreach (var (x, y, size, color, turn) in new[]
        {
            (24f, 960f, 1f, "#6CE0F0", 8f), (96f, 904f, .8f, "#FFC85A", -6f), (694f, 560f, .9f, "#FF8FC8", -8f), (34f, 566f, 1f, "#6CE0F0", 8f), (104f, 548f, .7f, "#B88CFF", -4f), (24f, 846f, .6f, "#FF8FC8", 6f),
            (672f, 1064f, .9f, "#B88CFF", -6f), (170f, 516f, .7f, "#FFC85A", 4f), (650f, 480f, .8f, "#6CE0F0", -6f), (704f, 950f, 1f, "#6CE0F0", -10f), (700f, 790f, .7f, "#FFC85A", -6f),
        }) walk.Put(x, y, size, () => MineSights.Crystal(c, 0, 0, 1, color, turn));
        walk.Scatter(12, 84, kind =>
        {
            if (kind % 3 == 0) MineSights.Crystal(c, 0, 0, .42f, kind % 2 == 0 ? "#6CE0F0" : "#FFC85A", 0);
            else c.Toy(Shape.Round(8, (-20, 0), (-12, -20), (8, -24), (21, -4), (10, 5)), Rock, 2.8f, 7);
        });
        walk.Draw();
    }

    /// <summary>Daylight from the upper left, as everywhere.</summary>
    private static void Shafts(SKCanvas c)
    {
        foreach (var (x, width, alpha) in new[] { (150f, 70f, .5f), (236f, 110f, .62f), (356f, 60f, .4f) })
        {
            using var shaft = Shape.Round(2, (x, -10), (x + width, -10), (x + width * 1.9f + 130, 470), (x + 130 - width * .2f, 470));
            using var light = Ink.Down(new SKRect(0, 0, 720, 470), SKColor.Parse("#FFF6C8").Fade(alpha), SKColor.Parse("#C8F0FF").Fade(alpha * .3f), SKColors.White.Fade(0));
            light.BlendMode = SKBlendMode.Screen;
            light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);
            c.DrawPath(shaft, light);
        }
    }
}
