using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>The ground of a chapter's map, seen from a hill: plains, cliffs, waters and the road with its stops.</summary>
internal static class Country
{
    /// <summary>land Y [HEIGHT AIR] #COLOR: the ground from the horizon down. It comes first.</summary>
    public static void Ground(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float top = p.Number(0, 190), deep = e.Area.Bottom - top;
        var t = p.Color("#8ED653");
        e.Land = new Land(top, e.Area.Bottom) { Grass = t };
        using var ground = Relief.Below(e.Area, Relief.Wave(e.Area, top, p.Number(1, 12), p.Seed, 3));
        using (var body = Ink.Down(new SKRect(0, top, 0, e.Area.Bottom), Ink.Mix(Ink.Mix(t.Light, t.Base, .5f), e.Light.Air, p.Number(2, .4f)), Ink.Mix(t.Light, t.Base, .6f), t.Base, Ink.Mix(t.Base, t.Shade, .5f))) c.DrawPath(ground, body);
        c.Inside(ground, () =>
        {
            for (int i = 0; i < 54; i++)
            {
                float y = top + e.Luck(0, 1) * deep, w = e.Luck(60, 190) * e.Land.Scale(y);
                Relief.Patch(c, e.Luck(0, e.Area.Width), y, w, w * .32f, i % 2 == 0 ? t.Light : t.Shade, .42f);
            }
            for (int i = 0; i < 420; i++)
            {
                float x = e.Luck(0, e.Area.Width), y = top + 14 + e.Luck(0, 1) * deep, s = e.Land.Scale(y) * .8f;
                c.Line($"M{x - 4 * s},{y - 5 * s} L{x},{y} L{x + 3 * s},{y - 8 * s}", (i % 3 == 0 ? t.Light : t.Deep).Fade(.4f), 1.9f * s);
            }
        });
    }

    /// <summary>bay Y #COLOR: open water instead of land, for isles. It comes first.</summary>
    public static void Bay(Easel e, Phrase p)
    {
        float top = p.Number(0, 190);
        Relief.Sea(e, p);
        e.Land = new Land(top, e.Area.Bottom) { Grass = Palette.Green };
        e.Land.Waters.Add(Shape.Box(e.Area.Left - 100, top, e.Area.Width + 200, e.Area.Bottom - top + 100, 0));
    }

    /// <summary>isle HIGH #TURF #ROCK X,Y ...: dry land in a bay.</summary>
    public static void Isle(Easel e, Phrase p)
    {
        var c = e.Canvas;
        float high = p.Number(0, 26);
        var (turf, rock) = (p.Color("#F6E0A0"), p.Color("#D8A878", 1));
        using var isle = Closed(p.Points(1));
        using var foot = Shape.Move(isle, isle.Bounds.MidX, isle.Bounds.MidY, 1.04f, 1.04f, 0, high);
        c.At(0, high * .4f, 1, () =>
        {
            c.Rim(foot, SKColors.White.Fade(.35f), 40, 5);
            c.Rim(foot, SKColors.White.Fade(.85f), 12);
            c.At(14, 16, 1, () => c.Flat(foot, SKColor.Parse("#0E5AA8").Fade(.35f), 10));
        });
        for (float down = high; down > 0; down -= 3)
            c.At(0, down, 1, () => c.Flat(isle, Ink.Mix(rock.Base, rock.Deep, down / high)));
        c.Rim(isle, turf.Deep.Fade(.8f), 3);
        c.Fade(isle, Ink.Mix(turf.Light, turf.Base, .3f), turf.Base, Ink.Mix(turf.Base, turf.Shade, .4f));
        var b = isle.Bounds;
        c.Inside(isle, () =>
        {
            c.Rim(isle, turf.Light, 7, 2);
            for (int i = 0; i < b.Width * b.Height / 2600; i++) Relief.Patch(c, e.Luck(b.Left, b.Right), e.Luck(b.Top, b.Bottom), e.Luck(20, 60), e.Luck(8, 18), i % 2 == 0 ? turf.Light : turf.Shade, .45f);
        });
        for (int i = 0; i < e.Land!.Waters.Count; i++) e.Land.Waters[i] = e.Land.Waters[i].Op(isle, SKPathOp.Difference) ?? e.Land.Waters[i];
    }

