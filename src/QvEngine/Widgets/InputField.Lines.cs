using System.Numerics;
using QvValues;

namespace QvEngine.Widgets;

/// <content>Fields whose line wraps: the caret goes from line to line.</content>
public sealed partial class InputField
{
    private bool HasLines => _line.Wraps;

    /// <summary>Puts the caret beside the character before it, as high as that one, and keeps its line in sight.</summary>
    private void PaintCaretInLines(int place)
    {
        var page = _line.Transform.Rect;
        var (corner, height) = (new Vector2(0, 0), _line.Size * 1.3f);
        int newLines = 0;
        for (int i = place - 1; i >= 0; i--)
        {
            if (_line.Value[i] == '\n')
            {
                newLines++;
                continue;
            }

            if (!_line.TryGetCharacter(i, out var before)) continue;
            corner = newLines > 0 ? new Vector2(0, before.MaxY - page.MaxY - (newLines * height)) : new Vector2(before.MaxX - page.X, before.MaxY - page.MaxY);
            newLines = 0;
            break;
        }

        if (newLines > 0) corner = new Vector2(0, -newLines * height);
        (_caret.AnchorMin, _caret.AnchorMax, _caret.Pivot) = (new Vector2(0, 1), new Vector2(0, 1), new Vector2(0, 1));
        _caret.Height = height;
        ScrollTo(Math.Clamp(_scroll, height - corner.Y - Math.Max(page.Height, height), -corner.Y));
        _caret.AnchoredPosition = corner with { Y = corner.Y + _scroll };

        // What is marked may go over several lines, which one rectangle cannot show.
        _selection.GameObject.SetActive(false);
    }

    /// <summary>The place between two characters that is nearest to a point of the screen.</summary>
    private int PlaceInLines(Vector2 point)
    {
        var aim = _line.Transform.ToLocal(point);
        (int Place, float Distance) nearest = (_line.Value.Length, float.MaxValue);
        for (int i = 0; i < Value.Length; i++)
        {
            if (!_line.TryGetCharacter(i, out Rect rect)) continue;

            // Another line is further away than any place on this one.
            float distance = (MathF.Abs(aim.Y - rect.Center.Y) * 100) + MathF.Abs(aim.X - rect.Center.X);
            if (distance < nearest.Distance) nearest = (aim.X > rect.Center.X ? i + 1 : i, distance);
        }

        return nearest.Place;
    }
}
