using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>
/// Landscape pieces. Rule of depth: far things have no outline, less contrast and more sky in their colour;
/// only things the player can touch carry the full outline.
/// </summary>
internal static class Scenery
{
    public static void Sky(SKCanvas c, SKRect r, float sunX, float sunY)
    {
        using (var sky = Ink.Down(r, SKColor.Parse("#2F9DF4"), SKColor.Parse("#62C4FF"), SKColor.Parse("#AEE9FF"), SKColor.Parse("#FFF4D2")))
            c.DrawRect(r, sky);
        c.Inside(r, () =>
        {
            for (var i = 0; i < 14; i++)
                c.At(sunX, sunY, 1, () =>
                {
                    using var ray = Ink.Glow(0, 0, 620, SKColors.White.Fade(.30f), SKColors.White.Fade(0));
                    c.DrawPath(Shape.Round(1, (0, 0), (-34 - i % 3 * 14, 620), (34 + i % 2 * 20, 620)), ray);
                }, i * 25.7f + 6);
            // Screen keeps the glow clean: plain alpha would turn yellow over blue into grey.
            foreach (var (radius, alpha) in new[] { (420f, .5f), (200f, .7f), (90f, 1f) })
            {
                using var glow = Ink.Glow(sunX, sunY, radius, Palette.Sun.Fade(alpha), Palette.Sun.Fade(alpha * .35f), Palette.Sun.Fade(0));
                glow.BlendMode = SKBlendMode.Screen;
                c.DrawCircle(sunX, sunY, radius, glow);
            }
        });
    }

    public static readonly Tone Meadow = new(SKColor.Parse("#E2FA86"), SKColor.Parse("#98DE54"), SKColor.Parse("#6FCB4C"), SKColor.Parse("#4AA648"), SKColor.Parse("#2F8048"));

    /// <summary>Air perspective: the farther, the more sky is mixed into every step of the tone.</summary>
    public static Tone Far(string hex, float haze)
    {
        var (t, sky) = (Tone.Of(hex), SKColor.Parse("#B4E8FF"));
        return new(Ink.Mix(t.Light, sky, haze), Ink.Mix(t.Base, sky, haze), Ink.Mix(t.Shade, sky, haze), Ink.Mix(t.Deep, sky, haze), Ink.Mix(t.Line, sky, haze));
    }

    /// <summary>Pushes anything already drawable into the distance: the same painter, mixed with sky.</summary>
    public static void Distant(SKCanvas c, float haze, Action draw) => Tinted(c, new SKColor(168, 227, 255), haze, draw);

    /// <summary>Mixes everything that is drawn with one colour, as air does.</summary>
    public static void Tinted(SKCanvas c, SKColor air, float much, Action draw)
    {
        float keep = 1 - much, red = air.Red / 255f * much, green = air.Green / 255f * much, blue = air.Blue / 255f * much;
        Filtered(c, [keep, 0, 0, 0, red, 0, keep, 0, 0, green, 0, 0, keep, 0, blue, 0, 0, 0, 1, 0], draw);
    }

    /// <summary>Shows everything that is drawn under a coloured light. Colours stay full, where mixing would turn them into grey.</summary>
    public static void Lit(SKCanvas c, SKColor light, Action draw) =>
        Filtered(c, [light.Red / 255f, 0, 0, 0, .02f, 0, light.Green / 255f, 0, 0, .01f, 0, 0, light.Blue / 255f, 0, .1f, 0, 0, 0, 1, 0], draw);

    private static void Filtered(SKCanvas c, float[] matrix, Action draw)
    {
        using var filter = SKColorFilter.CreateColorMatrix(matrix);
        using var layer = new SKPaint { ColorFilter = filter };
        c.SaveLayer(layer);
        draw();
        c.Restore();
    }

