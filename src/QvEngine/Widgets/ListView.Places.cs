namespace QvEngine.Widgets;

/// <summary>How long the rows are and where they stand.</summary>
public sealed partial class ListView
{
    private int _perLine;

    // No row has told yet how long the others are likely to be.
    private bool _isLengthOpen;

    private int Axis => Vertical ? 1 : 0;

    private int PerLine => Math.Max(1, _perLine);

    private int LineCount => (Count + PerLine - 1) / PerLine;

    private float Before => Vertical ? Padding.Y : Padding.X;

    private float After => Vertical ? Padding.W : Padding.Z;

    /// <summary>The free edges across the list.</summary>
    private (float Before, float After) Sides => Vertical ? (Padding.X, Padding.Z) : (Padding.Y, Padding.W);

    /// <summary>The free edges across the list as it is now: while all rows are in sight there is no bar, and they take its room too.</summary>
    private (float Before, float After) SidesNow => Vertical && HasBar && End < 1 ? (Padding.X, Math.Min(Padding.X, Padding.Z)) : Sides;

    /// <summary>The largest offset.</summary>
    private float End => Math.Max(0, Length - Transform.Size.On(Axis));

    private float Length => Before + Math.Max(0, _lines.Total - Spacing.On(Axis)) + After;

    private bool HasChangedRow()
    {
        foreach (var row in _rows)
            if (row.Object.Transform.Size.On(Axis) != row.Length) return true;
        return false;
    }

    /// <summary>Begins with lines as long as the row in the layout.</summary>
    private void Measure()
    {
        var place = Row!.Transform;
        int across = 1 - Axis;
        bool spans = Spans(place, Axis);
        float room = Transform.Size.On(across) - Sides.Before - Sides.After;
        float cell = Spans(place, across) ? room : place.Size.On(across);
        _perLine = Columns > 0 ? Columns : Math.Max(1, (int)((room + Spacing.On(across) + 0.01f) / (cell + Spacing.On(across))));
        _isLengthOpen = spans || Row.Get<LayoutItem>() is { } item && item.Fits(Axis);
        _lines.Reset(LineCount, (spans ? Transform.Size.On(Axis) : place.Size.On(Axis)) + Spacing.On(Axis));
    }

    /// <summary>A row that would stretch with the list, which in turn grows with its rows, follows its content or is as long as the view.</summary>
    private void GiveLength(GameObject row)
    {
        if (!Spans(row.Transform, Axis)) return;
        LayoutGroup.Put(row, Axis, 0, Transform.Size.On(Axis));
        if (!HasContent(row)) return;
        row.GetOrAdd<LayoutItem>().Fit |= Vertical ? FitSides.Height : FitSides.Width;
    }

    /// <summary>The length of a row. One that has none yet, because its content is still to come, gets the usual one.</summary>
    private float Look(ListRow row)
    {
        row.Length = row.Object.Transform.Size.On(Axis);
        return row.Length > 0 ? row.Length : _lines.Usual - Spacing.On(Axis);
    }

    private void LearnLength(int line, float length)
    {
        if (_isLengthOpen) _lines.Reset(LineCount, length + Spacing.On(Axis));
        _isLengthOpen = false;
        _lines[line] = length + Spacing.On(Axis);
    }

    /// <summary>Takes over what the rows in sight have become since they were filled.</summary>
    private void MeasureRows()
    {
        foreach (var row in _rows)
        {
            int line = row.Index / PerLine;
            if (line >= LineCount) continue;
            float length = 0;
            foreach (var cell in _rows)
                if (cell.Index / PerLine == line) length = Math.Max(length, Look(cell));
            _lines[line] = length + Spacing.On(Axis);
        }
    }

    /// <summary>The view has another size: it may hold more columns, and rows as long as the view change with it.</summary>
    private void Resize()
    {
        float before = _shownSize.On(Axis);
        int first = _hold.Line * PerLine, columns = PerLine;
        _shownSize = Transform.Size;
        bool isPaged = Spans(Row!.Transform, Axis) && !HasContent(Row);
        if (Columns != 0 && !(isPaged && before != _shownSize.On(Axis))) return;
        if (isPaged)
        {
            foreach (var row in _rows) LayoutGroup.Put(row.Object, Axis, 0, _shownSize.On(Axis));
            foreach (var row in _spare) LayoutGroup.Put(row.Object, Axis, 0, _shownSize.On(Axis));
        }

        Measure();
        if (columns != PerLine) _hold = _hold with { Line = first / PerLine };
    }

    /// <summary>The content is at least as long as the view, so that a few rows can stand in the middle or at the end.</summary>
    private void ResizeContent()
    {
        float length = Math.Max(Length, Transform.Size.On(Axis));
        if (Content.Size.On(Axis) == length) return;
        var size = Content.Size;
        size.Set(Axis, length);
        Content.Size = size;
    }

    private void PlaceRows()
    {
        float share = Align is { } align ? LayoutGroup.Share(align, Axis) : 0;
        float start = Before + (Math.Max(0, Transform.Size.On(Axis) - Length) * share);
        foreach (var row in _rows)
        {
            LayoutGroup.Put(row.Object, Axis, start + _lines.Start(row.Index / PerLine), row.Object.Transform.Size.On(Axis));
            PlaceAcross(row);
        }
    }

    /// <summary>A row that spans the list, or its column, keeps the margins of its template within the list's own.</summary>
    private void PlaceAcross(ListRow row)
    {
        int across = 1 - Axis;
        var place = row.Object.Transform;
        var template = Row!.Transform;
        if (!Spans(template, across))
        {
            float cell = place.Size.On(across) + Spacing.On(across);
            LayoutGroup.Put(row.Object, across, FirstAcross(cell) + (row.Index % PerLine * cell), place.Size.On(across));
            return;
        }

        var (low, high) = Vertical ? SidesNow : (Sides.After, Sides.Before);
        var (min, max) = (place.OffsetMin, place.OffsetMax);
        min.Set(across, template.OffsetMin.On(across) + low);
        max.Set(across, template.OffsetMax.On(across) - high);
        if (PerLine > 1)
        {
            // Rows of a horizontal list go down, while offsets go up.
            float cell = (Transform.Size.On(across) - low - high + Spacing.On(across)) / PerLine;
            int column = Vertical ? row.Index % PerLine : PerLine - 1 - (row.Index % PerLine);
            min.Set(across, min.On(across) + (column * cell));
            max.Set(across, max.On(across) - ((PerLine - 1 - column) * cell));
        }

        place.SetOffsets(min, max);
    }

    private float FirstAcross(float cell)
    {
        int across = 1 - Axis;
        var (before, after) = SidesNow;
        float spare = Transform.Size.On(across) - before - after - (PerLine * cell) + Spacing.On(across);
        return before + (spare * (Align is { } align ? LayoutGroup.Share(align, across) : 0.5f));
    }

    /// <summary>Whether it knows how much room it needs.</summary>
    private static bool HasContent(GameObject row) => row.Get<LayoutGroup>() != null || row.Get<IMeasured>() is not null;

    private static bool Spans(Transform place, int axis) => place.AnchorMin.On(axis) != place.AnchorMax.On(axis);
}
