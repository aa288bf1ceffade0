namespace QvApiModels.Store;

/// <summary>What a shop offers until its next refresh.</summary>
public sealed class DisplayStand
{
    public ShopType ShopType { get; set; }
    public List<Stock>? Stocks { get; set; }
    public long NextAutoRefreshAt { get; set; }

    /// <summary>How often the player has had it refreshed.</summary>
    public int RenewCount { get; set; }
}
