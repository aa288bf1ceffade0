/*
 * Lists the items spent and gained separately, and carries the same transaction and slot fields as
 * the request.
 */
using QvApiModels.Common;

namespace QvApiModels.FleaMarket;

/// <summary>The answer to POST /flea-market/auto-collect/fast-item-use.</summary>
public sealed class ItemUseFastAutoCollectResponse
{
    public string? TransactionId { get; set; }
    public long SlotId { get; set; }
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
