using System.Numerics;
using QvEngine.Drawing.Lettering;
using QvEngine.Input;

namespace QvEngine.Widgets;

/// <content>Fields whose line wraps: the caret goes from line to line, and what is marked has a bar on each of them.</content>
public sealed partial class InputField
{
    /// <summary>How far a marked line end goes beyond the last character, as a part of the letters' size. An empty line shows nothing else.</summary>
    private const float MarkedLineEnd = 0.3f;

    private readonly List<Transform> _bars = [];

    /// <summary>Where a full line ends the next one begins. The caret stands at the end as long as it is where the player sent it to an end.</summary>
    private int _fullLineEnd = -1;

    /// <summary>From which place the caret goes on up or down, and how far from the left: a short line on its way does not draw it aside.</summary>
    private (int Place, float X) _column = (-1, 0);

    private bool HasLines => _line.Wraps;

    /// <summary>Puts the caret where the next character comes, and keeps its line in sight.</summary>
    private void PaintCaretInLines(int place)
    {
        var page = _line.Transform.Rect;
        int line = LineOf(place);
        float height = _line.Layout.Lines[line].Height, top = _line.TopOf(line) - page.MaxY;
        ScrollTo(Math.Clamp(_scroll, height - top - Math.Max(page.Height, height), -top));
        Put(_caret, new Vector2(Math.Min(EdgeIn(line, place), page.Width - _caret.Width), top), _caret.Width, height);
    }

    private void PaintBars(int from, int to)
    {
        if (_bars.Count == 0) _bars.Add(_selection);
        var lines = _line.Layout.Lines;
        int used = 0;
        for (int i = 0; i < lines.Length && from < to; i++)
        {
            float left = EdgeIn(i, from), right = EdgeIn(i, to);
            if (!IsFull(i) && from <= PlaceOf(lines[i].End) && to > PlaceOf(lines[i].End)) right += _line.ShownSize * MarkedLineEnd;
            if (right <= left) continue;
            if (used == _bars.Count)
            {
                _bars.Add(_selection.GameObject.Copy(_selection.GameObject.Parent).Transform);
                _bars[used].GameObject.MoveToBack();
            }

            Put(_bars[used++], new Vector2(left, _line.TopOf(i) - _line.Transform.Rect.MaxY), right - left, lines[i].Height);
        }

        for (int i = 0; i < _bars.Count; i++) _bars[i].GameObject.SetActive(i < used);
    }

    /// <summary>Places something in the text, counted from its upper left.</summary>
    private void Put(Transform mark, Vector2 corner, float width, float height)
    {
        (mark.AnchorMin, mark.AnchorMax, mark.Pivot) = (new Vector2(0, 1), new Vector2(0, 1), new Vector2(0, 1));
        (mark.AnchoredPosition, mark.Size) = (corner with { Y = corner.Y + _scroll }, new Vector2(width, height));
    }

    private void MoveInLines(Key key, bool selects)
    {
        int line = LineOf(_buffer.Caret), next = key switch { Key.Up => line - 1, Key.Down => line + 1, _ => line };
        float x = key switch
        {
            Key.Home => float.MinValue,
            Key.End => float.MaxValue,
            _ => _column.Place == _buffer.Caret ? _column.X : EdgeIn(line, _buffer.Caret),
        };
        _buffer.MoveTo(next < 0 ? 0 : next >= _line.Layout.Lines.Length ? Value.Length : PlaceIn(next, x), selects);
        if (next != line) _column = (_buffer.Caret, x);
    }

    /// <summary>The place between two characters that is nearest to a point of the screen.</summary>
    private int PlaceInLines(Vector2 point)
    {
        var aim = _line.Transform.ToLocal(point);
        int line = 0;
        while (line < _line.Layout.Lines.Length - 1 && aim.Y < _line.TopOf(line + 1)) line++;
        return PlaceIn(line, aim.X - _line.Transform.Rect.X);
    }

    private int PlaceIn(int line, float x)
    {
        var glyphs = _line.Layout.Glyphs;
        var on = _line.Layout.Lines[line];
        int at = on.Start;
        while (at < on.End && x > on.X + glyphs[at].X + (glyphs[at].Advance * _line.ShownSize / 2)) at++;
        bool isFullEnd = at == on.End && IsFull(line);

        // What is written at the end of such a line belongs to its last word, not behind the blank that parts it from the next one.
        while (isFullEnd && at > on.Start + 1 && LineBreaks.IsBlank(glyphs[at - 1].Codepoint)) at--;
        _fullLineEnd = isFullEnd && at == on.End ? PlaceOf(at) : -1;
        return PlaceOf(at);
    }

    private int LineOf(int place)
    {
        var lines = _line.Layout.Lines;
        int line = lines.Length - 1;
        while (line > 0 && PlaceOf(lines[line].Start) > place) line--;
        return line > 0 && place == _fullLineEnd && place == PlaceOf(lines[line].Start) && IsFull(line - 1) ? line - 1 : line;
    }

    /// <summary>Whether the line ends for want of room, and not where its writer began a new one.</summary>
    private bool IsFull(int line) => line + 1 < _line.Layout.Lines.Length && _line.Layout.Lines[line + 1].Start == _line.Layout.Lines[line].End;

    /// <summary>How far from the left edge a character of a line begins. Those of other lines count as its beginning or its end.</summary>
    private float EdgeIn(int line, int place)
    {
        var glyphs = _line.Layout.Glyphs;
        var on = _line.Layout.Lines[line];
        float edge = 0;
        for (int i = on.Start; i < on.End && glyphs[i].Source < place; i++) edge = glyphs[i].X + (glyphs[i].Advance * _line.ShownSize);
        return on.X + edge;
    }

    /// <summary>Where a glyph's first character stands in the text.</summary>
    private int PlaceOf(int glyph) => glyph < _line.Layout.Glyphs.Length ? _line.Layout.Glyphs[glyph].Source : _line.Value.Length;
}
