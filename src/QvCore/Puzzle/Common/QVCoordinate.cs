using System.Globalization;

namespace QvCore.Puzzle.Common;

/// <summary>A cell of the board. Column 0 is the left edge, row 0 the top row, and blocks fall towards row 0.</summary>
public struct QVCoordinate(int x, int y) : IEquatable<QVCoordinate>
{
    public int x = x;
    public int y = y;

    /// <summary>Stands for "no cell".</summary>
    public static QVCoordinate ErrorCoord => new(-1, -1);

    public static bool operator ==(QVCoordinate a, QVCoordinate b) => a.x == b.x && a.y == b.y;

    public static bool operator !=(QVCoordinate a, QVCoordinate b) => !(a == b);

    public static QVCoordinate operator +(QVCoordinate a, QVCoordinate b) => new(a.x + b.x, a.y + b.y);

    public static QVCoordinate operator -(QVCoordinate a, QVCoordinate b) => new(a.x - b.x, a.y - b.y);

    public static QVCoordinate operator -(QVCoordinate a) => new(-a.x, -a.y);

    /// <summary>Turns an offset about the origin; a quarter turn maps (x, y) to (y, -x).</summary>
    public static QVCoordinate Rotate(QVCoordinate v, float degrees)
    {
        double angle = degrees * Math.PI / 180;
        double cos = Math.Cos(angle);
        double sin = Math.Sin(angle);
        return new((int)Math.Round(cos * v.x + sin * v.y), (int)Math.Round(cos * v.y - sin * v.x));
    }

    /// <summary>The distance of two cells; a cell is at distance 1 from itself, so that callers may divide by it.</summary>
    public static float Distance(QVCoordinate a, QVCoordinate b)
    {
        QVCoordinate d = a - b;
        return d.x == 0 && d.y == 0 ? 1f : (float)Math.Sqrt(d.x * d.x + d.y * d.y);
    }

    public readonly bool Equals(QVCoordinate other) => this == other;

    public override readonly bool Equals(object? obj) => obj is QVCoordinate other && this == other;

    public override readonly int GetHashCode() => HashCode.Combine(x, y);

    public override readonly string ToString() => string.Create(CultureInfo.InvariantCulture, $"X : {x}, Y : {y}");
}
