using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using System.Numerics;
using QvEngine.Drawing.Lettering;
using QvEngine.Drawing.Memory;
using QvValues;

namespace QvEngine.Drawing;

/// <summary>
/// Collects in order what one frame shows, and joins what shares a texture, an effect and a clip into batches. Something may also join
/// an earlier batch when nothing that came between lies under it: a list of rows with icons and texts becomes two batches.
/// Nothing here allocates once the lists have grown.
/// </summary>
public sealed partial class DrawList
{
    /// <summary>How many steps back a batch is looked for. More finds little and costs time.</summary>
    private const int LookBack = 12;

    private readonly List<DrawStep> _steps = [];
    private int _count;

    internal DrawList(FrameRenderer renderer) => Renderer = renderer;

    /// <summary>Opacity of the groups above the current graphic. The list applies it itself.</summary>
    public float GroupAlpha { get; internal set; } = 1;

    /// <summary>Pixels of the target for one unit, so that texts and pictures can be made ready in the right size.</summary>
    public float PixelsPerUnit { get; private set; } = 1;

    internal FrameRenderer Renderer { get; }

    /// <summary>The pixel of the screen's middle, for what has to meet whole pixels.</summary>
    internal Vector2 MiddlePixel { get; private set; }

    internal ReadOnlySpan<DrawStep> Steps => CollectionsMarshal.AsSpan(_steps)[.._count];

    /// <summary>Draws a sprite so that its full picture fills <paramref name="rect"/> of the object's own space.</summary>
    public void Sprite(Sprite sprite, in Matrix3x2 world, Rect rect, Color color, Blend blend = Blend.Normal, Effect? effect = null)
    {
        if (sprite.Source.Size != sprite.FullSize) rect = sprite.PaintedPart(rect);
        Quad(sprite.Texture, world, rect, sprite.Source, color, blend, effect);
    }

    /// <summary>Draws a part of a texture, given in pixels with y downwards, into a rectangle of the object's own space.</summary>
    public void Quad(Texture texture, in Matrix3x2 world, Rect rect, Rect texels, Color color, Blend blend = Blend.Normal, Effect? effect = null)
    {
        uint packed = Pack(color);
        if (packed >> 24 == 0 || !texture.Load(IsFine(world, rect, texels, effect))) return;

        Vector2 topLeft, topRight, bottomLeft, bottomRight;
        Rect bounds;
        Rect? clip = null;
        if (world.M12 == 0 && world.M21 == 0)
        {
            // An upright quad is cut here, so that clipped lists and bars need no clip of their own and batches go on.
            float left = (rect.X * world.M11) + world.M31, right = (rect.MaxX * world.M11) + world.M31;
            float bottom = (rect.Y * world.M22) + world.M32, top = (rect.MaxY * world.M22) + world.M32;
            float texLeft = texels.X, texRight = texels.MaxX, texTop = texels.Y, texBottom = texels.MaxY;
            if (!Cut(ref left, ref right, ref texLeft, ref texRight, _clip.X, _clip.MaxX)) return;
            if (!Cut(ref bottom, ref top, ref texBottom, ref texTop, _clip.Y, _clip.MaxY)) return;
            (topLeft, topRight, bottomLeft, bottomRight) = (new(left, top), new(right, top), new(left, bottom), new(right, bottom));
            if (packed >> 24 == byte.MaxValue && blend == Blend.Normal && effect is null && FillsScreen(left, right, bottom, top) && texture.IsOpaque) DropAll();
            texels = new Rect(texLeft, texTop, texRight - texLeft, texBottom - texTop);
            bounds = new Rect(MathF.Min(left, right), MathF.Min(bottom, top), MathF.Abs(right - left), MathF.Abs(top - bottom));
        }
        else
        {
            bottomLeft = Vector2.Transform(rect.Min, world);
            topRight = Vector2.Transform(rect.Max, world);
            topLeft = Vector2.Transform(new Vector2(rect.X, rect.MaxY), world);
            bottomRight = bottomLeft + topRight - topLeft;
            var min = Vector2.Min(Vector2.Min(bottomLeft, topRight), Vector2.Min(topLeft, bottomRight));
            var max = Vector2.Max(Vector2.Max(bottomLeft, topRight), Vector2.Max(topLeft, bottomRight));
            bounds = new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
            if (!FindClip(bounds, out clip)) return;
        }

        var batch = FindBatch(texture, effect, clip, bounds, 4);
        batch.Add(4, 6, out var positions, out var points, out var colors, out var indices, out int first);
        (positions[0], positions[1], positions[2], positions[3]) = (topLeft, topRight, bottomRight, bottomLeft);
        float x = texels.X, maxX = texels.MaxX;
        if (blend == Blend.Additive)
        {
            batch.HasLight = true;
            (x, maxX) = (Lit(x), Lit(maxX));
        }

        (points[0], points[1], points[2], points[3]) = (new(x, texels.Y), new(maxX, texels.Y), new(maxX, texels.MaxY), new(x, texels.MaxY));
        colors.Fill(packed);
        (indices[0], indices[1], indices[2]) = ((ushort)first, (ushort)(first + 1), (ushort)(first + 2));
        (indices[3], indices[4], indices[5]) = ((ushort)first, (ushort)(first + 2), (ushort)(first + 3));
    }

