using System.Numerics;

namespace QvEngine;

/// <summary>Random numbers for looks: particles, shaking, the pause before a blink. Nothing that the rules of a game depend on may come from here.</summary>
public static class Chance
{
    private static ulong _state = (ulong)Environment.TickCount64;

    /// <summary>The same seed gives the same numbers from now on: for tests and films.</summary>
    public static void Seed(int seed) => _state = (ulong)seed;

    /// <summary>From 0 to 1.</summary>
    public static float Next() => (Bits() >> 8) * (1f / ((1 << 24) - 1));

    /// <summary>From <paramref name="min"/> to <paramref name="max"/>, both included.</summary>
    public static float Range(float min, float max) => min + ((max - min) * Next());

    /// <summary>A whole number from <paramref name="min"/> on, below <paramref name="end"/>.</summary>
    public static int Range(int min, int end) => end <= min ? min : min + (int)((Bits() * (ulong)(end - min)) >> 32);

    /// <summary>A point in a circle of radius 1, evenly spread.</summary>
    public static Vector2 InCircle()
    {
        var (sin, cos) = MathF.SinCos(Next() * MathF.Tau);
        return new Vector2(cos, sin) * MathF.Sqrt(Next());
    }

    // A counter whose steps are stirred until no order is left: one addition and two multiplications.
    private static uint Bits()
    {
        ulong bits = _state += 0x9E3779B97F4A7C15;
        bits = (bits ^ (bits >> 30)) * 0xBF58476D1CE4E5B9;
        bits = (bits ^ (bits >> 27)) * 0x94D049BB133111EB;
        return (uint)(bits >> 32);
    }
}
