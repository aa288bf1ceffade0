using System.Numerics;
using System.Runtime.Intrinsics;

namespace QvEngine.Drawing.Memory;

/// <summary>Turns the triangles of a draw list into shapes. Two triangles that make a parallelogram become one shape.</summary>
internal sealed class ShapeReader
{
    private Shape[] _shapes = new Shape[256];

    public int Count { get; private set; }

    public ReadOnlySpan<Shape> Shapes => _shapes.AsSpan(0, Count);

    /// <summary>What has to be unpacked before the shapes can be painted.</summary>
    public List<(TexturePixels Pixels, int Tile)> Missing { get; } = [];

    public void Clear()
    {
        Count = 0;
        Missing.Clear();
    }

    /// <summary>Notes what a step needs that Skia paints. All of it is drawn from one copy, large enough for what is drawn largest.</summary>
    public void NoteNeeds(DrawStep step, TexturePixels pixels, float pixelsPerUnit)
    {
        if (step.Effect is not { HasSeams: true }) step.Level = pixels.LevelFor(LeastTexelsPerUnit(step) / pixelsPerUnit);
        if (!pixels.IsPacked) return;
        for (int i = 0; i + 2 < step.Indices.Length; i += 3)
        {
            Vector2 a = Texel(step, i), b = Texel(step, i + 1), c = Texel(step, i + 2);
            Note(step, pixels, step.Level, Vector2.Min(Vector2.Min(a, b), c), Vector2.Max(Vector2.Max(a, b), c));
        }

        static Vector2 Texel(DrawStep step, int index)
        {
            var texel = step.Texels[step.Indices[index]];
            return step.HasLight && texel.X < 0 ? texel with { X = -1 - texel.X } : texel;
        }
    }

    /// <summary>Adds the shapes of one step.</summary>
    public void Read(DrawStep step, int number, TexturePixels pixels, DrawList list)
    {
        var indices = step.Indices;
        Span<Vector2> corners = stackalloc Vector2[4];
        for (int i = 0; i + 2 < indices.Length; i += 3)
        {
            int a = indices[i], b = indices[i + 1], c = indices[i + 2];
            (corners[0], corners[1], corners[2]) = (list.ToPixel(step.Positions[a]), list.ToPixel(step.Positions[b]), list.ToPixel(step.Positions[c]));
            bool isQuad = false;
            if (i + 5 < indices.Length && indices[i + 3] == a && indices[i + 4] == c)
            {
                int d = indices[i + 5];
                isQuad = step.Colors[a] == step.Colors[b] && step.Colors[a] == step.Colors[c] && step.Colors[a] == step.Colors[d]
                    && IsParallelogram(step.Positions, a, b, c, d, 0.01f) && IsParallelogram(step.Texels, a, b, c, d, 0.05f);
                corners[3] = list.ToPixel(step.Positions[d]);
            }

            if (Count == _shapes.Length) Array.Resize(ref _shapes, Count * 2);
            ref var shape = ref _shapes[Count];

            // Two opposite edges that are all but level may lean different ways by rounding. Such a shape has three edges on one side
            // and goes as two triangles.
            isQuad = isQuad && shape.SetCorners(corners);
            if ((isQuad || shape.SetCorners(corners[..3])) && SetTexels(ref shape, step, a, b, c, corners, pixels, isQuad))
            {
                shape.Step = number;
                Count++;
            }

            if (isQuad) i += 3;
        }
    }

    private static float LeastTexelsPerUnit(DrawStep step)
    {
        float least = float.MaxValue;
        for (int i = 0; i + 2 < step.Indices.Length; i += 3)
        {
            float area = Area(step.Positions, step.Indices[i..]);
            if (area > 1e-3f) least = MathF.Min(least, Area(step.Texels, step.Indices[i..]) / area);
        }

        return least < float.MaxValue ? MathF.Sqrt(least) : 1;

        static float Area(ReadOnlySpan<Vector2> points, ReadOnlySpan<ushort> corners)
        {
            Vector2 ab = points[corners[1]] - points[corners[0]], ac = points[corners[2]] - points[corners[0]];
            return MathF.Abs((ab.X * ac.Y) - (ab.Y * ac.X));
        }
    }

    private static bool IsParallelogram(ReadOnlySpan<Vector2> points, int a, int b, int c, int d, float tolerance)
    {
        var rest = Vector2.Abs(points[a] + points[c] - points[b] - points[d]);
        return rest.X < tolerance && rest.Y < tolerance;
    }

    /// <summary>Solves how texels and colours change over the target. False: the triangle is a line.</summary>
    private bool SetTexels(ref Shape shape, DrawStep step, int a, int b, int c, ReadOnlySpan<Vector2> corners, TexturePixels pixels, bool isQuad)
    {
        Vector2 ab = corners[1] - corners[0], ac = corners[2] - corners[0];
        float area = (ab.X * ac.Y) - (ab.Y * ac.X);
        if (MathF.Abs(area) < 1e-6f) return false;

        Vector2 texelA = step.Texels[a], texelB = step.Texels[b], texelC = step.Texels[c];
        bool isLight = texelA.X < 0 && step.HasLight;
        if (isLight) (texelA.X, texelB.X, texelC.X) = (-1 - texelA.X, -1 - texelB.X, -1 - texelC.X);
        Vector2 toB = texelB - texelA, toC = texelC - texelA;
        shape.TexelPerX = ((toB * ac.Y) - (toC * ab.Y)) / area;
        shape.TexelPerY = ((toC * ab.X) - (toB * ac.X)) / area;
        shape.Texel = texelA - (shape.TexelPerX * corners[0].X) - (shape.TexelPerY * corners[0].Y);
        shape.Level = pixels.LevelFor(MathF.Max(shape.TexelPerX.Length(), shape.TexelPerY.Length()));
        if (pixels.IsPacked)
        {
            var texelD = isQuad ? texelA + toC - toB : texelA;
            Note(step, pixels, shape.Level, Vector2.Min(Vector2.Min(texelA, texelB), Vector2.Min(texelC, texelD)),
                Vector2.Max(Vector2.Max(texelA, texelB), Vector2.Max(texelC, texelD)));
        }

        var color = Unpack(step.Colors[a], isLight);
        shape.IsEvenlyColored = step.Colors[a] == step.Colors[b] && step.Colors[a] == step.Colors[c];
        shape.Color = color;
        if (shape.IsEvenlyColored) return true;
        Vector128<float> colorB = Unpack(step.Colors[b], isLight) - color, colorC = Unpack(step.Colors[c], isLight) - color;
        shape.ColorPerX = ((colorB * ac.Y) - (colorC * ab.Y)) / area;
        shape.ColorPerY = ((colorC * ab.X) - (colorB * ac.X)) / area;
        shape.Color = color - (shape.ColorPerX * corners[0].X) - (shape.ColorPerY * corners[0].Y);
        return true;
    }

    private void Note(DrawStep step, TexturePixels pixels, int level, Vector2 from, Vector2 to)
    {
        if (step.Texture!.Repeats) (from, to) = (Vector2.Zero, new Vector2(pixels.Image.Width, pixels.Image.Height));
        pixels.Need(from, to, level, Missing);
    }

    private static Vector128<float> Unpack(uint color, bool isLight)
    {
        float alpha = color >> 24;
        return Vector128.Create((color & 255) * alpha / 255, ((color >> 8) & 255) * alpha / 255, ((color >> 16) & 255) * alpha / 255, isLight ? 0 : alpha);
    }
}
