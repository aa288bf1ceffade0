using ContentBuilder.Art;
using ContentBuilder.Illustrations.Brushes;
using SkiaSharp;

namespace ContentBuilder.Illustrations.People;

/// <summary>Paints locks: one strong line round all of them, thin ones between them.</summary>
internal static class HairPainter
{
    /// <summary>Splits one broad guide into locks that lie over each other and end at different lengths: a pony tail in one line of data.</summary>
    public static float[][] Bundle(int count, float[] guide)
    {
        var locks = new List<float[]> { Beside(guide, 0, .8f, .96f) };
        for (int i = 0; i < count; i++)
        {
            // From the outer ones to the middle, on both sides in turn. They spread towards their tips.
            float side = (i % 2 == 0 ? -1 : 1) * (1 - ((i / 2 * 2f) / count));
            float length = 1 - (.13f * ((i * 7) % 4 / 1.5f)), wide = (1.7f + ((i * 5) % 3 * .5f)) / count;
            locks.Add(Beside(guide, side * .58f, MathF.Min(.62f, wide), length, side * .5f));
        }

        return [.. locks];
    }

    public static void Back(SKCanvas c, Hair hair, float line = 1.25f)
    {
        var t = Tone.Of(hair.Color);
        Locks(c, hair.Back, t with { Light = Ink.Mix(t.Light, t.Base, .5f), Base = Ink.Mix(t.Base, t.Shade, .45f), Shade = Ink.Mix(t.Shade, t.Deep, .4f) }, hair.Tips, line, true);
    }

    public static void Front(SKCanvas c, Hair hair, float line = 1.25f)
    {
        var t = Tone.Of(hair.Color);
        using var cap = Shape.Svg(hair.Cap);
        var shapes = Array.ConvertAll(hair.Front, Ribbon.Flow);
        Studio.Outline(c, cap, t, line);
        foreach (var shape in shapes) Studio.Outline(c, shape, t, line, true);
        c.Fade(cap, Ink.Mix(t.Light, t.Base, .45f), t.Base, t.Base);
        c.Inside(cap, () =>
        {
            Studio.Shade(c, cap, t.Shade.Fade(.9f), 15, .25f);
            Studio.Catch(c, cap, t.Light.Fade(.8f), 4);
            Studio.Rim(c, cap, .7f);
            for (int i = 0; i < 6; i++) c.Fold(t, .7f, 2 + (i * 2), -66, -26 + (i * 13), -50, -38 + (i * 17), -24);
        });
        Locks(c, hair.Front, t, hair.Tips, 0, true);
        Ring(c, t, cap);
    }

    /// <summary>All that hangs over the forehead, for its shadow.</summary>
    public static SKPath Fringe(Hair hair)
    {
        var all = Shape.Svg(hair.Cap);
        foreach (float[] strand in hair.Front) all = all.Op(Ribbon.Flow(strand), SKPathOp.Union) ?? all;
        return all;
    }

    public static void Locks(SKCanvas c, float[][] locks, Tone t, string? tips, float line, bool melts)
    {
        var shapes = Array.ConvertAll(locks, Ribbon.Flow);
        if (line > 0)
            foreach (var shape in shapes) Studio.Outline(c, shape, t, line, true);
        if (line > 0)
            foreach (var shape in shapes) c.Flat(shape, t.Base);
        var tip = tips is null ? Ink.Mix(t.Base, t.Light, .35f) : SKColor.Parse(tips);
        for (int i = 0; i < shapes.Length; i++) Lock(c, locks[i], shapes[i], t, tip, melts);
        foreach (var shape in shapes) shape.Dispose();
    }

