/*
 * Pins random numbers to known values: first the raw generator, then the range draw and the choice
 * of seed that QVPuzzleRandom builds on it.
 */
using QvCore.Puzzle.Common;
using QvCore.Random;

namespace QvCore.Tests;

public sealed class RandomTest
{
    [Fact]
    public void The_generator_gives_the_published_numbers()
    {
        // Without an argument the generator starts from its standard seed 5489, the one that the
        // range test uses too.
        var random = new MTRandom();
        Assert.Equal([3499211612u, 581869302u, 3890346734u], [random.genrand_int32(), random.genrand_int32(), random.genrand_int32()]);

        // Three numbers are drawn above and 9996 here, which makes 9999.
        for (int i = 3; i < 9999; i++) random.genrand_int32();

        Assert.Equal(4123659995u, random.genrand_int32());          // the ten thousandth
    }

    /// <summary>
    /// Both ends belong to the range. With max not above min, or with min -1, min comes back and
    /// nothing is drawn. For 0 to 16 the mask is 31: 28 and 22 are too large, the third draw gives
    /// 14.
    /// </summary>
    [Theory]
    [InlineData(3, 3, 3, 0)]
    [InlineData(5, 2, 5, 0)]
    [InlineData(-1, 4, -1, 0)]
    [InlineData(0, 1, 0, 1)]
    [InlineData(10, 14, 14, 1)]                 // 3499211612 masked with 7
    [InlineData(0, 3, 0, 1)]
    [InlineData(0, 2, 0, 1)]
    [InlineData(1, 4, 1, 1)]
    [InlineData(0, 16, 14, 3)]                  // 28 and 22 are rejected
    public void A_range_draw_uses_up_what_it_rejects(int min, int max, int expected, int draws)
    {
        QVPuzzleRandom random = Create(5489);
        Assert.Equal(expected, random.GetRandomRangeInt(min, max));

        // A twin with the same seed skips the expected number of draws. Equal next values prove
        // that both used up the same amount.
        QVPuzzleRandom other = Create(5489);
        for (int i = 0; i < draws; i++) other.GetRandomValue();

        Assert.Equal(other.GetRandomValue(), random.GetRandomValue());
    }

    /// <summary>
    /// Only the low 16 bits of the ticks are kept: 0x12345 gives 0x2345, and 0x50000 gives 0, which
    /// is replaced by 1.
    /// </summary>
    [Theory]
    [InlineData(7, 0x12345, 7)]
    [InlineData(0, 0x12345, 0x2345)]
    [InlineData(0, 0x50000, 1)]                 // a seed of 0 could not be replayed
    public void Seed_0_asks_the_clock(uint seed, long ticks, uint expected)
    {
        var random = new QVPuzzleRandom(new HeadlessPuzzleClock { DateTicks = ticks });
        random.InitRandomSeed(seed);
        Assert.Equal(expected, random.GetSeed());
    }

    private static QVPuzzleRandom Create(uint seed)
    {
        var random = new QVPuzzleRandom(new HeadlessPuzzleClock());
        random.InitRandomSeed(seed);
        return random;
    }
}
