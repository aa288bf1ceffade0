using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>
/// Clover Meadow as a place to walk through: the road leaves the town's gate below, passes what its twenty stages are named after,
/// and climbs to the Boulder Throne under the sky.
/// </summary>
internal static class MeadowMap
{
    public static readonly SKPoint[] Stops =
    [
        new(180, 1030), new(284, 992), new(388, 1002), new(514, 966), new(624, 902), new(546, 838), new(430, 822), new(312, 838), new(194, 820), new(94, 750),
        new(148, 676), new(262, 652), new(372, 674), new(484, 660), new(588, 612), new(508, 556), new(412, 540), new(314, 546), new(276, 466), new(352, 402),
    ];

    public static void Paint(SKCanvas c)
    {
        Scenery.Sky(c, Walk.Area, 236, 130);
        foreach (var (x, y, s, haze, flip) in new[] { (560f, 176f, .62f, .3f, false), (262f, 246f, .44f, .5f, true), (60f, 120f, .6f, .4f, false), (690f, 80f, .5f, .5f, true) }) Scenery.Cloud(c, x, y, s, haze, flip);
        Scenery.Island(c, 566, 270, .42f, .5f);
        Scenery.CloudSea(c, 344, 120, 60, 3, .42f);
        Scenery.Hill(c, "M-20,420 C60,352 150,350 236,392 C330,340 520,340 590,388 C640,356 690,356 740,392 L740,560 L-20,560Z", Scenery.Far("#86DB86", .4f));
        // The next chapter shows beyond the hills: a wood in dusk.
        foreach (var (x, y, s, color) in new[] { (548f, 390f, .34f, "#8E6AE8"), (578f, 398f, .42f, "#C07AF0"), (612f, 394f, .38f, "#8E6AE8"), (646f, 400f, .44f, "#C07AF0"), (684f, 398f, .4f, "#8E6AE8") })
            Scenery.Distant(c, .28f, () => Scenery.Tree(c, x, y, s, color, false, 1));
        Mountain(c);
        Fields(c);
        Brook(c);
        var walk = new Walk(c, [new(66, 1138), new(96, 1164), new(176, 1136)], Stops);
        walk.Road(Tone.Of("#F8E0AA") with { Light = SKColor.Parse("#FFF6D8"), Shade = SKColor.Parse("#D3A865") }, SKColor.Parse("#C99C58"), SKColor.Parse("#3F8F3E"));
        walk.Bridge(566, 578, 14);
        walk.Bridge(574, 934, -30);
        walk.Stops();
        Things(c, walk);
        Scenery.Sunlight(c, Walk.Area, 236, 130, 4);
    }

    private static void Mountain(SKCanvas c)
    {
        c.Halo(440, 270, 210, Palette.Sun, 1);
        using var slope = Shape.Svg("M40,570 C130,520 190,470 236,428 C268,400 290,400 316,376 C336,356 352,346 376,342 C410,334 470,334 494,344 C516,358 520,388 548,408 C576,428 600,474 700,570Z");
        c.Toy(slope, Tone.Of("#B9C2E2") with { Line = SKColor.Parse("#7F86B8") }, 2.2f, 22);
        c.Inside(slope, () =>
        {
            // Ledges: a lit edge and the shade below it.
            foreach (string ledge in new[] { "M300,398 C330,412 348,404 372,416", "M452,396 C474,408 500,400 528,410", "M196,466 C220,480 246,470 262,484", "M420,440 C452,428 486,452 540,436", "M330,440 C346,448 360,440 380,448", "M536,470 C560,462 590,476 620,470" })
            {
                c.At(0, 4, 1, () => c.Line(ledge, SKColor.Parse("#8890C6").Fade(.7f), 7, 1.5f));
                c.Line(ledge, SKColor.Parse("#EDF0FF"), 4);
            }
            foreach (var (x, y, r) in new[] { (150f, 520f, 40f), (210f, 512f, 34f), (330f, 536f, 46f), (420f, 528f, 44f), (520f, 500f, 34f), (580f, 520f, 44f), (470f, 512f, 36f), (640f, 548f, 40f), (500f, 432f, 13f), (520f, 436f, 10f), (232f, 462f, 12f), (214f, 470f, 14f), (350f, 436f, 10f) })
                c.Toy(Shape.Oval(x, y, r * 1.5f, r), Scenery.Meadow, 0, r * .3f);
        });
        c.At(440, 372, 1.06f, () => Sights.Throne(c));
    }

    /// <summary>Rolling fields: each crest is a step closer.</summary>
    private static void Fields(SKCanvas c)
    {
        Tone Green(string hex) => Tone.Of(hex) with { Light = SKColor.Parse("#E6FB92") };
        Scenery.Hill(c, "M-20,536 C90,478 190,486 300,510 C420,496 560,500 740,520 L740,1300 L-20,1300Z", Green("#A4E262"));
        Scenery.Hill(c, "M-20,628 C120,586 250,590 380,600 C500,592 620,560 740,590 L740,1300 L-20,1300Z", Green("#93DA55"));
        Wheat(c, "M300,604 C350,590 420,592 452,602 C468,626 456,646 440,652 C400,640 340,646 306,638 C292,626 290,612 300,604Z", 3);
        Scenery.Hill(c, "M-20,748 C110,704 240,738 360,742 C500,732 620,762 740,728 L740,1300 L-20,1300Z", Green("#9DDF58"));
        Scenery.Hill(c, "M-20,892 C100,864 240,902 380,902 C520,884 640,816 740,830 L740,1300 L-20,1300Z", Green("#8FD84F"));
        Wheat(c, "M292,490 C330,476 380,480 392,492 C400,508 390,520 376,522 C346,514 314,520 294,514 C284,506 284,496 292,490Z", 5);
        Scenery.Turf(c, new SKRect(0, 520, 720, Walk.Height), 31, 150);
    }