    /// <summary>
    /// Draws a line of text whose foot begins at a point of the object's own space. At rest it meets the target's pixels, so that it is as
    /// sharp as it was painted.
    /// </summary>
    internal void Line(LinePicture picture, in Matrix3x2 world, Vector2 foot, Color color, bool isAtRest, Effect? effect)
    {
        var texels = picture.Texels;
        float unit = 1 / picture.Scale;
        var rect = new Rect(foot.X + (picture.Left * unit), foot.Y - ((picture.Top + texels.Height) * unit), texels.Width * unit, texels.Height * unit);
        if (isAtRest && world.M12 == 0 && world.M21 == 0 && world.M11 > 0 && world.M11 == world.M22)
        {
            var corner = Vector2.Transform(new Vector2(rect.X, rect.MaxY), world) * PixelsPerUnit;
            float x = (MathF.Round(corner.X + MiddlePixel.X) - MiddlePixel.X) / PixelsPerUnit;
            float y = (MathF.Round(MiddlePixel.Y - corner.Y) - MiddlePixel.Y) / -PixelsPerUnit;
            var size = texels.Size / PixelsPerUnit;
            Quad(picture.Texture, Matrix3x2.Identity, new Rect(x, y - size.Y, size.X, size.Y), texels, color, Blend.Normal, effect);
            return;
        }

        Quad(picture.Texture, world, rect, texels, color, Blend.Normal, effect);
    }

    /// <summary>Draws triangles; every three indices make one.</summary>
    public void Mesh(Texture texture, ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices, Blend blend = Blend.Normal, Effect? effect = null)
    {
        if (indices.IsEmpty || !texture.Load()) return;
        Vector2 min = vertices[0].Position, max = min;
        foreach (ref readonly var vertex in vertices)
        {
            min = Vector2.Min(min, vertex.Position);
            max = Vector2.Max(max, vertex.Position);
        }

        var bounds = new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
        if (!FindClip(bounds, out var clip)) return;

        var batch = FindBatch(texture, effect, clip, bounds, vertices.Length);
        batch.Add(vertices.Length, indices.Length, out var positions, out var texels, out var colors, out var targets, out int first);
        bool isLight = blend == Blend.Additive;
        batch.HasLight |= isLight;
        var last = vertices[0].Color;
        uint packed = Pack(last);
        for (int i = 0; i < vertices.Length; i++)
        {
            ref readonly var vertex = ref vertices[i];
            if (vertex.Color != last) packed = Pack(last = vertex.Color);
            positions[i] = vertex.Position;
            texels[i] = isLight ? new Vector2(Lit(vertex.Texel.X), vertex.Texel.Y) : vertex.Texel;
            colors[i] = packed;
        }

        for (int i = 0; i < indices.Length; i++) targets[i] = (ushort)(indices[i] + first);
    }

