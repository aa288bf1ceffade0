using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>The light of the Moth Parade: a warm summer night, hung with lamps.</summary>
internal static class ParadeNight
{
    public static void Sky(SKCanvas c, Random random)
    {
        using (var sky = Ink.Down(new SKRect(0, 0, 720, 380), SKColor.Parse("#252A7C"), SKColor.Parse("#3D45A8"), SKColor.Parse("#6A62D0"), SKColor.Parse("#B07CD8"))) c.DrawRect(new SKRect(0, 0, 720, 640), sky);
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
