using System.Numerics;
using QvEngine.Drawing;
using QvValues;

namespace QvEngine.Animation.Emitters;

/// <summary>Bends a sprite along points of the screen: its left edge lies at the first point, its right edge at the last.</summary>
internal static class Ribbon
{
    /// <summary>Points that are closer than this count as one: between them there is no direction.</summary>
    private const float Near = 0.05f;

    /// <summary>A sharp corner is widened to keep the ribbon's width, but never into a long spike.</summary>
    private const float LongestMitre = 1.6f;

    private static Vector2[] _points = [];
    private static Vertex[] _vertices = [];
    private static ushort[] _indices = [];

    /// <summary>By how much a matrix enlarges lengths, on average.</summary>
    public static float ScaleOf(in Matrix3x2 world) => MathF.Sqrt(MathF.Abs(world.GetDeterminant()));

    public static void Draw(DrawList list, Sprite sprite, ReadOnlySpan<Vector2> points, in RibbonLook look, Effect? effect) =>
        Draw(list, sprite, points, Matrix3x2.Identity, look, effect);

    public static void Draw(DrawList list, Sprite sprite, ReadOnlySpan<Vector2> points, in Matrix3x2 space, in RibbonLook look, Effect? effect)
    {
        if (points.Length > _points.Length) MakeRoom(points.Length * 2);
        int count = Gather(points, space, out float length);
        if (count < 2) return;

        var source = sprite.Source;
        float gone = 0;
        for (int i = 0; i < count; i++)
        {
            var point = _points[i];
            if (i > 0) gone += Vector2.Distance(_points[i - 1], point);
            float way = gone / length;
            var side = Side(i, count) * (look.Width / 2 * (look.Shape is { } shape ? MathF.Max(0, shape.Evaluate(way)) : 1));
            var color = Color.Lerp(look.First, look.Last, way);
            float texel = source.X + (source.Width * way);
            _vertices[2 * i] = new Vertex(point + side, new Vector2(texel, source.Y), color);
            _vertices[(2 * i) + 1] = new Vertex(point - side, new Vector2(texel, source.MaxY), color);
        }

        list.Mesh(sprite.Texture, _vertices.AsSpan(0, 2 * count), _indices.AsSpan(0, 6 * (count - 1)), look.Blend, effect);
    }

    private static int Gather(ReadOnlySpan<Vector2> points, in Matrix3x2 space, out float length)
    {
        int count = 0;
        length = 0;
        foreach (var given in points)
        {
            var point = Vector2.Transform(given, space);
            float step = count == 0 ? 0 : Vector2.Distance(_points[count - 1], point);
            if (count > 0 && step < Near) continue;
            length += step;
            _points[count++] = point;
        }

        return count;
    }

    /// <summary>From a point to the ribbon's left edge, for a half width of 1.</summary>
    private static Vector2 Side(int at, int count)
    {
        int from = Math.Max(at - 1, 0), to = Math.Min(at + 1, count - 1);
        var arriving = Vector2.Normalize(_points[from + 1] - _points[from]);
        var leaving = Vector2.Normalize(_points[to] - _points[to - 1]);
        var mean = (arriving + leaving) / 2;
        float straightness = mean.Length();
        var along = straightness < Near ? leaving : mean / straightness * MathF.Min(1 / straightness, LongestMitre);
        return new Vector2(-along.Y, along.X);
    }

    private static void MakeRoom(int count)
    {
        _points = new Vector2[count];
        _vertices = new Vertex[2 * count];
        _indices = new ushort[6 * count];
        ReadOnlySpan<int> corners = [0, 2, 3, 0, 3, 1];
        for (int i = 0; i < _indices.Length; i++) _indices[i] = (ushort)((2 * (i / 6)) + corners[i % 6]);
    }
}
