using System.Numerics;
using QvValues;

namespace QvEngine.Drawing;

/// <summary>Draws the part of a sprite that a clock's hand has passed.</summary>
internal static class RadialFill
{
    private const int MaxCorners = 8;

    public static void Draw(DrawList list, Sprite sprite, in Matrix3x2 world, Rect rect, Color color, float amount, bool isClockwise, Blend blend, Effect? effect)
    {
        var scale = rect.Size / sprite.FullSize;
        var painted = sprite.PaintedPart(rect);
        Span<Vector2> corners = stackalloc Vector2[MaxCorners];
        Span<Vector2> spare = stackalloc Vector2[MaxCorners];
        Span<Vertex> vertices = stackalloc Vertex[MaxCorners];
        Span<ushort> indices = stackalloc ushort[(MaxCorners - 2) * 3];
        float reach = (rect.Width + rect.Height) * 2;

        // Each eighth of the circle is a triangle that reaches beyond the picture and is cut to its painted part.
        for (float from = 0; from < amount; from += 0.125f)
        {
            corners[0] = rect.Center;
            corners[1] = rect.Center + (Hand(from) * reach);
            corners[2] = rect.Center + (Hand(MathF.Min(from + 0.125f, amount)) * reach);
            int count = CutTo(painted, corners, spare, 3);
            if (count < 3) continue;
            for (int i = 0; i < count; i++)
            {
                var texel = new Vector2(sprite.Source.X + ((corners[i].X - painted.X) / scale.X), sprite.Source.Y + ((painted.MaxY - corners[i].Y) / scale.Y));
                vertices[i] = new Vertex(Vector2.Transform(corners[i], world), texel, color);
            }

            for (int i = 0; i < count - 2; i++) (indices[i * 3], indices[(i * 3) + 1], indices[(i * 3) + 2]) = (0, (ushort)(i + 1), (ushort)(i + 2));
            list.Mesh(sprite.Texture, vertices[..count], indices[..((count - 2) * 3)], blend, effect);
        }

        Vector2 Hand(float turn)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            return new Vector2(isClockwise ? sin : -sin, cos);
        }
    }

    private static int CutTo(Rect rect, Span<Vector2> corners, Span<Vector2> spare, int count)
    {
        count = CutAt(corners, spare, count, Vector2.UnitX, rect.X);
        count = CutAt(spare, corners, count, -Vector2.UnitX, -rect.MaxX);
        count = CutAt(corners, spare, count, Vector2.UnitY, rect.Y);
        return CutAt(spare, corners, count, -Vector2.UnitY, -rect.MaxY);
    }

    /// <summary>Keeps the part of a convex shape that lies at least <paramref name="distance"/> along the direction.</summary>
    private static int CutAt(ReadOnlySpan<Vector2> from, Span<Vector2> to, int count, Vector2 direction, float distance)
    {
        int kept = 0;
        for (int i = 0; i < count; i++)
        {
            Vector2 a = from[i], b = from[(i + 1) % count];
            float insideA = Vector2.Dot(a, direction) - distance, insideB = Vector2.Dot(b, direction) - distance;
            if (insideA >= 0) to[kept++] = a;
            if (insideA >= 0 != insideB >= 0) to[kept++] = Vector2.Lerp(a, b, insideA / (insideA - insideB));
        }

        return kept;
    }
}
