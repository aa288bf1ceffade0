namespace QvApiModels.Logs.Mq.Mission;

/// <summary>A message of the mission service for the log queue.</summary>
public sealed class EventTradeShopLogItemTradeSuccessRequest : BaseMissionLog
{
    public override int TypeCode => LogType.EVENT_TRADE_SHOP_ITEM_TRADE_SUCCESS;

    public int GroupNum { get; set; }
    public int MetaId { get; set; }
}
