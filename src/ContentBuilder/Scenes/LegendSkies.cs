using ContentBuilder.Art;
using ContentBuilder.Icons;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Where each legend is called: the place that the legend thinks of at night. Feet stand near y = 850.</summary>
internal static class LegendSkies
{
    public static readonly Picture[] All = [Of("leo", Daybreak), Of("coral", Lagoon), Of("wick", Candles)];

    private static readonly SKRect Area = new(0, 0, 720, 1280);

    private static Picture Of(string legend, Action<SKCanvas> paint) => new("legend_sky_" + legend, 720, 1280, paint);

    /// <summary>The palace from which he ran away, seen from far enough to be fond of it.</summary>
    private static void Daybreak(SKCanvas c)
    {
        Sky(c, "#4A3FA8", "#B85AA0", "#FF8A6A", "#FFC06A", "#FFEFB0");
        Stars(c, 40, 300, 5);
        c.At(360, 690, 1, () =>
        {
            for (int i = 0; i < 18; i++) c.At(0, 0, 1, () => c.Flat(Shape.Round(1, (0, 0), (-38, -900), (38, -900)), Palette.Sun.Fade(i % 2 == 0 ? .26f : .12f), 3), (i * 20) - 170);
        });
        c.Halo(360, 690, 380, Palette.Sun, .95f);
        c.Flat(Shape.Oval(360, 690, 104, 104), SKColor.Parse("#FFF8D0"), 2);
        Scenery.Tinted(c, SKColor.Parse("#FF9A7A"), .34f, () =>
        {
            Scenery.Cloud(c, 110, 330, 1.2f);
            Scenery.Cloud(c, 620, 240, 1, flip: true);
            Scenery.Cloud(c, 660, 560, .8f);
            Scenery.Hill(c, "M-20,930 C110,850 250,838 360,838 C470,838 620,850 740,930 L740,1290 L-20,1290Z", Scenery.Meadow);
            foreach (var (x, y, size) in new[] { (190f, 872f, .72f), (530f, 872f, .72f), (266f, 856f, .9f), (454f, 856f, .9f) }) c.At(x, y, size, () => Town.Tower(c));
            c.At(360, 866, 1.02f, () => Town.Gate(c));
        });
        Scenery.Tinted(c, SKColor.Parse("#B85A8A"), .3f, () =>
        {
            Scenery.Hill(c, "M-20,1070 C180,960 520,960 740,1070 L740,1290 L-20,1290Z", Scenery.Meadow);
            Scenery.Turf(c, new SKRect(20, 1060, 700, 1260), 8, 26);
        });
    }

    /// <summary>A warm sea, and a moon that has left the light on.</summary>
    private static void Lagoon(SKCanvas c)
    {
        Sky(c, "#123A78", "#1E6FA8", "#2FA8C0", "#7FE0D0", "#D8FBE0");
        Stars(c, 90, 560, 3);
        c.Halo(360, 300, 330, SKColor.Parse("#E8FFF0"), .75f);
        c.Toy(Shape.Oval(360, 300, 112, 112), Tone.Of("#FFF8DC"), 0, 26);
        foreach (var (x, y, r) in new[] { (326f, 270f, 20f), (396f, 324f, 26f), (342f, 352f, 13f) }) c.Flat(Shape.Oval(x, y, r, r), SKColor.Parse("#E8DDB0").Fade(.7f));
        Scenery.Tinted(c, SKColor.Parse("#3F9AC8"), .4f, () =>
        {
            Scenery.Cloud(c, 120, 470, 1);
            Scenery.Cloud(c, 620, 420, .8f, flip: true);
        });
        for (int row = 0; row < 9; row++)
        {
            float y = 720 + (row * row * 5.4f) + (row * 18), high = 9 + (row * 3.4f), wide = 46 + (row * 17);
            using var wave = new SKPathBuilder();
            wave.MoveTo(-60, 1300);
            wave.LineTo(-60 - (row % 2 * wide), y);
            for (float x = -60 - (row % 2 * wide); x < 800; x += wide * 2)
            {
                wave.QuadTo(x + (wide * .5f), y - high, x + wide, y);
                wave.QuadTo(x + (wide * 1.5f), y + high, x + (wide * 2), y);
            }

            wave.LineTo(860, 1300);
            wave.Close();
            using var sea = wave.Detach();
            var tone = Ink.Mix(SKColor.Parse("#5FD8D0"), SKColor.Parse("#145A9A"), row / 9f);
            c.Flat(sea, tone);
            c.Rim(sea, SKColors.White.Fade(.5f - (row * .03f)), 2 + (row * .4f));
            c.Flat(Shape.Oval(360, y + (high * 1.2f), 60 + (row * 26), 3 + row), SKColor.Parse("#FFF8D0").Fade(.6f - (row * .05f)), 2);
        }

        foreach (var (x, y, size) in new[] { (60f, 930f, 1.2f), (672f, 900f, 1f) })
            c.At(x, y, size, () =>
            {
                c.Toy(Shape.Balls(-40, 0, 46, 14, -26, 54, 58, 4, 40), Tone.Of("#6A7AB8"), 3.4f, 16);
                c.Toy(Shape.Balls(-30, -44, 14, -14, -62, 11, -40, -64, 10), Tone.Of("#FF8FA8"), 2.8f, 6);
                c.Toy(Shape.Star(44, -34, 17, 8, 5, 4), Tone.Of("#FFB05A"), 2.6f, 4);
            });
    }

