/*
 * Holds one entry of a package, which shares its ProductListId with the other entries; the check
 * of PackageShopData collects them by that number.
 */
using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;
using QvMetaTable.Utils;

namespace QvMetaTable.Tables;

/// <summary>Something in a package.</summary>
[CsvObject]
public sealed partial class PackageProductData
{
    public int Id { get; init; }
    [Plain] public int ProductListId { get; init; }
    public int ProductNum { get; init; }
    public ProductType ProductType { get; init; }
    /// <summary>
    /// ProductType decides how to read this id: Verify looks it up as a currency, item, helper, AP
    /// currency, unit or costume.
    /// </summary>
    [RowKey("item_data", "unit_data", "ap_currency_data")] public int ProductId { get; init; }
    public int ProductAmount { get; init; }
    public ProductAmountType ProductAmountType { get; init; }
    public int OrderNum { get; init; }
    public int ChoiceGroupNum { get; init; }

    public override string ToString() => RowText.Of(this);
}
