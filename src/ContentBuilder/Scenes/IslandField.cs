using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Battlefield on a sky island: nothing but clouds beyond the edge of the grass.</summary>
internal static class IslandField
{
    private static readonly SKRect Area = new(0, 0, 720, 640);

    public static void Paint(SKCanvas c)
    {
        Scenery.Sky(c, Area, 590, 84);
        foreach (var (x, y, s, haze, flip) in new[] { (150f, 120f, .8f, .25f, false), (400f, 190f, .5f, .5f, true), (690f, 214f, .6f, .4f, false), (20f, 230f, .5f, .5f, true) }) Scenery.Cloud(c, x, y, s, haze, flip);
        Scenery.Island(c, 300, 128, .7f, .42f);
        Scenery.Island(c, 560, 238, .5f, .55f);
        Scenery.CloudSea(c, 264, 120, 74, 9, .45f);
        Scenery.CloudSea(c, 316, 120, 96, 4, .2f);
        Scenery.Distant(c, .22f, () =>
        {
            c.At(92, 356, .58f, () => new House(92, 62, 54, Palette.Cream, Palette.Blue) { Depth = 44, Rise = 16 }.Draw(c, () => Town.Door(c, 0, 2, 30, 40), () => Town.Window(c, 50, -30, 36, 26)));
            Mill(c, 636, 352, .62f);
        });
        // The near rim of the island hangs over the clouds.
        Scenery.Hill(c, "M-20,356 C60,338 160,346 240,338 C340,330 460,344 540,336 C620,332 690,344 760,352 L760,700 L-20,700Z", Scenery.Meadow);
        foreach (var (x, y, s, color) in new[] { (24f, 360f, .6f, "#FF9CC6"), (186f, 348f, .4f, "#7CCB4A"), (704f, 362f, .62f, "#7CCB4A"), (540f, 344f, .36f, "#FF9CC6") }) Scenery.Tree(c, x, y, s, color, false, 1.6f);
        Scenery.Turf(c, new SKRect(0, 350, 720, 640), 8, 60);
        MeadowField.Arena(c, SKColor.Parse("#DDF7A0"), SKColor.Parse("#A8E068"), SKColor.Parse("#4FA848"), SKColor.Parse("#7CC050"));
        foreach (var (x, y, tone) in new[] { (250f, 96f, Palette.Red), (470f, 150f, Palette.Purple) }) Kite(c, x, y, tone);
        var random = new Random(14);
        for (int i = 0; i < 12; i++) c.Flower(random.Next(720), i % 2 == 0 ? 580 + random.Next(50) : 352 + random.Next(12), 7 + random.Next(3), i % 3 == 0 ? Tone.Of("#8C9BFF") : i % 3 == 1 ? Palette.Snow : Tone.Of("#FF8FB8"));
        foreach (var (x, y, s) in new[] { (40f, 592f, 1f), (250f, 602f, .9f), (470f, 596f, .9f), (690f, 588f, 1f) }) Scenery.Tuft(c, x, y, s, Tone.Of("#5DBB45"));
        Scenery.Sunlight(c, Area, 590, 84);
    }

    private static void Mill(SKCanvas c, float x, float y, float scale) => c.At(x, y, scale, () =>
    {
        c.Ground(0, 0, 110, .35f);
        c.Toy(Shape.Round(6, (-26, -120), (26, -120), (38, 2), (-38, 2)), Palette.Cream, 3.2f, 10);
        Town.Door(c, 0, 2, 28, 40);
        Town.Window(c, 0, -76, 20, 24);
        using (var cap = Shape.Svg("M-36,-114 C-34,-150 -12,-160 0,-160 C12,-160 34,-150 36,-114Z")) Town.Roof(c, cap, Palette.Red, 14);
        for (int i = 0; i < 4; i++)
            c.At(0, -124, 1, () =>
            {
                c.Toy(Shape.Box(-4, -92, 8, 92, 3), Palette.Wood, 2.4f);
                c.Toy(Shape.Box(4, -90, 22, 66, 4), Palette.Snow, 2.6f, 4);
                c.Line("M5,-68 L25,-68 M5,-46 L25,-46", Palette.Wood.Base, 2.4f);
            }, i * 90 + 22);
        c.Toy(Shape.Oval(0, -124, 8, 8), Palette.Gold, 2.6f);
    });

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
