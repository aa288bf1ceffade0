using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>
/// Landscapes of the town and of the land outside. The player can drag them by 80 units to either side.
/// The houses are sprites of their own, because they can be touched.
/// </summary>
internal static class TownGround
{
    public const float Width = 720 + 2 * Beside;
    private const float Beside = 80;
    private const string Blossom = "#FF9CC6";
    private static readonly SKRect Area = new(-Beside, 0, 720 + Beside, 1280);

    public static void Paint(SKCanvas c) => c.At(Beside, 0, 1, () =>
    {
        Scenery.Sky(c, Area, 560, 170);
        foreach (var (x, y, s, haze, flip) in new[] { (176f, 262f, .8f, .25f, false), (620f, 352f, .8f, .3f, true), (420f, 176f, .45f, .6f, false), (-20f, 150f, .5f, .5f, true) }) Scenery.Cloud(c, x, y, s, haze, flip);
        Scenery.Island(c, 646, 446, .75f, .42f);
        Scenery.Island(c, 60, 470, .5f, .6f);
        Scenery.CloudSea(c, 520, 120, 80, 5, .5f);
        Scenery.CloudSea(c, 580, 200, 110, 8, .25f);
        // The town stands on the rim of a floating meadow; the rim is the horizon of the stage.
        Scenery.Hill(c, "M-130,712 C60,636 200,622 360,620 C520,622 660,636 850,712 L850,1320 L-130,1320Z", Scenery.Meadow);
        Scenery.Turf(c, new SKRect(-80, 670, 800, 1280), 11, 150);
        foreach (var (x, y, s, color) in new[] { (512f, 664f, .62f, "#7CCB4A"), (30f, 700f, .7f, "#58BE48"), (604f, 672f, .6f, Blossom), (300f, 650f, .4f, "#7CCB4A"), (432f, 652f, .4f, Blossom), (-46f, 730f, .8f, Blossom), (768f, 736f, .84f, "#7CCB4A") })
            Scenery.Tree(c, x, y, s, color, false, 2);
        c.At(212, 676, .86f, () => Sights.Mill(c)); // its sails turn in the layout of the town
        Path(c, "M318,690 L410,690 C416,780 396,830 416,880 C446,960 560,1010 640,1310 L80,1310 C136,1040 286,960 304,880 C314,820 306,770 318,690Z", 690);
        Glims(c);
        Scenery.Tree(c, 690, 786, .9f, "#58BE48", true);
        Scenery.Tree(c, 20, 832, .8f, Blossom);
        foreach (var (x, y, s, color) in new[] { (30f, 1128f, 1.35f, "#4FBB45"), (690f, 1130f, 1.35f, "#4FBB45"), (96f, 1168f, 1f, "#63C24E"), (620f, 1172f, 1f, "#63C24E"), (-50f, 1160f, 1.2f, "#63C24E"), (772f, 1160f, 1.2f, "#63C24E") }) Scenery.Bush(c, x, y, s, color);
        Scenery.Sunlight(c, Area, 560, 170);
    });

