using ContentBuilder.Art;
using ContentBuilder.Icons;
using ContentBuilder.Kit;
using ContentBuilder.Scenes;
using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>In the wardrobe, each costume that can be won hangs before a little window on its place ("content/Places/costumes.txt").</summary>
internal static class CostumeWindows
{
    private const float Width = 184, Height = 262, Horizon = 176;

    public static readonly Sprite[] All =
    [
        Of(1001, "#FF6A4A", ["#5A5AC8", "#C07AC0", "#FF9A7A", "#FFD890"], Harbour),
        Of(1005, "#9A4AD8", ["#1C2470", "#3C46A4", "#7C74D0", "#B890E0"], Midnight),
        Of(1010, "#F0507A", ["#4FA8F0", "#A8DCFF", "#FFE4D8", "#FFD0B8"], Roses),
        Of(1018, "#F07A3A", ["#A84A3A", "#D8804A", "#F0B070", "#FFD8A0"], Kitchen),
        Of(1019, "#4A8AE8", ["#182068", "#3840A0", "#6A78D0", "#A0B0F0"], Bedtime),
    ];

    private static Sprite Of(int hero, string frame, string[] sky, Action<SKCanvas> view) =>
        UiSprites.Plain($"unit_costume_list_frame_bg_costume_{hero}", Width, Height, (c, r) => c.At(r.Left, r.Top, 1, () =>
        {
            Frames.Item(c, new SKRect(0, 0, Width, Height), Tone.Of(frame), 20);
            using var glass = Shape.Box(7, 7, Width - 14, Height - 14, 14);
            c.Inside(glass, () =>
            {
                using (var air = Ink.Down(new SKRect(0, 0, Width, Horizon), [.. sky.Select(SKColor.Parse)])) c.DrawRect(0, 0, Width, Height, air);
                view(c);
                Brush.Edge(c, glass, Tone.Of(frame).Deep.Fade(.5f), 0, 3, 5);
            });
        }));

    private static void Harbour(SKCanvas c)
    {
        Sun(c, 92, 118, 22);
        c.Flat(Shape.Box(0, Horizon - 30, Width, 120, 0), SKColor.Parse("#4A90C0"));
        for (int i = 0; i < 7; i++) c.Flat(Shape.Oval(92, Horizon - 24 + (i * 9), 16 + (i * 6), 1.8f), Palette.Sun.Fade(.7f));
        foreach (var (x, size, sail) in new[] { (36f, .8f, "#FFF0D0"), (152f, .6f, "#FF7A5A") })
            c.At(x, Horizon - 12, size, () =>
            {
                c.Toy(Shape.Svg("M-2,-8 L-2,-62 C22,-50 28,-26 24,-10Z"), Tone.Of(sail), 2.4f, 4);
                c.Toy(Shape.Svg("M-30,-8 L32,-8 C28,12 -20,12 -30,-8Z"), Tone.Of("#B8683A"), 2.4f, 4);
            });
        Floor(c, "#C88A50");
    }

    private static void Midnight(SKCanvas c)
    {
        Stars(c, 26, 3);
        Moon(c, 92, 84, 34);
        for (int i = 0; i < 6; i++)
        {
            float x = 2 + (i * 31), top = Horizon - 34 - (i * 7 % 20);
            c.Flat(Shape.Round(1, (x, Horizon + 20), (x, top), (x + 15, top - 18), (x + 30, top), (x + 30, Horizon + 20)), SKColor.Parse(i % 2 == 0 ? "#5A4AB0" : "#6C5CC0"));
            c.Flat(Shape.Box(x + 10, top + 8, 9, 12, 2), Palette.Sun);
        }

        foreach (bool flip in new[] { false, true })
            c.At(flip ? Width : 0, 0, 1, () => c.Toy(Shape.Svg("M-6,-6 L46,-6 C48,60 30,110 -6,136Z"), Tone.Of("#B0286A"), 2.6f, 6), 0, flip);
        Floor(c, "#8A5AA8");
    }

