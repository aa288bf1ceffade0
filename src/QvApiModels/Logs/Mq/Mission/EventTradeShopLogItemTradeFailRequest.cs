namespace QvApiModels.Logs.Mq.Mission;

/// <summary>A message of the mission service for the log queue.</summary>
public sealed class EventTradeShopLogItemTradeFailRequest : BaseMissionLog
{
    public override int TypeCode => LogType.EVENT_TRADE_SHOP_ITEM_TRADE_FAIL;

    public int FailReason { get; set; }
    public int GroupNum { get; set; }
    public int MetaId { get; set; }
}
