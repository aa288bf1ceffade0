namespace QvCore.Models;

/// <summary>
/// What a draw can bring. The server draws by it and the rate notice tells it, so the two cannot differ.
/// A count is kept for each pool that is certain some day: the draws of the offer since the pool came last.
/// </summary>
public sealed class DrawOdds<TPrize>(IReadOnlyList<DrawPool<TPrize>> pools, Func<TPrize, long> rateOf)
{
    private readonly double _allRates = pools.Sum(pool => pool.Rate);

    public IReadOnlyList<DrawPool<TPrize>> Pools => pools;

    public long RateOf(TPrize prize) => rateOf(prize);

    /// <summary>The chance of the pool in percent, while it is not certain.</summary>
    public float PercentOf(DrawPool<TPrize> pool) => (float)(100 * pool.Rate / _allRates);

    /// <summary>The chance of one of the pool's prizes in percent, while the pool is not certain.</summary>
    public float PercentOf(DrawPool<TPrize> pool, TPrize prize) =>
        (float)(100.0 * pool.Rate * rateOf(prize) / (_allRates * pool.Prizes.Sum(rateOf)));

    /// <summary>The pool from which the next draw must come, or null while chance decides.</summary>
    public DrawPool<TPrize>? FindCertain(IReadOnlyDictionary<int, int> counts) =>
        pools.FirstOrDefault(pool => pool.CertainAt > 0 && counts.GetValueOrDefault(pool.Id) + 1 >= pool.CertainAt);

    /// <summary>Counts a draw that has come from this pool.</summary>
    public void Count(Dictionary<int, int> counts, DrawPool<TPrize> drawn)
    {
        foreach (DrawPool<TPrize> pool in pools.Where(pool => pool.CertainAt > 0))
        {
            int count = counts.GetValueOrDefault(pool.Id) + 1;
            counts[pool.Id] = pool == drawn && (pool.StartsAnew || count >= pool.CertainAt) ? 0 : count;
        }
    }
}
