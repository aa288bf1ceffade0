using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The articles of the advent shops.</summary>
public sealed class AdventShopProductRepository : QvDictRepository<AdventShopProductData, int>
{
    public override string TableFileName => "advent_shop_product_data";

    protected override int KeySelector(AdventShopProductData row) => row.Id;
}
