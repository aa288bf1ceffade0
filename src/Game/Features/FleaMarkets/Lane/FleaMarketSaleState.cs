namespace Game.Features.FleaMarkets.Lane;

/// <summary>How far a sale has come. The crates behind the stall grow from one to the next.</summary>
public enum FleaMarketSaleState
{
    /// <summary>No stall is open.</summary>
    Empty,
    WaitCustomer,
    Under_1m,
    Under_30p,
    Under_50p,
    Under_70p,
    Under_100p,

    /// <summary>The till is full.</summary>
    Closed,
}
