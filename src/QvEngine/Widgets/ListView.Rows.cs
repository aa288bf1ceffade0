using System.Numerics;

namespace QvEngine.Widgets;

/// <summary>Which rows are in sight, where they stand, and how they are used again.</summary>
public sealed partial class ListView
{
    private readonly ListLines _lines = new();
    private readonly List<ListRow> _rows = [];
    private readonly Stack<ListRow> _leaving = new();
    private readonly Stack<ListRow> _spare = new();
    private Action<ListRow>? _click;
    private bool _isFilled;
    private bool _isUpdating;
    private Vector2 _shownSize;
    private int _perLine;

    private int Axis => Vertical ? 1 : 0;

    private int PerLine => Math.Max(1, _perLine);

    private int LineCount => (Count + PerLine - 1) / PerLine;

    private float Before => Vertical ? Padding.Y : Padding.X;

    private float After => Vertical ? Padding.W : Padding.Z;

    /// <summary>The largest offset.</summary>
    private float End => Math.Max(0, Length - Transform.Size[Axis]);

    private float Length => Before + Math.Max(0, _lines.Total - Spacing[Axis]) + After;

    /// <inheritdoc />
    protected internal override void OnFrame()
    {
        base.OnFrame();
        if (_isFilled && (_shownSize != Transform.Size || HasChangedRow())) Update();
    }

    private protected override void OnScrolled()
    {
        if (_isFilled) Update();
    }

    private Vector2 Along(float length) => Vertical ? new Vector2(0, length) : new Vector2(length, 0);

    private void Restart()
    {
        if (Row == null) throw new InvalidOperationException($"List {GameObject} has no row. Put one element into it in the layout.");
        _isFilled = true;
        for (int i = _rows.Count - 1; i >= 0; i--) Leave(i);
        var size = Row.Transform.Size;
        int across = 1 - Axis;
        float room = Transform.Size[across] - (Vertical ? Padding.X + Padding.Z : Padding.Y + Padding.W);
        _perLine = Columns > 0 ? Columns : Math.Max(1, (int)((room + Spacing[across] + 0.01f) / (size[across] + Spacing[across])));
        _lines.Reset(LineCount, size[Axis] + Spacing[Axis]);
        ResizeContent();
    }

    private void FitLines()
    {
        if (_lines.Count != LineCount) _lines.Resize(LineCount);
    }

    private int LineOf(int index)
    {
        FitLines();
        return Math.Clamp(index, 0, Math.Max(0, Count - 1)) / PerLine;
    }

    private ListRow? Find(int index)
    {
        foreach (var row in _rows)
            if (row.Index == index) return row;
        return null;
    }

    private bool HasChangedRow()
    {
        foreach (var row in _rows)
            if (PerLine == 1 && MathF.Abs(row.Object.Transform.Size[Axis] + Spacing[Axis] - _lines[row.Index]) > 0.01f) return true;
        return false;
    }

    /// <summary>Fits the rows to what is in sight: those that left it are filled with what came.</summary>
    private void Update()
    {
        // A row that is being filled may ask the list for something.
        if (_isUpdating || Row == null) return;
        _isUpdating = true;
        FitLines();
        try
        {
            Recycle();
            ResizeContent();
            PlaceRows();
        }
        finally
        {
            _isUpdating = false;
        }
    }

    private void Recycle()
    {
        _shownSize = Transform.Size;
        float from = Offset[Axis] - Before;
        float to = from + _shownSize[Axis];
        int first = _lines.At(from);
        for (int i = _rows.Count - 1; i >= 0; i--)
        {
            int line = _rows[i].Index / PerLine;
            if (_rows[i].Index >= Count || line < first || _lines.Start(line) >= to) Leave(i);
        }

        for (int line = first; line < LineCount && _lines.Start(line) < to; line++) ShowLine(line, ref from, ref to);
        while (_leaving.TryPop(out var left))
        {
            left.Object.SetActive(false);
            _spare.Push(left);
        }
    }

