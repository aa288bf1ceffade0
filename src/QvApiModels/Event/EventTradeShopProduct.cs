namespace QvApiModels.Event;

public class EventTradeShopProduct
{
    public int MetaId { get; set; }
    public int Count { get; set; }
}
