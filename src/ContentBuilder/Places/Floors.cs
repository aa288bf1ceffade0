using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>The ground that figures stand on. It is lightest where they stand, and quiet there.</summary>
internal static class Floors
{
    /// <summary>grass Y HEIGHT #COLOR: also moss, heather or snow, by its colour.</summary>
    public static void Grass(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#8ED653");
        float top = p.Number(0, 330);
        var line = Relief.Wave(e.Area, top, p.Number(1, 8), p.Seed, 3);
        using var ground = Relief.Below(e.Area, line);
        var r = new SKRect(0, top - 10, 0, e.Area.Bottom);
        using (var body = Ink.Down(r, Ink.Mix(t.Light, t.Base, .4f), t.Base, t.Base, Ink.Mix(t.Base, t.Shade, .8f))) c.DrawPath(ground, body);
        c.Inside(ground, () =>
        {
            float deep = e.Area.Bottom - top;
            for (int i = 0; i < 16; i++)
            {
                float v = e.Luck(0, 1), w = 50 + 110 * v;
                Relief.Patch(c, e.Luck(e.Area.Left, e.Area.Right), top + v * deep, w, w * .2f, i % 2 == 0 ? t.Light : t.Shade, .45f);
            }
            if (!p.Has("bare")) Blades(e, t, top, deep, (int)(e.Area.Width * deep / 2400));
            using var crest = Ink.Stroke(t.Light, 5, 1.5f);
            c.DrawPath(ground, crest);
        });
    }

    private static void Blades(Easel e, Tone t, float top, float deep, int count)
    {
        for (int i = 0; i < count; i++)
        {
            float v = i / (float)count, x = e.Luck(e.Area.Left, e.Area.Right), y = top + 8 + v * deep, s = .4f + v * .8f;
            e.Canvas.Line($"M{x - 5 * s},{y - 6 * s} Q{x - 1 * s},{y - 4 * s} {x},{y} Q{x + 1 * s},{y - 7 * s} {x + 4 * s},{y - 10 * s} M{x},{y} L{x},{y - 11 * s}", (i % 3 == 0 ? t.Deep : i % 3 == 1 ? t.Shade : t.Light).Fade(.55f), 2 * s);
        }
    }

    /// <summary>clearing X Y RX RY #COLOR: bare ground with a soft edge, where the two troops meet.</summary>
    public static void Clearing(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float x = p.Number(0, 360), y = p.Number(1, 470), rx = p.Number(2, 430), ry = p.Number(3, 96);
        var t = p.Color("#F4D794");
        using var edge = new SKPathBuilder();
        for (int i = 0; i <= 180; i++)
        {
            float a = i * MathF.Tau / 180, r = 1 + .008f * MathF.Sin(a * 5 + p.Seed) + .006f * MathF.Sin(a * 9) + .004f * MathF.Sin(a * 31);
            float px = x + MathF.Cos(a) * rx * r, py = y + MathF.Sin(a) * ry * r;
            if (i == 0) edge.MoveTo(px, py); else edge.LineTo(px, py);
        }
        using var spot = edge.Detach();
        c.Flat(spot, t.Deep.Fade(.35f), 5);
        c.At(0, 3, 1, () => c.Fade(spot, Ink.Mix(t.Light, t.Base, .3f), t.Base, Ink.Mix(t.Base, t.Shade, .4f)));
        c.Inside(spot, () =>
        {
            Relief.Patch(c, x - rx * .05f, y - ry * .1f, rx * .8f, ry * .8f, t.Light, .8f);
            for (int i = 0; i < 26; i++)
            {
                float a = e.Luck(0, MathF.Tau), d = MathF.Sqrt(e.Luck(.2f, 1)), px = x + MathF.Cos(a) * d * rx, py = y + MathF.Sin(a) * d * ry, r = e.Luck(3, 10);
                c.Flat(Shape.Oval(px + 1, py + r * .2f, r, r * .38f), t.Shade.Fade(.7f));
                c.Flat(Shape.Oval(px, py, r, r * .36f), t.Light.Fade(.9f));
            }
        });
    }

