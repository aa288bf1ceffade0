using System.Numerics;

namespace QvEngine.Widgets;

/// <summary>What stays where it is when lengths change.</summary>
public sealed partial class ListView
{
    private ListHold _hold;

    // The offset at which the list held on to it. At another one somebody has moved the content since.
    private float _heldOffset = float.NaN;
    private ListHold? _goal;
    private float _goalOffset;

    private ListHold AtStart(int index) => new(LineOf(index), 0, Before);

    private ListHold AtEnd() => new(Math.Max(0, LineCount - 1), 1, -After);

    private Vector2 Along(float length) => Vertical ? new Vector2(0, length) : new Vector2(length, 0);

    /// <summary>The offset at which a line stands where it is wanted, by the lengths that are known now.</summary>
    private float OffsetFor(ListHold hold)
    {
        float length = _lines[hold.Line] - Spacing.On(Axis);
        return Before + _lines.Start(hold.Line) + (hold.Point * (length - _shownSize.On(Axis))) - hold.Distance;
    }

    /// <summary>Shows a place at once.</summary>
    private void Show(ListHold place)
    {
        (_hold, _goal) = (place, null);
        _heldOffset = Offset.On(Axis);
        Offset = Along(_heldOffset);
    }

    private void GoTo(ListHold place, float speed, Action? arrived)
    {
        float from = Offset.On(Axis);
        float to = LineCount == 0 ? from : Math.Clamp(OffsetFor(place), 0, End);
        if (speed > 0 && to != from)
        {
            GlideTo(Along(to), MathF.Abs(to - from) / speed, arrived);
            (_goal, _goalOffset) = (place, GlideEnd.On(Axis));
            return;
        }

        Show(place);
        arrived?.Invoke();
    }

    /// <summary>Takes hold of what the player sees after the content was moved.</summary>
    private void TakeHold(float offset)
    {
        if (_goal is { } goal && !IsGliding && offset == _goalOffset)
        {
            _hold = goal;
            return;
        }

        bool isAtEnd = offset > End - 0.5f && (End > 0 || _hold.Point == 1) && Find(Count - 1) is not null;
        var hold = isAtEnd ? AtEnd() : new ListHold(FirstInSight(offset), 0, 0);
        _hold = hold with { Distance = OffsetFor(hold with { Distance = 0 }) - offset, StaysInside = false };
    }

    /// <summary>The first line that is built and at least half in sight; else the one at the beginning of the view.</summary>
    private int FirstInSight(float offset)
    {
        int first = int.MaxValue;
        foreach (var row in _rows)
        {
            int line = row.Index / PerLine;
            if (line >= first || line >= LineCount) continue;
            float start = Before + _lines.Start(line);
            if (start + (_lines[line] / 2) >= offset && start < offset + _shownSize.On(Axis)) first = line;
        }

        return first < int.MaxValue ? first : _lines.At(offset - Before);
    }

    /// <summary>Keeps a movement towards a row directed at it while the lengths on the way become known.</summary>
    private void FollowGoal()
    {
        if (_goal is not { } goal) return;
        if (!IsGliding || GlideEnd.On(Axis) != _goalOffset || goal.Line >= LineCount)
        {
            _goal = null;
            return;
        }

        _goalOffset = Math.Clamp(OffsetFor(goal), 0, End);
        GlideEnd = Along(_goalOffset);
    }
}
