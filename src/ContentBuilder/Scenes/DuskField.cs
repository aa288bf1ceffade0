using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Battlefield after sunset: warm sky behind a violet wood, lanterns and fireflies in front.</summary>
internal static class DuskField
{
    private static readonly SKRect Area = new(0, 0, 720, 640);
    private static readonly SKColor Lantern = SKColor.Parse("#FFC45A");

    public static void Paint(SKCanvas c)
    {
        Sky(c);
        Ridge(c, "M-20,300 C40,250 110,262 160,236 C220,200 280,250 340,244 C420,206 480,230 540,250 C610,214 690,236 760,270 L760,420 L-20,420Z", "#B878D8", "#E890C0");
        Ridge(c, "M-20,326 C90,270 190,292 320,300 C440,262 600,270 760,316 L760,430 L-20,430Z", "#7E58C0", "#B070D0");
        Scenery.Lit(c, SKColor.Parse("#9E82EE"), () =>
        {
            foreach (var (x, y, s, color) in new[] { (146f, 326f, .5f, "#5FCB9A"), (576f, 322f, .48f, "#FF9CC6"), (500f, 318f, .38f, "#5FCB9A"), (214f, 318f, .36f, "#FF9CC6"), (84f, 334f, .68f, "#FF9CC6"), (640f, 332f, .66f, "#5FCB9A"), (10f, 344f, .86f, "#5FCB9A"), (712f, 342f, .86f, "#FF9CC6") })
                Scenery.Tree(c, x, y, s, color, false, 1.6f);
            Scenery.Hill(c, "M-20,336 C140,312 300,322 400,320 C540,308 640,320 760,334 L760,700 L-20,700Z", Tone.Of("#4FC98A"));
            var random = new Random(5);
            for (int i = 0; i < 34; i++)
            {
                float y = 345 + random.Next(290);
                if (y is > 368 and < 575) y = 580 + random.Next(56);
                Scenery.Tuft(c, random.Next(720), y, .22f + (y - 340) / 900, Tone.Of(i % 2 == 0 ? "#8CF0B0" : "#3CA878"));
            }
        });
        MeadowField.Arena(c, SKColor.Parse("#F8C4C0"), SKColor.Parse("#B98AD8"), SKColor.Parse("#4A3A90"), SKColor.Parse("#8E66B8"));
        foreach (var (x, y, s) in new[] { (42f, 392f, 1f), (684f, 398f, 1.05f), (250f, 356f, .66f), (476f, 354f, .66f) })
        {
            Light(c, x, y - 100 * s, 118 * s);
            Pool(c, x, y + 4, 120 * s);
            c.At(x, y, s, () => Town.Lamp(c));
        }
        foreach (var (x, y, s) in new[] { (128f, 590f, 1f), (170f, 606f, .7f), (598f, 592f, .95f), (560f, 612f, .65f), (352f, 604f, .6f) }) Mushroom(c, x, y, s);
        foreach (var (x, y, s) in new[] { (20f, 566f, 1f), (240f, 600f, .9f), (460f, 596f, .9f), (704f, 570f, 1f), (330f, 356f, .6f), (410f, 354f, .6f) }) Scenery.Tuft(c, x, y, s, Tone.Of("#3E8AA0"));
        Fireflies(c);
    }