    /// <summary>All the lights that people ever left in a window, and the one for which they did.</summary>
    private static void Candles(SKCanvas c)
    {
        Sky(c, "#2E1A5E", "#5A2F9A", "#9A4AC8", "#E07AC0", "#FFC09A");
        Stars(c, 120, 700, 7);
        Scenery.Tinted(c, SKColor.Parse("#8A4AC0"), .42f, () =>
        {
            Scenery.Cloud(c, 110, 300, 1.1f);
            Scenery.Cloud(c, 640, 380, 1, flip: true);
            Scenery.Hill(c, "M-20,980 C120,900 260,820 360,820 C460,820 600,900 740,980 L740,1290 L-20,1290Z", Scenery.Meadow);
        });
        c.Halo(360, 420, 430, Palette.Sun, .7f);
        c.At(360, 838, 1.42f, () => Landmarks.GreatLantern(c));
        var random = new Random(4);
        for (int i = 0; i < 26; i++)
        {
            float x = random.Next(20, 700), y = 900 + random.Next(160);
            c.Halo(x, y, 15, Palette.Sun, .9f);
            c.Flat(Shape.Oval(x, y, 2.4f, 3.4f), SKColors.White);
        }

        Scenery.Tinted(c, SKColor.Parse("#5A3A9A"), .42f, () =>
        {
            Scenery.Hill(c, "M-20,1090 C180,1000 520,1000 740,1090 L740,1290 L-20,1290Z", Scenery.Meadow);
            Scenery.Turf(c, new SKRect(20, 1080, 700, 1260), 6, 22);
        });
        foreach (var (x, y, size) in new[] { (64f, 1080f, 1.2f), (130f, 1130f, .8f), (660f, 1080f, 1.1f), (600f, 1136f, .8f) })
            c.At(x, y, size, () =>
            {
                c.Toy(Shape.Box(-15, -64, 30, 66, 7), Palette.Cream, 3, 8);
                c.Halo(0, -88, 52, SKColor.Parse("#FFC24A"), .9f);
                c.Toy(Shape.Svg("M0,-116 C8,-100 14,-94 11,-84 C9,-74 -9,-74 -11,-84 C-13,-94 -4,-100 0,-116Z"), Palette.Yellow, 2.4f, 5);
            });
    }

    private static void Sky(SKCanvas c, params string[] colors)
    {
        using var sky = Ink.Down(new SKRect(0, 0, 720, 980), [.. colors.Select(SKColor.Parse)]);
        c.DrawRect(Area, sky);
    }

    private static void Stars(SKCanvas c, int count, int low, int seed)
    {
        var random = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            float x = random.Next(720), y = random.Next(low), r = .8f + (1.8f * (float)random.NextDouble());
            c.Flat(Shape.Oval(x, y, r, r), SKColors.White.Fade(.95f - (y / low * .6f)));
            if (i % 11 == 0) MoneyIcons.Sparkle(c, x, y, 8);
        }
    }
}
