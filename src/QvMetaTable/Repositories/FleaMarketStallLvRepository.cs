using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The levels of the stalls.</summary>
public sealed class FleaMarketStallLvRepository : QvDictRepository<FleaMarketStallLvData, int>
{
    public override string TableFileName => "flea_market_stall_lv_data";

    protected override int KeySelector(FleaMarketStallLvData row) => row.Id;
}