    public static void Sky(SKCanvas c)
    {
        using (var sky = Ink.Down(new SKRect(0, 0, 720, 400), SKColor.Parse("#3C3A9E"), SKColor.Parse("#7A58C8"), SKColor.Parse("#E87FB0"), SKColor.Parse("#FFC27A"), SKColor.Parse("#FFE6A0"))) c.DrawRect(Area, sky);
        var random = new Random(12);
        for (int i = 0; i < 46; i++)
        {
            float x = random.Next(720), y = random.Next(190), r = .8f + 1.6f * (float)random.NextDouble();
            c.Flat(Shape.Oval(x, y, r, r), SKColors.White.Fade(.9f - y / 260));
            if (i % 9 == 0) Icons.MoneyIcons.Sparkle(c, x, y, 7);
        }
        foreach (var (radius, alpha) in new[] { (330f, .55f), (150f, .8f) })
        {
            using var glow = Ink.Glow(560, 262, radius, SKColor.Parse("#FFD27A").Fade(alpha), SKColor.Parse("#FF9A6A").Fade(alpha * .35f), SKColor.Parse("#FF9A6A").Fade(0));
            glow.BlendMode = SKBlendMode.Screen;
            c.DrawCircle(560, 262, radius, glow);
        }
        c.Fade(Shape.Oval(560, 250, 46, 46), SKColor.Parse("#FFFBE0"), SKColor.Parse("#FFD886"));
        // The moon already stands opposite.
        using (var moon = Shape.Move(Shape.Svg(Icons.Marks.Moon), 0, 0, 1.3f, 1.3f, 116, 84))
        {
            c.Halo(116, 84, 84, SKColor.Parse("#C8B8FF"), .5f);
            c.Toy(moon, Tone.Of("#FFF0C0"), 0, 8);
        }
        foreach (var (x, y, s, flip) in new[] { (240f, 190f, .62f, false), (470f, 142f, .5f, true), (660f, 212f, .55f, false) })
            Scenery.Tinted(c, SKColor.Parse("#FF9EC0"), .55f, () => Scenery.Cloud(c, x, y, s, .1f, flip));
    }

    private static void Ridge(SKCanvas c, string outline, string tone, string light) =>
        Scenery.Hill(c, outline, Tone.Of(tone) with { Light = SKColor.Parse(light) });

    public static void Light(SKCanvas c, float x, float y, float radius)
    {
        using var glow = Ink.Glow(x, y, radius, Lantern.Fade(.75f), Lantern.Fade(.22f), Lantern.Fade(0));
        glow.BlendMode = SKBlendMode.Screen;
        c.DrawCircle(x, y, radius, glow);
    }

    /// <summary>Lamplight on the ground.</summary>
    public static void Pool(SKCanvas c, float x, float y, float radius) => c.At(x, y, 1, () =>
    {
        c.Scale(1, .3f);
        using var glow = Ink.Glow(0, 0, radius, Lantern.Fade(.6f), Lantern.Fade(.2f), Lantern.Fade(0));
        glow.BlendMode = SKBlendMode.Screen;
        c.DrawCircle(0, 0, radius, glow);
    });

    /// <summary>Small mushroom with a cap that shines from inside.</summary>
    public static void Mushroom(SKCanvas c, float x, float y, float s) => c.At(x, y, s, () =>
    {
        c.Halo(0, -24, 56, SKColor.Parse("#7CF0E0"), .6f);
        using (var stem = Shape.Svg("M-6,-18 C-8,-8 -8,0 -6,2 C-2,4 4,4 7,2 C8,-2 8,-10 6,-18Z")) c.Toy(stem, Tone.Of("#E8E0FF"), 2.4f, 4);
        using (var cap = Shape.Svg("M-23,-16 C-24,-34 -10,-42 0,-42 C12,-42 25,-34 23,-16 C12,-10 -12,-10 -23,-16Z")) c.Toy(cap, Tone.Of("#4ED8D0"), 2.6f, 8, .5f);
        foreach (var (dx, dy, r) in new[] { (-10f, -26f, 4f), (6f, -32f, 3.4f), (13f, -21f, 3f) }) c.Flat(Shape.Oval(dx, dy, r, r * .8f), SKColors.White.Fade(.9f));
    });

    private static void Fireflies(SKCanvas c)
    {
        var random = new Random(31);
        for (int i = 0; i < 18; i++)
        {
            float x = random.Next(720), y = 270 + random.Next(350), r = 1.6f + 1.8f * (float)random.NextDouble();
            c.Halo(x, y, r * 6, SKColor.Parse("#FFF08A"), .65f);
            c.Flat(Shape.Oval(x, y, r, r), SKColor.Parse("#FFFDE0"));
        }
    }
}