    /// <summary>Scatters short grass strokes and light patches, larger towards the viewer, so a meadow never looks like a flat fill.</summary>
    public static void Turf(SKCanvas c, SKRect r, int seed, int count)
    {
        var rnd = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            var (x, v) = (r.Left + (float)rnd.NextDouble() * r.Width, (float)rnd.NextDouble());
            var (y, s) = (r.Top + v * r.Height, .45f + v * .75f);
            if (i % 3 == 0) c.Flat(Shape.Oval(x, y, 44 * s, 9 * s), SKColor.Parse("#D6F57C").Fade(.45f), 5 * s);
            else c.Line($"M{x},{y} l{-4 * s},{-8 * s} M{x + 5 * s},{y} l0,{-11 * s} M{x + 10 * s},{y} l{4 * s},{-8 * s}", (i % 2 == 0 ? SKColor.Parse("#57B545") : SKColor.Parse("#C8F070")).Fade(.7f), 2.6f * s);
        }
    }

    /// <summary>Cumulus of plush balls on a soft cushion. Haze mixes in sky colour for distance.</summary>
    public static void Cloud(SKCanvas c, float x, float y, float scale, float haze = 0, bool flip = false) => c.At(x, y, scale, () =>
    {
        var sky = SKColor.Parse("#BDE8FF");
        using var puff = Shape.Join(Shape.Balls(-92, 2, 22, -64, -14, 36, -22, -40, 46, 26, -30, 42, 66, -12, 34, 96, 4, 20), Shape.Box(-112, -14, 226, 38, 19));
        c.Toy(puff, new Tone(SKColors.White, Ink.Mix(SKColors.White, sky, haze * .5f), Ink.Mix(SKColor.Parse("#D2E4FF"), sky, haze), Ink.Mix(SKColor.Parse("#AEC6F8"), sky, haze), SKColors.White), 0, 22);
        // Inner lobes: light on top, a breath of blue under each.
        c.Inside(puff, () =>
        {
            foreach (var (bx, by, r) in new[] { (58f, 10f, 24f), (-34f, 4f, 36f), (22f, -12f, 30f) })
            {
                c.Flat(Shape.Oval(bx + 3, by + 5, r, r), Ink.Mix(SKColor.Parse("#BCD4FC"), sky, haze).Fade(.4f), 8);
                using var lobe = Ink.Glow(bx - r * .2f, by - r * .3f, r, SKColors.White, SKColors.White.Fade(.8f), SKColors.White.Fade(0));
                c.DrawCircle(bx - r * .2f, by - r * .3f, r, lobe);
            }
        });
    }, 0, flip);

    /// <summary>
    /// Last layer over a finished landscape, before any widget: warm light from the sun's corner, violet in the far one,
    /// and drifting pollen. It binds separately painted things into one afternoon.
    /// </summary>
    public static void Sunlight(SKCanvas c, SKRect r, float sunX, float sunY, int seed = 9)
    {
        var reach = MathF.Max(r.Width, r.Height);
        // Soft light keeps colours full where plain alpha would bleach them. The sky stays out of it: yellow over blue is grey.
        var amber = SKColor.Parse("#FFC04A");
        using (var warm = Ink.Down(r, amber.Fade(0), amber.Fade(0), amber.Fade(.42f), amber.Fade(.3f)))
        {
            warm.BlendMode = SKBlendMode.SoftLight;
            c.DrawRect(r, warm);
        }
        using (var cool = Ink.Glow(sunX, sunY, reach * 1.25f, SKColor.Parse("#5A3CC8").Fade(0), SKColor.Parse("#5A3CC8").Fade(0), SKColor.Parse("#5A3CC8").Fade(.4f)))
        {
            cool.BlendMode = SKBlendMode.SoftLight;
            c.DrawRect(r, cool);
        }
        var rnd = new Random(seed);
        for (var i = 0; i < 16; i++)
        {
            var (x, y, s) = (r.Left + (float)rnd.NextDouble() * r.Width, r.Top + (float)rnd.NextDouble() * r.Height, 1.4f + 3 * (float)rnd.NextDouble());
            c.Halo(x, y, s * 3.2f, Palette.Sun, .5f);
            c.Flat(Shape.Oval(x, y, s * .7f, s * .7f), SKColors.White.Fade(.9f));
        }
    }

    /// <summary>A bank of clouds from edge to edge: the sea the town floats on.</summary>
    public static void CloudSea(SKCanvas c, float y, float height, float size, int seed, float haze)
    {
        var view = c.LocalClipBounds;
        var random = new Random(seed);
        var balls = new List<float>();
        for (float x = -size - 80; x < 800 + size; x += size * .62f) balls.AddRange([x, y + (float)random.NextDouble() * size * .4f, size * (.5f + .38f * (float)random.NextDouble())]);
        using var tops = Shape.Join(Shape.Balls([.. balls]), Shape.Box(view.Left - 40, y + size * .2f, view.Width + 80, height, 4));
        var sky = SKColor.Parse("#BFE9FF");
        var t = new Tone(SKColors.White, Ink.Mix(SKColor.Parse("#FDFEFF"), sky, haze), Ink.Mix(SKColor.Parse("#D6E6FF"), sky, haze), Ink.Mix(SKColor.Parse("#B9CCF8"), sky, haze), SKColors.White);
        c.Toy(tops, t, 0, size * .5f);
        for (int i = 0; i < balls.Count; i += 6)
        {
            using var crest = Ink.Glow(balls[i] - balls[i + 2] * .2f, balls[i + 1] - balls[i + 2] * .3f, balls[i + 2] * .9f, SKColors.White.Fade(.9f), SKColors.White.Fade(0));
            c.DrawCircle(balls[i], balls[i + 1], balls[i + 2], crest);
        }
    }

    public static void Hill(SKCanvas c, string svg, Tone t, float line = 0)
    {
        using var hill = Shape.Svg(svg);
        c.Toy(hill, t, line, 18);
    }

    /// <summary>Lollipop tree: three layers of plush, dapples of light, a stubby trunk.</summary>
    public static void Tree(SKCanvas c, float x, float y, float scale, string color = "#5CC63F", bool fruit = false, float line = 3) => c.At(x, y, scale, () =>
    {
        var t = Tone.Of(color);
        c.Ground(0, 0, 110, .3f);
        using (var trunk = Shape.Svg("M-13,2 C-8,-20 -10,-40 -12,-60 L12,-60 C10,-40 8,-20 15,2 C6,5 -6,5 -13,2Z"))
            c.Toy(trunk, Palette.Wood, line, 7);
        using var low = Shape.Balls(-42, -72, 30, -12, -62, 32, 24, -64, 32, 46, -78, 26, -30, -108, 34, 4, -132, 36, 34, -110, 32, 2, -92, 40);
        c.Toy(low, t, line, 20);
        c.Inside(low, () =>
        {
            foreach (var (bx, by, r) in new[] { (-30f, -112f, 26f), (2f, -138f, 28f), (34f, -112f, 22f), (-34f, -74f, 20f), (18f, -76f, 20f) })
            {
                using var lobe = Ink.Glow(bx - r * .3f, by - r * .4f, r * 1.2f, t.Light.Fade(.95f), t.Light.Fade(.35f), t.Light.Fade(0));
                c.DrawCircle(bx, by, r * 1.2f, lobe);
                c.Line($"M{bx - r * .5f},{by + r * .9f} Q{bx + r * .4f},{by + r * 1.2f} {bx + r},{by + r * .3f}", t.Deep.Fade(.35f), 3);
            }
        });
        if (fruit)
            foreach (var (fx, fy) in new[] { (-34f, -92f), (10f, -108f), (32f, -74f), (-6f, -66f) })
                c.Toy(Shape.Oval(fx, fy, 8, 8), Palette.Red, 2.2f, 0, .8f);
    });

    public static void Bush(SKCanvas c, float x, float y, float scale, string color = "#4FBB45", bool flowers = true, float line = 3) => c.At(x, y, scale, () =>
    {
        var t = Tone.Of(color);
        using var bush = Shape.Balls(-34, -14, 18, -12, -28, 24, 18, -24, 24, 40, -12, 16, 4, -8, 20);
        c.Toy(bush, t, line, 13);
        if (flowers)
            foreach (var (fx, fy, i) in new[] { (-26f, -20f, 0), (4f, -34f, 1), (28f, -16f, 0), (-2f, -10f, 1) })
                c.Flower(fx, fy, 9, i == 0 ? Palette.Snow : Tone.Of("#FF8FB8"));
    });

    public static void Tuft(SKCanvas c, float x, float y, float s, Tone t) => c.At(x, y, s, () =>
        c.Toy(Shape.Svg("M-14,0 C-14,-8 -18,-14 -22,-18 C-12,-18 -8,-12 -7,-8 C-6,-18 -4,-24 0,-30 C4,-22 6,-14 6,-8 C10,-14 14,-18 22,-20 C18,-14 15,-8 15,0 C6,4 -6,4 -14,0Z"), t, 0, 4));

    /// <summary>Far floating island with a waterfall; no outline, much sky in it.</summary>
    public static void Island(SKCanvas c, float x, float y, float scale, float haze) => c.At(x, y, scale, () =>
    {
        c.Toy(Shape.Svg("M-80,0 C-70,26 -46,30 -36,54 C-28,74 -14,72 -6,98 C4,78 20,74 28,52 C40,34 70,26 80,0Z"), Far("#C0906A", haze), 0, 16);
        c.Toy(Shape.Balls(-26, -18, 20, -6, -30, 22, 16, -18, 18), Far("#58BC50", haze), 0, 12);
        c.Toy(Shape.Box(26, -46, 18, 48, 4), Far("#FFF0D0", haze), 0, 5);
        c.Toy(Shape.Round(4, (35, -76), (52, -42), (18, -42)), Far("#FF6A5A", haze), 0, 6);
        c.Toy(Shape.Svg("M-86,0 C-84,-16 -40,-16 0,-14 C40,-16 84,-16 86,0 C80,14 62,8 50,14 C36,20 26,10 10,14 C-8,20 -22,10 -40,14 C-58,16 -78,14 -86,0Z"), Far("#7AD455", haze), 0, 9);
        using var fall = Ink.Down(new SKRect(-60, 4, -40, 120), SKColors.White.Fade(.95f), SKColors.White.Fade(0));
        c.DrawRoundRect(new SKRect(-60, 4, -44, 120), 7, 7, fall);
    });
}
