using System.Numerics;

namespace QvEngine.Widgets;

/// <summary>Which rows are in sight, and how they are used again.</summary>
public sealed partial class ListView
{
    /// <summary>Filling the view may show that the list is too short for the wanted place, so that it is filled from another one.</summary>
    private const int MaxRounds = 4;

    private readonly ListLines _lines = new();
    private readonly List<ListRow> _rows = [];
    private readonly Stack<ListRow> _leaving = new();
    private readonly Stack<ListRow> _spare = new();
    private Action<ListRow>? _click;
    private bool _isFilled;
    private bool _isUpdating;
    private Vector2 _shownSize;

    private protected override bool NeedsLayout => HasOtherSize || base.NeedsLayout;

    /// <summary>Whether the view or a row in sight has another size than the list reckoned with.</summary>
    private bool HasOtherSize => _isFilled && (_shownSize != Transform.Size || HasChangedRow());

    private protected override void Follow()
    {
        if (HasOtherSize) Update();
        base.Follow();
    }

    private protected override void OnScrolled()
    {
        if (_isFilled) Update();
    }

    private void Restart()
    {
        if (Row == null) throw new InvalidOperationException($"List {GameObject} has no row. Put one element into it in the layout.");
        _isFilled = true;
        for (int i = _rows.Count - 1; i >= 0; i--) Leave(i);
        _shownSize = Transform.Size;
        Measure();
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

    /// <summary>Fits the rows to what is in sight: those that left it are filled with what came.</summary>
    private void Update()
    {
        // A row that is being filled may ask the list for something.
        if (_isUpdating || Row == null) return;
        _isUpdating = true;
        try
        {
            FitLines();
            float offset = Offset.On(Axis);
            if (LineCount > 0)
            {
                if (offset != _heldOffset) TakeHold(offset);
                if (_shownSize != Transform.Size) Resize();
                if (_hold.Line >= LineCount) _hold = AtEnd();
                if (HasChangedRow()) MeasureRows();
                Shift(Along(FillView() - offset));
                FollowGoal();
            }
            else
            {
                for (int i = _rows.Count - 1; i >= 0; i--) Leave(i);
                Shift(Along(-offset));
            }

            _heldOffset = Offset.On(Axis);
            PutAway();
            ResizeContent();
            PlaceRows();
        }
        finally
        {
            _isUpdating = false;
        }
    }

    /// <summary>
    /// Builds what is in sight, from the row that the list holds on to outwards: so no length that becomes known on the way moves it, and
    /// no row is filled in vain.
    /// </summary>
    /// <returns>The offset at which it all stands right.</returns>
    private float FillView()
    {
        var hold = _hold;
        for (int round = 1; ; round++)
        {
            float offset = OffsetFor(hold);
            for (int i = _rows.Count - 1; i >= 0; i--)
                if (_rows[i].Index >= Count || !IsInSight(_rows[i].Index / PerLine, offset)) Leave(i);

            ShowLine(hold.Line);
            offset = OffsetFor(hold);
            for (int line = hold.Line + 1; line < LineCount && IsInSight(line, offset); line++) ShowLine(line);
            for (int line = hold.Line - 1; line >= 0 && IsInSight(line, offset); line--)
            {
                ShowLine(line);
                offset = OffsetFor(hold);
            }

            if (!_hold.StaysInside) return offset;
            float inside = Math.Clamp(offset, 0, End);
            if (MathF.Abs(inside - offset) < 0.01f || round == MaxRounds) return inside;
            hold = inside <= 0 ? AtStart(0) : AtEnd();
        }
    }

    private bool IsInSight(int line, float offset)
    {
        float from = offset - Before;
        return _lines.Start(line + 1) > from && _lines.Start(line) < from + _shownSize.On(Axis);
    }

    private void ShowLine(int line)
    {
        float length = 0;
        for (int index = line * PerLine; index < Math.Min(Count, (line + 1) * PerLine); index++)
        {
            var row = Find(index);
            if (row is null)
            {
                row = Take();
                row.Index = index;
                _rows.Add(row);
                PlaceAcross(row);
                Fill(row);
            }

            length = Math.Max(length, Look(row));
        }

        LearnLength(line, length);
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
        GiveLength(row.Object);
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

    private void Leave(int at)
    {
        _leaving.Push(_rows[at]);
        _rows.RemoveAt(at);
    }

    /// <summary>Hides the rows that nothing new was found for.</summary>
    private void PutAway()
    {
        while (_leaving.TryPop(out var left))
        {
            left.Object.SetActive(false);
            _spare.Push(left);
        }
    }
}