    private static void Roses(SKCanvas c)
    {
        Sun(c, 44, 46, 18);
        Scenery.Cloud(c, 142, 66, .36f);
        Ground(c, "#8AD65A");
        foreach (var (x, y, r, color) in new[] { (24f, 196f, 15f, "#F0305A"), (58f, 210f, 12f, "#FFF0F4"), (160f, 194f, 15f, "#F0305A"), (126f, 210f, 12f, "#FF9AB8"), (92f, 202f, 11f, "#F0305A") })
            c.Flower(x, y, r, Tone.Of(color));
    }

    private static void Kitchen(SKCanvas c)
    {
        for (int row = 0; row < 8; row++)
            for (int i = 0; i < 5; i++) c.Flat(Shape.Box((i * 44) - (row % 2 * 22), 12 + (row * 21), 38, 16, 4), SKColor.Parse("#C8603A").Fade((row + i) % 3 == 0 ? .45f : .2f));
        c.Halo(92, Horizon - 30, 86, Palette.Sun, .9f);
        c.Toy(Shape.Svg("M44,190 L44,128 C44,84 140,84 140,128 L140,190Z"), Tone.Of("#7A3A38"), 2.6f, 6);
        c.Toy(Shape.Svg("M92,104 C104,126 122,138 118,162 C114,186 70,186 66,162 C62,144 84,130 92,104Z"), Palette.Yellow, 2.4f, 8);
        Floor(c, "#E8C8A0");
    }

    private static void Bedtime(SKCanvas c)
    {
        Stars(c, 34, 8);
        Moon(c, 132, 60, 26);
        Scenery.Tinted(c, SKColor.Parse("#8C94E8"), .5f, () => Scenery.Cloud(c, 48, 104, .42f));
        Ground(c, "#5AB8A0");
        foreach (var (x, y, size) in new[] { (40f, 186f, .9f), (140f, 178f, .66f) })
            c.At(x, y, size, () =>
            {
                c.Toy(Shape.Balls(-16, 0, 13, 0, -7, 15, 15, 0, 13, 0, 7, 13), Palette.Cream, 2.4f, 5);
                c.Toy(Shape.Oval(25, -6, 9, 8), Tone.Of("#5A5080"), 2.2f, 3);
            });
    }

    private static void Sun(SKCanvas c, float x, float y, float r)
    {
        c.Halo(x, y, r * 4, Palette.Sun, .8f);
        c.Flat(Shape.Oval(x, y, r, r), SKColor.Parse("#FFFBE0"), 1);
    }

    private static void Moon(SKCanvas c, float x, float y, float r)
    {
        c.Halo(x, y, r * 2.4f, SKColor.Parse("#D8DCFF"), .8f);
        c.Flat(Shape.Oval(x, y, r, r), SKColor.Parse("#FFF0C0"));
        c.Flat(Shape.Oval(x - (r * .3f), y - (r * .2f), r * .24f, r * .24f), SKColor.Parse("#F0D090"));
        c.Flat(Shape.Oval(x + (r * .3f), y + (r * .3f), r * .17f, r * .17f), SKColor.Parse("#F0D090"));
    }

    private static void Stars(SKCanvas c, int count, int seed)
    {
        var random = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            float x = random.Next((int)Width), y = random.Next((int)Horizon - 40), r = .8f + (float)random.NextDouble();
            c.Flat(Shape.Oval(x, y, r, r), SKColors.White.Fade(.9f));
            if (i % 9 == 0) MoneyIcons.Sparkle(c, x, y, 6);
        }
    }

    private static void Ground(SKCanvas c, string color) =>
        c.Toy(Shape.Svg($"M-10,{Horizon} C50,{Horizon - 16} 130,{Horizon - 12} {Width + 10},{Horizon + 4} L{Width + 10},{Height + 10} L-10,{Height + 10}Z"), Tone.Of(color), 0, 8);

    private static void Floor(SKCanvas c, string color)
    {
        var tone = Tone.Of(color);
        c.Toy(Shape.Box(-10, Horizon, Width + 20, Height, 0), tone, 0, 8);
        for (int i = -3; i <= 3; i++) c.Line($"M{92 + (i * 26)},{Horizon + 2} L{92 + (i * 44)},{Height}", tone.Deep.Fade(.6f), 1.6f);
    }
}
