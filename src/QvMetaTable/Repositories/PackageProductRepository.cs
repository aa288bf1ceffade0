using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>What is in the packages.</summary>
public sealed class PackageProductRepository : QvDictRepository<PackageProductData, int>
{
    private readonly RowGroups<PackageProductData, int> _productLists = new(product => product.ProductListId);

    public override string TableFileName => "package_product_data";

    protected override int KeySelector(PackageProductData row) => row.Id;

    /// <summary>What is in a package, in the order of the file. Empty for an unknown list.</summary>
    public IReadOnlyList<PackageProductData> GetByProductListId(int productListId) => _productLists.Get(productListId) ?? [];

    /// <summary>What is in a package, in the order in which it is shown.</summary>
    public List<PackageProductData> GetSortByProductListId(int productListId) =>
        [.. GetByProductListId(productListId).OrderBy(product => product.OrderNum)];

    public PackageProductData? GetFirstDataByProductListId(int productListId, int productNum) =>
        GetByProductListId(productListId).FirstOrDefault(product => product.ProductNum == productNum);

    protected override void Postprocess(IReadOnlyList<PackageProductData> loaded)
    {
        base.Postprocess(loaded);
        _productLists.Refill(loaded);
    }
}
