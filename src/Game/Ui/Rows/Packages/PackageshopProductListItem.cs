namespace Game.Ui.Rows.Packages;

/// <summary>One line for each thing in a package.</summary>
public sealed class PackageshopProductListItem : PackageProductListItemBase
{
    public sealed class PackageshopProductListItemData : ProductData;
}
