using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.Things;

/// <summary>Light and water round a hero. It lies over the figure and throws no shadow.</summary>
internal static class Magic
{
    /// <summary>Small lights, each a place and a size.</summary>
    public static Action<Stage> Motes(string color, params float[] xyr) => s => s.AddLight("motes", "root", c =>
    {
        var t = Tone.Of(color);
        for (int i = 0; i < xyr.Length; i += 3)
        {
            float x = xyr[i], y = xyr[i + 1], r = xyr[i + 2];
            c.Halo(x, y, r * 3.4f, t.Light, .7f);
            using var star = Shape.Svg(FormattableString.Invariant($"M{x},{y - (r * 1.5f)} Q{x + (r * .2f)},{y - (r * .2f)} {x + (r * 1.5f)},{y} Q{x + (r * .2f)},{y + (r * .2f)} {x},{y + (r * 1.5f)} Q{x - (r * .2f)},{y + (r * .2f)} {x - (r * 1.5f)},{y} Q{x - (r * .2f)},{y - (r * .2f)} {x},{y - (r * 1.5f)}Z"));
            c.Flat(star, SKColors.White);
        }
    });

    /// <summary>A band of water that winds through the air.</summary>
    public static Action<Stage> Stream(string slot, params float[] xyw) => s => s.AddLight(slot, "root", c => Water(c, xyw));

    public static void Water(SKCanvas c, params float[] xyw)
    {
        using var band = Ribbon.Flow(xyw);
        c.Flat(band, Palette.Blue.Light.Fade(.5f), 7);
        Studio.Outline(c, band, Palette.Blue, 1.5f, true);
        c.Fade(band, SKColor.Parse("#D8FBFF"), SKColor.Parse("#7FDCFF"), SKColor.Parse("#3FA8F8"));
        c.Inside(band, () =>
        {
            Studio.Shade(c, band, Palette.Blue.Shade.Fade(.75f), 7, .2f);
            Studio.Catch(c, band, SKColors.White, 3);
        });

        // Foam breaks off where the band is thickest.
        for (int i = 3; i < xyw.Length - 3; i += 3)
        {
            float w = xyw[i + 2], x = xyw[i] + (w * .4f), y = xyw[i + 1] - (w * 1.25f);
            if (w < 8) continue;
            foreach (var (dx, dy, r) in new[] { (0f, 0f, .3f), (w * .8f, w * .25f, .2f), (w * 1.3f, -w * .2f, .13f) }) c.Toy(Shape.Oval(x + dx, y + dy, w * r, w * r), Palette.Snow with { Line = Palette.Blue.Shade }, 1.1f);
        }

        var heart = new float[xyw.Length];
        for (int i = 0; i < xyw.Length; i += 3) (heart[i], heart[i + 1], heart[i + 2]) = (xyw[i] - (xyw[i + 2] * .2f), xyw[i + 1] - (xyw[i + 2] * .25f), xyw[i + 2] * .16f);
        using var line = Ribbon.Flow(heart);
        c.Flat(line, SKColors.White.Fade(.85f));
    }

    /// <summary>The light that a blow leaves in the air.</summary>
    public static void Slash(SKCanvas c, float x, float y, float size, float turn, Tone t) => c.At(x, y, size, () =>
    {
        using var arc = Shape.Svg("M-100,34 C-70,-46 40,-80 104,-30 C50,-46 -30,-26 -100,34Z");
        using var core = Shape.Svg("M-84,18 C-50,-44 40,-68 100,-32 C46,-52 -26,-36 -84,18Z");
        c.Flat(arc, t.Base.Fade(.75f), 7);
        c.Flat(arc, t.Light, .8f);
        c.Flat(core, SKColors.White, .6f);
    }, turn);

    /// <summary>A jagged bolt from one place to another.</summary>
    public static void Bolt(SKCanvas c, float x1, float y1, float x2, float y2, float wide, Tone t)
    {
        float dx = x2 - x1, dy = y2 - y1;
        string way = FormattableString.Invariant($"M{x1},{y1} L{x1 + (dx * .3f) - (dy * .16f)},{y1 + (dy * .3f) + (dx * .16f)} L{x1 + (dx * .42f) + (dy * .1f)},{y1 + (dy * .42f) - (dx * .1f)} L{x1 + (dx * .74f) - (dy * .1f)},{y1 + (dy * .74f) + (dx * .1f)} L{x2},{y2}");
        c.Line(way, t.Base.Fade(.8f), wide * 3, wide);
        c.Line(way, t.Light, wide * 1.5f);
        c.Line(way, SKColors.White, wide * .7f);
    }

