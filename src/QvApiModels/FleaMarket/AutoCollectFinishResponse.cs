/*
 * Returns the changed items with a transaction id, the field that the request also carries.
 */
using QvApiModels.Common;

namespace QvApiModels.FleaMarket;

/// <summary>The answer to POST /flea-market/auto-collect/finish.</summary>
public sealed class AutoCollectFinishResponse
{
    public string? TransactionId { get; set; }
    public List<RewardItem>? ChangedItems { get; set; }
}
