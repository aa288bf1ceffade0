/*
 * Reads shop_bundle_data and keys it by Id, leaving loading and lookup to the base class.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The sets of products.</summary>
public sealed class ShopBundleRepository : QvDictRepository<ShopBundleData, int>
{
    public override string TableFileName => "shop_bundle_data";

    protected override int KeySelector(ShopBundleData row) => row.Id;
}
