using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Battlefield at noon: a sandy arena in front of the castle.</summary>
internal static class MeadowField
{
    private static readonly SKRect Area = new(0, 0, 720, 640);

    public static void Paint(SKCanvas c)
    {
        Scenery.Sky(c, Area, 130, 96);
        Scenery.Cloud(c, 640, 176, .8f, .3f);
        Scenery.Cloud(c, 300, 150, .45f, .6f, true);
        Scenery.Island(c, 470, 176, .62f, .5f);
        Scenery.Island(c, 60, 196, .42f, .62f);
        Scenery.CloudSea(c, 262, 80, 62, 3, .42f);
        Scenery.Hill(c, "M-20,300 C60,228 150,230 230,266 C320,220 420,222 500,262 C590,214 680,224 760,266 L760,420 L-20,420Z", Scenery.Far("#86DB86", .45f));
        Scenery.Hill(c, "M-20,318 C100,268 210,280 330,304 C450,266 590,266 760,306 L760,420 L-20,420Z", Scenery.Far("#7ED768", .2f));
        Scenery.Distant(c, .45f, () => c.At(322, 306, .4f, () => Town.Gate(c)));
        foreach (var (x, y, s, color) in new[] { (20f, 328f, .7f, "#FF9CC6"), (700f, 328f, .78f, "#FF9CC6"), (640f, 312f, .54f, "#7CCB4A"), (352f, 310f, .42f, "#63C24E"), (392f, 306f, .34f, "#8AD456"), (106f, 310f, .46f, "#58BE48"), (560f, 310f, .38f, "#63C24E") })
            Scenery.Tree(c, x, y, s, color, false, 1.4f);
        Scenery.Hill(c, "M-20,332 C140,306 300,318 400,316 C540,304 640,316 760,330 L760,700 L-20,700Z", Scenery.Meadow);
        Scenery.Turf(c, new SKRect(0, 330, 720, 640), 21, 64);
        Arena(c, SKColor.Parse("#FFEBB4"), SKColor.Parse("#F8D68C"), SKColor.Parse("#5FB548"), SKColor.Parse("#DDAE66"));
        var grass = Tone.Of("#5DBB45");
        foreach (var (x, y, s) in new[] { (330f, 362f, .6f), (480f, 362f, .7f), (704f, 384f, .8f), (12f, 552f, 1f), (356f, 572f, 1f), (200f, 580f, .8f), (500f, 574f, .8f), (710f, 556f, 1f), (90f, 610f, 1.1f), (620f, 616f, 1.1f) }) Scenery.Tuft(c, x, y, s, grass);
        foreach (var (x, y, white) in new[] { (312f, 362f, true), (500f, 358f, false), (378f, 570f, false), (334f, 576f, true), (30f, 562f, false), (690f, 566f, true), (150f, 604f, false), (560f, 608f, true) })
            c.Flower(x, y, 9, white ? Palette.Snow : Tone.Of("#FF8FB8"));
        Scenery.Sunlight(c, Area, 130, 96);
    }

    /// <summary>Bare ground with pebbles: it pulls both teams onto one stage.</summary>
    public static void Arena(SKCanvas c, SKColor top, SKColor low, SKColor edge, SKColor pebble)
    {
        using var sand = Shape.Svg("M-30,420 C60,360 210,372 350,366 C500,360 650,364 750,412 L750,528 C640,572 500,562 360,566 C210,570 70,576 -30,534Z");
        c.Flat(sand, edge, 2);
        c.At(0, 3, 1, () => c.Fade(sand, top, low));
        c.Inside(sand, () =>
        {
            Brush.Edge(c, sand, pebble.Fade(.6f), 0, 6, 6);
            foreach (var (x, y, r) in new[] { (30f, 470f, 12f), (190f, 446f, 9f), (352f, 430f, 12f), (380f, 510f, 15f), (510f, 458f, 10f), (650f, 470f, 13f), (210f, 546f, 12f), (350f, 392f, 8f), (560f, 530f, 11f), (96f, 520f, 9f) })
            {
                c.Flat(Shape.Oval(x, y + 2, r, r * .4f), pebble);
                c.Flat(Shape.Oval(x, y, r, r * .4f), Ink.Mix(top, SKColors.White, .4f));
            }
        });
    }
}