    private static void Wheat(SKCanvas c, string outline, int seed)
    {
        using var field = Shape.Svg(outline);
        c.Toy(field, Tone.Of("#FFD864") with { Light = SKColor.Parse("#FFF3A8") }, 0, 7);
        c.Inside(field, () =>
        {
            var random = new Random(seed);
            var b = field.Bounds;
            for (float y = b.Top + 6; y < b.Bottom + 6; y += 8)
                for (float x = b.Left + random.Next(8); x < b.Right; x += 8) c.Line($"M{x},{y} l1,-6", SKColor.Parse("#E8A638").Fade(.75f), 2);
        });
    }

    private static void Brook(SKCanvas c)
    {
        Tone water = Palette.Blue with { Light = SKColor.Parse("#D2F8FF"), Base = SKColor.Parse("#74D6FF"), Shade = SKColor.Parse("#46AEF6") };
        var way = new[] { new SKPoint(566, 514), new(560, 548), new(560, 584), new(640, 650), new(706, 706), new(660, 774), new(560, 826), new(528, 884), new(576, 940), new(668, 984), new(760, 1010) };
        using var banks = Walk.Band(way, 25, .8f);
        using var stream = Walk.Band(way, 19, .8f);
        c.Flat(banks, SKColor.Parse("#5DB248").Fade(.85f), 2);
        c.At(0, 2, 1, () => c.Toy(stream, water, 0, 6));
        using (var pond = Shape.Svg("M500,506 C512,490 560,484 600,490 C636,496 640,516 616,526 C580,536 520,534 504,524 C496,518 496,512 500,506Z"))
        {
            c.Flat(pond, SKColor.Parse("#5DB248"), 3);
            c.At(0, 2, 1, () => c.Toy(pond, water, 0, 7));
        }
        var random = new Random(6);
        for (int i = 0; i < 40; i++)
        {
            var (a, b, k) = (way[i % (way.Length - 1)], way[i % (way.Length - 1) + 1], (float)random.NextDouble());
            float s = Walk.Size(a.Y);
            c.Flat(Shape.Box(a.X + (b.X - a.X) * k - 8 * s, a.Y + (b.Y - a.Y) * k + random.Next(-4, 6), 16 * s, 3 * s, 1.5f), SKColors.White.Fade(.75f));
        }
    }

    private static void Things(SKCanvas c, Walk walk)
    {
        walk.Put(66, 1138, .42f, () => Town.Gate(c));
        walk.Put(214, 952, .86f, () => Sights.Signpost(c));
        walk.Put(390, 936, .9f, () => Sights.MushroomRing(c));
        walk.Put(500, 902, .9f, () => Sights.DaisyRise(c));
        walk.Put(432, 776, .92f, () => Sights.TumbledWall(c));
        walk.Put(306, 784, .84f, () => Sights.Oak(c));
        walk.Put(180, 772, .9f, () => Sights.UpsetCart(c));
        walk.Put(46, 700, .92f, () => Sights.SleepyRock(c));
        walk.Put(154, 626, 1, () => Sights.Thistles(c));
        walk.Put(258, 608, 1, () => Sights.Butterflies(c));
        walk.Put(372, 632, .95f, () => Sights.Haystacks(c));
        walk.Put(476, 616, 1, () => Sights.Woodyard(c));
        walk.Put(660, 660, .82f, () => Sights.Mill(c));
        walk.Put(566, 508, .9f, () => Sights.Ducks(c));
        walk.Put(428, 504, .9f, () => Sights.Paddock(c));
        walk.Put(346, 512, .86f, () => Sights.Scarecrow(c));
        walk.Put(236, 476, .9f, () => Sights.Rocks(c));

        walk.Tree(684, 868, .78f, "#58BE48", true);
        walk.Tree(20, 948, .74f, "#FF9CC6");
        walk.Tree(96, 906, .6f, "#7CCB4A");
        walk.Tree(690, 560, .7f, "#7CCB4A");
        walk.Tree(40, 566, .8f, "#58BE48");
        walk.Tree(96, 546, .66f, "#FF9CC6");
        walk.Tree(24, 850, .5f, "#58BE48");
        walk.Tree(664, 1056, .6f, "#58BE48");
        walk.Tree(18, 500, .8f, "#7CCB4A");
        walk.Tree(160, 516, .6f, "#58BE48");
        walk.Tree(640, 470, .7f, "#58BE48");
        walk.Tree(700, 480, .8f, "#FF9CC6", true);
        walk.Tree(702, 1010, .7f, "#FF9CC6");
        walk.Scatter(12, 96, kind => Undergrowth(c, kind % 4));
        walk.Draw();
    }

    private static void Undergrowth(SKCanvas c, int kind)
    {
        if (kind == 0)
        {
            Scenery.Bush(c, 0, 0, .62f, "#4FBB45", true, 3);
            return;
        }
        Scenery.Tuft(c, 0, 0, .8f, Tone.Of("#5DBB45"));
        if (kind == 1) return;
        foreach (var (x, y) in new[] { (14f, -4f), (-12f, 3f), (4f, 8f) }) c.Flower(x, y, 7, kind == 2 ? Palette.Snow : Tone.Of("#FF8FB8"));
    }
}
