using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The advent shops.</summary>
public sealed class AdventShopRepository : QvDictRepository<AdventShopData, int>
{
    public override string TableFileName => "advent_shop_data";

    protected override int KeySelector(AdventShopData row) => row.Id;

    /// <summary>The shop that is open in every season.</summary>
    public AdventShopData? GetDefaultData() => GetValues().FirstOrDefault(shop => shop.ShopType == AdventShopType.Default);
}
