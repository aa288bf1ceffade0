using System.Numerics;

namespace QvCore.Puzzle.Common;

/// <summary>A pair of floats in which the core measures distances.</summary>
public struct QVVector2(float x, float y)
{
    public static QVVector2 zero => new(0, 0);

    public float x { get; set; } = x;

    public float y { get; set; } = y;

    public static float DistanceMagnitude(QVVector2 a, QVVector2 b)
    {
        float dx = b.x - a.x;
        float dy = b.y - a.y;
        return MathF.Abs(MathF.Sqrt(dx * dx + dy * dy));
    }

    public readonly Vector2 ToVector2() => new(x, y);
}
