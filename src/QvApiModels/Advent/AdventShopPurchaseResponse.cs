using QvApiModels.Common;

namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/store/purchase/advent.</summary>
public sealed class AdventShopPurchaseResponse
{
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
    public int AdventLobbyId { get; set; }

    /// <summary>The product and how often it has now been bought.</summary>
    public KeyValuePair<int, int> Count { get; set; }
}