    /// <summary>field #COLOR X,Y ...: a patch of other ground, such as corn, sand or snow.</summary>
    public static void Field(Easel e, Phrase p)
    {
        var t = p.Color("#F2D06A");
        using var patch = Closed(p.Points());
        e.Canvas.Flat(patch, t.Deep.Fade(.35f), 4);
        e.Canvas.Fade(patch, Ink.Mix(t.Light, t.Base, .3f), t.Base);
        e.Canvas.Inside(patch, () =>
        {
            var b = patch.Bounds;
            if (p.Has("rows"))
                for (float x = b.Left - b.Height; x < b.Right; x += 13)
                {
                    e.Canvas.Line($"M{x},{b.Bottom} L{x + b.Height * .5f},{b.Top}", t.Shade.Fade(.75f), 5);
                    e.Canvas.Line($"M{x - 3},{b.Bottom} L{x + b.Height * .5f - 3},{b.Top}", t.Light.Fade(.8f), 2.4f);
                }
            else
                for (int i = 0; i < 14; i++) Relief.Patch(e.Canvas, e.Luck(b.Left, b.Right), e.Luck(b.Top, b.Bottom), e.Luck(30, 80), e.Luck(10, 24), i % 2 == 0 ? t.Light : t.Shade, .4f);
        });
    }

    /// <summary>cliff HIGH #ROCK #TURF X,Y ...: the land above this line lies higher. The face gets lower towards ends inside the picture.</summary>
    public static void Cliff(Easel e, Phrase p)
    {
        var c = e.Canvas;
        var (rock, turf) = (p.Color("#C09A7A"), p.Color("#9ADB58", 1));
        var edge = new Ribbon(p.Points(1), static _ => 2);
        var dots = edge.Dots;
        float[] high = new float[dots.Length];
        for (int i = 0; i < dots.Length; i++)
        {
            float ends = MathF.Min(dots[0].X <= 0 ? 1 : i / 16f, dots[^1].X >= e.Area.Width ? 1 : (dots.Length - 1 - i) / 16f);
            high[i] = p.Number(0, 50) * Math.Clamp(MathF.Sqrt(MathF.Max(ends, 0)), .04f, 1) * (1 + .1f * MathF.Sin(i * .31f));
        }
        using var face = Face(dots, high, 0);
        e.Land!.Cliffs.Add(new SKPath(face));
        using (var shade = Face(dots, high, 1)) c.At(10, 12, 1, () => c.Flat(shade, Palette.Ink.Fade(.34f), 9));
        c.Rim(face, rock.Line, 4);
        c.Fade(face, rock.Base, rock.Shade);
        c.Inside(face, () => Facets(e, rock, dots, high));
        Lip(e, turf, dots);
        Foot(e, rock, dots, high);
        for (int i = 0; i < dots.Length; i++) e.Land.Take(dots[i].X - 2, dots[i].Y + high[i] * .25f, dots[i].X + 2, dots[i].Y + high[i]);
    }

