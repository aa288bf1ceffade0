using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The articles of the trade shops.</summary>
public sealed class EventTradeShopRepository : QvDictRepository<EventTradeShopData, int>
{
    private readonly RowGroups<EventTradeShopData, int> _groups = new(article => article.GroupNum);

    public override string TableFileName => "event_trade_shop_data";

    protected override int KeySelector(EventTradeShopData row) => row.Id;

    /// <summary>The articles of a shop, in the order in which it shows them. Null for an unknown shop.</summary>
    public List<EventTradeShopData>? GetGroupDatas(int groupNum) => _groups.Get(groupNum) is { } articles ? [.. articles] : null;

    protected override void Postprocess(IReadOnlyList<EventTradeShopData> loaded)
    {
        base.Postprocess(loaded);
        _groups.Replace(loaded.OrderBy(article => article.OrderNum));
    }
}
