using System.Numerics;
using QvEngine;

namespace Game.Battle.Effects;

/// <summary>Something that flies on a curve, which points pull to themselves.</summary>
public abstract class ProjectileBase : Component
{
    /// <summary>The place between each two neighbours after a share of the way: one point fewer. The last that is left lies on the curve.</summary>
    public static List<Vector2> GetLerpPoint(IReadOnlyList<Vector2> list, float t) => [.. list.Zip(list.Skip(1), (from, to) => Vector2.Lerp(from, to, t))];

    /// <summary>The place on a curve with one point between its ends.</summary>
    public static Vector2 QuadractiCurve(Vector2 a, Vector2 b, Vector2 c, float t) => Vector2.Lerp(Vector2.Lerp(a, b, t), Vector2.Lerp(b, c, t), t);

    /// <summary>The same with two.</summary>
    public static Vector2 CubicCurve(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) =>
        Vector2.Lerp(QuadractiCurve(a, b, c, t), QuadractiCurve(b, c, d, t), t);
}
