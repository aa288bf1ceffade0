using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Where the flea market is held. Stall, keeper and customers are figures of their own and stand 160 above the lower edge.</summary>
internal static class ThimbleLane
{
    private const float Width = 720, Height = 560, Kerb = 316;

    public static Picture Picture => new("market_lane", Width, Height, Paint);

    /// <summary>What the stall has taken, in five heights.</summary>
    public static void Crates(SKCanvas c, int height)
    {
        var places = new[] { (0f, 0f, 0), (-46f, 2f, 1), (44f, 3f, 2), (-20f, -42f, 2), (26f, -43f, 1), (2f, -84f, 0) };
        int count = height + 1;
        c.Ground(0, 4, 60 + (height * 16), .35f);
        for (int i = 0; i < count; i++)
        {
            var (x, y, kind) = places[i];
            c.At(x, y, 1, () => Crate(c, kind), (i % 2 * 4) - 2);
        }
        if (height == 5) c.At(2, -126, .5f, () => IconBook.Paint(c, "gold_pile"));
    }

    /// <summary>People pin up here what they would like done.</summary>
    public static void Board(SKCanvas c)
    {
        c.Ground(0, 2, 120, .35f);
        foreach (float x in new[] { -44f, 44f }) c.Toy(Shape.Limb(x, -116, 6, x, -2, 7), Palette.Wood, 3);
        c.Toy(Shape.Box(-58, -128, 116, 78, 9), Palette.Wood, 3.4f, 8);
        c.Toy(Shape.Box(-49, -119, 98, 60, 5), Tone.Of("#E8B878"), 2, 6);
        foreach (var (x, y, turn, tone) in new[] { (-26f, -92f, -7f, Palette.Cream), (22f, -96f, 6f, Palette.Snow), (24f, -74f, -4f, Tone.Of("#FFE58A")) })
            c.At(x, y, 1, () =>
            {
                c.Toy(Shape.Box(-17, -14, 34, 30, 3), tone, 2, 4);
                c.Line("M-11,-4 L11,-4 M-11,4 L6,4", Palette.Cream.Line, 2.4f);
                c.Toy(Shape.Oval(0, -13, 4, 4), Palette.Red, 1.6f);
            }, turn);
        using var roof = Shape.Round(6, (-72, -122), (0, -158), (72, -122), (64, -112), (-64, -112));
        c.Toy(roof, Palette.Red, 3.2f, 9);
    }

    /// <summary>Closed: a sheet over the counter, and nobody has swept.</summary>
    public static void Covered(SKCanvas c)
    {
        var stall = Stall.All[0] with { Cloth = Palette.Stone };
        stall.PaintFrame(c);
        stall.PaintCounter(c);
        c.Toy(Shape.Svg("M-126,-78 C-60,-112 60,-112 126,-78 L130,-30 C100,-12 70,-34 36,-18 C4,-6 -30,-30 -64,-16 C-96,-6 -118,-22 -130,-30Z"), Palette.Snow with { Line = Palette.Stone.Line }, 3.2f, 12);
        Shops.Awning(c, -138, Stall.RoofY, 276, 58, Palette.Stone);
    }

    private static void Crate(SKCanvas c, int kind)
    {
        string[] goods = ["bread", "honey", "yarn"];
        c.At(0, -38, .42f, () => IconBook.Paint(c, goods[kind]));
        c.Toy(Shape.Box(-22, -34, 44, 36, 4), Palette.Wood with { Base = Palette.Wood.Light }, 2.8f, 6);
        c.Line("M-19,-22 L19,-22 M-19,-10 L19,-10", Palette.Wood.Deep, 2.2f);
    }

    private static void Paint(SKCanvas c)
    {
        var area = new SKRect(0, 0, Width, Height);
        Scenery.Sky(c, area, 560, 60);
        Scenery.Cloud(c, 300, 84, .6f, .3f);
        Scenery.Cloud(c, 610, 110, .5f, .4f, true);
        Scenery.CloudSea(c, 190, 120, 70, 5, .5f);
        Scenery.Distant(c, .42f, () => c.At(392, 250, .42f, () => Town.Gate(c)));
        Scenery.Hill(c, "M-20,262 C160,226 300,240 420,236 C560,230 660,240 740,256 L740,600 L-20,600Z", Scenery.Far("#7ED768", .2f));
        foreach (var (x, y, s, color) in new[] { (300f, 272f, .5f, "#FF9CC6"), (474f, 270f, .46f, "#7CCB4A"), (360f, 266f, .34f, "#63C24E") }) Scenery.Tree(c, x, y, s, color, false, 1.4f);
        Scenery.Distant(c, .16f, () =>
        {
            c.At(96, 312, .96f, () => Shops.Library(c));
            c.At(226, 306, .62f, () => Shops.Tavern(c));
            c.At(530, 306, .66f, () => Shops.Store(c));
            c.At(640, 314, .94f, () => Shops.Guild(c));
        });
        Town.Bunting(c, -10, 92, 360, 120, 26);
        Town.Bunting(c, 360, 120, 730, 84, 26);
        Street(c);
        foreach (float x in new[] { 26f, 694f }) c.At(x, Kerb + 22, 1.15f, () => Town.Lamp(c));
        foreach (var (x, s, color) in new[] { (330f, .42f, "#63C24E"), (430f, .4f, "#4FBB45"), (386f, .32f, "#63C24E") }) Scenery.Bush(c, x, Kerb + 2, s, color);
        Scenery.Sunlight(c, area, 560, 60);
    }

    private static void Street(SKCanvas c)
    {
        using var street = Shape.Svg($"M-20,{Kerb + 6} C200,{Kerb - 8} 520,{Kerb - 8} 740,{Kerb + 6} L740,600 L-20,600Z");
        c.Toy(street, Tone.Of("#F6DDA4") with { Line = SKColor.Parse("#B9924C") }, 2.4f, 12);
        c.Inside(street, () =>
        {
            var random = new Random(4);
            int row = 0;
            for (float y = Kerb + 8; y < 590; y += 12 + ((y - Kerb) * .07f), row++)
            {
                float s = .6f + ((y - Kerb) / 300);
                for (float x = -40 + (row % 2 * 22 * s); x < 760; x += 46 * s)
                {
                    float px = x + random.Next(7), py = y + random.Next(3);
                    using var stone = Shape.Box(px - (20 * s), py - (6.4f * s), 40 * s, 12.8f * s, 6.4f * s);
                    c.Flat(stone, SKColor.Parse("#D3A865").Fade(.5f));
                    c.Flat(Shape.Move(stone, px, py, .96f, .92f, 0, -1.8f * s), Ink.Mix(SKColor.Parse("#FFEFC6"), SKColor.Parse("#F6D69C"), (float)random.NextDouble()));
                }
            }
        });
    }
}
