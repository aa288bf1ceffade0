/*
 * Supplies the file name and the Id key for the customer orders, and adds no grouping or checks.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The orders of the customers.</summary>
public sealed class FleaMarketCommissionRepository : QvDictRepository<FleaMarketCommissionData, int>
{
    public override string TableFileName => "flea_market_commission_data";

    protected override int KeySelector(FleaMarketCommissionData row) => row.Id;
}
