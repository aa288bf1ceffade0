using QvCore.Models;

namespace QvCore.Tests.Logics;

public sealed class DrawOddsTest
{
    /// <summary>"R" is a draw that brought the rare pool, by luck or because it was certain.</summary>
    [Theory]
    [InlineData(true, "..R", "..R..R")]
    [InlineData(true, ".R", ".R..R")]     // luck begins the count again
    [InlineData(false, ".R", ".RR..R")]   // or it does not: the third draw was promised, and so is the sixth
    public void What_is_promised_comes_at_the_latest_with_the_third_draw(bool startsAnew, string lucky, string all)
    {
        DrawPool<int> rare = new(7, 1, 3, startsAnew, [1]), common = new(8, 3, 0, true, [2, 3]);
        var odds = new DrawOdds<int>([rare, common], prize => prize);
        var counts = new Dictionary<int, int>();
        string drawn = "";
        while (drawn.Length < all.Length)
        {
            DrawPool<int> pool = odds.FindCertain(counts) ?? (drawn.Length < lucky.Length && lucky[drawn.Length] == 'R' ? rare : common);
            odds.Count(counts, pool);
            drawn += pool == rare ? 'R' : '.';
        }

        Assert.Equal(all, drawn);
        Assert.Equal((25f, 30f, 45f), (odds.PercentOf(rare), odds.PercentOf(common, 2), odds.PercentOf(common, 3)));
    }
}
