using System.Numerics;

namespace QvCore.Puzzle.Common;

/// <summary>A world position that the presentation hands in with a skill and gets back unchanged with its render events.</summary>
public struct QVVector3(float x, float y, float z) : IEquatable<QVVector3>
{
    public static QVVector3 zero => new(0, 0, 0);

    public float x = x;
    public float y = y;
    public float z = z;

    public readonly Vector3 ToVector3() => new(x, y, z);

    public readonly bool Equals(QVVector3 other) => x == other.x && y == other.y && z == other.z;

    public override readonly bool Equals(object? obj) => obj is QVVector3 other && Equals(other);

    public override readonly int GetHashCode() => (((x.GetHashCode() * 397) ^ y.GetHashCode()) * 397) ^ z.GetHashCode();
}
