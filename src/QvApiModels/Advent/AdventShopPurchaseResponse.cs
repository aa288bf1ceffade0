using QvApiModels.Common;

namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/store/purchase/advent.</summary>
public sealed class AdventShopPurchaseResponse
{
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
    public int AdventLobbyId { get; set; }
    public KeyValuePair<int, int> Count { get; set; }
}
