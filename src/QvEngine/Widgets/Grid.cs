using System.Numerics;

namespace QvEngine.Widgets;

/// <summary>Children of one size in rows and columns.</summary>
public class Grid : LayoutGroup
{
    public Vector2 CellSize
    {
        get;
        set => Change(ref field, value);
    } = new(100);

    /// <summary>Free room between two columns and two rows.</summary>
    public Vector2 Spacing
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>So many columns; 0 for as many as fit the width.</summary>
    public int Columns
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Without a number of columns: so many rows, filled one column after another. 0 for none of this.</summary>
    public int Rows
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The first child stands at this corner; the others follow away from it.</summary>
    public Corner StartCorner
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>A last line that is not full is aligned by itself: in the middle of a centred grid, for example.</summary>
    public bool AlignsLastLine
    {
        get;
        set => Change(ref field, value);
    }

    internal override float Preferred(int axis)
    {
        var (before, after) = Edges(axis);
        return before + Needed(axis, axis == 0 ? Shape().Columns : Shape().Rows) + after;
    }

    internal override void Arrange(int axis)
    {
        var (columns, rows) = Shape();
        int count = Count();
        bool upright = Columns == 0 && Rows > 0;
        int line = upright ? rows : columns;
        int inLast = count % line == 0 ? line : count % line;
        int lines = axis == 0 ? columns : rows;
        bool isAlongLine = upright == (axis == 1);
        float start = Begin(axis, Needed(axis, lines));
        float lastStart = AlignsLastLine && isAlongLine ? Begin(axis, Needed(axis, inLast)) : start;
        bool fromEnd = axis == 0 ? StartCorner is Corner.TopRight or Corner.BottomRight : StartCorner is Corner.BottomLeft or Corner.BottomRight;
        int i = 0;
        foreach (var child in GameObject.Children)
        {
            if (!Counts(child)) continue;
            int at = isAlongLine ? i % line : i / line;
            bool isInLast = i >= count - inLast;
            if (fromEnd) at = (isAlongLine && isInLast && AlignsLastLine ? inLast : lines) - 1 - at;
            Put(child, axis, (isInLast ? lastStart : start) + (at * (CellSize.On(axis) + Spacing.On(axis))), CellSize.On(axis));
            i++;
        }
    }

    private int Count()
    {
        int count = 0;
        foreach (var child in GameObject.Children)
            if (Counts(child)) count++;
        return count;
    }

    private float Needed(int axis, int cells) => cells <= 0 ? 0 : (cells * (CellSize.On(axis) + Spacing.On(axis))) - Spacing.On(axis);

    private (int Columns, int Rows) Shape()
    {
        int count = Count();
        if (Columns == 0 && Rows > 0) return ((count + Rows - 1) / Rows, Math.Clamp(count, 1, Rows));
        int columns = Columns > 0 ? Columns : Fitting();
        return (Math.Clamp(count, 1, columns), (count + columns - 1) / columns);
    }

    private int Fitting()
    {
        var (before, after) = Edges(0);
        float step = CellSize.X + Spacing.X;
        return step <= 0 ? int.MaxValue : Math.Max(1, (int)((Transform.Width - before - after + Spacing.X + 0.001f) / step));
    }
}