    /// <summary>track Y1 Y2 #COLOR #GRASS [ruts] [steps] [stones]: the road that a troop walks along, from edge to edge.</summary>
    public static void Track(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float top = p.Number(0, 372), low = p.Number(1, 560);
        var (t, grass) = (p.Color("#F4D794"), p.Color("#7CC84A", 1));
        var (far, near) = (Relief.Wave(e.Area, top, 7, p.Seed, 7), Relief.Wave(e.Area, low, 10, p.Seed + 3, 7));
        using var build = new SKPathBuilder();
        build.MoveTo(-60, far(-60));
        for (float x = -60; x <= e.Area.Width + 60; x += 5) build.LineTo(x, far(x));
        for (float x = e.Area.Width + 60; x >= -60; x -= 5) build.LineTo(x, near(x));
        build.Close();
        using var road = build.Detach();
        c.At(0, -3, 1, () => c.Flat(road, grass.Deep.Fade(.5f), 3));
        c.Fade(road, Ink.Mix(t.Light, t.Base, .25f), Ink.Mix(t.Light, t.Base, .6f), t.Base, Ink.Mix(t.Base, t.Shade, .6f));
        c.Inside(road, () =>
        {
            for (int i = 0; i < 14; i++) Relief.Patch(c, e.Luck(60, e.Area.Width - 60), e.Luck(top, low), e.Luck(60, 150), e.Luck(12, 30), i % 2 == 0 ? t.Light : t.Shade, .4f);
            if (p.Has("ruts")) foreach (float k in new[] { .3f, .68f }) Groove(e, t, x => far(x) + (near(x) - far(x)) * k);
            for (int i = 0; i < (p.Has("stones") ? 60 : 24); i++)
            {
                float v = e.Luck(0, 1), x = e.Luck(14, e.Area.Width - 14), y = top + v * (low - top), r = (p.Has("stones") ? e.Luck(9, 24) : e.Luck(3, 8)) * (.6f + v * .6f);
                c.Flat(Shape.Oval(x + 1, y + r * .16f, r, r * .42f), t.Shade.Fade(.8f));
                c.Flat(Shape.Oval(x, y, r, r * .38f), Ink.Mix(t.Light, t.Base, e.Luck(0, .5f)));
            }
            if (p.Has("steps"))
                for (int i = 0; i < 16; i++)
                {
                    float x = 20 + i * 44, y = top + (low - top) * (.55f + (i % 2 == 0 ? .07f : -.03f));
                    c.Flat(Shape.Oval(x, y, 10, 4.4f), t.Deep.Fade(.5f));
                    c.Flat(Shape.Oval(x + 12, y - 1, 4, 3), t.Deep.Fade(.5f));
                }
            using var shade = Ink.Stroke(t.Deep.Fade(.5f), 9, 3);
            c.DrawPath(road, shade);
        });
        // Grass grows over both edges, so that neither is a line.
        for (float x = 6; x < e.Area.Width - 4; x += e.Luck(7, 18))
        {
            Blade(e, grass, x, far(x) + 3, e.Luck(.4f, .7f));
            Blade(e, grass, x, near(x) + 6, e.Luck(.8f, 1.5f));
        }
    }

    private static void Groove(Easel e, Tone t, Func<float, float> at)
    {
        using var build = new SKPathBuilder();
        build.MoveTo(-10, at(-10));
        for (float x = 0; x <= e.Area.Width + 10; x += 10) build.LineTo(x, at(x));
        using var line = build.Detach();
        e.Canvas.Rim(line, t.Shade.Fade(.36f), 13, 4);
        e.Canvas.At(0, 6, 1, () => e.Canvas.Rim(line, t.Light.Fade(.5f), 4, 2));
    }

    private static void Blade(Easel e, Tone t, float x, float y, float s) => e.Canvas.At(x, y, s, () =>
        e.Canvas.Flat(Shape.Svg("M-9,0 Q-9,-9 -14,-15 Q-5,-12 -3,-6 Q-2,-15 2,-21 Q4,-13 4,-6 Q8,-12 14,-14 Q9,-8 9,0Z"), e.Random.Next(3) switch { 0 => t.Light, 1 => t.Base, _ => t.Shade }));

