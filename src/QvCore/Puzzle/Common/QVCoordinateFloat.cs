using System.Globalization;

namespace QvCore.Puzzle.Common;

/// <summary>A position between the cells of the board.</summary>
public struct QVCoordinateFloat(float x, float y)
{
    public float x = x;
    public float y = y;

    public static QVCoordinateFloat operator +(QVCoordinateFloat a, QVCoordinateFloat b) => new(a.x + b.x, a.y + b.y);

    public static QVCoordinateFloat operator -(QVCoordinateFloat a, QVCoordinateFloat b) => new(a.x - b.x, a.y - b.y);

    public static QVCoordinateFloat operator -(QVCoordinateFloat a) => new(-a.x, -a.y);

    public override readonly string ToString() => string.Create(CultureInfo.InvariantCulture, $"X : {x}, Y : {y}");
}
