using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The customers of the flea market.</summary>
public sealed class FleaMarketCustomerRepository : QvDictRepository<FleaMarketCustomerData, int>
{
    public override string TableFileName => "flea_market_customer_data";

    protected override int KeySelector(FleaMarketCustomerData row) => row.Id;
}
