namespace QvApiModels.Store;

/// <summary>The answer to GET /store/shop-type/{0}.</summary>
public sealed class DisplayStand
{
    public ShopType ShopType { get; set; }
    public List<Stock>? Stocks { get; set; }
    public long NextAutoRefreshAt { get; set; }
    public int RenewCount { get; set; }
}
