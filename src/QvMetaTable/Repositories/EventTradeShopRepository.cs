using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The articles of the trade shops.</summary>
public sealed class EventTradeShopRepository : QvDictRepository<EventTradeShopData, int>
{
    public override string TableFileName => "event_trade_shop_data";

    protected override int KeySelector(EventTradeShopData row) => row.Id;
}
