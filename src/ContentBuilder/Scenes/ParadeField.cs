using ContentBuilder.Art;
using ContentBuilder.Board;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Battlefield of the Moth Parade: a warm summer night between tents, hung with lamps.</summary>
internal static class ParadeField
{
    private static readonly SKRect Area = new(0, 0, 720, 640);

    public static void Paint(SKCanvas c)
    {
        var random = new Random(21);
        NightSky(c, random);
        Scenery.Hill(c, "M-20,300 C80,236 190,262 300,276 C430,226 560,240 760,296 L760,420 L-20,420Z", Tone.Of("#5A58C0"));
        Scenery.Lit(c, SKColor.Parse("#B4A4FF"), () =>
        {
            foreach (var (x, y, s) in new[] { (150f, 348f, .62f), (590f, 350f, .7f), (372f, 336f, .46f) }) c.At(x, y, s, () => Landmarks.MothTent(c));
            Scenery.Hill(c, "M-20,348 C140,330 300,338 400,334 C540,328 640,336 760,346 L760,700 L-20,700Z", Tone.Of("#58B88A"));
        });
        MeadowField.Arena(c, SKColor.Parse("#FFD9B0"), SKColor.Parse("#C88CC0"), SKColor.Parse("#3C3A90"), SKColor.Parse("#A06CB0"));
        LampString(c, -20, 96, 380, 120, 70);
        LampString(c, 340, 120, 740, 84, 78);
        LampString(c, -20, 196, 740, 190, 62);
        foreach (var (x, y, s, e) in new[] { (210f, 214f, .32f, Element.Yellow), (470f, 62f, .38f, Element.Purple), (640f, 240f, .3f, Element.Blue), (330f, 40f, .24f, Element.Red) })
        {
            c.Halo(x, y, 70 * s + 14, Palette.Sun, .55f);
            c.At(x, y, s, () => ThemeBlocks.Butterfly(c, e), x > 400 ? 18 : -18);
        }
        foreach (var (x, y) in new[] { (40f, 600f), (220f, 612f), (500f, 610f), (684f, 598f) })
        {
            c.Halo(x, y - 26, 74, SKColor.Parse("#FFC45A"), .75f);
            c.At(x, y - 24, .5f, () => Icons.IconBook.Paint(c, "lamp"));
        }
        for (int i = 0; i < 40; i++)
        {
            var tone = Palette.Of((Element)(i % 5));
            c.At(random.Next(720), random.Next(640), .14f + .1f * (float)random.NextDouble(), () => Kit.Sparkles.Confetti(c, tone, i % 3), random.Next(360));
        }
    }

    public static void NightSky(SKCanvas c, Random random)
    {
        using (var sky = Ink.Down(new SKRect(0, 0, 720, 380), SKColor.Parse("#252A7C"), SKColor.Parse("#3D45A8"), SKColor.Parse("#6A62D0"), SKColor.Parse("#B07CD8"))) c.DrawRect(Area, sky);
        for (int i = 0; i < 60; i++)
        {
            float x = random.Next(720), y = random.Next(260), r = .7f + 1.7f * (float)random.NextDouble();
            c.Flat(Shape.Oval(x, y, r, r), SKColors.White.Fade(.95f - y / 320));
            if (i % 10 == 0) Icons.MoneyIcons.Sparkle(c, x, y, 7);
        }
        using (var moon = Shape.Oval(112, 92, 46, 46))
        {
            c.Halo(112, 92, 150, SKColor.Parse("#C8C4FF"), .6f);
            c.Toy(moon, Tone.Of("#FFF3CC"), 0, 14);
            c.Inside(moon, () => { foreach (var (x, y, r) in new[] { (98f, 78f, 9f), (128f, 102f, 12f), (104f, 112f, 6f) }) c.Flat(Shape.Oval(x, y, r, r), SKColor.Parse("#F0D9A0").Fade(.7f)); });
        }
    }

    public static void LampString(SKCanvas c, float x1, float y1, float x2, float y2, float sag)
    {
        float mx = (x1 + x2) / 2, my = (y1 + y2) / 2 + sag;
        c.Line($"M{x1},{y1} Q{mx},{my} {x2},{y2}", Palette.Ink, 2.6f);
        int count = (int)((x2 - x1) / 52);
        for (int i = 0; i < count; i++)
        {
            float k = (i + .5f) / count, x = (1 - k) * (1 - k) * x1 + 2 * k * (1 - k) * mx + k * k * x2, y = (1 - k) * (1 - k) * y1 + 2 * k * (1 - k) * my + k * k * y2;
            var t = Palette.Of((Element)(i % 5));
            c.Halo(x, y + 12, 34, t.Light, .85f);
            c.Toy(Shape.Oval(x, y + 12, 8, 10), t, 2, 0, .8f);
            c.Toy(Shape.Box(x - 4, y - 1, 8, 5, 2), Palette.Gold, 1.6f);
        }
    }
}