    /// <summary>tiles Y #COLOR: a roof that slopes towards the viewer.</summary>
    public static void Tiles(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#8468D8");
        float top = p.Number(0, 900);
        using (var body = Ink.Down(new SKRect(0, top, 0, e.Area.Bottom), t.Base, t.Shade)) c.DrawRect(new SKRect(-20, top, e.Area.Width + 20, e.Area.Bottom + 20), body);
        var rows = new List<(float Y, float Size)>();
        for (float y = top + 6, size = 40; y < e.Area.Bottom + 60; y += size * .62f, size *= 1.12f) rows.Add((y, size));
        // From below: each row lies on the one beneath it.
        for (int row = rows.Count - 1; row >= 0; row--)
        {
            var (y, size) = rows[row];
            for (float x = e.Area.MidX - MathF.Ceiling(e.Area.MidX / size + 1) * size + row % 2 * size / 2; x < e.Area.Width + size; x += size)
            {
                using var tile = Shape.Svg($"M{x - size / 2},{y - size * .5f} L{x + size / 2},{y - size * .5f} L{x + size / 2},{y} C{x + size / 2},{y + size * .42f} {x - size / 2},{y + size * .42f} {x - size / 2},{y}Z");
                c.At(0, 5, 1, () => c.Flat(tile, t.Line.Fade(.5f), 2));
                float luck = e.Luck(0, 1);
                c.Fade(tile, Ink.Mix(t.Shade, t.Deep, .4f), Ink.Mix(t.Base, luck < .3f ? t.Light : t.Shade, .35f * luck), Ink.Mix(t.Base, t.Light, .3f));
                c.Rim(tile, t.Deep.Fade(.5f), 2);
            }
        }
        c.Toy(Shape.Box(-20, top - 12, e.Area.Width + 40, 26, 11), t with { Base = t.Light }, 3, 7);
    }

    /// <summary>stage X Y #STONE #COLOR: the round stone that a hero stands on.</summary>
    public static void Stage(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var (stone, t) = (p.Color("#FFF0CC"), p.Color("#FFD02E", 1));
        c.At(p.Number(0, 360), p.Number(1, 742), 1, () =>
        {
            c.Ground(0, 26, 640, .4f);
            c.Toy(Shape.Oval(0, 20, 268, 66), stone with { Light = stone.Shade, Base = stone.Deep, Shade = stone.Deep }, 3, 8);
            c.Toy(Shape.Oval(0, 0, 268, 66), stone, 3, 12);
            c.Toy(Shape.Oval(0, 0, 214, 50), t with { Line = t.Deep }, 2.4f, 8);
            c.Rim(Shape.Oval(0, 0, 190, 43), t.Light.Fade(.9f), 3);
            for (int i = 0; i < 16; i++)
            {
                float turn = (i + .5f) * MathF.Tau / 16;
                c.Flat(Shape.Oval(MathF.Cos(turn) * 241, MathF.Sin(turn) * 58, 8, 4.4f), t.Base);
            }
        });
    }

    /// <summary>rails Y #BED: a track for mine cars, from edge to edge.</summary>
    public static void Rails(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float y = p.Number(0, 560);
        var (wood, iron) = (Tone.Of("#A06A44"), Tone.Of("#9098C4"));
        c.Flat(Shape.Box(-20, y - 6, e.Area.Width + 40, 54, 8), p.Color("#A88898").Shade.Fade(.7f), 4);
        for (float x = 15; x < e.Area.Width; x += 30) c.Toy(Shape.Round(3, (x - 8, y - 4), (x + 8, y - 4), (x + 10, y + 42), (x - 10, y + 42)), wood, 2, 4);
        foreach (float rail in new[] { y + 4, y + 27 })
        {
            c.Flat(Shape.Box(-20, rail + 5, e.Area.Width + 40, 6, 0), Palette.Ink.Fade(.4f));
            c.Toy(Shape.Box(-20, rail, e.Area.Width + 40, 8, 2), iron, 1.8f, 3);
        }
    }

