using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>A chapter's road. It becomes a bridge over water and a stair on a cliff by itself.</summary>
internal static class Road
{
    /// <summary>road WIDTH #COLOR X,Y ... [rails] [lit]: the first point lies outside the picture, each other one is a stage's stop.</summary>
    public static void Paint(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var (land, points, t) = (e.Land!, p.Points(1), p.Color("#F6DDA4"));
        var road = new Ribbon(points, y => p.Number(0, 40) * land.Scale(y));
        using (var bed = road.Outline(1.3f)) c.At(2, 4, 1, () => c.Flat(bed, Palette.Ink.Fade(.28f), 3));
        using (var bed = road.Outline(1.16f)) c.Flat(bed, Ink.Mix(t.Shade, t.Deep, .5f));
        using (var body = road.Outline()) c.Flat(body, t.Base);
        using (var middle = road.Outline(.55f)) c.At(-1, -1, 1, () => c.Flat(middle, Ink.Mix(t.Light, t.Base, .25f), 2));
        for (int i = 2; i < road.Dots.Length - 1; i += 2)
        {
            var at = road.Beside(i, e.Luck(-.9f, .9f));
            float r = e.Luck(1.6f, 4.2f) * land.Scale(at.Y);
            c.Flat(Shape.Oval(at.X, at.Y + 1, r, r * .6f), t.Shade);
            c.Flat(Shape.Oval(at.X, at.Y, r, r * .5f), t.Light);
        }
        if (p.Has("rails")) Rails(e, road);
        for (int i = 0; i < road.Dots.Length; i++)
        {
            var dot = road.Dots[i];
            land.Take(dot.X - road.Half[i] - 5, dot.Y - road.Half[i] * .7f - 2, dot.X + road.Half[i] + 5, dot.Y + road.Half[i] * .7f + 3);
        }
        foreach (var (from, to) in Runs(road, land.Cliffs, 1)) Stair(e, t, road, from, to);
        foreach (var (from, to) in Runs(road, land.Waters, 3)) Bridge(e, road, from, to);
        foreach (var (x, y) in points.Skip(1))
        {
            float s = land.Scale(y);
            land.Take(x - 44 * s, y - 62 * s, x + 44 * s, y + 26 * s);
            land.Stops.Add(new SKPoint(x, y));
            Stop(c, t, x, y, s);
            if (p.Has("lit")) e.Glow(x, y, 160 * s, "#FF9C40", .62f, .55f);
        }
    }

    private static void Stop(SKCanvas c, Tone t, float x, float y, float s) => c.At(x, y, s, () =>
    {
        c.Flat(Shape.Oval(5, 11, 42, 25), Palette.Ink.Fade(.35f), 4);
        c.Toy(Shape.Oval(0, 6, 39, 23), t with { Light = t.Shade, Base = t.Deep, Shade = t.Deep }, 2.4f, 5);
        c.Toy(Shape.Oval(0, 0, 39, 23), t with { Base = Ink.Mix(t.Base, t.Light, .5f) }, 0, 7);
        c.Rim(Shape.Oval(0, 0, 28, 15.5f), t.Shade.Fade(.6f), 2.4f);
    });

    /// <summary>Parts of the road that lie on water or on a cliff, a little longer than that.</summary>
    private static List<(int From, int To)> Runs(Ribbon road, List<SKPath> places, int more)
    {
        var runs = new List<(int, int)>();
        int from = -1;
        for (int i = 0; i <= road.Dots.Length; i++)
        {
            bool within = i < road.Dots.Length && places.Exists(place => place.Contains(road.Dots[i].X, road.Dots[i].Y));
            if (within && from < 0) from = i;
            if (within || from < 0) continue;
            var run = (From: Math.Max(0, from - more), To: Math.Min(road.Dots.Length - 1, i + more));
            if (runs.Count > 0 && runs[^1].Item2 >= run.From - 2) runs[^1] = (runs[^1].Item1, run.To);
            else runs.Add(run);
            from = -1;
        }
        return runs;
    }

