namespace QvApiModels.Event;

/// <summary>The answer to GET /event/trade/.</summary>
public sealed class EventTradeShopListReponse
{
    public List<EventTradeShopProduct>? EventTradeShopProducts { get; set; }
}
