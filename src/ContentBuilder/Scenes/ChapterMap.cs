using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Scenes;

/// <summary>Map of a chapter: a road with twenty stops that winds from the lower edge to the chapter's boss.</summary>
internal sealed class ChapterMap(string ground, string road, string[] trees, int seed, Action<SKCanvas, float, float, float>? extra = null)
{
    public const float Width = 720, Height = 1284;
    private const int Rows = 5, Columns = 4;

    public static readonly ChapterMap Meadow = new("#98DE54", "#F6DDA4", ["#58BE48", "#7CCB4A", "#FF9CC6"], 3);
    public static readonly ChapterMap Wood = new("#4FAFA4", "#EBC8DC", ["#8E6AE8", "#C07AF0", "#2F9C96"], 7, DuskField.Mushroom);
    public static readonly ChapterMap Mine = new("#8290E6", "#F6DDB4", ["#F2925E", "#FFBE52"], 11, static (c, x, y, s) => CaveField.Crystal(c, x, y, s * .62f, (int)x % 2 == 0 ? "#6CE0F0" : "#FFC85A", 0));

    /// <summary>Middle of a stop, counted from 0: the layouts put the stage signs there.</summary>
    public static SKPoint Stop(int index)
    {
        int row = index / Columns, column = index % Columns;
        if (row % 2 == 1) column = Columns - 1 - column;
        float wave = MathF.Sin(index * 2.1f) * 16;
        return new SKPoint(118 + column * 160 + MathF.Sin(index * 1.3f) * 12, 1064 - row * 196 - (column is 0 or 3 ? 0 : 26) + wave);
    }

    public void Paint(SKCanvas c)
    {
        var t = Tone.Of(ground);
        using (var land = Ink.Down(new SKRect(0, 0, Width, Height), Ink.Mix(t.Base, t.Light, .55f), t.Base, Ink.Mix(t.Base, t.Shade, .35f))) c.DrawRect(0, 0, Width, Height, land);
        var random = new Random(seed);
        for (int i = 0; i < 26; i++) c.Flat(Shape.Oval(random.Next(720), random.Next(1284), 60 + random.Next(90), 20 + random.Next(26)), (i % 2 == 0 ? t.Light : t.Shade).Fade(.22f), 14);
        Road(c);
        Scatter(c, random);
        Scenery.Sunlight(c, new SKRect(0, 0, Width, Height), 90, 60, seed);
    }

    private void Road(SKCanvas c)
    {
        var points = Enumerable.Range(0, Rows * Columns).Select(Stop).Prepend(new SKPoint(40, 1300)).ToArray();
        string line = $"M{points[0].X},{points[0].Y}";
        // Smooth through all stops: each piece leaves in the direction from the previous stop to the next one.
        for (int i = 0; i + 1 < points.Length; i++)
        {
            var (before, from, to, after) = (points[Math.Max(0, i - 1)], points[i], points[i + 1], points[Math.Min(points.Length - 1, i + 2)]);
            line += $" C{from.X + (to.X - before.X) / 5},{from.Y + (to.Y - before.Y) / 5} {to.X - (after.X - from.X) / 5},{to.Y - (after.Y - from.Y) / 5} {to.X},{to.Y}";
        }
        var t = Tone.Of(road);
        c.At(0, 4, 1, () => c.Line(line, Tone.Of(ground).Deep.Fade(.6f), 46, 2));
        c.Line(line, t.Shade, 42);
        c.Line(line, t.Base, 34);
        c.At(-2, -3, 1, () => c.Line(line, t.Light.Fade(.8f), 18, 4));
        using var stones = SKPath.ParseSvgPathData(line);
        using var dots = Ink.Stroke(t.Shade.Fade(.8f), 7);
        dots.PathEffect = SKPathEffect.CreateDash([1, 27], 0);
        c.DrawPath(stones, dots);
        foreach (var stop in points.Skip(1))
        {
            c.Toy(Shape.Oval(stop.X, stop.Y + 5, 36, 21), t with { Light = t.Base, Base = t.Shade, Shade = t.Deep }, 2.6f, 6);
            c.Toy(Shape.Oval(stop.X, stop.Y, 36, 21), t with { Line = t.Deep }, 0, 6);
        }
    }

    /// <summary>Things stand where neither the road nor another thing is, and nearer ones cover farther ones.</summary>
    private void Scatter(SKCanvas c, Random random)
    {
        var stops = Enumerable.Range(0, Rows * Columns).Select(Stop).ToArray();
        var free = new List<SKPoint>();
        for (int i = 0; i < 900 && free.Count < 74; i++)
        {
            var spot = new SKPoint(random.Next(-10, 730), random.Next(60, 1300));
            if (free.Any(other => SKPoint.Distance(other, spot) < 62)) continue;
            if (NearRoad(stops, spot)) continue;
            free.Add(spot);
        }
        int n = 0;
        foreach (var spot in free.OrderBy(static spot => spot.Y))
        {
            float size = .42f + (float)random.NextDouble() * .2f;
            switch (n++ % 7)
            {
                case 0 or 2 or 5:
                    Scenery.Tree(c, spot.X, spot.Y, size, trees[random.Next(trees.Length)], n % 3 == 0, 2);
                    break;
                case 1:
                    Scenery.Bush(c, spot.X, spot.Y, size * 1.2f, trees[0], true, 2);
                    break;
                case 3 when extra != null:
                    extra(c, spot.X, spot.Y, size * 1.9f);
                    break;
                case 4:
                    c.Ground(spot.X, spot.Y, 44, .3f);
                    c.Toy(Shape.Round(8, (spot.X - 20, spot.Y), (spot.X - 12, spot.Y - 20), (spot.X + 8, spot.Y - 24), (spot.X + 21, spot.Y - 4), (spot.X + 10, spot.Y + 5)), Palette.Stone, 2.2f, 7);
                    break;
                default:
                    Scenery.Tuft(c, spot.X, spot.Y, .8f, Tone.Of(trees[0]));
                    c.Flower(spot.X + 16, spot.Y - 4, 8, n % 2 == 0 ? Palette.Snow : Tone.Of("#FF8FB8"));
                    break;
            }
        }
    }

    private static bool NearRoad(SKPoint[] stops, SKPoint spot)
    {
        for (int i = 0; i + 1 < stops.Length; i++)
            for (float k = 0; k <= 1; k += .2f)
            {
                float x = stops[i].X + (stops[i + 1].X - stops[i].X) * k - spot.X, y = stops[i].Y + (stops[i + 1].Y - stops[i].Y) * k - spot.Y;
                // Trees reach up from their foot, so more room is needed below the road than above it.
                if (MathF.Abs(x) < 50 && y is > -100 and < 34) return true;
            }
        return false;
    }
}
