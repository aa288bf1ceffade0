namespace LocalServer.FleaMarket;

/// <summary>A player's business on the flea market. The stalls themselves are items in the bag.</summary>
internal sealed class MarketState
{
    public int MainStallId { get; set; }
    public Sale? Sale { get; set; }

    /// <summary>By customer: the minutes of earlier sales that count towards the next gift.</summary>
    public Dictionary<int, long> MinutesOnTheWay { get; set; } = [];

    /// <summary>The day to which <see cref="FastCollections"/> belongs.</summary>
    public int FastDay { get; set; }

    public int FastCollections { get; set; }
}
