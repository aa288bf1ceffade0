using System.Numerics;
using System.Runtime.Intrinsics;

namespace QvEngine.Drawing.Memory;

/// <summary>
/// A triangle or parallelogram ready to be filled: between which rows and edges it lies, and how its texels and colours run over the
/// target. All lengths are pixels of the target; a pixel belongs to the shape that covers its middle.
/// </summary>
internal struct Shape
{
    private const float Far = 1e9f;

    public int Step;
    public int Top;
    public int Bottom;
    public int Level;

    /// <summary>Left and right edges: x = Slope * y + Start. Two of each at most.</summary>
    private Vector4 _slopes;
    private Vector4 _starts;
    private int _leftCount;
    private int _rightCount;

    /// <summary>The texel at the target's corner, and how it changes to the right and downwards.</summary>
    public Vector2 Texel;
    public Vector2 TexelPerX;
    public Vector2 TexelPerY;

    /// <summary>Blue, green, red and opacity, premultiplied, 0..255. Without opacity the shape adds light.</summary>
    public Vector128<float> Color;
    public Vector128<float> ColorPerX;
    public Vector128<float> ColorPerY;
    public bool IsEvenlyColored;

    /// <summary>The first and the last column, exclusive, of a row.</summary>
    public readonly (int From, int To) Row(int y)
    {
        var edges = (_slopes * (y + 0.5f)) + _starts;
        return ((int)MathF.Ceiling(MathF.Max(edges.X, edges.Y) - 0.5f), (int)MathF.Ceiling(MathF.Min(edges.Z, edges.W) - 0.5f));
    }

    /// <summary>Takes the corners in order round the shape. False: it covers nothing, or has more than two edges on one side.</summary>
    public bool SetCorners(ReadOnlySpan<Vector2> corners)
    {
        float top = corners[0].Y, bottom = top;
        var middle = Vector2.Zero;
        foreach (var corner in corners)
        {
            top = MathF.Min(top, corner.Y);
            bottom = MathF.Max(bottom, corner.Y);
            middle += corner / corners.Length;
        }

        (Top, Bottom) = ((int)MathF.Ceiling(top - 0.5f), (int)MathF.Ceiling(bottom - 0.5f));
        if (Top >= Bottom) return false;

        (_slopes, _starts) = (Vector4.Zero, new Vector4(-Far, -Far, Far, Far));
        (_leftCount, _rightCount) = (0, 2);
        for (int i = 0; i < corners.Length; i++)
        {
            Vector2 a = corners[i], b = corners[(i + 1) % corners.Length];
            if (MathF.Abs(a.Y - b.Y) < 1e-4f) continue;

            // The shape beyond this edge has it the other way round. Both must round it alike, or a pixel on it belongs to neither or to both.
            if (a.Y > b.Y) (a, b) = (b, a);
            float slope = (b.X - a.X) / (b.Y - a.Y);
            float start = a.X - (slope * a.Y);
            bool isLeft = (slope * middle.Y) + start < middle.X;
            int at = isLeft ? _leftCount++ : _rightCount++;
            if (at >= (isLeft ? 2 : 4)) return false;
            _slopes[at] = slope;
            _starts[at] = start;
        }

        return _leftCount > 0 && _rightCount > 2;
    }
}
