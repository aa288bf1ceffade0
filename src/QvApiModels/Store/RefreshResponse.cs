/*
 * Returns the whole stand, including its next refresh time and RenewCount, so a reader can replace
 * the old one.
 */
using QvApiModels.Common;

namespace QvApiModels.Store;

/// <summary>The answer to POST /store/shop-type/{0}/refresh.</summary>
public sealed class RefreshResponse
{
    public string? TransactionId { get; set; }
    public DisplayStand? DisplayStand { get; set; }
    public List<RewardItem>? Consumes { get; set; }
}
