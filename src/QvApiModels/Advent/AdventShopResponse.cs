namespace QvApiModels.Advent;

/// <summary>The answer to GET /advent/store/list.</summary>
public sealed class AdventShopResponse
{
    /// <summary>Pairs of product and times bought.</summary>
    public List<KeyValuePair<int, int>>? AncientCoinShopCount { get; set; } = [];

    public List<AdventShop>? AdventShops { get; set; } = [];
}
