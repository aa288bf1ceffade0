using Game.Ui.Rows;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <summary>Packages that share a page of the shop.</summary>
/// <param name="packages">At least one, in the order of the page.</param>
public sealed class PackageShelf(List<PackageShopData> packages) : ListItem.ListItemData
{
    public List<PackageShopData> Packages => packages;

    public MainPackageCategory Tab => packages[0].MainPackageCategory;

    /// <summary>Its picture, its text and its page are called like this.</summary>
    public string Name => packages[0].PackageLayoutType == PackageLayoutType.SeasonPass ? "season_pass" : packages[0].SubIconResource ?? "";
}
