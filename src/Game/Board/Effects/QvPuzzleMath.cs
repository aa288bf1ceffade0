using System.Numerics;

namespace Game.Board.Effects;

/// <summary>The geometry of flights.</summary>
public static class QvPuzzleMath
{
    public static Vector2 CubicBezier(Vector2 p0, Vector2 p1, Vector2 p2, Vector2 p3, float t)
    {
        t = Math.Clamp(t, 0, 1);
        float rest = 1 - t;
        return (rest * rest * rest * p0) + (3 * rest * rest * t * p1) + (3 * rest * t * t * p2) + (t * t * t * p3);
    }

    /// <summary>Where a way points, in degrees against the clock from the right; 0 for no way at all.</summary>
    public static float Heading(Vector2 way) => float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
}
