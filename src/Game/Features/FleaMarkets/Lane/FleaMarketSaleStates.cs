using QvApiModels.FleaMarket;

namespace Game.Features.FleaMarkets.Lane;

/// <summary>When a sale comes to its next state.</summary>
public static class FleaMarketSaleStates
{
    private const long Minute = 60_000;
    private const float OpeningMinutes = 0.1f;
    private const long Opening = 5_000;

    private static readonly float[] Bands = [0.3f, 0.5f, 0.7f, 1];

    /// <summary>Whether customers come.</summary>
    public static bool IsSelling(this FleaMarketSaleState state) => state is >= FleaMarketSaleState.Under_1m and <= FleaMarketSaleState.Under_100p;

    /// <param name="now">The server's time in milliseconds.</param>
    public static FleaMarketSaleState GetState(this AutoCollection sale, long now)
    {
        float minutes = (now - sale.StartedAt) / (float)Minute;
        if (minutes < OpeningMinutes) return FleaMarketSaleState.WaitCustomer;
        if (minutes < 1) return FleaMarketSaleState.Under_1m;
        float share = (now - sale.StartedAt) / (float)(sale.CompletedAt - sale.StartedAt);
        int band = Array.FindIndex(Bands, band => share < band);
        return band < 0 ? FleaMarketSaleState.Closed : FleaMarketSaleState.Under_30p + band;
    }

    /// <summary>Seconds until it has to be looked at again. Never below 0, since the time goes on between two looks at the clock.</summary>
    public static float GetSecondsForStateFinishTime(this AutoCollection sale, FleaMarketSaleState state, long now)
    {
        double end = state switch
        {
            FleaMarketSaleState.WaitCustomer => now + Opening,
            FleaMarketSaleState.Under_1m => sale.StartedAt + Minute,
            >= FleaMarketSaleState.Under_30p and <= FleaMarketSaleState.Under_100p =>
                sale.StartedAt + Math.Ceiling(Bands[state - FleaMarketSaleState.Under_30p] * (double)(sale.CompletedAt - sale.StartedAt)),
            _ => now,
        };
        return (float)Math.Max(0, (end - now) / 1000);
    }
}
