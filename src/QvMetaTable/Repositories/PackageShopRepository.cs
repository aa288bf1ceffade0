using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The packages of the package shop.</summary>
public sealed class PackageShopRepository : QvDictRepository<PackageShopData, int>
{
    public override string TableFileName => "package_shop_data";

    protected override int KeySelector(PackageShopData row) => row.Id;
}
