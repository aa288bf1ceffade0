using ContentBuilder.Art;
using ContentBuilder.Atlases;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Where legends are called: a hill at night, and lanterns that rise from it. A lantern's colour is the grade of what it brings.</summary>
internal static class LanternNight
{
    private static readonly (string Name, Tone Tone, string Sign)[] Grades =
        [("none", Palette.Cream, Marks.Drop), ("rare", Palette.Blue, Marks.Leaf), ("unique", Palette.Purple, Marks.Moon), ("legend", Palette.Gold, Marks.Crown)];

    public static Picture Hill => new("legend_hill", 720, 1280, Paint);

    public static IEnumerable<Sprite> Lanterns => Grades.Select(static grade => new Sprite($"legend_lantern_{grade.Name}", 150, 190, c => Lantern(c, grade.Tone, grade.Sign)));

    private static void Lantern(SKCanvas c, Tone t, string sign)
    {
        using var paper = Shape.Svg("M75,14 C128,14 140,66 128,104 C120,132 108,146 104,160 L46,160 C42,146 30,132 22,104 C10,66 22,14 75,14Z");
        c.Halo(75, 96, 74, t.Light, .8f);
        c.Toy(paper, t with { Light = Ink.Mix(t.Light, SKColors.White, .4f) }, 3.6f, 16);
        c.Inside(paper, () =>
        {
            c.Halo(75, 150, 96, Palette.Sun, .95f);
            foreach (float x in new[] { 48f, 102f }) c.Line($"M75,10 Q{x + ((x - 75) * .9f)},84 {x + ((75 - x) * .2f)},164", t.Deep.Fade(.35f), 3.4f);
        });
        using var mark = Shape.Svg(sign);
        c.At(75, 76, .92f, () => Marks.Emboss(c, mark, t, SKColors.White));
        c.Toy(Shape.Box(42, 154, 66, 13, 6), Palette.Gold, 3, 4);
        c.Halo(75, 168, 24, Palette.Sun);
    }

    private static void Paint(SKCanvas c)
    {
        var area = new SKRect(0, 0, 720, 1280);
        using (var sky = Ink.Down(new SKRect(0, 0, 720, 1060), SKColor.Parse("#232878"), SKColor.Parse("#3A41A4"), SKColor.Parse("#6459C8"), SKColor.Parse("#B37ADA"), SKColor.Parse("#F2A6C8"))) c.DrawRect(area, sky);
        var random = new Random(11);
        for (int i = 0; i < 110; i++)
        {
            float x = random.Next(720), y = random.Next(760), r = .8f + (1.8f * (float)random.NextDouble());
            c.Flat(Shape.Oval(x, y, r, r), SKColors.White.Fade(.95f - (y / 900)));
            if (i % 11 == 0) MoneyIcons.Sparkle(c, x, y, 8);
        }
        c.Halo(590, 190, 230, SKColor.Parse("#C8C4FF"), .55f);
        c.Toy(Shape.Oval(590, 190, 68, 68), Tone.Of("#FFF3CC"), 0, 20);
        foreach (var (x, y, r) in new[] { (570f, 170f, 13f), (612f, 206f, 17f), (578f, 222f, 9f) }) c.Flat(Shape.Oval(x, y, r, r), SKColor.Parse("#F0D9A0").Fade(.7f));
        Scenery.Tinted(c, SKColor.Parse("#6A5AC8"), .5f, () =>
        {
            Scenery.Cloud(c, 130, 420, 1.1f);
            Scenery.Cloud(c, 640, 560, .9f, flip: true);
            Scenery.Cloud(c, 330, 760, .7f);
            Scenery.Hill(c, "M-20,1000 C140,930 300,980 420,950 C560,915 650,950 740,930 L740,1290 L-20,1290Z", Scenery.Meadow);
            c.At(150, 992, .5f, () => Town.Tower(c));
            foreach (var (x, y, size) in new[] { (250f, 1000f, .9f), (560f, 968f, .8f), (640f, 974f, 1f) }) Scenery.Tree(c, x, y, size);
        });
        foreach (var (x, y) in new[] { (206f, 1000f), (300f, 992f), (330f, 1004f), (400f, 988f), (452f, 978f), (500f, 984f) }) c.Halo(x, y, 18, Palette.Sun, .9f);
        Scenery.Tinted(c, SKColor.Parse("#4A48A8"), .42f, () =>
        {
            Scenery.Hill(c, "M-20,1120 C160,1030 420,1030 740,1110 L740,1290 L-20,1290Z", Scenery.Meadow);
            Scenery.Turf(c, new SKRect(20, 1100, 700, 1260), 5, 26);
        });
    }
}
