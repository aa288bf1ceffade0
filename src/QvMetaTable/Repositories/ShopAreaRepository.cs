/*
 * Reads shop_area_data and keys it by Id; it only names the table and picks the key.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The places of the shops.</summary>
public sealed class ShopAreaRepository : QvDictRepository<ShopAreaData, int>
{
    public override string TableFileName => "shop_area_data";

    protected override int KeySelector(ShopAreaData row) => row.Id;
}
