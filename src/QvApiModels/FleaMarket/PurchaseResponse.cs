/*
 * Carries the player's stalls keyed by an integer, beside the items taken and the items given.
 */
using QvApiModels.Common;

namespace QvApiModels.FleaMarket;

/// <summary>The answer to POST /flea-market/stall/{0}.</summary>
public sealed class PurchaseResponse
{
    public Dictionary<int, Stall>? Stalls { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