    private static void Lock(SKCanvas c, float[] nodes, SKPath shape, Tone t, SKColor tip, bool melts)
    {
        SKPoint root = new(nodes[0], nodes[1]), end = new(nodes[^3], nodes[^2]);
        float hidden = melts ? 0 : 1;
        using (var body = Along(t.Base.Fade(hidden), t.Base, Ink.Mix(t.Base, t.Shade, .2f), tip)) c.DrawPath(shape, body);
        c.Save();
        c.ClipPath(shape, SKClipOperation.Intersect, true);
        float depth = MathF.Min(7, MathF.Min(shape.Bounds.Width, shape.Bounds.Height) * .24f);
        using (var layer = new SKPaint())
        {
            // Whatever shades a lock must melt at its root too, or the roots show as sausages.
            c.SaveLayer(layer);
            Studio.Shade(c, shape, t.Shade.Fade(.9f), depth, .16f);
            Studio.Catch(c, shape, t.Light.Fade(.75f), depth * .26f);
            Studio.Rim(c, shape, .45f);
            if (melts)
            {
                using var melt = Along(SKColors.White.Fade(0), SKColors.White, SKColors.White, SKColors.White);
                melt.BlendMode = SKBlendMode.DstIn;
                c.DrawPaint(melt);
            }

            c.Restore();
        }

        c.Restore();
        using (var edge = Along(t.Deep.Fade(melts ? 0 : .7f), t.Deep.Fade(.5f), t.Deep.Fade(.85f), t.Line.Fade(.8f)))
        {
            (edge.Style, edge.StrokeWidth, edge.StrokeJoin) = (SKPaintStyle.Stroke, 1.1f, SKStrokeJoin.Round);
            c.DrawPath(shape, edge);
        }

        // Two fine strands follow the curve.
        foreach (var (side, wide, color) in new[] { (-.3f, .12f, t.Light.Fade(.75f)), (.25f, .09f, t.Deep.Fade(.45f)) })
        {
            using var strand = Ribbon.Flow(Trim(Beside(nodes, side, wide, .86f)));
            c.Flat(strand, color);
        }

        SKPaint Along(params SKColor[] steps) => new() { IsAntialias = true, Shader = SKShader.CreateLinearGradient(root, end, steps, [0, .34f, .66f, 1], SKShaderTileMode.Clamp) };
    }

    /// <summary>The ring of light that hair has where the skull turns away from the sky.</summary>
    private static void Ring(SKCanvas c, Tone t, SKPath cap)
    {
        var shine = Ink.Mix(t.Light, SKColors.White, .5f);
        c.Inside(cap, () =>
        {
            using var band = new SKPathBuilder();
            for (int i = 0; i <= 60; i++) band.LineTo2(i, i / 60f, i % 5 is 0 or 4 ? -1.5f : -5.5f + ((i * 7) % 3));
            for (int i = 60; i >= 0; i--) band.LineTo2(1, i / 60f, i % 6 is 0 or 5 ? 2 : 6.5f + ((i * 5) % 4));
            band.Close();
            using var ring = band.Detach();
            c.Flat(ring, shine.Fade(.62f), .5f);
        });
    }

    /// <summary>Follows the skull from ear to ear, at some distance from the middle of the ring.</summary>
    private static void LineTo2(this SKPathBuilder band, int first, float way, float away)
    {
        float angle = (200 + (way * 140)) * MathF.PI / 180, x = 2 + (MathF.Cos(angle) * 45), y = -14 + (MathF.Sin(angle) * (36 - away));
        if (first == 0) band.MoveTo(x, y);
        else band.LineTo(x, y);
    }

    /// <summary>A lock beside the guide, narrower and shorter.</summary>
    public static float[] Beside(float[] guide, float side, float wide, float length, float spread = 0)
    {
        int n = guide.Length / 3;
        var result = new float[guide.Length];
        for (int i = 0; i < n; i++)
        {
            float at = (n - 1) * length * i / (n - 1);
            int from = Math.Min(n - 2, (int)at);
            float t = at - from, x = Mix(0), y = Mix(1), w = Mix(2);
            float dx = guide[(from * 3) + 3] - guide[from * 3], dy = guide[(from * 3) + 4] - guide[(from * 3) + 1], length0 = MathF.Max(.01f, MathF.Sqrt((dx * dx) + (dy * dy)));
            float away = (w * side) + (guide[5] * spread * i * i / ((n - 1f) * (n - 1)));
            (result[i * 3], result[(i * 3) + 1]) = (x - (dy / length0 * away), y + (dx / length0 * away));
            result[(i * 3) + 2] = i == n - 1 ? 0 : w * wide;

            float Mix(int k) => guide[(from * 3) + k] + ((guide[(from * 3) + 3 + k] - guide[(from * 3) + k]) * t);
        }

        return result;
    }

    private static float[] Trim(float[] nodes)
    {
        // It begins below the root and runs out at both ends.
        var result = nodes[3..];
        if (result.Length < 6) return nodes;
        result[2] = .1f;
        return result;
    }
}
