/*
 * Reads shop_data and keys it by ShopType instead of a number, so a shop is found by its type.
 */
using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The shops.</summary>
public sealed class ShopRepository : QvDictRepository<ShopData, ShopType>
{
    public override string TableFileName => "shop_data";

    protected override ShopType KeySelector(ShopData row) => row.ShopType;
}
