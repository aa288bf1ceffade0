using QvApiModels.Common;

namespace QvApiModels.FleaMarket;

/// <summary>The sale of a stall. No endpoint answers with it.</summary>
public sealed class SellResponse
{
    public Dictionary<int, Stall>? Stalls { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
