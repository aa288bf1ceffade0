using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What is in the packages.</summary>
public sealed class PackageProductRepository : QvDictRepository<PackageProductData, int>
{
    public override string TableFileName => "package_product_data";

    protected override int KeySelector(PackageProductData row) => row.Id;
}
