using ContentBuilder.Art;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Wilds;

/// <summary>The sky islands, large enough to look round on, and the stones that lead over them. (0,0) is the middle of the grass.</summary>
internal static class Isles
{
    private static readonly Tone Earth = Tone.Of("#C08A5E");

    private static void Land(SKCanvas c, Tone grass, Action things)
    {
        c.Halo(0, 0, 236, SKColors.White, .5f);
        using (var earth = Shape.Svg("M-196,4 C-176,60 -126,66 -98,112 C-74,152 -42,138 -12,196 C14,148 52,152 74,108 C98,66 172,60 196,4Z")) c.Toy(earth, Earth, 4, 30);
        c.Line("M-128,44 L-104,62 M-46,86 L-30,110 M66,52 L88,38 M12,44 L30,62 M-4,128 L6,146", Earth.Deep, 9);
        foreach (var (x, y) in new[] { (-150f, 30f), (140f, 26f), (-70f, 34f) }) c.Line($"M{x},{y} C{x - 8},{y + 26} {x + 10},{y + 34} {x},{y + 60}", Palette.Green.Deep, 5);
        using (var turf = Shape.Svg("M-212,0 C-210,-40 -110,-56 0,-56 C110,-56 210,-40 212,0 C196,32 170,14 146,26 C114,42 90,16 52,30 C16,42 -10,18 -50,30 C-84,40 -108,14 -144,26 C-172,34 -198,30 -212,0Z")) c.Toy(turf, grass, 4, 16);
        things();
    }

    public static void Kite(SKCanvas c) => Land(c, Palette.Green, () =>
    {
        Scenery.Tree(c, -132, -22, .92f, "#5CC63F", true);
        c.At(-26, -30, .92f, () => new House(96, 60, 56, Palette.Cream, Palette.Red) { Depth = 46, Rise = 16 }.Draw(c, () => Town.Door(c, 0, 2, 34, 44), () => Town.Window(c, 50, -30, 36, 28)));
        Scenery.Tree(c, 132, -18, .74f, "#FF9CC6");
        Scenery.Bush(c, -70, 8, .7f);
        Scenery.Bush(c, 84, 6, .6f, "#7CCB4A");
        foreach (var (x, y, tone) in new[] { (92f, -212f, Palette.Yellow), (-74f, -232f, Palette.Purple), (176f, -152f, Palette.Red) }) c.At(x, y, 1.5f, () => Kite(c, 0, 0, tone));
    });

    public static void Bellflower(SKCanvas c) => Land(c, Tone.Of("#7EDB8A"), () =>
    {
        Flower(c, -128, 0, 1.05f, Palette.Purple, -8);
        Flower(c, 134, 0, .92f, Palette.Blue, 8);
        c.At(0, 2, 1.02f, () => Landmarks.MothTent(c));
        Flower(c, -170, 10, .5f, Tone.Of("#FF8FB8"), -14);
        Flower(c, 176, 8, .5f, Palette.Purple, 12);
        Scenery.Bush(c, -70, 14, .6f);
    });

    /// <summary>A bellflower as tall as a house.</summary>
    private static void Flower(SKCanvas c, float x, float y, float s, Tone t, float turn) => c.At(x, y, s, () =>
    {
        c.Toy(Shape.Svg("M-5,0 C-8,-60 -4,-110 18,-150 L26,-146 C8,-106 4,-60 6,0Z"), Palette.Green, 3.2f, 4);
        foreach (bool flip in new[] { false, true }) c.At(0, -26, 1, () => c.Toy(Shape.Svg("M0,0 C20,-34 52,-34 66,-22 C52,2 22,10 0,0Z"), Palette.Green, 3, 6), flip: flip);
        c.At(28, -146, 1, () =>
        {
            c.Halo(0, 34, 60, t.Light, .6f);
            using var bell = Shape.Svg("M0,-8 C34,-6 32,34 44,58 C32,52 26,66 14,62 C6,74 -6,74 -14,62 C-26,66 -32,52 -44,58 C-32,34 -34,-6 0,-8Z");
            c.Toy(bell, t, 3.4f, 12, .4f);
            c.Toy(Shape.Oval(0, 70, 7, 8), Palette.Yellow, 2.4f, 0, .7f);
        }, -turn);
    }, turn);

