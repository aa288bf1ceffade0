namespace QvCore.Random;

/// <summary>The published Mersenne Twister MT19937 with its 32-bit seeding of 2002, and a draw below a bound.</summary>
internal sealed class MTRandom
{
    private const int Length = 624;
    private const int Shift = 397;

    private readonly uint[] _state = new uint[Length];
    private int _index;

    public MTRandom(uint seed = 5489) => init_genrand(seed);

    public void init_genrand(uint seed)
    {
        _state[0] = seed;
        for (int i = 1; i < Length; i++) _state[i] = 1812433253u * (_state[i - 1] ^ (_state[i - 1] >> 30)) + (uint)i;

        _index = Length;
    }

    public uint genrand_int32()
    {
        if (_index == Length) Generate();

        uint y = _state[_index++];
        y ^= y >> 11;
        y ^= (y << 7) & 0x9d2c5680u;
        y ^= (y << 15) & 0xefc60000u;
        return y ^ (y >> 18);
    }

    /// <summary>
    /// A value from 0 to n, both included. It masks and rejects, and so uses up one output or more; every replay relies on exactly that.
    /// </summary>
    public uint genrand_intMax(uint n)
    {
        uint mask = n;
        mask |= mask >> 1;
        mask |= mask >> 2;
        mask |= mask >> 4;
        mask |= mask >> 8;
        mask |= mask >> 16;

        uint value;
        do value = genrand_int32() & mask;
        while (value > n);

        return value;
    }

    private void Generate()
    {
        uint[] state = _state;
        int i = 0;
        for (; i < Length - Shift; i++) state[i] = state[i + Shift] ^ Twist(state[i], state[i + 1]);
        for (; i < Length - 1; i++) state[i] = state[i + Shift - Length] ^ Twist(state[i], state[i + 1]);

        state[Length - 1] = state[Shift - 1] ^ Twist(state[Length - 1], state[0]);
        _index = 0;
    }

    private static uint Twist(uint high, uint low)
    {
        uint y = (high & 0x80000000u) | (low & 0x7fffffffu);
        return (y >> 1) ^ ((0u - (y & 1)) & 0x9908b0dfu);
    }
}
