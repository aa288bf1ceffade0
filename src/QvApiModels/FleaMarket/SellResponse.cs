using QvApiModels.Common;

namespace QvApiModels.FleaMarket;

public sealed class SellResponse
{
    public Dictionary<int, Stall>? Stalls { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
