/*
 * Reads shop_product_data and keys the articles by Id; it keeps no grouping by shop or bundle.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The articles of the shops.</summary>
public sealed class ShopProductRepository : QvDictRepository<ShopProductData, int>
{
    public override string TableFileName => "shop_product_data";

    protected override int KeySelector(ShopProductData row) => row.Id;
}
