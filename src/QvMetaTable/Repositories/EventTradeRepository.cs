using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The missions of trade events.</summary>
public sealed class EventTradeRepository : QvDictRepository<EventTradeData, int>
{
    public override string TableFileName => "event_trade_data";

    protected override int KeySelector(EventTradeData row) => row.Id;
}
