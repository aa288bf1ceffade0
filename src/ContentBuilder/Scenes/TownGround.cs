using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>The lobby's landscape. The houses are sprites of their own, because they can be touched.</summary>
internal static class TownGround
{
    private const string Blossom = "#FF9CC6";
    private static readonly SKRect Area = new(0, 0, 720, 1280);

    public static void Paint(SKCanvas c)
    {
        Scenery.Sky(c, Area, 560, 170);
        Scenery.Cloud(c, 176, 262, .8f, .25f);
        Scenery.Cloud(c, 620, 352, .8f, .3f, true);
        Scenery.Cloud(c, 420, 176, .45f, .6f);
        Scenery.Island(c, 646, 446, .75f, .42f);
        Scenery.Island(c, 60, 470, .5f, .6f);
        Scenery.CloudSea(c, 520, 120, 80, 5, .5f);
        Scenery.CloudSea(c, 580, 200, 110, 8, .25f);
        // The town stands on the rim of a floating meadow; the rim is the horizon of the stage.
        Scenery.Hill(c, "M-40,690 C60,636 200,622 360,620 C520,622 660,636 760,690 L760,1300 L-40,1300Z", Scenery.Meadow);
        Scenery.Turf(c, new SKRect(0, 650, 720, 1280), 11, 130);
        foreach (var (x, y, s, color) in new[] { (226f, 666f, .66f, Blossom), (512f, 664f, .62f, "#7CCB4A"), (30f, 700f, .7f, "#58BE48"), (604f, 672f, .6f, Blossom), (300f, 650f, .4f, "#7CCB4A"), (432f, 652f, .4f, Blossom) })
            Scenery.Tree(c, x, y, s, color, false, 2);
        Path(c);
        Scenery.Tree(c, 690, 786, .9f, "#58BE48", true);
        Scenery.Tree(c, 20, 832, .8f, Blossom);
        foreach (var (x, y, s, color) in new[] { (30f, 1128f, 1.35f, "#4FBB45"), (690f, 1130f, 1.35f, "#4FBB45"), (96f, 1168f, 1f, "#63C24E"), (620f, 1172f, 1f, "#63C24E") }) Scenery.Bush(c, x, y, s, color);
        Scenery.Sunlight(c, Area, 560, 170);
    }

    /// <summary>Cobbles that grow towards the viewer.</summary>
    private static void Path(SKCanvas c)
    {
        using var path = Shape.Svg("M318,690 L410,690 C416,780 396,830 416,880 C446,960 560,1010 640,1290 L80,1290 C136,1040 286,960 304,880 C314,820 306,770 318,690Z");
        c.Toy(path, Tone.Of("#F6DDA4") with { Line = SKColor.Parse("#B9924C") }, 2.4f, 12);
        c.Inside(path, () =>
        {
            var random = new Random(4);
            int row = 0;
            for (float y = 698; y < 1290; y += 9 + (y - 690) * .045f, row++)
            {
                float s = .42f + (y - 690) / 620;
                for (float x = 60 + row % 2 * 20 * s; x < 670; x += 42 * s)
                {
                    float px = x + random.Next(7), py = y + random.Next(3);
                    using var stone = Shape.Box(px - 18 * s, py - 6 * s, 36 * s, 12 * s, 6 * s);
                    c.Flat(stone, SKColor.Parse("#D3A865").Fade(.55f));
                    using var top = Shape.Move(stone, px, py, .97f, .93f, 0, -1.6f * s);
                    c.Flat(top, Ink.Mix(SKColor.Parse("#FFEFC6"), SKColor.Parse("#F3CF92"), (float)random.NextDouble()));
                }
            }
            Brush.Edge(c, path, SKColor.Parse("#8FBF4C").Fade(.5f), 0, 0, 6);
        });
    }
}