    /// <summary>A stone of grass that floats on the way from one stage to the next.</summary>
    public static void Step(SKCanvas c, bool isOpen)
    {
        using (var earth = Shape.Svg("M-62,0 C-54,26 -26,26 -14,50 C-6,60 8,60 14,48 C26,26 54,26 62,0Z")) c.Toy(earth, isOpen ? Earth : Palette.Stone, 3.4f, 11);
        using (var turf = Shape.Svg("M-72,-6 C-70,-26 -36,-32 0,-32 C36,-32 70,-26 72,-6 C62,12 48,2 36,10 C18,18 2,4 -18,10 C-34,16 -46,4 -54,8 C-64,10 -70,4 -72,-6Z")) c.Toy(turf, isOpen ? Palette.Green : Palette.Stone, 3.4f, 9);
    }

    /// <summary>Day and night above the clouds.</summary>
    public static void Sky(SKCanvas c, bool isNight)
    {
        var area = new SKRect(0, 0, 720, 1280);
        if (!isNight) Scenery.Sky(c, area, 120, 150);
        else
        {
            using (var sky = Ink.Down(area, SKColor.Parse("#1F2474"), SKColor.Parse("#3A42A6"), SKColor.Parse("#6C62D2"), SKColor.Parse("#B58AE0"))) c.DrawRect(area, sky);
            var chance = new Random(3);
            for (int i = 0; i < 120; i++)
            {
                float x = chance.Next(720), y = chance.Next(960), r = .8f + (2 * chance.NextSingle());
                c.Flat(Shape.Oval(x, y, r, r), SKColors.White.Fade(.9f - (y / 1200)));
                if (i % 13 == 0) Icons.MoneyIcons.Sparkle(c, x, y, 9);
            }
        }
        void Clouds()
        {
            foreach (var (x, y, s, haze, flip) in new[] { (560f, 190f, .8f, .3f, false), (90f, 420f, .9f, .25f, true), (650f, 560f, .7f, .4f, false), (250f, 700f, .5f, .5f, true) }) Scenery.Cloud(c, x, y, s, haze, flip);
            Scenery.Island(c, 620, 730, .5f, .55f);
            Scenery.Island(c, 60, 640, .4f, .6f);
            Scenery.CloudSea(c, 900, 500, 90, 9, .45f);
            Scenery.CloudSea(c, 1010, 500, 120, 4, .25f);
            Scenery.CloudSea(c, 1150, 500, 150, 6, .05f);
        }
        if (isNight) Scenery.Lit(c, SKColor.Parse("#9C98EC"), Clouds);
        else Clouds();
    }

    public static void Moon(SKCanvas c)
    {
        c.Halo(0, 0, 110, SKColor.Parse("#C8C4FF"), .7f);
        using var moon = Shape.Oval(0, 0, 58, 58);
        c.Toy(moon, Tone.Of("#FFF3CC"), 0, 16);
        c.Inside(moon, () => { foreach (var (x, y, r) in new[] { (-20f, -18f, 11f), (18f, 12f, 15f), (-12f, 26f, 8f) }) c.Flat(Shape.Oval(x, y, r, r), SKColor.Parse("#F0D9A0").Fade(.7f)); });
    }

    public static void Kite(SKCanvas c, float x, float y, Tone t)
    {
        c.Line($"M{x},{y + 20} C{x - 24},{y + 60} {x + 14},{y + 84} {x - 20},{y + 128}", Palette.Ink.Fade(.55f), 1.8f);
        c.At(x, y, .8f, () =>
        {
            c.Toy(Shape.Round(3, (0, -28), (20, -2), (0, 32), (-20, -2)), t, 2.6f, 5);
            c.Line("M0,-28 L0,32 M-20,-2 L20,-2", t.Line, 2);
        }, 20);
    }
}
