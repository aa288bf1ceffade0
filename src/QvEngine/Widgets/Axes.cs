using System.Numerics;

namespace QvEngine.Widgets;

/// <summary>
/// Sides of a pair by number: 0 along the width, 1 along the height. The pair's own indexer does the same, but whatever uses it cannot be
/// compiled ahead, so that the first list of the game would wait for the compiler.
/// </summary>
internal static class Axes
{
    public static float On(this Vector2 pair, int axis) => axis == 0 ? pair.X : pair.Y;

    public static void Set(ref this Vector2 pair, int axis, float value)
    {
        if (axis == 0) pair.X = value;
        else pair.Y = value;
    }
}
