namespace QvCore.Random;

/// <summary>
/// The one source of chance of a puzzle system. The same seed and the same inputs play the same game everywhere,
/// so a draw must never be left out, added or moved.
/// </summary>
public sealed class QVPuzzleRandom(IPuzzleClock clock)
{
    private readonly MTRandom _random = new();
    private uint _seed;

    /// <summary>Begins a sequence. The seed 0 asks for one from the clock.</summary>
    public void InitRandomSeed(uint seed)
    {
        // Never 0: that seed could not be handed back to a replay.
        _seed = seed != 0 ? seed : Math.Max(1u, (ushort)clock.DateTicks);
        _random.init_genrand(_seed);
    }

    /// <summary>The seed in effect, with which the game can be replayed.</summary>
    public uint GetSeed() => _seed;

    /// <summary>A value from 0 to 2^31 - 1.</summary>
    public int GetRandomValue() => (int)(_random.genrand_int32() & 0x7fffffffu);

    /// <summary>A value from min to max, both included; min, without a draw, when the range is empty or negative.</summary>
    public int GetRandomRangeInt(int min, int max) =>
        max <= min || min < 0 ? min : min + (int)_random.genrand_intMax((uint)(max - min));

    /// <summary>A value from 0 to maxRate.</summary>
    public float GetRandomValueRate(float maxRate) => ScaleToRate(GetRandomValue(), maxRate);

    /// <summary>Both powers of two are exact, so the result is rounded twice: the value to a float, and the last product.</summary>
    internal static float ScaleToRate(int value, float maxRate) => value * (1f / 4096) * (1f / 524288) * maxRate;
}
