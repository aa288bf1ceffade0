/*
 * Sizes and places the counted children of a row or column in two steps: Preferred adds up what
 * they need, so that an element above can size itself, and Arrange then deals out the size this
 * one really has. LayoutPass arranges axis 0 all the way down before axis 1, so a wrapped text is
 * measured for height at its new width. Both steps go through Needed and LengthAlong along the
 * line, so they agree on each child's length.
 */
namespace QvEngine.Widgets;

/// <summary>Children one after another.</summary>
/// <param name="main">0 for a row, 1 for a column.</param>
public abstract class Line(int main) : LayoutGroup
{
    /// <summary>Free room between two children.</summary>
    public float Spacing
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Children take the whole height of a row, or width of a column.</summary>
    public bool FillsAcross
    {
        get;
        set => Change(ref field, value);
    }

    internal override float Preferred(int axis)
    {
        var (before, after) = Edges(axis);
        if (axis == main) return before + Needed() + after;
        float longest = 0;
        foreach (var child in GameObject.Children)
            if (Counts(child)) longest = Math.Max(longest, LayoutPass.Length(child, axis));
        return before + longest + after;
    }

    internal override void Arrange(int axis)
    {
        if (axis == main) ArrangeAlong();
        else ArrangeAcross(axis);
    }

    private static float Flex(GameObject child) => child.Get<LayoutItem>() is { } item ? item.Flex : 0;

    /// <summary>What the children and the room between them need. Children that grow count with the least they must have.</summary>
    private float Needed()
    {
        float sum = 0;
        int count = 0;
        foreach (var child in GameObject.Children)
        {
            if (!Counts(child)) continue;
            count++;
            sum += LengthAlong(child);
        }

        // Without Max, a line with no counted children would subtract one spacing.
        return sum + (Math.Max(0, count - 1) * Spacing);
    }

    /// <summary>
    /// A growing child's present size is left out: it holds the share from the last pass, and
    /// counting it would keep the child from shrinking again.
    /// </summary>
    private float LengthAlong(GameObject child) =>
        child.Get<LayoutItem>() is { Flex: > 0 } item ? item.Limit(item.Fits(main) ? LayoutPass.Length(child, main) : 0, main) : LayoutPass.Length(child, main);

    private void ArrangeAlong()
    {
        float flex = 0;
        foreach (var child in GameObject.Children)
            if (Counts(child)) flex += Flex(child);
        float needed = Needed();
        var (before, after) = Edges(main);
        // Never negative: when room is short, children keep their needed lengths and run past the
        // edge.
        float spare = flex > 0 ? Math.Max(0, Transform.Size.On(main) - before - after - needed) : 0;
        float at = Begin(main, needed + spare);
        foreach (var child in GameObject.Children)
        {
            if (!Counts(child)) continue;
            // With 300 of room, no edges, spacing 10, a fixed 100 and two empty children of flex 1
            // and 3, 180 is spare and they get 45 and 135.
            float length = LengthAlong(child) + (flex > 0 ? spare * Flex(child) / flex : 0);
            Put(child, main, at, length);
            at += length + Spacing;
        }
    }

    private void ArrangeAcross(int axis)
    {
        var (before, after) = Edges(axis);
        foreach (var child in GameObject.Children)
        {
            if (!Counts(child)) continue;
            float length = FillsAcross ? Transform.Size.On(axis) - before - after : LayoutPass.Length(child, axis);
            // Across the line each child is aligned by its own length, not as one block.
            Put(child, axis, Begin(axis, length), length);
        }
    }
}
