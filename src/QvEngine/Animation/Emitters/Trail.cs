using System.Numerics;
using QvEngine.Drawing;

namespace QvEngine.Animation.Emitters;

/// <summary>A ribbon along the way that its object took on the screen; its last point is the object. It begins anew each time the object is shown.</summary>
public sealed class Trail : RibbonGraphic
{
    private const int MostPoints = 64;

    private readonly Vector2[] _points = new Vector2[MostPoints];
    private readonly double[] _times = new double[MostPoints];
    private int _count;

    /// <summary>Seconds for which the way stays to be seen.</summary>
    public float Life { get; set; } = 0.2f;

    /// <summary>Forgets the way so far: for an object that jumps to another place.</summary>
    public void Clear() => _count = 0;

    /// <inheritdoc />
    protected internal override void OnHidden() => Clear();

    /// <summary>Late, because tweens and clips move the object too.</summary>
    protected internal override void OnLateFrame()
    {
        if (Time.Delta <= 0) return;
        int old = _count == MostPoints ? 1 : 0;
        while (old < _count && Time.Now - _times[old] > Life + Time.Tolerance) old++;
        _count -= old;
        Array.Copy(_points, old, _points, 0, _count);
        Array.Copy(_times, old, _times, 0, _count);
        _points[_count] = Transform.Position;
        _times[_count++] = Time.Now;
    }

    /// <inheritdoc />
    protected internal override void Draw(DrawList list) => Draw(list, _points.AsSpan(0, _count), Matrix3x2.Identity);
}