    private static SKPath Face(SKPoint[] dots, float[] high, float more)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(dots[0]);
        foreach (var dot in dots) path.LineTo(dot);
        for (int i = dots.Length - 1; i >= 0; i--) path.LineTo(dots[i].X, dots[i].Y + high[i] + more + (i % 5 == 0 ? 3 : 0));
        path.Close();
        return path.Detach();
    }

    private static void Facets(Easel e, Tone t, SKPoint[] dots, float[] high)
    {
        for (int i = 0; i + 1 < dots.Length;)
        {
            int next = Math.Min(dots.Length - 1, i + e.Random.Next(2, 7));
            var (a, b) = (dots[i], dots[next]);
            // Columns that look to the left are in the sun.
            float slope = (b.Y - a.Y) / MathF.Max(MathF.Abs(b.X - a.X), 1) * (b.X < a.X ? -1 : 1);
            float lit = Math.Clamp(.5f + slope * .6f + e.Luck(-.3f, .3f), 0, 1);
            using var column = Shape.Round(3, (a.X, a.Y - 4), (b.X, b.Y - 4), (b.X + e.Luck(-4, 4), b.Y + high[next] + 6), (a.X + e.Luck(-2, 2), a.Y + high[i] + 6));
            e.Canvas.Fade(column, Ink.Mix(t.Shade, t.Light, lit), Ink.Mix(t.Deep, t.Base, lit));
            e.Canvas.Line($"M{b.X},{b.Y} l{e.Luck(-3, 3)},{high[next]}", t.Deep.Fade(.6f), 2.2f);
            if (next - i > 2) e.Canvas.Line($"M{a.X + 3},{a.Y + high[i] * e.Luck(.35f, .8f)} L{b.X - 3},{b.Y + high[next] * e.Luck(.35f, .8f)}", t.Deep.Fade(.4f), 2);
            i = next;
        }
    }

    /// <summary>Stones and grass hide the hard line where the face meets the ground.</summary>
    private static void Foot(Easel e, Tone rock, SKPoint[] dots, float[] high)
    {
        for (int i = 3; i < dots.Length; i += e.Random.Next(3, 8))
        {
            if (high[i] < 10) continue;
            float x = dots[i].X, y = dots[i].Y + high[i] + 3, s = e.Land!.Scale(y) * e.Luck(.35f, .8f);
            if (e.Random.Next(3) == 0) e.Stand(x, y + 3, s, false, i, inner => Rocks.Block(inner, rock, 0, 0, 22, 20, new Phrase("", 0, "rock")));
            else e.Stand(x, y + 2, s, false, i, inner => Plants.Blades(inner, e.Land!.Grass with { Base = e.Land.Grass.Shade }, 7, 30, 26));
        }
    }

    /// <summary>Turf that hangs over the edge.</summary>
    private static void Lip(Easel e, Tone t, SKPoint[] dots)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(dots[0].X, dots[0].Y - 7);
        for (int i = 1; i < dots.Length; i++) path.LineTo(dots[i].X, dots[i].Y - 7);
        for (int i = dots.Length - 1; i > 0; i -= 2)
        {
            int to = Math.Max(0, i - 2);
            path.QuadTo((dots[i].X + dots[to].X) / 2, (dots[i].Y + dots[to].Y) / 2 + e.Luck(5, 15), dots[to].X, dots[to].Y + 3);
        }
        path.Close();
        using var lip = path.Detach();
        e.Canvas.Flat(lip, t.Line.Fade(.5f), 2);
        e.Canvas.Fade(lip, t.Light, Ink.Mix(t.Light, t.Base, .6f));
    }

    /// <summary>river WIDTH #COLOR X,Y ...: it falls where it crosses a cliff.</summary>
    public static void River(Easel e, Phrase p)
    {
        var river = new Ribbon(p.Points(1), y => p.Number(0, 50) * e.Land!.Scale(y));
        using var water = river.Outline();
        Water(e, p, water);
        for (int i = 4; i < river.Dots.Length - 4; i += 3)
        {
            var (a, b) = (river.Beside(i - 3, e.Luck(-.75f, .75f)), river.Way(i));
            e.Canvas.Line($"M{a.X},{a.Y} l{b.X * 22},{b.Y * 22}", SKColors.White.Fade(e.Luck(.25f, .75f)), e.Luck(1.5f, 3));
        }
        if (p.Has("hot")) Heat(e, river);
        foreach (var cliff in e.Land!.Cliffs)
        {
            using var fall = cliff.Op(water, SKPathOp.Intersect);
            if (fall is null || fall.IsEmpty || fall.Bounds.Height < 12) continue;
            Fall(e, p.Color("#4FBDF6"), fall, water);
        }
    }

    private static void Fall(Easel e, Tone t, SKPath fall, SKPath water)
    {
        var (c, b) = (e.Canvas, fall.Bounds);
        c.Fade(fall, Ink.Mix(t.Light, SKColors.White, .7f), t.Light, Ink.Mix(t.Light, t.Base, .6f), Ink.Mix(t.Light, SKColors.White, .5f));
        c.Inside(fall, () =>
        {
            for (float x = b.Left; x < b.Right; x += 5) c.Line($"M{x},{b.Top + e.Luck(-6, 16)} L{x + e.Luck(-1, 1)},{b.Bottom - e.Luck(0, 20)}", (e.Random.Next(3) == 0 ? t.Base : SKColors.White).Fade(.7f), e.Luck(1.4f, 3.2f));
        });
        for (float x = b.Left; x < b.Right; x += 7)
            if (water.Contains(x, b.Bottom - 3)) Relief.Patch(c, x, b.Bottom - 3 + e.Luck(-2, 3), 11, 8, Ink.Mix(t.Light, SKColors.White, .8f), .95f);
    }

    /// <summary>What is molten is brightest in its middle and lights its banks.</summary>
    private static void Heat(Easel e, Ribbon river)
    {
        using (var core = river.Outline(.6f)) e.Canvas.Flat(core, SKColor.Parse("#FFE070").Fade(.75f), 7);
        for (int i = 0; i < river.Dots.Length; i += 9) e.Glow(river.Dots[i].X, river.Dots[i].Y, river.Half[i] * 3.2f, "#FF7A2A", .34f, .8f);
    }

    /// <summary>lake #COLOR X,Y ...: any still water with a shore.</summary>
    public static void Lake(Easel e, Phrase p)
    {
        var water = Closed(p.Points());
        Water(e, p, water);
        var b = water.Bounds;
        e.Canvas.Inside(water, () =>
        {
            for (int i = 0; i < b.Width * b.Height / 1500; i++)
            {
                float w = e.Luck(8, 34);
                e.Canvas.Flat(Shape.Oval(e.Luck(b.Left, b.Right), e.Luck(b.Top + 10, b.Bottom), w, 2), SKColors.White.Fade(e.Luck(.2f, .65f)));
            }
        });
    }

    private static void Water(Easel e, Phrase p, SKPath water)
    {
        var c = e.Canvas;
        var t = p.Color("#4FBDF6");
        var shore = p.Color("#E8CF94", 1);
        c.Rim(water, shore.Deep.Fade(.8f), 17);
        c.At(0, -1.5f, 1, () => c.Rim(water, shore.Base, 12));
        c.Fade(water, Ink.Mix(t.Light, SKColors.White, .2f), t.Base, t.Shade);
        c.Inside(water, () =>
        {
            c.At(0, 5, 1, () => c.Rim(water, t.Deep.Fade(.55f), 8, 3));
            c.Rim(water, SKColors.White.Fade(.85f), 6);
        });
        e.Land!.Waters.Add(new SKPath(water));
        var b = water.Bounds;
        for (float x = b.Left; x < b.Right; x += 6)
            for (float y = b.Top; y < b.Bottom; y += 6) if (water.Contains(x, y)) e.Land.Take(x, y, x, y);
    }

    private static SKPath Closed((float X, float Y)[] points)
    {
        int n = points.Length;
        using var path = new SKPathBuilder();
        path.MoveTo((points[n - 1].X + points[0].X) / 2, (points[n - 1].Y + points[0].Y) / 2);
        for (int i = 0; i < n; i++)
        {
            var (a, b) = (points[i], points[(i + 1) % n]);
            path.QuadTo(a.X, a.Y, (a.X + b.X) / 2, (a.Y + b.Y) / 2);
        }
        path.Close();
        return path.Detach();
    }
}
