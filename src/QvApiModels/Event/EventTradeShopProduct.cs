namespace QvApiModels.Event;

/// <summary>How often the player has traded for one product.</summary>
public class EventTradeShopProduct
{
    public int MetaId { get; set; }
    public int Count { get; set; }
}
