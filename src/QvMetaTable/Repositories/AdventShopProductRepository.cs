using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The articles of the advent shops.</summary>
public sealed class AdventShopProductRepository : QvDictRepository<AdventShopProductData, int>
{
    public override string TableFileName => "advent_shop_product_data";

    protected override int KeySelector(AdventShopProductData row) => row.Id;

    /// <summary>The articles of a shop, in the order in which it shows them.</summary>
    public List<AdventShopProductData> GetDatas(int groupNum) =>
        [.. GetValues().Where(product => product.GroupNum == groupNum).OrderBy(product => product.Order)];

    /// <summary>The hero whom a season's shop shows as a figure, or null.</summary>
    public AdventShopProductData? GetSpineData(int groupNum) => GetValues().FirstOrDefault(product => product.GroupNum == groupNum
        && product is { GoodsDisplayType: AdventGoodsDisplayType.SpineSd, Order: 1, GoodsType: RewardType.Hero });
}
