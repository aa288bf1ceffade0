using System.Numerics;
using QvValues;

namespace QvEngine.Widgets;

/// <summary>Finds room for tooltips, bubbles and menus.</summary>
public static class Placement
{
    /// <summary>Moves an object just as far as it takes to lie inside another one, so far from its edges. One that is too large is centred.</summary>
    public static void KeepInside(Transform moved, Transform area, float margin = 0)
    {
        var (inner, outer) = (Bounds(moved), Bounds(area));
        moved.Position += new Vector2(
            Shift(inner.X, inner.MaxX, outer.X + margin, outer.MaxX - margin),
            Shift(inner.Y, inner.MaxY, outer.Y + margin, outer.MaxY - margin));
    }

    /// <summary>Puts an object above another one, or below it where there is no room above, and keeps it inside an area.</summary>
    /// <returns>True if it stands above.</returns>
    public static bool PutBeside(Transform moved, Transform target, Transform area, float gap = 8)
    {
        var (own, other, room) = (Bounds(moved), Bounds(target), Bounds(area));
        bool isAbove = other.MaxY + gap + own.Height <= room.MaxY;
        float bottom = isAbove ? other.MaxY + gap : other.Y - gap - own.Height;
        moved.Position += new Vector2(other.Center.X - own.Center.X, bottom - own.Y);
        KeepInside(moved, area);
        return isAbove;
    }

    private static float Shift(float min, float max, float low, float high)
    {
        if (max - min > high - low) return ((low + high) - (min + max)) / 2;
        return min < low ? low - min : max > high ? high - max : 0;
    }

    private static Rect Bounds(Transform place)
    {
        var rect = place.Rect;
        Vector2 a = place.ToWorld(rect.Min), b = place.ToWorld(rect.Max);
        var (min, max) = (Vector2.Min(a, b), Vector2.Max(a, b));
        return new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }
}
