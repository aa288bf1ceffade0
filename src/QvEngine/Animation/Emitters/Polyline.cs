using System.Numerics;
using QvEngine.Drawing;

namespace QvEngine.Animation.Emitters;

/// <summary>A line through points that code sets: beams, bolts, the arc of a shot.</summary>
public sealed class Polyline : RibbonGraphic
{
    private Vector2[] _points = new Vector2[2];
    private int _count = 2;

    /// <summary>How many points it has. Those that it had keep their places.</summary>
    public int PointCount
    {
        get => _count;
        set
        {
            ArgumentOutOfRangeException.ThrowIfNegative(value);
            if (value > _points.Length) Array.Resize(ref _points, value);
            _count = value;
        }
    }

    /// <summary>The points are places on the screen, not in the object's own space.</summary>
    public bool IsOnScreen { get; set; }

    /// <summary>To read and to set.</summary>
    public Span<Vector2> Points => _points.AsSpan(0, _count);

    /// <inheritdoc />
    protected internal override void Draw(DrawList list) => Draw(list, Points, IsOnScreen ? Matrix3x2.Identity : Transform.WorldMatrix);
}
