using SkiaSharp;

namespace ContentBuilder.Art;

/// <summary>Silhouette builders. Every corner is rounded: a toy has no sharp edge.</summary>
internal static class Shape
{
    public static SKPath Svg(string data) => SKPath.ParseSvgPathData(data);

    public static SKPath Box(float x, float y, float w, float h, float r)
    {
        using var p = new SKPathBuilder();
        p.AddRoundRect(new SKRect(x, y, x + w, y + h), r, r);
        return p.Detach();
    }

    /// <summary>x, y = centre; rx, ry = half sizes.</summary>
    public static SKPath Oval(float x, float y, float rx, float ry)
    {
        using var p = new SKPathBuilder();
        p.AddOval(new SKRect(x - rx, y - ry, x + rx, y + ry));
        return p.Detach();
    }

    /// <summary>Scales about a point.</summary>
    public static SKPath Move(SKPath p, float cx, float cy, float sx, float sy, float dx = 0, float dy = 0)
    {
        var m = SKMatrix.CreateScale(sx, sy, cx, cy).PostConcat(SKMatrix.CreateTranslation(dx, dy));
        var q = new SKPath(p);
        q.Transform(m);
        return q;
    }

    public static SKPath Join(params SKPath[] parts)
    {
        var all = parts[0];
        for (var i = 1; i < parts.Length; i++)
            all = all.Op(parts[i], SKPathOp.Union) ?? all;
        return all;
    }

    /// <summary>Polygon with rounded corners.</summary>
    public static SKPath Round(float radius, params (float X, float Y)[] pts)
    {
        using var p = new SKPathBuilder();
        var n = pts.Length;
        for (var i = 0; i < n; i++)
        {
            var (a, b, d) = (pts[(i + n - 1) % n], pts[i], pts[(i + 1) % n]);
            var start = Towards(b, a, radius);
            var end = Towards(b, d, radius);
            if (i == 0) p.MoveTo(start.X, start.Y);
            else p.LineTo(start.X, start.Y);
            p.QuadTo(b.X, b.Y, end.X, end.Y);
        }
        p.Close();
        return p.Detach();
    }

    private static (float X, float Y) Towards((float X, float Y) from, (float X, float Y) to, float by)
    {
        var (dx, dy) = (to.X - from.X, to.Y - from.Y);
        var len = MathF.Sqrt(dx * dx + dy * dy);
        var t = MathF.Min(by, len * .5f) / MathF.Max(len, .001f);
        return (from.X + dx * t, from.Y + dy * t);
    }

    /// <summary>Puffy star, gear or burst: points alternate between two radii.</summary>
    public static SKPath Star(float x, float y, float outer, float inner, int points, float round, float turn = -90)
    {
        var pts = new (float, float)[points * 2];
        for (var i = 0; i < pts.Length; i++)
        {
            var a = (turn + i * 180f / points) * MathF.PI / 180;
            var r = i % 2 == 0 ? outer : inner;
            pts[i] = (x + MathF.Cos(a) * r, y + MathF.Sin(a) * r);
        }
        return Round(round, pts);
    }

    public static SKPath Regular(float x, float y, float r, int sides, float round, float turn = -90)
    {
        var pts = new (float, float)[sides];
        for (var i = 0; i < sides; i++)
        {
            var a = (turn + i * 360f / sides) * MathF.PI / 180;
            pts[i] = (x + MathF.Cos(a) * r, y + MathF.Sin(a) * r);
        }
        return Round(round, pts);
    }

    /// <summary>Arm, leg, handle: two circles of different size and the skin around them.</summary>
    public static SKPath Limb(float x1, float y1, float r1, float x2, float y2, float r2)
    {
        var (dx, dy) = (x2 - x1, y2 - y1);
        var len = MathF.Max(MathF.Sqrt(dx * dx + dy * dy), .01f);
        var (nx, ny) = (-dy / len, dx / len);
        using var side = new SKPathBuilder();
        side.MoveTo(x1 + nx * r1, y1 + ny * r1);
        side.LineTo(x2 + nx * r2, y2 + ny * r2);
        side.LineTo(x2 - nx * r2, y2 - ny * r2);
        side.LineTo(x1 - nx * r1, y1 - ny * r1);
        side.Close();
        return Join(side.Detach(), Oval(x1, y1, r1, r1), Oval(x2, y2, r2, r2));
    }

    /// <summary>Cloud, bush, wool: a union of balls given as x, y, r triples.</summary>
    public static SKPath Balls(params float[] xyr)
    {
        var parts = new SKPath[xyr.Length / 3];
        for (var i = 0; i < parts.Length; i++)
            parts[i] = Oval(xyr[i * 3], xyr[i * 3 + 1], xyr[i * 3 + 2], xyr[i * 3 + 2]);
        return Join(parts);
    }
}
