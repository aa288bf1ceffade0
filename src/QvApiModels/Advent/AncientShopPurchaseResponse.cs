using QvApiModels.Common;

namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/store/purchase/ancient.</summary>
public sealed class AncientShopPurchaseResponse
{
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }

    /// <summary>The product and how often it has now been bought.</summary>
    public KeyValuePair<int, int> Count { get; set; }
}