    public static void Drop(SKCanvas c, float x, float y, float r)
    {
        using var drop = Shape.Svg(FormattableString.Invariant($"M{x},{y - (r * 1.7f)} C{x + (r * .4f)},{y - r} {x + r},{y - (r * .4f)} {x + r},{y + (r * .15f)} C{x + r},{y + (r * .75f)} {x + (r * .55f)},{y + r} {x},{y + r} C{x - (r * .55f)},{y + r} {x - r},{y + (r * .75f)} {x - r},{y + (r * .15f)} C{x - r},{y - (r * .4f)} {x - (r * .4f)},{y - r} {x},{y - (r * 1.7f)}Z"));
        c.Flat(drop, Palette.Blue.Light.Fade(.8f), r * .5f);
        c.Toy(drop, Palette.Blue, MathF.Max(1.2f, r * .1f), r * .5f, .5f);
        c.Flat(Shape.Oval(x - (r * .35f), y - (r * .1f), r * .2f, r * .3f), SKColors.White);
    }

    public static void Flame(SKCanvas c, float x, float y, float size, Tone t, float lean = 0) => c.At(x, y, size, () =>
    {
        using var flame = Shape.Svg("M0,4 C-18,4 -25,-9 -23,-22 C-21,-36 -10,-42 -10,-56 C-2,-52 2,-44 3,-38 C8,-46 8,-62 0,-78 C20,-68 30,-46 26,-28 C30,-32 30,-38 29,-43 C38,-30 34,4 0,4Z");
        c.Flat(flame, t.Light.Fade(.6f), 12);
        Studio.Outline(c, flame, t, 1.2f, true);
        c.Fade(flame, t.Light, t.Base, t.Base, t.Shade);
        using var heart = Shape.Svg("M2,2 C-10,2 -14,-8 -12,-16 C-9,-26 0,-30 2,-42 C10,-32 16,-22 14,-12 C13,-4 10,2 2,2Z");
        c.Flat(heart, Ink.Mix(t.Light, SKColors.White, .7f), 1.4f);
    }, lean);

    /// <summary>A large flower, seen from the front.</summary>
    public static void Bloom(SKCanvas c, float x, float y, float size, Tone t) => c.At(x, y, size, () =>
    {
        foreach (int first in new[] { 0, 1 })
            for (int i = first; i < 10; i += 2)
                c.At(0, 0, first == 0 ? 1 : .92f, () =>
                {
                    using var petal = Shape.Svg("M0,-2 C-14,-12 -22,-30 -16,-44 C-12,-52 -5,-53 0,-47 C5,-53 12,-52 16,-44 C22,-30 14,-12 0,-2Z");
                    c.Cloth(petal, t, 1.7f);
                    c.Inside(petal, () =>
                    {
                        c.Flat(Shape.Oval(0, -8, 11, 18), t.Deep.Fade(.5f), 4);
                        c.Fold(t, 1.2f, 0, -14, 1, -26, 0, -38);
                    });
                }, i * 36);
        c.Cloth(Shape.Oval(0, 0, 13, 13), Palette.Yellow, 1.7f);
        for (int i = 0; i < 8; i++) c.Flat(Shape.Oval(MathF.Cos(i * .785f) * 8, MathF.Sin(i * .785f) * 8, 1.7f, 1.7f), Palette.Yellow.Deep);
    });

    public static void Heart(SKCanvas c, float x, float y, float size, Tone t) => c.At(x, y, size, () =>
    {
        using var heart = Shape.Svg("M0,22 C-20,8 -30,-6 -24,-18 C-18,-28 -4,-26 0,-14 C4,-26 18,-28 24,-18 C30,-6 20,8 0,22Z");
        c.Toy(heart, t, 2.6f, 8, .4f);
        c.Flat(Shape.Oval(-13, -12, 4, 3.4f), SKColors.White.Fade(.9f));
    });
}
