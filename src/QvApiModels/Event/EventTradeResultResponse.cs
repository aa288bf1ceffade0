/*
 * Adds the items paid and gained to the product id and trade count it inherits.
 */
using QvApiModels.Common;

namespace QvApiModels.Event;

/// <summary>The answer to POST /event/trade/.</summary>
public sealed class EventTradeResultResponse : EventTradeShopProduct
{
    public List<RewardItem>? Consumes { get; set; }
    public List<RewardItem>? Acquires { get; set; }
}
