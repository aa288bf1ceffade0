using System.Numerics;

namespace QvEngine.Layouts;

/// <summary>How an element stands at a side of its parent.</summary>
/// <param name="Place">The element.</param>
/// <param name="Side">That side, or "fill" for what the others leave.</param>
/// <param name="Margin">Free room round it: left, top, right, bottom.</param>
/// <param name="Size">Its length away from the side, and along it unless it spans the side.</param>
/// <param name="Spans">Whether it is as long as the side.</param>
/// <param name="By">How far it is moved from there.</param>
internal sealed record Docked(Transform Place, string Side, Vector4 Margin, Vector2 Size, bool Spans, Vector2 By)
{
    /// <summary>
    /// Finds its place in what is <paramref name="left"/> of the parent (left, top, right, bottom taken so far), and takes its room from
    /// it. A hidden element takes none.
    /// </summary>
    public DockedArea Find(bool isShown, ref Vector4 left)
    {
        var taken = left;
        var (low, high) = (new Vector2(left.X + Margin.X, left.W + Margin.W), new Vector2(-left.Z - Margin.Z, -left.Y - Margin.Y));
        bool upright = Side is "left" or "right";
        var (min, max) = (Vector2.Zero, Vector2.One);
        switch (Side)
        {
            case "top":
                min.Y = 1;
                low.Y = high.Y - Size.Y;
                taken.Y = Margin.W - low.Y;
                break;
            case "bottom":
                max.Y = 0;
                high.Y = low.Y + Size.Y;
                taken.W = high.Y + Margin.Y;
                break;
            case "left":
                max.X = 0;
                high.X = low.X + Size.X;
                taken.X = high.X + Margin.Z;
                break;
            case "right":
                min.X = 1;
                low.X = high.X - Size.X;
                taken.Z = Margin.X - low.X;
                break;
        }

        if (!Spans && upright) Center(ref min.Y, ref max.Y, ref low.Y, ref high.Y, Size.Y);
        if (!Spans && !upright) Center(ref min.X, ref max.X, ref low.X, ref high.X, Size.X);
        if (isShown) left = taken;
        return new DockedArea(min, max, low + By, high + By);
    }

    private static void Center(ref float min, ref float max, ref float low, ref float high, float length)
    {
        min = max = 0.5f;
        float middle = (low + high) / 2;
        (low, high) = (middle - (length / 2), middle + (length / 2));
    }
}
