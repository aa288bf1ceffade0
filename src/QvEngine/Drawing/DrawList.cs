using System.Numerics;
using QvValues;

namespace QvEngine.Drawing;

/// <summary>
/// Collects in order what one frame shows, and joins neighbours that share a texture, effect and clip into batches.
/// Nothing here allocates once the lists have grown.
/// </summary>
public sealed class DrawList
{
    /// <summary>Opacity of the groups above the current graphic. The list applies it itself.</summary>
    public float GroupAlpha { get; internal set; } = 1;

    /// <summary>Draws a sprite so that its full picture fills <paramref name="rect"/> of the object's own space.</summary>
    public void Sprite(Sprite sprite, in Matrix3x2 world, Rect rect, Color color, Blend blend = Blend.Normal, Effect? effect = null) =>
        throw new NotImplementedException($"{sprite.Name} {world} {rect} {color} {blend} {effect}");

    /// <summary>Draws triangles; every three indices make one.</summary>
    public void Mesh(Texture texture, ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices, Blend blend = Blend.Normal, Effect? effect = null) =>
        throw new NotImplementedException($"{texture.Name} {vertices.Length} {indices.Length} {blend} {effect}");
}
