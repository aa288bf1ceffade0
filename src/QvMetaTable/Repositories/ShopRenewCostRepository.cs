/*
 * Reads shop_renew_cost_data and keys the prices by Id, so a caller needs the row's id to find
 * one.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The prices of renewing goods.</summary>
public sealed class ShopRenewCostRepository : QvDictRepository<ShopRenewCostData, int>
{
    public override string TableFileName => "shop_renew_cost_data";

    protected override int KeySelector(ShopRenewCostData row) => row.Id;
}
