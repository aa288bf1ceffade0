using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>
/// A chapter's map while it is painted: a road through a landscape, with a stop for the lamp of each stage.
/// What is higher up is farther away and smaller.
/// </summary>
/// <param name="c">Where to paint.</param>
/// <param name="start">Where the road comes from, before the first stop.</param>
/// <param name="stops">The middles of the stops. The layout of the stage icons repeats them.</param>
internal sealed class Walk(SKCanvas c, SKPoint[] start, SKPoint[] stops)
{
    public const float Width = 720, Height = 1284;
    public static readonly SKRect Area = new(0, 0, Width, Height);

    private readonly SKPoint[] _way = [.. start, .. stops];
    private readonly List<(float X, float Y, Action Draw)> _things = [];

    /// <summary>How large things are at a height of the picture.</summary>
    public static float Size(float y) => .56f + .44f * Math.Clamp((y - 390) / 630, 0, 1.1f);

    /// <summary>A band that lies on the ground: thinner where it runs across, wider where it runs away from the viewer.</summary>
    public static SKPath Band(SKPoint[] way, float half, float flat)
    {
        var (left, right) = (new List<SKPoint>(), new List<SKPoint>());
        for (int i = 0; i + 1 < way.Length; i++)
            for (float k = 0; k < 1; k += 1 / 14f)
            {
                SKPoint p = Between(way, i, k), next = Between(way, i, k + .03f);
                float dx = next.X - p.X, dy = (next.Y - p.Y) / flat, length = MathF.Max(.001f, MathF.Sqrt(dx * dx + dy * dy)), w = half * Size(p.Y);
                left.Add(new(p.X - dy / length * w, p.Y + dx / length * w * flat));
                right.Add(new(p.X + dy / length * w, p.Y - dx / length * w * flat));
            }
        right.Reverse();
        using var build = new SKPathBuilder();
        build.AddPoly([.. left, .. right], true);
        return build.Detach();
    }

    public void Road(Tone sand, SKColor edge, SKColor shade)
    {
        using var verge = Band(_way, 26, .62f);
        using var road = Band(_way, 22, .62f);
        c.At(0, 4, 1, () => c.Flat(verge, shade.Fade(.5f), 3));
        c.Flat(verge, edge);
        c.Toy(road, sand, 0, 6);
        c.Inside(road, () =>
        {
            var random = new Random(8);
            for (int i = 0; i + 1 < _way.Length; i++)
                for (float k = 0; k < 1; k += .11f)
                {
                    var p = Between(_way, i, k);
                    float s = Size(p.Y), x = p.X + random.Next(-13, 13) * s, y = p.Y + random.Next(-8, 8) * s;
                    c.Flat(Shape.Oval(x, y + 1.6f * s, 8 * s, 4.4f * s), sand.Shade.Fade(.6f));
                    c.Flat(Shape.Oval(x, y, 8 * s, 4.2f * s), Ink.Mix(sand.Light, sand.Base, .3f));
                }
        });
    }

    /// <summary>Round stones on which the lamps stand. They come after the bridges.</summary>
    public void Stops()
    {
        foreach (var stop in stops)
        {
            float s = Size(stop.Y);
            c.Flat(Shape.Oval(stop.X + 3, stop.Y + 7 * s, 38 * s, 21 * s), Palette.Ink.Fade(.25f), 4);
            c.Toy(Shape.Oval(stop.X, stop.Y + 5 * s, 35 * s, 19 * s), Palette.Stone with { Base = Palette.Stone.Shade, Light = Palette.Stone.Base }, 2.2f, 5);
            c.Toy(Shape.Oval(stop.X, stop.Y, 35 * s, 19 * s), Palette.Cream with { Line = Palette.Stone.Line }, 0, 5);
            c.Rim(Shape.Oval(stop.X, stop.Y, 26 * s, 13 * s), Palette.Cream.Deep.Fade(.7f), 2 * s);
        }
    }

    public void Bridge(float x, float y, float turn) => c.At(x, y, Size(y), () =>
    {
        for (int i = -3; i <= 3; i++) c.Toy(Shape.Box(i * 11 - 5.5f, -19 - (9 - i * i) * .6f, 12, 36, 4), Palette.Wood, 2, 5);
        foreach (float rail in new[] { -22f, 12f }) c.Toy(Shape.Svg($"M-42,{rail + 2} C-20,{rail - 12} 20,{rail - 12} 42,{rail + 2} L42,{rail + 9} C20,{rail - 4} -20,{rail - 4} -42,{rail + 9}Z"), Palette.Wood with { Base = Palette.Wood.Light }, 2.2f, 4);
    }, turn);

    /// <summary>Something upright, painted about 100 units high round the middle of its foot. It waits for <see cref="Draw"/>.</summary>
    public void Put(float x, float y, float size, Action draw) => _things.Add((x, y, () => c.At(x, y, size * Size(y), draw)));

    public void Tree(float x, float y, float size, string color, bool fruit = false) => Put(x, y, size, () => Scenery.Tree(c, 0, 0, 1, color, fruit, 3.2f));

    /// <summary>Small plants where there is neither road nor thing.</summary>
    public void Scatter(int seed, int most, Action<int> plant)
    {
        var random = new Random(seed);
        for (int i = 0; i < 260 && _things.Count < most; i++)
        {
            float x = random.Next(8, 712), y = random.Next(540, 1150);
            if (IsNearRoad(x, y) || _things.Any(thing => MathF.Abs(thing.X - x) < 44 && y - thing.Y is > -40 and < 70)) continue;
            int kind = i;
            Put(x, y, 1, () => plant(kind));
        }
    }

    /// <summary>All that was put, from the back to the front.</summary>
    public void Draw()
    {
        foreach (var thing in _things.OrderBy(static thing => thing.Y)) thing.Draw();
    }

    private bool IsNearRoad(float x, float y)
    {
        for (int i = 0; i + 1 < _way.Length; i++)
            for (float k = 0; k < 1; k += .2f)
            {
                var p = Between(_way, i, k);
                if (MathF.Abs(p.X - x) < 34 && y - p.Y is > -22 and < 54) return true;
            }
        return false;
    }

    /// <summary>On a curve through all points, k of the way from one to the next.</summary>
    private static SKPoint Between(SKPoint[] way, int i, float k)
    {
        var (a, b, d, e) = (way[Math.Max(0, i - 1)], way[i], way[i + 1], way[Math.Min(way.Length - 1, i + 2)]);
        float Blend(float p0, float p1, float p2, float p3) => .5f * (2 * p1 + (p2 - p0) * k + (2 * p0 - 5 * p1 + 4 * p2 - p3) * k * k + (3 * p1 - p0 - 3 * p2 + p3) * k * k * k);
        return new(Blend(a.X, b.X, d.X, e.X), Blend(a.Y, b.Y, d.Y, e.Y));
    }
}
