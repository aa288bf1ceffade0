using System.Numerics;

namespace QvEngine.Drawing.Memory;

/// <summary>Finds which part of each band of a picture does not look as it did in the last frame: on a page at rest only a badge may bob.</summary>
internal sealed class ChangedBands
{
    private (int From, int To)[] _bands = [];
    private DrawList _list = null!;
    private PixelArea _area;
    private int _height;

    /// <summary>The first column that changed, and the one after the last. The same: none did.</summary>
    public (int From, int To) this[int band] => _bands[band];

    /// <param name="last">The frame that the picture still shows. Null: all is to be painted.</param>
    public void Find(DrawList list, DrawList? last, PixelArea area, int height)
    {
        (_list, _area, _height) = (list, area, height);
        int count = (area.Bottom - area.Top + height - 1) / height;
        if (_bands.Length < count) _bands = new (int, int)[count];
        bool isOther = last is null || last.PixelsPerUnit != list.PixelsPerUnit || last.MiddlePixel != list.MiddlePixel;
        Array.Fill(_bands, isOther ? (area.Left, area.Right) : (area.Right, area.Left));
        if (isOther) return;
        ReadOnlySpan<DrawStep> now = list.Steps, before = last!.Steps;
        for (int i = 0; i < Math.Max(now.Length, before.Length); i++)
        {
            if (i >= now.Length) Mark(before[i]);
            else if (i >= before.Length) Mark(now[i]);
            else if (!now[i].LooksLike(before[i])) Compare(now[i], before[i]);
        }
    }

    /// <summary>Of a batch that drew the same before, only some triangles may have changed. With an effect, one may make all of them sharper or softer.</summary>
    private void Compare(DrawStep now, DrawStep before)
    {
        if (now.Kind != StepKind.Triangles || now.Effect is not null || !now.DrawsLike(before))
        {
            Mark(now);
            Mark(before);
            return;
        }

        int count = now.Indices.Length, known = before.Indices.Length;
        for (int i = 0; i < Math.Max(count, known); i += 3)
        {
            if (i < Math.Min(count, known) && now.HasCorner(i, before) && now.HasCorner(i + 1, before) && now.HasCorner(i + 2, before)) continue;
            if (i < count) MarkTriangle(now, i);
            if (i < known) MarkTriangle(before, i);
        }
    }

    private void Mark(DrawStep step) => Mark(step.Bounds.Min, step.Bounds.Max);

    private void MarkTriangle(DrawStep step, int i)
    {
        Vector2 a = step.Positions[step.Indices[i]], b = step.Positions[step.Indices[i + 1]], c = step.Positions[step.Indices[i + 2]];
        Mark(Vector2.Min(a, Vector2.Min(b, c)), Vector2.Max(a, Vector2.Max(b, c)));
    }

    private void Mark(Vector2 min, Vector2 max)
    {
        Vector2 from = _list.ToPixel(min with { Y = max.Y }) - Vector2.One, to = _list.ToPixel(max with { Y = min.Y }) + (2 * Vector2.One);
        int last = Math.Min(_bands.Length - 1, ((int)to.Y - _area.Top) / _height);
        for (int band = Math.Max(0, ((int)from.Y - _area.Top) / _height); band <= last; band++)
        {
            ref var columns = ref _bands[band];
            columns = (Math.Min(columns.From, (int)from.X), Math.Max(columns.To, (int)to.X));
        }
    }
}
