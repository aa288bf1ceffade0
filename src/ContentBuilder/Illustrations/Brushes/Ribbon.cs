using SkiaSharp;

namespace ContentBuilder.Illustrations.Brushes;

/// <summary>Shapes that run along a curve and swell and taper on the way: limbs, locks of hair, folds, tails, smoke. One line of numbers each.</summary>
internal static class Ribbon
{
    private const int Steps = 12;

    /// <summary>Passes exactly through its places: limbs, lines of a face.</summary>
    /// <param name="xyw">The places, each with half its width there.</param>
    public static SKPath Of(params float[] xyw) => Around(Along(xyw));

    /// <summary>The same with straight ends: sleeves, the shafts of boots.</summary>
    /// <param name="xyw">The places, each with half its width there.</param>
    public static SKPath Tube(params float[] xyw) => Around(Along(xyw), hasCaps: false);

    /// <summary>Is drawn towards its places but cuts the corners, so that it can only flow: hair, smoke, water.</summary>
    /// <param name="xyw">The places, each with half its width there.</param>
    public static SKPath Flow(params float[] xyw) => Around(Flowing(xyw));

    /// <summary>Takes the notches out of a shape that was joined from several.</summary>
    public static SKPath Soften(SKPath shape, float radius)
    {
        using var effect = SKPathEffect.CreateCorner(radius);
        using var paint = new SKPaint { PathEffect = effect };
        return paint.GetFillPath(shape) ?? new SKPath(shape);
    }

    private static SKPath Around(List<(float X, float Y, float W)> line, bool hasCaps = true)
    {
        int n = line.Count;
        var left = new SKPoint[n];
        var right = new SKPoint[n];
        for (int i = 0; i < n; i++)
        {
            var (a, b) = (line[Math.Max(0, i - 1)], line[Math.Min(n - 1, i + 1)]);
            float dx = b.X - a.X, dy = b.Y - a.Y, length = MathF.Max(.001f, MathF.Sqrt((dx * dx) + (dy * dy)));
            float nx = -dy / length * line[i].W, ny = dx / length * line[i].W;
            left[i] = new(line[i].X + nx, line[i].Y + ny);
            right[i] = new(line[i].X - nx, line[i].Y - ny);
        }

        using var side = new SKPathBuilder();
        side.MoveTo(left[0]);
        for (int i = 1; i < n; i++) side.LineTo(left[i]);
        for (int i = n - 1; i >= 0; i--) side.LineTo(right[i]);
        side.Close();
        var all = side.Detach();
        foreach (var end in new[] { line[0], line[n - 1] })
        {
            if (end.W < 1 || !hasCaps) continue;
            using var cap = Art.Shape.Oval(end.X, end.Y, end.W, end.W);
            all = all.Op(cap, SKPathOp.Union) ?? all;
        }

        return all.Simplify() ?? all;
    }

    /// <summary>The curve through the places.</summary>
    public static List<(float X, float Y, float W)> Along(float[] xyw)
    {
        int n = xyw.Length / 3;
        var line = new List<(float, float, float)>();
        for (int i = 0; i + 1 < n; i++)
            for (int step = 0; step < Steps; step++) line.Add(Between(i, (float)step / Steps));
        line.Add((xyw[^3], xyw[^2], xyw[^1]));
        return line;

        (float, float, float) Between(int i, float t) => (Curve(i, 0, t), Curve(i, 1, t), MathF.Max(0, Curve(i, 2, t)));

        float Curve(int i, int k, float t)
        {
            float b = At(i, k), c = At(i + 1, k);
            float a = i > 0 ? At(i - 1, k) : b - ((c - b) * .6f), d = i + 2 < n ? At(i + 2, k) : c + ((c - b) * .6f);
            if (k == 2) return b + ((c - b) * t * t * (3 - (2 * t)));
            float t2 = t * t, t3 = t2 * t;
            return .5f * ((2 * b) + ((c - a) * t) + (((2 * a) - (5 * b) + (4 * c) - d) * t2) + (((3 * b) - a - (3 * c) + d) * t3));
        }

        float At(int i, int k) => xyw[(i * 3) + k];
    }

    private static List<(float X, float Y, float W)> Flowing(float[] xyw)
    {
        int n = xyw.Length / 3;
        var line = new List<(float, float, float)>();
        for (int i = -2; i < n; i++)
            for (int step = 0; step < Steps; step++) line.Add(Curve(i, (float)step / Steps));
        line.Add((xyw[^3], xyw[^2], xyw[^1]));
        return line;

        (float, float, float) Curve(int i, float t)
        {
            float t2 = t * t, t3 = t2 * t;
            float a = (1 - (3 * t) + (3 * t2) - t3) / 6, b = (4 - (6 * t2) + (3 * t3)) / 6, c = (1 + (3 * t) + (3 * t2) - (3 * t3)) / 6, d = t3 / 6;
            return (Sum(0), Sum(1), MathF.Max(0, Sum(2)));

            float Sum(int k) => (a * At(i, k)) + (b * At(i + 1, k)) + (c * At(i + 2, k)) + (d * At(i + 3, k));
        }

        float At(int i, int k) => xyw[(Math.Clamp(i, 0, n - 1) * 3) + k];
    }
}