    internal Vector2 ToPixel(Vector2 point) => new(MiddlePixel.X + (point.X * PixelsPerUnit), MiddlePixel.Y - (point.Y * PixelsPerUnit));

    /// <summary>Starts a frame. Only what lies in <paramref name="visible"/> will be kept.</summary>
    internal void Begin(Rect visible, float pixelsPerUnit, Vector2 middlePixel)
    {
        MiddlePixel = middlePixel;
        DropAll();
        _clips.Clear();
        _layers.Clear();
        (_clip, _visible) = (visible, visible);
        GroupAlpha = 1;
        PixelsPerUnit = pixelsPerUnit;
    }

    /// <summary>Ends a frame. True: it shows the same as another list, pixel for pixel.</summary>
    internal bool End(DrawList other)
    {
        bool isSame = _count == other._count && PixelsPerUnit == other.PixelsPerUnit && MiddlePixel == other.MiddlePixel;
        for (int i = 0; i < _count; i++)
        {
            _steps[i].Close();
            isSame = isSame && _steps[i].LooksLike(other._steps[i]);
        }

        return isSame;
    }

    /// <summary>
    /// Light is marked by a mirrored texel: the texture's shader then leaves out the opacity, and what has colour but no opacity adds up.
    /// So normal and additive pictures share a batch.
    /// </summary>
    private static float Lit(float texel) => -1 - texel;

    /// <summary>Whether an upright quad lies over all that was drawn so far. A page's ground does: what is below it would be painted, and its pictures read, for nobody.</summary>
    private bool FillsScreen(float left, float right, float bottom, float top) =>
        _layers.Count == 0 && MathF.Min(left, right) <= _visible.X && MathF.Max(left, right) >= _visible.MaxX
        && MathF.Min(bottom, top) <= _visible.Y && MathF.Max(bottom, top) >= _visible.MaxY;

    /// <summary>Whether half of the texture would be too small for this. Drawing in memory takes its copies by the same rule.</summary>
    private bool IsFine(in Matrix3x2 world, Rect rect, Rect texels, Effect? effect)
    {
        if (effect is { HasSeams: true }) return true;
        float enough = TexturePixels.EnoughToHalve * PixelsPerUnit;
        return MathF.Abs(texels.Width) < enough * MathF.Abs(rect.Width) * new Vector2(world.M11, world.M12).Length()
            && MathF.Abs(texels.Height) < enough * MathF.Abs(rect.Height) * new Vector2(world.M21, world.M22).Length();
    }

    private void DropAll()
    {
        for (int i = 0; i < _count; i++) _steps[i].Forget();
        _count = 0;
    }

    private DrawStep FindBatch(Texture texture, Effect? effect, Rect? clip, Rect bounds, int vertexCount)
    {
        for (int i = _count - 1, end = Math.Max(0, _count - LookBack); i >= end; i--)
        {
            var step = _steps[i];
            if (step.Kind != StepKind.Triangles) break;
            if (step.Takes(texture, effect, clip, vertexCount))
            {
                step.Widen(bounds);
                return step;
            }

            if (step.Bounds.Overlaps(bounds)) break;
        }

        return AddStep(StepKind.Triangles, texture, effect, clip, bounds);
    }

    private DrawStep AddStep(StepKind kind, Texture? texture, Effect? effect, Rect? clip, Rect bounds)
    {
        if (_count == _steps.Count) _steps.Add(new DrawStep());
        var step = _steps[_count++];
        step.Begin(kind, texture, effect, clip, bounds);
        return step;
    }

    private uint Pack(Color color)
    {
        var parts = Vector128.Create(color.B, color.G, color.R, color.A * GroupAlpha);
        parts = Vector128.Min(Vector128.Max(parts, Vector128<float>.Zero), Vector128<float>.One);
        var bytes = Vector128.ConvertToInt32((parts * 255) + Vector128.Create(0.5f));
        return (uint)(bytes[0] | (bytes[1] << 8) | (bytes[2] << 16) | (bytes[3] << 24));
    }
}
