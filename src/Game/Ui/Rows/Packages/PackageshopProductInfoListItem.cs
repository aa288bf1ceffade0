namespace Game.Ui.Rows.Packages;

/// <summary>A thing in a package, among others.</summary>
public sealed class PackageshopProductInfoListItem : PackageProductListItemBase
{
    public sealed class PackageshopProductInfoListItemData : ProductData;
}