    /// <summary>path WIDTH #COLOR X,Y ...: a way that gets wider towards the viewer; WIDTH is that at its last point.</summary>
    public static void Path(Easel e, Phrase p)
    {
        var points = p.Points(1);
        var t = p.Color("#F4D794");
        float far = points[0].Y, near = points[^1].Y;
        var way = new Ribbon(points, y => p.Number(0, 160) * (.06f + .94f * MathF.Pow(Math.Clamp((y - far) / (near - far), 0, 1), 1.4f)));
        using (var edge = way.Outline(1.14f)) e.Canvas.Flat(edge, t.Deep.Fade(.45f), 2);
        using var body = way.Outline();
        e.Canvas.Fade(body, Ink.Mix(t.Light, e.Light.Air, .3f), t.Base);
        for (int i = 3; i < way.Dots.Length; i++)
        {
            var at = way.Beside(i, e.Luck(-.9f, .9f));
            float r = way.Half[i] * e.Luck(.04f, .12f);
            e.Canvas.Flat(Shape.Oval(at.X, at.Y, r, r * .4f), (i % 2 == 0 ? t.Light : t.Shade).Fade(.8f));
        }
    }

    /// <summary>paving Y VANISH-X SIZE #COLOR [boards] [level] [open]: slabs or boards that run towards the horizon; "level" ones lie across, so that fields join.</summary>
    public static void Paving(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var t = p.Color("#B9B4E4");
        float top = p.Number(0, 330), eye = p.Number(1, e.Area.MidX), deep = e.Area.Bottom - top;
        bool boards = p.Has("boards");
        var r = new SKRect(e.Area.Left - 20, top, e.Area.Right + 20, e.Area.Bottom + 20);
        using (var body = Ink.Down(r, Ink.Mix(t.Light, t.Base, .25f), Ink.Mix(t.Light, t.Base, .55f), t.Base, t.Shade)) c.DrawRect(r, body);
        c.Inside(r, () =>
        {
            bool level = p.Has("level");
            float size = level ? e.Area.Width / (boards ? 3 : 7) : p.Number(2, boards ? 34 : 60), horizon = top - deep * .55f;
            float Edge(float i, float y) => level ? eye + i * size : eye + i * size * (y - horizon) / (top - horizon);
            int half = (int)(e.Area.Width / size) + 2, row = 0;
            for (float y = top, step = boards && !level ? deep * 2 : 15; y < r.Bottom; y += step, step *= 1.3f, row++)
                for (int i = -half; i < half; i++)
                {
                    float shift = level ? row * .37f % 1 : boards ? 0 : row % 2 * .5f, low = MathF.Min(y + step, r.Bottom + 20);
                    using var slab = Shape.Round(boards ? .5f : 3.5f, (Edge(i + shift, y), y), (Edge(i + 1 + shift, y), y), (Edge(i + 1 + shift, low), low), (Edge(i + shift, low), low));
                    float luck = e.Luck(0, 1);
                    c.Flat(slab, (luck < .5f ? t.Light : t.Shade).Fade(luck is < .25f or > .75f ? .3f : .12f));
                    c.Rim(slab, t.Deep.Fade(.42f), 2.2f);
                    c.Line($"M{Edge(i + shift, y) + 2},{y + 2} L{Edge(i + 1 + shift, y) - 2},{y + 2}", t.Light.Fade(.6f), 1.6f);
                    if (boards && !level && luck > .3f)
                    {
                        float cut = top + deep * e.Luck(.08f, .95f);
                        c.Line($"M{Edge(i, cut)},{cut} L{Edge(i + 1, cut)},{cut}", t.Deep.Fade(.5f), 2.2f);
                    }
                }
            Relief.Patch(c, eye, top + deep * .45f, e.Area.Width * .6f, deep * .4f, t.Light, .55f);
            using var shade = Ink.Down(new SKRect(0, top, 0, top + 26), t.Line.Fade(.4f), t.Line.Fade(0));
            if (!p.Has("open")) c.DrawRect(r.Left, top, r.Width, 26, shade);
        });
    }
}
