using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Battlefield inside the tower: a round hall with a winding stair and candles that somebody blew out.</summary>
internal static class StairField
{
    private static readonly SKRect Area = new(0, 0, 720, 640);
    private static readonly Tone Stone = Tone.Of("#9A94E0"), Step = Tone.Of("#B8B0F0");

    public static void Paint(SKCanvas c)
    {
        using (var wall = Ink.Glow(330, 170, 560, SKColor.Parse("#B8B4F8"), SKColor.Parse("#8480DC"), SKColor.Parse("#5A50B4"), SKColor.Parse("#443890"))) c.DrawRect(Area, wall);
        var random = new Random(6);
        for (int row = 0; row < 9; row++)
            for (int i = 0; i < 9; i++)
            {
                if (random.Next(5) < 2) continue;
                float x = i * 92 - 40 + row % 2 * 46;
                c.Flat(Shape.Box(x, row * 40 + 4, 82, 32, 9), (random.Next(2) == 0 ? Stone.Light : Stone.Deep).Fade(.16f));
            }
        foreach (var (x, y, s) in new[] { (150f, 150f, 1f), (360f, 120f, 1.2f), (570f, 150f, 1f) }) Arch(c, x, y, s);
        Stair(c);
        foreach (float x in new[] { 44f, 676f }) Column(c, x);
        Scenery.Hill(c, "M-20,352 C140,334 300,340 400,338 C540,332 640,340 760,350 L760,700 L-20,700Z", Tone.Of("#7A70CC") with { Light = SKColor.Parse("#C4BCF8") });
        MeadowField.Arena(c, SKColor.Parse("#E8E0FF"), SKColor.Parse("#B0A0EC"), SKColor.Parse("#483C98"), SKColor.Parse("#8C7CD4"));
        using (var carpet = Shape.Svg("M300,352 L420,352 C440,430 470,520 520,650 L200,650 C250,520 280,430 300,352Z"))
        {
            c.Toy(carpet, Palette.Red with { Light = SKColor.Parse("#FF8FA0") }, 2.4f, 9);
            c.Inside(carpet, () => c.Line("M310,350 C292,430 262,520 214,650 M410,350 C428,430 458,520 506,650", Palette.Gold.Base, 7));
        }
        foreach (var (x, y, s) in new[] { (70f, 606f, 1.2f), (130f, 622f, .8f), (650f, 606f, 1.2f), (592f, 624f, .8f), (180f, 364f, .6f), (540f, 364f, .6f) }) Candle(c, x, y, s);
        Scenery.Sunlight(c, Area, 150, 60, 4);
    }

    private static void Arch(SKCanvas c, float x, float y, float s) => c.At(x, y, s, () =>
    {
        using var window = Shape.Svg("M-36,74 L-36,-20 C-36,-78 36,-78 36,-20 L36,74Z");
        c.Rim(window, Stone.Line, 22);
        c.Rim(window, Step.Base, 15);
        c.Fade(window, SKColor.Parse("#3E90F0"), SKColor.Parse("#9CDCFF"), SKColor.Parse("#FFF0C8"));
        c.Inside(window, () => Scenery.Cloud(c, 8, 20, .34f, .1f));
        c.Line("M0,-64 L0,74 M-36,6 L36,6", Stone.Line, 7);
        c.Line("M0,-64 L0,74 M-36,6 L36,6", Step.Base, 3.4f);
    });

    private static void Stair(SKCanvas c)
    {
        for (int i = 0; i < 11; i++)
        {
            float x = 706 - i * 58, y = 336 - i * 19;
            c.Flat(Shape.Box(x - 62, y + 8, 74, 26, 5), Palette.Ink.Fade(.22f), 4);
            c.Toy(Shape.Box(x - 62, y - 8, 72, 24, 5), Step, 2.2f, 6);
            if (i % 2 == 0) c.Toy(Shape.Limb(x - 26, y - 8, 3.4f, x - 26, y - 54, 3.4f), Palette.Gold, 2);
        }
        c.Line("M682,282 L96,88", Palette.Gold.Line, 12);
        c.Line("M682,282 L96,88", Palette.Gold.Base, 6.4f);
    }

    private static void Column(SKCanvas c, float x)
    {
        c.Toy(Shape.Round(8, (x - 34, -20), (x + 34, -20), (x + 38, 350), (x - 38, 350)), Stone, 2.8f, 16);
        c.Line($"M{x - 12},0 L{x - 12},336 M{x + 12},0 L{x + 12},336", Stone.Deep.Fade(.4f), 4);
        c.Toy(Shape.Box(x - 50, 334, 100, 30, 8), Step, 2.8f, 8);
        c.Toy(Shape.Box(x - 50, 40, 100, 22, 8), Step, 2.8f, 6);
    }

    private static void Candle(SKCanvas c, float x, float y, float s) => c.At(x, y, s, () =>
    {
        c.Ground(0, 0, 40, .35f);
        c.Toy(Shape.Oval(0, 0, 18, 7), Palette.Gold, 2.4f, 3);
        c.Toy(Shape.Box(-8, -40, 16, 41, 5), Palette.Cream, 2.4f, 5);
        c.Flat(Shape.Svg("M-8,-34 C-12,-24 -4,-22 -4,-30Z"), Palette.Cream.Light);
        c.Line("M0,-40 L0,-46", Palette.Ink, 2.6f);
        c.Line("M0,-50 C-6,-58 6,-64 0,-74 C-5,-80 3,-86 0,-92", SKColors.White.Fade(.65f), 3.4f, .8f);
    });
}
