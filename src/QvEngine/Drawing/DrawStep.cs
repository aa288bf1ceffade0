using System.Numerics;
using System.Runtime.InteropServices;
using QvValues;

namespace QvEngine.Drawing;

/// <summary>
/// One thing that the renderer does: a batch of triangles, or the begin or end of a layer. Steps and their arrays are kept for the
/// next frame, so that a steady frame allocates nothing.
/// </summary>
internal sealed class DrawStep
{
    private Vector2[] _positions = new Vector2[64];
    private Vector2[] _texels = new Vector2[64];
    private uint[] _colors = new uint[64];
    private ushort[] _indices = new ushort[96];
    private int _vertexCount;
    private int _indexCount;
    private int _textureVersion;
    private int _effectVersion;

    public StepKind Kind { get; private set; }

    public Texture? Texture { get; private set; }

    public Effect? Effect { get; private set; }

    /// <summary>What the batch must be cut to, or null when all of it lies inside.</summary>
    public Rect? Clip { get; private set; }

    /// <summary>Whether a part of the batch adds light; see <see cref="DrawList"/>.</summary>
    public bool HasLight { get; set; }

    /// <summary>Which smaller copy of its texture an effect reads when it is painted in memory. A graphics card chooses itself.</summary>
    public int Level { get; set; }

    /// <summary>For a layer the part of the screen that it needs, for a batch the smallest rectangle round all its triangles.</summary>
    public Rect Bounds { get; set; }

    public ReadOnlySpan<Vector2> Positions => _positions.AsSpan(0, _vertexCount);

    public ReadOnlySpan<Vector2> Texels => _texels.AsSpan(0, _vertexCount);

    public ReadOnlySpan<uint> Colors => _colors.AsSpan(0, _vertexCount);

    public ReadOnlySpan<ushort> Indices => _indices.AsSpan(0, _indexCount);

    public void Begin(StepKind kind, Texture? texture, Effect? effect, Rect? clip, Rect bounds)
    {
        (Kind, Texture, Effect, Clip, Bounds, HasLight, Level) = (kind, texture, effect, clip, bounds, false, 0);
        (_vertexCount, _indexCount) = (0, 0);
    }

    /// <summary>Forgets what it drew, so that a released texture is not held by a step that waits for its next use.</summary>
    public void Forget() => (Texture, Effect) = (null, null);

    /// <summary>Notes the state of what it draws from, once all is collected.</summary>
    public void Close() => (_textureVersion, _effectVersion) = (Texture?.Version ?? 0, Effect?.Version ?? 0);

    /// <summary>Whether it paints the very same pixels as a step of another frame.</summary>
    public bool LooksLike(DrawStep other) =>
        DrawsLike(other) && (Kind == StepKind.Triangles || Bounds == other.Bounds)
        && Indices.SequenceEqual(other.Indices) && Colors.SequenceEqual(other.Colors)
        && MemoryMarshal.AsBytes(Positions).SequenceEqual(MemoryMarshal.AsBytes(other.Positions))
        && MemoryMarshal.AsBytes(Texels).SequenceEqual(MemoryMarshal.AsBytes(other.Texels));

    /// <summary>Whether each of its triangles paints the same pixels as one with the same corners of a step of another frame.</summary>
    public bool DrawsLike(DrawStep other) =>
        Kind == other.Kind && ReferenceEquals(Texture, other.Texture) && ReferenceEquals(Effect, other.Effect) && Clip == other.Clip
        && HasLight == other.HasLight && _textureVersion == other._textureVersion && _effectVersion == other._effectVersion;

    /// <summary>Whether the corner of a triangle is as in a step of another frame.</summary>
    public bool HasCorner(int index, DrawStep other)
    {
        int own = _indices[index], its = other._indices[index];
        return _positions[own] == other._positions[its] && _texels[own] == other._texels[its] && _colors[own] == other._colors[its];
    }

    public bool Takes(Texture texture, Effect? effect, Rect? clip, int vertexCount) =>
        ReferenceEquals(Texture, texture) && ReferenceEquals(Effect, effect) && Clip == clip && _vertexCount + vertexCount <= ushort.MaxValue;

    public void Widen(Rect bounds)
    {
        float x = MathF.Min(Bounds.X, bounds.X), y = MathF.Min(Bounds.Y, bounds.Y);
        Bounds = new Rect(x, y, MathF.Max(Bounds.MaxX, bounds.MaxX) - x, MathF.Max(Bounds.MaxY, bounds.MaxY) - y);
    }

    /// <summary>Makes room for vertices and indices. The new indices have to be raised by <paramref name="first"/>.</summary>
    public void Add(int vertexCount, int indexCount, out Span<Vector2> positions, out Span<Vector2> texels, out Span<uint> colors,
        out Span<ushort> indices, out int first)
    {
        first = _vertexCount;
        int firstIndex = _indexCount;
        _vertexCount += vertexCount;
        _indexCount += indexCount;
        if (_vertexCount > _positions.Length)
        {
            int size = Math.Max(_vertexCount, _positions.Length * 2);
            Array.Resize(ref _positions, size);
            Array.Resize(ref _texels, size);
            Array.Resize(ref _colors, size);
        }

        if (_indexCount > _indices.Length) Array.Resize(ref _indices, Math.Max(_indexCount, _indices.Length * 2));
        positions = _positions.AsSpan(first, vertexCount);
        texels = _texels.AsSpan(first, vertexCount);
        colors = _colors.AsSpan(first, vertexCount);
        indices = _indices.AsSpan(firstIndex, indexCount);
    }
}
