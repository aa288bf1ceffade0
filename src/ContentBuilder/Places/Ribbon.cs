using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>A soft line through given points, with a width that may change: road, river or edge of a cliff.</summary>
internal sealed class Ribbon
{
    private const float Step = 6;

    public Ribbon((float X, float Y)[] through, Func<float, float> width)
    {
        var dots = new List<SKPoint>();
        for (int i = 0; i + 1 < through.Length; i++)
        {
            var (a, b, c, d) = (through[Math.Max(0, i - 1)], through[i], through[i + 1], through[Math.Min(through.Length - 1, i + 2)]);
            int count = Math.Max(2, (int)(SKPoint.Distance(new(b.X, b.Y), new(c.X, c.Y)) / Step));
            for (int k = 0; k < count; k++) dots.Add(new(Between(a.X, b.X, c.X, d.X, k / (float)count), Between(a.Y, b.Y, c.Y, d.Y, k / (float)count)));
        }
        dots.Add(new(through[^1].X, through[^1].Y));
        Dots = [.. dots];
        Half = Array.ConvertAll(Dots, dot => width(dot.Y) / 2);
    }

    /// <summary>Its middle, a few units apart.</summary>
    public SKPoint[] Dots { get; }

    /// <summary>Half its width at each of them.</summary>
    public float[] Half { get; }

    /// <summary>Where it goes at one of its dots, as a unit vector.</summary>
    public SKPoint Way(int i)
    {
        var (a, b) = (Dots[Math.Max(0, i - 1)], Dots[Math.Min(Dots.Length - 1, i + 1)]);
        float length = MathF.Max(SKPoint.Distance(a, b), .01f);
        return new((b.X - a.X) / length, (b.Y - a.Y) / length);
    }

    /// <summary>A point beside a dot; the ground is seen from above at a slant, so that it is less far up and down than across.</summary>
    public SKPoint Beside(int i, float share)
    {
        var way = Way(i);
        return new(Dots[i].X - way.Y * Half[i] * share, Dots[i].Y + way.X * Half[i] * share * .72f);
    }

    /// <param name="share">1 is its own width.</param>
    /// <param name="from">First dot.</param>
    /// <param name="to">Last dot; 0 is the end.</param>
    public SKPath Outline(float share = 1, int from = 0, int to = 0)
    {
        if (to <= 0) to = Dots.Length - 1;
        using var path = new SKPathBuilder();
        path.MoveTo(Beside(from, share));
        for (int i = from + 1; i <= to; i++) path.LineTo(Beside(i, share));
        for (int i = to; i >= from; i--) path.LineTo(Beside(i, -share));
        path.Close();
        return path.Detach();
    }

    public SKPath Line(float aside = 0)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(Beside(0, aside));
        for (int i = 1; i < Dots.Length; i++) path.LineTo(Beside(i, aside));
        return path.Detach();
    }

    private static float Between(float a, float b, float c, float d, float t) =>
        .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
}
