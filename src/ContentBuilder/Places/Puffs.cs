using ContentBuilder.Art;
using SkiaSharp;

namespace ContentBuilder.Places;

/// <summary>Masses of soft balls, lit from the upper left: foliage, clouds, snow, smoke.</summary>
internal static class Puffs
{
    private static readonly SKPath[] Leafy = [.. Enumerable.Range(0, 6).Select(static i => Ball(i, .10f, 13 + i % 3))];
    private static readonly SKPath[] Smooth = [.. Enumerable.Range(0, 3).Select(static i => Ball(i, .02f, 7))];

    /// <param name="c">Where to.</param>
    /// <param name="t">Its colour.</param>
    /// <param name="line">Width of the outline around the whole mass.</param>
    /// <param name="leaves">Whether edges are scalloped and flecked like foliage.</param>
    /// <param name="seed">Its luck.</param>
    /// <param name="balls">Middle and radius, the farthest first.</param>
    public static void Draw(SKCanvas c, Tone t, float line, bool leaves, int seed, params ReadOnlySpan<(float X, float Y, float R)> balls)
    {
        var shapes = leaves ? Leafy : Smooth;
        var bounds = SKRect.Empty;
        foreach (var (x, y, r) in balls) bounds.Union(new SKRect(x - r * 1.3f - line, y - r * 1.3f - line, x + r * 1.3f + line, y + r * 1.3f + line));
        c.SaveLayer(bounds, null);
        using (var rim = Ink.Fill(t.Line))
        {
            if (line > 0)
                foreach (var (x, y, r) in balls) Blob(c, shapes[(int)(MathF.Abs(x + y) + seed) % shapes.Length], x, y, r + line, rim);
        }
        var random = new Random(seed);
        foreach (var (x, y, r) in balls)
        {
            // What lies above throws a shadow on what lies below; it stays within the mass.
            using (var under = Ink.Glow(x + r * .12f, y + r * .26f, r * 1.2f, t.Deep.Fade(.8f), t.Deep.Fade(.62f), t.Deep.Fade(0)))
            {
                under.BlendMode = SKBlendMode.SrcATop;
                c.DrawCircle(x + r * .12f, y + r * .26f, r * 1.2f, under);
            }
            using var body = new SKPaint
            {
                IsAntialias = true,
                Shader = SKShader.CreateRadialGradient(new(x - r * .36f, y - r * .5f), r * 1.62f, [Ink.Mix(t.Light, t.Base, .12f), t.Base, Ink.Mix(t.Base, t.Shade, .75f), t.Shade], [0, .42f, .8f, 1], SKShaderTileMode.Clamp),
            };
            Blob(c, shapes[(int)(MathF.Abs(x + y) + seed) % shapes.Length], x, y, r, body);
            if (leaves) Flecks(c, t, random, x, y, r);
        }
        c.Restore();
    }

    private static void Flecks(SKCanvas c, Tone t, Random random, float x, float y, float r)
    {
        using var light = Ink.Fill(t.Light.Fade(.85f));
        using var dark = Ink.Fill(t.Deep.Fade(.32f));
        int count = (int)Math.Clamp(r * .42f, 4, 16);
        for (int i = 0; i < count; i++)
        {
            bool lit = i % 3 != 0;
            float a = (lit ? 3.9f : .8f) + ((float)random.NextDouble() - .5f) * 2.3f, d = r * (.25f + .58f * (float)random.NextDouble()), size = r * (.07f + .05f * (float)random.NextDouble());
            float px = x + MathF.Cos(a) * d, py = y + MathF.Sin(a) * d;
            c.DrawOval(px, py, size * 1.5f, size, lit ? light : dark);
        }
    }

    private static void Blob(SKCanvas c, SKPath shape, float x, float y, float r, SKPaint paint)
    {
        var place = SKMatrix.CreateScaleTranslation(r, r, x, y);
        using var path = new SKPath(shape);
        path.Transform(in place);
        c.DrawPath(path, paint);
    }

    /// <summary>A circle of radius 1 with bumps round its edge.</summary>
    private static SKPath Ball(int seed, float depth, int bumps)
    {
        var random = new Random(seed + 40);
        using var path = new SKPathBuilder();
        float start = (float)random.NextDouble();
        for (int i = 0; i <= bumps; i++)
        {
            float a = (i + start) * MathF.Tau / bumps, half = a - MathF.PI / bumps, r = 1 - depth, top = 1 + depth * (1.2f + .5f * (float)random.NextDouble());
            if (i == 0) path.MoveTo(MathF.Cos(a) * r, MathF.Sin(a) * r);
            else path.QuadTo(MathF.Cos(half) * top, MathF.Sin(half) * top, MathF.Cos(a) * r, MathF.Sin(a) * r);
        }
        path.Close();
        return path.Detach();
    }
}
