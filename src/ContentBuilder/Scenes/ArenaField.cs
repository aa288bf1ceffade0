using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Battlefield of leagues and duels: full stands and flags round a ring of sand.</summary>
internal static class ArenaField
{
    private static readonly SKRect Area = new(0, 0, 720, 640);
    private static readonly Tone Sand = Tone.Of("#FFE0A6") with { Light = SKColor.Parse("#FFF6D6"), Line = SKColor.Parse("#A8683C") };

    public static void Paint(SKCanvas c)
    {
        Scenery.Sky(c, Area, 130, 80);
        Scenery.Cloud(c, 560, 90, .7f, .25f);
        Scenery.Cloud(c, 330, 60, .42f, .5f, true);
        foreach (var (x, tone) in new[] { (60f, Palette.Red), (180f, Palette.Yellow), (300f, Palette.Green), (420f, Palette.Blue), (540f, Palette.Purple), (660f, Palette.Red) }) Town.Flag(c, x, 142, tone, 1.3f);
        Stand(c, 132, 60, Sand, 4);
        Stand(c, 196, 66, Sand with { Base = Sand.Light }, 9);
        Stand(c, 264, 72, Sand, 13);
        using (var wall = Shape.Svg("M-20,330 C200,312 520,312 740,330 L740,410 C520,380 200,380 -20,410Z"))
        {
            c.Toy(wall, Palette.Red, 3, 12);
            c.Inside(wall, () => { for (int i = 0; i < 13; i++) c.Toy(Shape.Round(2, (i * 60 - 16, 300), (i * 60 + 14, 300), (i * 60 + 14, 420), (i * 60 - 16, 420)), Palette.Cream, 0, 6); });
            c.Line("M-20,330 C200,312 520,312 740,330", Palette.Gold.Line, 13);
            c.Line("M-20,330 C200,312 520,312 740,330", Palette.Gold.Base, 7);
        }
        using (var ground = Shape.Svg("M-20,402 C200,374 520,374 740,402 L740,700 L-20,700Z")) c.Toy(ground, Tone.Of("#F3CF92") with { Light = SKColor.Parse("#FFEFC6") }, 0, 16);
        c.Flat(Shape.Box(-20, 386, 760, 24, 8), Palette.Ink.Fade(.2f), 8);
        using (var ring = Shape.Oval(360, 500, 330, 96))
        {
            c.Rim(ring, SKColors.White.Fade(.75f), 9);
            c.Rim(Shape.Oval(360, 500, 70, 22), SKColors.White.Fade(.6f), 6);
            c.Line("M360,404 L360,596", SKColors.White.Fade(.6f), 6);
        }
        var random = new Random(2);
        for (int i = 0; i < 26; i++)
        {
            float x = random.Next(720), y = 420 + random.Next(210), r = 4 + random.Next(8);
            c.Flat(Shape.Oval(x, y + 1.6f, r, r * .4f), SKColor.Parse("#DDAE66"));
            c.Flat(Shape.Oval(x, y, r, r * .4f), SKColor.Parse("#FFF3CB"));
        }
        Scenery.Sunlight(c, Area, 130, 80);
    }

    /// <summary>A row of seats, full of townspeople seen from afar.</summary>
    private static void Stand(SKCanvas c, float y, float height, Tone t, int seed)
    {
        using var row = Shape.Svg($"M-20,{y + 12} C200,{y - 6} 520,{y - 6} 740,{y + 12} L740,{y + height + 30} L-20,{y + height + 30}Z");
        c.Toy(row, t, 2.4f, 10);
        var random = new Random(seed);
        string[] clothes = ["#FF6A5A", "#5FA8FF", "#7CCB4A", "#FFC640", "#B47CF0", "#FF9CC6"], hairs = ["#8A4B2A", "#FFC65A", "#5A3446", "#E8552B", "#F4EEFF"];
        for (float x = -8; x < 730; x += 27 + random.Next(7))
        {
            float bow = y + 12 - 18 * (1 - MathF.Pow((x - 360) / 380, 2)), top = bow + height * .42f + random.Next(7);
            if (random.Next(7) == 0) continue;
            c.Toy(Shape.Round(6, (x - 10, top + 10), (x + 10, top + 10), (x + 13, top + 34), (x - 13, top + 34)), Tone.Of(clothes[random.Next(clothes.Length)]), 1.4f, 4);
            if (random.Next(4) == 0) c.Line($"M{x - 9},{top + 14} L{x - 15},{top - 8} M{x + 9},{top + 14} L{x + 15},{top - 8}", Tone.Skin("#FFD3AE").Base, 4.4f);
            c.Toy(Shape.Oval(x, top, 8.6f, 9), Tone.Skin(random.Next(3) == 0 ? "#C98A5E" : "#FFD3AE"), 1.4f, 3);
            c.Toy(Shape.Svg($"M{x - 9},{top - 1} C{x - 11},{top - 14} {x + 11},{top - 14} {x + 9},{top - 1} C{x + 4},{top - 6} {x - 4},{top - 6} {x - 9},{top - 1}Z"), Tone.Of(hairs[random.Next(hairs.Length)]), 1.2f, 3);
        }
    }
}
