using Game.Ui.Rows;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <summary>A package in a list of the shop.</summary>
public sealed class PackageData : ListItem.ListItemData
{
    public PackageData(PackageshopMainContent shop, PackageShopData package, int index) => (Shop, Package, Index) = (shop, package, index);

    public PackageshopMainContent Shop { get; }

    public PackageShopData Package { get; }
}