    private static void Stair(Easel e, Tone t, Ribbon road, int from, int to)
    {
        using (var wall = road.Outline(1.3f, from, to)) e.Canvas.Toy(wall, t with { Base = t.Shade, Light = t.Base }, 2.4f, 4);
        for (int i = from; i <= to; i++)
        {
            var (a, b, way) = (road.Beside(i, -1), road.Beside(i, 1), road.Way(i));
            e.Canvas.Line($"M{a.X},{a.Y + 2} L{b.X},{b.Y + 2}", t.Deep, 4);
            e.Canvas.Line($"M{a.X},{a.Y - 1} L{b.X},{b.Y - 1}", t.Light, 3);
            if (MathF.Abs(way.Y) < .3f) i++;
        }
    }

    private static void Bridge(Easel e, Ribbon road, int from, int to)
    {
        var c = e.Canvas;
        var t = Tone.Of("#D09558");
        float Lift(int i) => -MathF.Sin((i - from) * MathF.PI / MathF.Max(1, to - from)) * MathF.Min(12, (to - from) * .5f);
        using (var shade = road.Outline(1.25f, from, to)) c.At(6, 12, 1, () => c.Flat(shade, Palette.Ink.Fade(.4f), 4));
        foreach (float side in new[] { -1.3f, 1.3f })
            for (int i = from; i <= to; i += 5)
            {
                var foot = road.Beside(i, side);
                c.Toy(Shape.Limb(foot.X, foot.Y + Lift(i), 3.4f, foot.X, foot.Y + 16, 3.4f), t with { Base = t.Shade }, 1.8f);
            }
        for (int i = from; i < to; i++)
        {
            var (a, b, d, f) = (road.Beside(i, -1.3f), road.Beside(i, 1.3f), road.Beside(i + 1, 1.3f), road.Beside(i + 1, -1.3f));
            float up = Lift(i);
            using var plank = Shape.Round(1.5f, (a.X, a.Y + up), (b.X, b.Y + up), (d.X, d.Y + up), (f.X, f.Y + up));
            c.Rim(plank, t.Line, 2.6f);
            c.Flat(plank, i % 3 == 0 ? t.Light : i % 3 == 1 ? t.Base : Ink.Mix(t.Base, t.Light, .5f));
        }
        foreach (float side in new[] { -1.3f, 1.3f })
        {
            using var rail = new SKPathBuilder();
            for (int i = from; i <= to; i++)
            {
                var at = road.Beside(i, side);
                if (i == from) rail.MoveTo(at.X, at.Y + Lift(i) - 14); else rail.LineTo(at.X, at.Y + Lift(i) - 14);
                if ((i - from) % 5 == 0 || i == to) c.Toy(Shape.Limb(at.X, at.Y + Lift(i) - 16, 3, at.X, at.Y + Lift(i), 3), t, 1.8f);
            }
            using var line = rail.Detach();
            c.Rim(line, t.Line, 6.6f);
            c.Rim(line, t.Light, 3.2f);
        }
    }

    private static void Rails(Easel e, Ribbon road)
    {
        var (wood, iron) = (Tone.Of("#A06A44"), Tone.Of("#8890B8"));
        for (int i = 1; i < road.Dots.Length; i += 2)
        {
            var (a, b) = (road.Beside(i, -.85f), road.Beside(i, .85f));
            e.Canvas.Line($"M{a.X},{a.Y + 1} L{b.X},{b.Y + 1}", wood.Line, 7);
            e.Canvas.Line($"M{a.X},{a.Y} L{b.X},{b.Y}", wood.Base, 4.4f);
        }
        foreach (float side in new[] { -.52f, .52f })
        {
            using var rail = road.Line(side);
            e.Canvas.At(0, 1.5f, 1, () => e.Canvas.Rim(rail, iron.Line, 6));
            e.Canvas.Rim(rail, iron.Base, 4);
            e.Canvas.At(-.6f, -1, 1, () => e.Canvas.Rim(rail, iron.Light, 1.6f));
        }
    }
}
