using System.Numerics;
using QvEngine.Drawing.Memory;
using QvValues;

namespace QvEngine.Drawing;

/// <summary>What is seen of the things to draw: rectangles that cut them, and layers that are cut by a shape.</summary>
public sealed partial class DrawList
{
    /// <summary>What reaches less far into the clip does so by rounding, like the page beside the shown one. The frame would wait for its pictures.</summary>
    private const float LeastSeen = 0.01f;

    private readonly Stack<Rect> _clips = new();
    private readonly Stack<(int Begin, float GroupAlpha)> _layers = new();
    private Rect _clip;
    private Rect _visible;

    /// <summary>Cuts all that follows to an upright rectangle of the screen, until <see cref="PopClip"/>.</summary>
    internal void PushClip(Rect bounds)
    {
        _clips.Push(_clip);
        float x = MathF.Max(_clip.X, bounds.X), y = MathF.Max(_clip.Y, bounds.Y);
        _clip = new Rect(x, y, MathF.Max(0, MathF.Min(_clip.MaxX, bounds.MaxX) - x), MathF.Max(0, MathF.Min(_clip.MaxY, bounds.MaxY) - y));
    }

    internal void PopClip() => _clip = _clips.Pop();

    /// <summary>The pixels of an area whose middles lie in a rectangle of the screen.</summary>
    internal PixelArea CutTo(PixelArea area, Rect rect)
    {
        var from = ToPixel(new Vector2(rect.X, rect.MaxY));
        var to = ToPixel(new Vector2(rect.MaxX, rect.Y));
        return area.Cut((int)MathF.Ceiling(from.X - 0.5f), (int)MathF.Ceiling(from.Y - 0.5f), (int)MathF.Ceiling(to.X - 0.5f), (int)MathF.Ceiling(to.Y - 0.5f));
    }

    /// <summary>Opens a layer for what follows, until <see cref="EndLayer"/>. A shape or holes cut as they are, however far their group has faded.</summary>
    internal void BeginLayer(StepKind kind)
    {
        _layers.Push((_count, GroupAlpha));
        if (kind != StepKind.BeginLayer) GroupAlpha = 1;
        AddStep(kind, null, null, null, _clip);
    }

    internal void EndLayer()
    {
        (int begin, GroupAlpha) = _layers.Pop();
        if (_steps[begin].Kind != StepKind.BeginShape) ShrinkLayer(begin);
        AddStep(StepKind.EndLayer, null, null, null, _clip);
    }

    /// <summary>A layer costs what it covers, so it takes no more than its pictures need. One that cuts by a shape works where nothing is painted too.</summary>
    private void ShrinkLayer(int begin)
    {
        float x = _clip.MaxX, y = _clip.MaxY, maxX = _clip.X, maxY = _clip.Y;
        for (int i = begin + 1; i < _count; i++)
        {
            var bounds = _steps[i].Bounds;
            if (_steps[i].Kind == StepKind.EndLayer) continue;
            (x, y) = (MathF.Min(x, bounds.X), MathF.Min(y, bounds.Y));
            (maxX, maxY) = (MathF.Max(maxX, bounds.MaxX), MathF.Max(maxY, bounds.MaxY));
        }

        (x, y) = (MathF.Max(x, _clip.X), MathF.Max(y, _clip.Y));
        _steps[begin].Bounds = new Rect(x, y, MathF.Max(0, MathF.Min(maxX, _clip.MaxX) - x), MathF.Max(0, MathF.Min(maxY, _clip.MaxY) - y));
    }

    /// <summary>Cuts one axis of an upright quad and its texels alike. False: nothing is left. The quad may be mirrored.</summary>
    private static bool Cut(ref float from, ref float to, ref float texelFrom, ref float texelTo, float min, float max)
    {
        bool isMirrored = from > to;
        if (isMirrored) (from, to, texelFrom, texelTo) = (to, from, texelTo, texelFrom);
        if (from >= max - LeastSeen || to <= min + LeastSeen || !(from < to)) return false;
        float perUnit = (texelTo - texelFrom) / (to - from);
        if (from < min) (texelFrom, from) = (texelFrom + ((min - from) * perUnit), min);
        if (to > max) (texelTo, to) = (texelTo - ((to - max) * perUnit), max);
        if (isMirrored) (from, to, texelFrom, texelTo) = (to, from, texelTo, texelFrom);
        return true;
    }

    /// <summary>False: nothing can be seen. A clip comes out only when the bounds cross it.</summary>
    private bool FindClip(Rect bounds, out Rect? clip)
    {
        clip = null;
        if (!(bounds.X < _clip.MaxX && _clip.X < bounds.MaxX && bounds.Y < _clip.MaxY && _clip.Y < bounds.MaxY)) return false;
        if (_clips.Count > 0 && !(bounds.X >= _clip.X && bounds.MaxX <= _clip.MaxX && bounds.Y >= _clip.Y && bounds.MaxY <= _clip.MaxY)) clip = _clip;
        return true;
    }
}
