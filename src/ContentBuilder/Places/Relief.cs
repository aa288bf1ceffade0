using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>What lies between sky and ground: ranges, hills, woods, sea. Each ends at the same height at both edges, so that pictures can stand side by side.</summary>
internal static class Relief
{
    /// <summary>Height of a gentle line from edge to edge.</summary>
    public static Func<float, float> Wave(SKRect area, float y, float height, int seed, int waves = 5)
    {
        var random = new Random(seed);
        var parts = Enumerable.Range(1, waves).Select(k => (Turn: (float)random.NextDouble() * MathF.Tau, High: height * (.5f + .5f * (float)random.NextDouble()) / MathF.Pow(k, 1.15f), k)).ToArray();
        float Sum(float x) => parts.Sum(part => part.High * MathF.Sin(part.Turn + part.k * MathF.Tau * x / area.Width));
        float edge = Sum(0);
        return x => y - Sum(x) + edge;
    }

    /// <summary>Everything below a line.</summary>
    public static SKPath Below(SKRect area, Func<float, float> line, float step = 8)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(area.Left - 60, area.Bottom + 40);
        for (float x = area.Left - 60; x <= area.Right + 60; x += step) path.LineTo(x, line(x));
        path.LineTo(area.Right + 60, area.Bottom + 40);
        path.Close();
        return path.Detach();
    }

    /// <summary>hills Y HEIGHT #COLOR</summary>
    public static void Hills(Easel e, Phrase p)
    {
        var t = p.Color("#7ED768");
        var line = Wave(e.Area, p.Number(0, 300), p.Number(1, 30), p.Seed);
        using var hill = Below(e.Area, line);
        var band = new SKRect(0, p.Number(0, 300) - p.Number(1, 30) * 1.6f, 0, p.Number(0, 300) + 130);
        using (var body = Ink.Down(band, Ink.Mix(t.Light, t.Base, .35f), t.Base, t.Shade)) e.Canvas.DrawPath(hill, body);
        e.Canvas.Inside(hill, () =>
        {
            // Folds: each slope that looks away from the sun is darker.
            for (int i = 0; i < 9; i++)
            {
                float x = e.Luck(e.Area.Left, e.Area.Right), y = line(x) + e.Luck(6, 60), w = e.Luck(60, 170);
                Patch(e.Canvas, x, y, w, w * .2f, i % 2 == 0 ? t.Light : t.Deep, i % 2 == 0 ? .5f : .28f);
            }
            using var crest = Ink.Stroke(t.Light.Fade(.8f), 5, 2);
            e.Canvas.DrawPath(hill, crest);
        });
    }

    /// <summary>peaks Y HEIGHT #COLOR [snow] [COUNT]: a range with a lit and a dark side.</summary>
    public static void Peaks(Easel e, Phrase p)
    {
        float foot = p.Number(0, 300), height = p.Number(1, 120);
        int count = (int)p.Number(2, 7);
        var t = p.Color("#8F9EDC");
        var list = Enumerable.Range(0, count).Select(i => (X: e.Area.Left + (i + .5f + e.Luck(-.3f, .3f)) * e.Area.Width / count, High: height * e.Luck(.5f, 1))).OrderByDescending(static peak => peak.High).ToArray();
        foreach (var (x, high) in list)
        {
            float half = high * e.Luck(.85f, 1.2f);
            e.Around(x, half * 1.2f, at => Peak(e, t, at, foot, high, half, p.Has("snow")));
        }
    }

    private static void Peak(Easel e, Tone t, float x, float foot, float high, float half, bool snow)
    {
        var c = e.Canvas;
        float top = foot - high;
        (float, float)[] left = [(x, top), (x - half * .22f, top + high * .26f), (x - half * .4f, top + high * .36f), (x - half * .66f, top + high * .7f), (x - half * 1.1f, foot + 40)];
        (float, float)[] ridge = [(x + half * .1f, foot + 40), (x + half * .02f, top + high * .74f), (x + half * .14f, top + high * .52f), (x - half * .02f, top + high * .3f), (x + half * .05f, top + high * .15f)];
        (float, float)[] right = [(x + half * 1.1f, foot + 40), (x + half * .7f, top + high * .66f), (x + half * .46f, top + high * .44f), (x + half * .2f, top + high * .2f)];
        using (var whole = Shape.Round(5, [.. left, .. right])) c.Fade(whole, t.Base, Ink.Mix(t.Shade, t.Deep, .3f), t.Shade);
        using (var lit = Shape.Round(3, [.. left, .. ridge])) c.Fade(lit, Ink.Mix(t.Light, SKColors.White, .2f), t.Light, t.Base);
        if (!snow) return;
        using (var cap = Shape.Round(3, (x, top), (x - half * .22f, top + high * .26f), (x - half * .34f, top + high * .33f), (x - half * .2f, top + high * .36f), (x - half * .12f, top + high * .48f), (x, top + high * .34f), (x + half * .12f, top + high * .46f), (x + half * .2f, top + high * .34f), (x + half * .34f, top + high * .36f), (x + half * .2f, top + high * .2f)))
        {
            c.Fade(cap, SKColors.White, SKColor.Parse("#EEF4FF"));
            c.Inside(cap, () => c.Flat(Shape.Round(2, (x, top), (x + half * .05f, top + high * .15f), (x - half * .02f, top + high * .3f), (x + half * .1f, top + high * .6f), (x + half, top + high)), SKColor.Parse("#A9BEF2").Fade(.75f)));
        }
    }

    /// <summary>forest Y HEIGHT #COLOR [pine]: a wood so far away that its trees run together.</summary>
    public static void Forest(Easel e, Phrase p)
    {
        float height = p.Number(1, 40);
        var t = p.Color("#4FA85A");
        var line = Wave(e.Area, p.Number(0, 300), height * .45f, p.Seed);
        if (p.Has("pine"))
        {
            for (float x = e.Area.Left - 20; x < e.Area.Right + 20; x += height * e.Luck(.24f, .5f)) Fir(e, t, x, line(x) + 8, height * e.Luck(.6f, 1.15f));
        }
        else
        {
            var balls = new List<(float, float, float)>();
            for (float x = e.Area.Left - 20; x < e.Area.Right + 20; x += height * e.Luck(.3f, .5f))
            {
                float r = height * e.Luck(.3f, .52f);
                balls.Add((x, line(x) - r * e.Luck(.2f, .9f), r));
            }
            for (int i = 0; i < balls.Count; i += 2) balls.Add((balls[i].Item1 + height * .2f, line(balls[i].Item1) + height * .25f, height * .42f));
            Puffs.Draw(e.Canvas, t, 0, true, p.Seed, [.. balls]);
        }
        using var foot = Below(e.Area, x => line(x) + height * .32f);
        e.Canvas.Fade(foot, Ink.Mix(t.Shade, t.Deep, .3f), t.Shade);
    }

    /// <summary>trunks COUNT Y WIDTH #COLOR: a wood from within; its crowns are out of sight.</summary>
    public static void Trunks(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#7C6AB8");
        int count = (int)p.Number(0, 6);
        float foot = p.Number(1, 330), wide = p.Number(2, 30);
        for (int i = 0; i < count; i++)
        {
            float w = wide * e.Luck(.6f, 1.1f), lean = e.Luck(-24, 24), y = foot + e.Luck(-5, 5), top = e.Area.Top - 20, bough = y - e.Luck(150, 230), side = i % 2 == 0 ? 1 : -1;
            e.Around((i + e.Luck(.2f, .8f)) * e.Area.Width / count, w * 3, x =>
            {
                using var trunk = Shape.Svg($"M{x - w * 1.5f},{y + 4} C{x - w * .6f},{y - 26} {x - w * .5f},{y - 90} {x - w * .46f + lean * .6f},{top} L{x + w * .46f + lean},{top} C{x + w * .5f},{y - 110} {x + w * .6f},{y - 26} {x + w * 1.6f},{y + 5} Q{x + w * .5f},{y - 3} {x},{y + 6} Q{x - w * .5f},{y - 3} {x - w * 1.5f},{y + 4}Z");
                c.Toy(trunk, t, 1.6f, w * .5f);
                c.Line($"M{x},{y - 40} Q{x + lean * .1f},{y - 120} {x + lean * .4f},{y - 190}", t.Deep.Fade(.4f), 3);
                c.Line($"M{x + lean * .4f},{bough} q{side * w * 1.4f},-14 {side * w * 2.6f},-56", t.Line, w * .3f + 3);
                c.Line($"M{x + lean * .4f},{bough} q{side * w * 1.4f},-14 {side * w * 2.6f},-56", t.Base, w * .3f);
            });
        }
    }

    /// <summary>canopy Y DEPTH #COLOR: leaves along the upper edge, deeper at the sides.</summary>
    public static void Canopy(Easel e, Phrase p)
    {
        float y = p.Number(0, 30), side = p.Number(1, 80);
        var balls = new List<(float, float, float)>();
        for (int row = 0; row < 2; row++)
            for (float x = 0; x < e.Area.Width + 1; x += e.Area.Width / 14)
            {
                float edge = y + side * MathF.Pow(MathF.Abs(x - e.Area.MidX) / e.Area.Width * 2, 2.4f), r = (x < 1 || x > e.Area.Width - 1 ? 38 : e.Luck(28, 46)) * (row == 0 ? 1 : .9f);
                balls.Add((x, edge - r * .8f - row * 34, r));
            }
        Puffs.Draw(e.Canvas, p.Color("#4C9A58"), 2, true, p.Seed, [.. balls]);
        e.Canvas.Flat(Shape.Box(-10, -50, e.Area.Width + 20, 50 + MathF.Max(0, y - 60), 0), p.Color("#4C9A58").Base);
    }

    private static void Fir(Easel e, Tone t, float x, float y, float high)
    {
        float w = high * .3f;
        using var tree = Shape.Round(1.6f, (x, y - high), (x + w * .5f, y - high * .62f), (x + w * .34f, y - high * .62f), (x + w * .8f, y - high * .3f), (x + w * .58f, y - high * .3f), (x + w, y + 6), (x - w, y + 6), (x - w * .58f, y - high * .3f), (x - w * .8f, y - high * .3f), (x - w * .34f, y - high * .62f), (x - w * .5f, y - high * .62f));
        e.Canvas.Fade(tree, t.Light, t.Base, t.Shade);
        e.Canvas.Inside(tree, () => e.Canvas.Flat(Shape.Round(1, (x + w * .1f, y - high), (x + w * 1.2f, y - high), (x + w * 1.2f, y + 10), (x + w * .2f, y + 10)), t.Deep.Fade(.45f)));
    }

    /// <summary>sea Y #COLOR: water to the horizon, with the sun's path on it.</summary>
    public static void Sea(Easel e, Phrase p)
    {
        float top = p.Number(0, 300), low = p.Number(1, e.Area.Bottom);
        var t = p.Color("#3FA9EC");
        var r = new SKRect(e.Area.Left - 20, top, e.Area.Right + 20, low);
        using (var water = Ink.Down(r, Ink.Mix(t.Light, SKColors.White, .45f), t.Light, t.Base, t.Shade)) e.Canvas.DrawRect(r, water);
        for (int i = 0; i < 90; i++)
        {
            float v = MathF.Pow(e.Luck(0, 1), 1.5f), y = top + 3 + v * (low - top), w = 8 + 52 * v;
            float x = e.Luck(r.Left, r.Right);
            bool sunny = MathF.Abs(x - p.Number(2, 170)) < 40 + 150 * v;
            e.Canvas.Flat(Shape.Oval(x, y, w, 1 + 2.6f * v), (sunny ? SKColors.White : i % 2 == 0 ? t.Light : t.Shade).Fade(sunny ? .75f : .5f));
        }
    }

    /// <summary>vault Y DEPTH #COLOR: the roof of a cave with its dripstones; DEPTH is how far it hangs down at the sides.</summary>
    public static void Vault(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float y = p.Number(0, 60), side = p.Number(1, 120);
        var t = p.Color("#5A4C9C");
        using var path = new SKPathBuilder();
        path.MoveTo(e.Area.Left - 40, e.Area.Top - 40);
        path.LineTo(e.Area.Right + 40, e.Area.Top - 40);
        float Edge(float x) => y + side * MathF.Pow(1 - MathF.Abs(1 - MathF.Abs(x - e.Area.MidX) / e.Area.Width * 2), 3);
        // The teeth repeat themselves beyond the edges.
        var teeth = new List<float>();
        for (float x = 0; x < e.Area.Width - 26; x += e.Luck(26, 66)) teeth.Add(x);
        float[] lengths = [.. teeth.Select(_ => e.Luck(.5f, 1.5f))];
        path.LineTo(e.Area.Right + 40, Edge(e.Area.Right));
        foreach (float shift in new[] { e.Area.Width, 0, -e.Area.Width })
            for (int i = teeth.Count - 1; i >= 0; i--)
            {
                float left = teeth[i] + shift, right = (i + 1 < teeth.Count ? teeth[i + 1] : e.Area.Width) + shift, w = right - left;
                if (left > e.Area.Right + 40 || right < e.Area.Left - 40) continue;
                float tip = Edge(right - w / 2) + w * lengths[i];
                path.CubicTo(right - w * .16f, Edge(right) + 4, right - w * .4f, tip - 6, right - w * .5f, tip);
                path.CubicTo(right - w * .6f, tip - 6, left + w * .16f, Edge(left) + 4, left, Edge(left));
            }
        path.LineTo(e.Area.Left - 80, Edge(e.Area.Left));
        path.Close();
        using var roof = path.Detach();
        c.At(8, 14, 1, () => c.Flat(roof, Palette.Ink.Fade(.3f), 12));
        c.Toy(roof, t, 2.4f, 16);
    }

    /// <summary>cloud X Y SIZE [#COLOR]: a heap of steam, flat below.</summary>
    public static void Cloud(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float size = p.Number(2, 1);
        var white = p.Colors.Count > 0 ? p.Color("#FFFFFF").Base : SKColors.White;
        var t = new Tone(SKColors.White, Ink.Mix(SKColors.White, white, .5f), Ink.Mix(SKColor.Parse("#DCE8FE"), white, .5f), Ink.Mix(SKColor.Parse("#C6D8FA"), white, .6f), SKColors.White);
        var balls = new List<(float, float, float)>();
        for (int i = 0; i < 9; i++) balls.Add(((i - 4) * 27 + e.Luck(-6, 6), -14 + e.Luck(-3, 3), 25 - MathF.Abs(i - 4) * 2.6f));
        float top = e.Luck(-30, 30);
        for (int i = 0; i < 5; i++) balls.Add(((i - 2) * 33 + top * .4f, -38 - e.Luck(0, 12) + MathF.Abs(i - 2) * 7, e.Luck(26, 34) - MathF.Abs(i - 2) * 3));
        for (int i = 0; i < 2; i++) balls.Add((top + (i - .5f) * 42, -68 - e.Luck(0, 12), e.Luck(24, 32)));
        e.Around(p.Number(0), 170 * size, x =>
        {
            c.Save();
            c.Translate(x, p.Number(1));
            c.Scale(p.Has("flip") ? -size : size, size);
            c.SaveLayer(new SKRect(-170, -140, 170, 40), null);
            Puffs.Draw(c, t, 0, false, p.Seed, [.. balls]);
            using (var low = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new(0, -34), new(0, 12), [SKColors.White, SKColors.White.Fade(.12f)], SKShaderTileMode.Clamp) }) c.DrawRect(-170, -140, 340, 180, low);
            c.Restore();
            c.Restore();
        });
    }

    /// <summary>shade X Y RX RY STRENGTH: the shadow of a cloud or a wall. It groups what lies in it.</summary>
    public static void Shade(Easel e, Phrase p) => Pool(e, p, e.Light.Shade, SKBlendMode.Multiply);

    /// <summary>pool X Y RX RY STRENGTH #COLOR: lamplight on the ground.</summary>
    public static void Lamplight(Easel e, Phrase p) => e.Glow(p.Number(0), p.Number(1), p.Number(2, 200), p.Colors.Count > 0 ? p.Colors[0] : "#FFB050", p.Number(4, .4f), p.Number(3, 60) / p.Number(2, 200));

    /// <summary>shine X Y RX RY STRENGTH: a spot of sun.</summary>
    public static void Shine(Easel e, Phrase p) => Pool(e, p, e.Light.Sun, SKBlendMode.SoftLight);

    private static void Pool(Easel e, Phrase p, SKColor color, SKBlendMode blend)
    {
        float rx = p.Number(2, 200), ry = p.Number(3, 80), strength = p.Number(4, .4f);
        if (p.Colors.Count > 0) color = p.Color("#FFFFFF").Base;
        e.Canvas.Save();
        e.Canvas.Translate(p.Number(0), p.Number(1));
        e.Canvas.Scale(1, ry / rx);
        using var paint = Ink.Glow(0, 0, rx, color.Fade(strength), color.Fade(strength * .85f), color.Fade(strength * .4f), color.Fade(0));
        paint.BlendMode = blend;
        e.Canvas.DrawCircle(0, 0, rx, paint);
        e.Canvas.Restore();
    }

    /// <summary>mound X Y WIDTH HEIGHT #COLOR: a round hill on a plain.</summary>
    public static void Mound(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float x = p.Number(0), y = p.Number(1), w = p.Number(2, 200) / 2, h = p.Number(3, 60);
        var t = p.Color("#93DA52");
        Patch(c, x + w * .3f, y - 4, w * 1.15f, h * .5f, Palette.Ink, .3f);
        using var hill = Shape.Svg($"M{x - w * 1.1f},{y + h * .12f} C{x - w * .7f},{y - h * .1f} {x - w * .5f},{y - h} {x},{y - h} C{x + w * .5f},{y - h} {x + w * .7f},{y - h * .1f} {x + w * 1.1f},{y + h * .12f} C{x + w * .5f},{y + h * .3f} {x - w * .5f},{y + h * .3f} {x - w * 1.1f},{y + h * .12f}Z");
        using (var body = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x - w * .35f, y - h * .85f), w * 1.5f, [Ink.Mix(t.Light, SKColors.White, .15f), t.Light, t.Base, Ink.Mix(t.Base, t.Shade, .7f)], [0, .25f, .62f, 1], SKShaderTileMode.Clamp) })
        {
            c.SaveLayer(new SKRect(x - w * 1.2f, y - h * 1.1f, x + w * 1.2f, y + h * .4f), null);
            c.DrawPath(hill, body);
            using var foot = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = SKShader.CreateLinearGradient(new(0, y - h * .25f), new(0, y + h * .2f), [SKColors.White, SKColors.White.Fade(0)], SKShaderTileMode.Clamp) };
            c.DrawRect(x - w * 1.2f, y - h * 1.1f, w * 2.4f, h * 1.5f, foot);
            c.Restore();
        }
    }

    /// <summary>mist Y HEIGHT STRENGTH: air that lies in a valley.</summary>
    public static void Mist(Easel e, Phrase p)
    {
        float y = p.Number(0, 300), height = p.Number(1, 60), strength = p.Number(2, .6f);
        var air = p.Colors.Count > 0 ? p.Color("#FFFFFF").Base : Ink.Mix(e.Light.Air, e.Light.Sun, .3f);
        var r = new SKRect(e.Area.Left - 20, y - height, e.Area.Right + 20, y + height);
        using var paint = Ink.Down(r, air.Fade(0), air.Fade(strength * .6f), air.Fade(strength), air.Fade(strength * .4f), air.Fade(0));
        e.Canvas.DrawRect(r, paint);
    }

    /// <summary>A flat spot of light or shade with a soft edge; cheaper than a blur.</summary>
    public static void Patch(SKCanvas c, float x, float y, float rx, float ry, SKColor color, float alpha)
    {
        c.Save();
        c.Translate(x, y);
        c.Scale(1, ry / rx);
        using var paint = Ink.Glow(0, 0, rx, color.Fade(alpha), color.Fade(alpha * .6f), color.Fade(0));
        c.DrawCircle(0, 0, rx, paint);
        c.Restore();
    }
}
