using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <summary>Something in a package.</summary>
[CsvObject]
public sealed partial class PackageProductData
{
    public int Id { get; init; }
    public int ProductListId { get; init; }
    public int ProductNum { get; init; }
    public ProductType ProductType { get; init; }
    public int ProductId { get; init; }
    public int ProductAmount { get; init; }
    public ProductAmountType ProductAmountType { get; init; }
    public int OrderNum { get; init; }
    public int ChoiceGroupNum { get; init; }

    public override string ToString() => RowText.Of(this);
}
