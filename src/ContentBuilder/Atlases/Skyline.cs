using SkiaSharp;

namespace ContentBuilder.Atlases;

/// <summary>
/// Packs rectangles into one page. It only remembers the upper outline of what is placed and puts each rectangle
/// where its top edge ends up lowest.
/// </summary>
internal sealed class Skyline(int width, int height)
{
    private readonly List<(int X, int Y, int Width)> _steps = [(0, 0, width)];

    public int UsedHeight { get; private set; }

    /// <summary>False when the rectangle does not fit any more.</summary>
    public bool TryPlace(int w, int h, out SKPointI place)
    {
        int best = -1, bestTop = int.MaxValue, bestY = 0;
        for (int i = 0; i < _steps.Count; i++)
            if (Floor(i, w) is int y && y + h <= height && y + h < bestTop)
                (best, bestTop, bestY) = (i, y + h, y);
        place = best < 0 ? default : new SKPointI(_steps[best].X, bestY);
        if (best < 0) return false;
        Cover(best, w, bestTop);
        UsedHeight = Math.Max(UsedHeight, bestTop);
        return true;
    }

    /// <summary>How far down a rectangle sinks that starts at a step; null if it sticks out of the page.</summary>
    private int? Floor(int step, int w)
    {
        if (_steps[step].X + w > width) return null;
        int floor = 0;
        for (int left = w; left > 0; left -= _steps[step++].Width) floor = Math.Max(floor, _steps[step].Y);
        return floor;
    }

    private void Cover(int step, int w, int top)
    {
        int x = _steps[step].X, end = x + w;
        _steps.Insert(step++, (x, top, w));
        while (step < _steps.Count && _steps[step].X < end)
        {
            var (oldX, oldY, oldWidth) = _steps[step];
            _steps.RemoveAt(step);
            if (oldX + oldWidth > end) _steps.Insert(step, (end, oldY, oldX + oldWidth - end));
        }
    }
}
