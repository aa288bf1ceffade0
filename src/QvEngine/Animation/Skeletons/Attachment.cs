using System.Numerics;

namespace QvEngine.Animation.Skeletons;

/// <summary>
/// What a slot can carry: a picture made of triangles, a box with any number of corners, or a single point with a direction. All points are
/// in the figure's space as it stands at rest.
/// </summary>
internal sealed class Attachment
{
    public required Vector2[] Points { get; init; }

    /// <summary>For a picture the pixel of the page that belongs to each point.</summary>
    public Vector2[] Texels { get; init; } = [];

    public ushort[] Triangles { get; init; } = [];

    /// <summary>Empty: all points follow the slot's bone. Else the bones of the first point, then those of the second one, and so on.</summary>
    public BoneWeight[] Weights { get; init; } = [];

    /// <summary>Where in <see cref="Weights"/> the bones of each point end.</summary>
    public int[] WeightEnds { get; init; } = [];

    /// <summary>The direction of a single point, in degrees.</summary>
    public float Angle { get; init; }
}
