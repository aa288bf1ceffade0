using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>The board of "Which Way?": a queue comes down the middle, and whoever is in front goes to the red or to the blue side.</summary>
internal static class Crossroads
{
    private static readonly SKRect Area = new(0, 0, 720, 1280);

    public static Picture Picture => new("find_way_board", 720, 1280, Paint);

    public static void Paint(SKCanvas c)
    {
        Scenery.Sky(c, Area, 590, 150);
        foreach (var (x, y, s, haze, flip) in new[] { (120f, 250f, .8f, .3f, false), (560f, 300f, .6f, .4f, true), (330f, 190f, .4f, .6f, false) }) Scenery.Cloud(c, x, y, s, haze, flip);
        Scenery.Island(c, 96, 330, .6f, .45f);
        Scenery.Island(c, 640, 350, .5f, .5f);
        Scenery.CloudSea(c, 372, 120, 80, 9, .4f);
        Scenery.Hill(c, "M-20,470 C100,428 240,424 360,420 C480,424 620,428 740,470 L740,1320 L-20,1320Z", Scenery.Meadow);
        foreach (var (x, y, s, color) in new[] { (40f, 466f, .72f, "#FF9CC6"), (130f, 444f, .5f, "#7CCB4A"), (214f, 434f, .38f, "#FF9CC6"), (690f, 468f, .74f, "#58BE48"), (596f, 444f, .5f, "#FF9CC6"), (510f, 434f, .38f, "#7CCB4A") }) Scenery.Tree(c, x, y, s, color, false, 1.8f);
        Scenery.Turf(c, new SKRect(0, 480, 720, 1280), 17, 120);
        Side(c, "M-30,560 C70,520 196,520 214,600 C232,720 226,880 206,960 C150,1030 40,1030 -30,1000Z", Palette.Red);
        c.At(720, 0, 1, () => Side(c, "M-30,560 C70,520 196,520 214,600 C232,720 226,880 206,960 C150,1030 40,1030 -30,1000Z", Palette.Blue), flip: true);
        Road(c);
        foreach (var (x, y, s) in new[] { (238f, 640f, .9f), (486f, 706f, 1f), (232f, 820f, 1f), (494f, 870f, 1f) }) Scenery.Tuft(c, x, y, s, Tone.Of("#5DBB45"));
        var random = new Random(3);
        for (int i = 0; i < 14; i++) c.Flower(random.Next(720), 1010 + random.Next(60), 9 + random.Next(5), i % 2 == 0 ? Palette.Snow : Tone.Of("#FF8FB8"));
        Scenery.Sunlight(c, Area, 590, 150);
    }

    private static void Side(SKCanvas c, string outline, Tone tone)
    {
        using var lawn = Shape.Svg(outline);
        c.Toy(lawn, tone with { Light = Ink.Mix(tone.Light, SKColors.White, .45f), Base = Ink.Mix(tone.Light, SKColors.White, .2f), Shade = tone.Light }, 3, 18);
        c.Inside(lawn, () => { for (int i = -4; i < 12; i++) c.Line($"M{-40 + (i * 60)},520 L{-260 + (i * 60)},1040", SKColors.White.Fade(.2f), 22); });
    }

    /// <summary>Widens towards the viewer, and forks where the first in the queue stands.</summary>
    private static void Road(SKCanvas c)
    {
        var sand = Tone.Of("#F6DDA4") with { Line = SKColor.Parse("#B9924C") };
        using var road = Shape.Svg("M338,424 L382,424 C398,560 430,720 452,850 C470,930 560,950 740,960 L740,1070 C600,1090 480,1080 360,1080 C240,1080 120,1090 -20,1070 L-20,960 C160,950 250,930 268,850 C290,720 322,560 338,424Z");
        c.Toy(road, sand, 3, 14);
        c.Inside(road, () =>
        {
            var random = new Random(8);
            for (int i = 0; i < 90; i++)
            {
                float y = 440 + (random.Next(100) * random.Next(100) * .063f), s = .4f + ((y - 420) / 640), x = 360 + ((random.Next(200) - 100) * (y > 930 ? 3.6f : s));
                c.Flat(Shape.Oval(x, y + (2 * s), 13 * s, 5.4f * s), SKColor.Parse("#D3A865").Fade(.6f));
                c.Flat(Shape.Oval(x, y, 13 * s, 5.4f * s), SKColor.Parse("#FFF0CC"));
            }
        });
        c.Ground(360, 1016, 170, .3f);
        c.Toy(Shape.Oval(360, 1014, 84, 24), Palette.Gold, 3.4f, 8);
        c.Toy(Shape.Oval(360, 1008, 70, 18), Palette.Cream, 2, 6);
    }
}
