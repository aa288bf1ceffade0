using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace ContentBuilder.Sounds.Synthesis;

/// <summary>
/// A pure tone as a point that turns on a circle: that costs four multiplications for each sample, a sine many more. Eight samples are worked
/// out at once.
/// </summary>
internal readonly struct Turn
{
    private const int AtOnce = 8;

    private static readonly Vector256<float> Steps = Vector256.Create(0f, 1, 2, 3, 4, 5, 6, 7);

    private readonly Vector256<double> _cos, _sin;
    private readonly double _cosOfFour, _sinOfFour;

    /// <param name="angle">From one sample to the next.</param>
    public Turn(double angle)
    {
        var (sin, cos) = Math.SinCos(angle);
        double cosOfTwo = (cos * cos) - (sin * sin), sinOfTwo = 2 * sin * cos;
        _cos = Vector256.Create(1, cos, cosOfTwo, (cosOfTwo * cos) - (sinOfTwo * sin));
        _sin = Vector256.Create(0, sin, sinOfTwo, (sinOfTwo * cos) + (cosOfTwo * sin));
        (_cosOfFour, _sinOfFour) = ((cosOfTwo * cosOfTwo) - (sinOfTwo * sinOfTwo), 2 * sinOfTwo * cosOfTwo);
    }

    /// <param name="samples">Eight or a multiple of it.</param>
    /// <param name="x">Where the point is, then where it has come to.</param>
    /// <param name="y">Its height, which is what sounds.</param>
    /// <param name="loudness">At the first sample.</param>
    /// <param name="swell">How much louder each sample is than the one before.</param>
    public void AddTo(Span<float> samples, ref double x, ref double y, float loudness, float swell)
    {
        Vector256<double> xs = (x * _cos) - (y * _sin), ys = (x * _sin) + (y * _cos);
        var level = Vector256.Create(loudness) + (swell * Steps);
        foreach (ref var eight in MemoryMarshal.Cast<float, Vector256<float>>(samples))
        {
            var first = ys;
            (xs, ys) = ((xs * _cosOfFour) - (ys * _sinOfFour), (xs * _sinOfFour) + (ys * _cosOfFour));
            eight += Vector256.Narrow(first, ys) * level;
            (xs, ys) = ((xs * _cosOfFour) - (ys * _sinOfFour), (xs * _sinOfFour) + (ys * _cosOfFour));
            level += Vector256.Create(swell * AtOnce);
        }

        (x, y) = (xs[0], ys[0]);
    }
}