    private void ShowLine(int line, ref float from, ref float to)
    {
        float length = 0;
        bool isNew = false;
        for (int index = line * PerLine; index < Math.Min(Count, (line + 1) * PerLine); index++)
        {
            var row = Find(index);
            if (row is null)
            {
                row = Take();
                row.Index = index;
                _rows.Add(row);
                Fill(row);
                isNew = true;
            }

            length = Math.Max(length, row.Object.Transform.Size[Axis]);
        }

        float change = length + Spacing[Axis] - _lines[line];
        bool cameFromAbove = isNew && _lines.Start(line) < from;
        _lines[line] += change;
        if (!cameFromAbove) return;

        // Its end stays where it was expected, or everything in sight would jump.
        Shift(Along(change));
        (from, to) = (from + change, to + change);
    }

    private ListRow Take()
    {
        if (_leaving.TryPop(out var row)) return row;
        if (!_spare.TryPop(out row)) row = MakeRow();
        row.Object.SetActive(true);
        return row;
    }

    private ListRow MakeRow()
    {
        var row = new ListRow(Row!.Copy(Content.GameObject));
        row.Object.IsMadeAnew = true;
        if (row.Object.Get<Button>() is { } button) button.Clicked += () => _click?.Invoke(row);
        return row;
    }

    private void Fill(ListRow row)
    {
        try
        {
            _fill?.Invoke(row, row.Index);
            if (row.Object.Get<LayoutItem>() is { Fit: not FitSides.None }) LayoutPass.Run(row.Object);
        }
        catch (Exception error)
        {
            // One bad row must not stop the list.
            Log.Error($"Row {row.Index} of {GameObject}", error);
        }
    }

    /// <summary>The content is at least as long as the view, so that a few rows can stand in the middle or at the end.</summary>
    private void ResizeContent()
    {
        float length = Math.Max(Length, Transform.Size[Axis]);
        if (Content.Size[Axis] == length) return;
        var size = Content.Size;
        size[Axis] = length;
        Content.Size = size;
    }

    private void PlaceRows()
    {
        int across = 1 - Axis;
        float share = Align is { } align ? LayoutGroup.Share(align, Axis) : 0;
        float start = Before + (Math.Max(0, Transform.Size[Axis] - Length) * share);
        foreach (var row in _rows)
        {
            var place = row.Object.Transform;
            LayoutGroup.Put(row.Object, Axis, start + _lines.Start(row.Index / PerLine), place.Size[Axis]);
            if (PerLine == 1 && place.AnchorMin[across] != place.AnchorMax[across])
            {
                Stretch(place, across);
                continue;
            }

            float cell = place.Size[across] + Spacing[across];
            LayoutGroup.Put(row.Object, across, FirstAcross(cell) + (row.Index % PerLine * cell), place.Size[across]);
        }
    }

    /// <summary>A row that spans the list keeps the margins of its template within the list's own.</summary>
    private void Stretch(Transform place, int across)
    {
        var (min, max) = (place.OffsetMin, place.OffsetMax);
        min[across] = Row!.Transform.OffsetMin[across] + (Vertical ? Padding.X : Padding.W);
        max[across] = Row.Transform.OffsetMax[across] - (Vertical ? Padding.Z : Padding.Y);
        place.SetOffsets(min, max);
    }

    private float FirstAcross(float cell)
    {
        int across = 1 - Axis;
        var (before, after) = Vertical ? (Padding.X, Padding.Z) : (Padding.Y, Padding.W);
        float spare = Transform.Size[across] - before - after - (PerLine * cell) + Spacing[across];
        return before + (spare * (Align is { } align ? LayoutGroup.Share(align, across) : 0.5f));
    }

    private void Leave(int at)
    {
        _leaving.Push(_rows[at]);
        _rows.RemoveAt(at);
    }
}