    /// <summary>The land before the walls: a lake below the sky islands and a road that forks to every landmark.</summary>
    public static void PaintOutside(SKCanvas c) => c.At(Beside, 0, 1, () =>
    {
        Scenery.Sky(c, Area, 150, 150);
        foreach (var (x, y, s, haze, flip) in new[] { (520f, 210f, .85f, .25f, false), (330f, 330f, .5f, .5f, true), (740f, 380f, .7f, .3f, false), (-10f, 400f, .6f, .4f, true) }) Scenery.Cloud(c, x, y, s, haze, flip);
        Scenery.CloudSea(c, 500, 140, 90, 15, .4f);
        Scenery.Hill(c, "M-130,640 C-40,520 80,560 170,590 C260,520 360,540 430,600 C520,520 640,500 850,620 L850,800 L-130,800Z", Scenery.Far("#86DB86", .4f));
        Scenery.Hill(c, "M-130,690 C60,600 220,660 380,640 C540,600 680,620 850,680 L850,820 L-130,820Z", Scenery.Far("#7ED768", .18f));
        foreach (var (x, y, s, color) in new[] { (-40f, 682f, .5f, "#58BE48"), (60f, 656f, .42f, Blossom), (330f, 660f, .4f, "#7CCB4A"), (470f, 640f, .42f, Blossom), (560f, 640f, .5f, "#58BE48"), (760f, 680f, .56f, "#7CCB4A") }) Scenery.Tree(c, x, y, s, color, false, 1.6f);
        Scenery.Hill(c, "M-130,730 C80,680 260,716 420,700 C580,684 700,700 850,726 L850,1320 L-130,1320Z", Scenery.Meadow);
        Scenery.Turf(c, new SKRect(-80, 730, 800, 1280), 23, 150);
        Lake(c);
        Path(c, "M330,730 L380,728 C392,800 470,820 560,850 L830,874 L830,908 L560,892 C500,890 470,900 460,930 C450,990 560,1060 620,1310 L190,1310 C230,1100 330,1000 322,940 C316,900 240,880 150,892 L-110,916 L-110,878 L150,856 C260,836 334,800 330,730Z", 730);
        Glims(c);
        foreach (var (x, y, s, color) in new[] { (-40f, 1010f, .9f, "#58BE48"), (760f, 1016f, .95f, Blossom) }) Scenery.Tree(c, x, y, s, color, true);
        foreach (var (x, y, s, color) in new[] { (60f, 1140f, 1.25f, "#4FBB45"), (700f, 1142f, 1.3f, "#63C24E"), (140f, 1176f, .9f, "#63C24E") }) Scenery.Bush(c, x, y, s, color);
        Scenery.Sunlight(c, Area, 150, 150);
    });

    private static void Lake(SKCanvas c)
    {
        using var lake = Shape.Svg("M520,980 C560,950 700,948 820,960 L830,1072 C740,1090 600,1080 548,1050 C500,1024 492,1000 520,980Z");
        c.Flat(lake, SKColor.Parse("#4AA648"), 3);
        c.At(0, 4, 1, () => c.Toy(lake, Palette.Blue with { Light = SKColor.Parse("#C8F6FF"), Base = SKColor.Parse("#6CD2FF"), Shade = SKColor.Parse("#3FA8F4") }, 0, 10));
        foreach (var (x, y, w) in new[] { (580f, 990f, 60f), (690f, 1010f, 84f), (620f, 1040f, 50f), (740f, 980f, 40f) }) c.Flat(Shape.Box(x, y, w, 5, 2.5f), SKColors.White.Fade(.7f));
    }

    /// <summary>Cobbles that grow towards the viewer.</summary>
    private static void Path(SKCanvas c, string outline, float top)
    {
        using var path = Shape.Svg(outline);
        c.Toy(path, Tone.Of("#F6DDA4") with { Line = SKColor.Parse("#B9924C") }, 2.4f, 12);
        c.Inside(path, () =>
        {
            var random = new Random(4);
            int row = 0;
            for (float y = top + 8; y < 1300; y += 9 + (y - top) * .045f, row++)
            {
                float s = .42f + (y - top) / 620;
                for (float x = -60 + row % 2 * 20 * s; x < 800; x += 42 * s)
                {
                    float px = x + random.Next(7), py = y + random.Next(3);
                    using var stone = Shape.Box(px - 18 * s, py - 6 * s, 36 * s, 12 * s, 6 * s);
                    c.Flat(stone, SKColor.Parse("#D3A865").Fade(.55f));
                    using var face = Shape.Move(stone, px, py, .97f, .93f, 0, -1.6f * s);
                    c.Flat(face, Ink.Mix(SKColor.Parse("#FFEFC6"), SKColor.Parse("#F3CF92"), (float)random.NextDouble()));
                }
            }
            Brush.Edge(c, path, SKColor.Parse("#8FBF4C").Fade(.5f), 0, 0, 6);
        });
    }

    /// <summary>Sweets of light that bubble up between the cobbles.</summary>
    private static void Glims(SKCanvas c)
    {
        foreach (var (x, y, s, element) in new[] { (300f, 1030f, .16f, Element.Yellow), (452f, 1092f, .18f, Element.Blue), (256f, 1180f, .2f, Element.Purple), (390f, 968f, .13f, Element.Red), (508f, 1216f, .21f, Element.Green), (348f, 1130f, .15f, Element.Red) })
        {
            c.Halo(x, y, 130 * s, Palette.Of(element).Light, .8f);
            c.At(x, y, s, () => Board.Blocks.Draw(c, element));
        }
    }
}
