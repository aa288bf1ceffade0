using Game.Services.Assets;
using Game.Ui.Rows;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <summary>Packages that share a page of the shop.</summary>
/// <param name="packages">At least one, in the order of the page.</param>
public sealed class PackageShelf(List<PackageShopData> packages) : ListItem.ListItemData
{
    private const string Beginning = "packageshop_page_";

    public List<PackageShopData> Packages => packages;

    public MainPackageCategory Tab => packages[0].MainPackageCategory;

    /// <summary>Its picture, its text and its page are called like this.</summary>
    public string Name => packages[0].PackageLayoutType == PackageLayoutType.SeasonPass ? "season_pass" : packages[0].SubIconResource ?? "";

    /// <summary>The layout of its page.</summary>
    public string Page => "UI/OutGame/Packageshop/" + Name;

    /// <summary>What its page stands on. This and the following come from the content host.</summary>
    public string Picture => packages[0].PackageLayoutType switch
    {
        PackageLayoutType.PageType or PackageLayoutType.SeasonPass or PackageLayoutType.EventSeasonPass => PictureOf(0),
        PackageLayoutType.CustomPackage => Beginning + Name,
        _ => $"{Beginning}{Name}_bg",
    };

    /// <summary>All that its page shows.</summary>
    public IEnumerable<string> Pictures => packages[0].PackageLayoutType is PackageLayoutType.VerticalList or PackageLayoutType.HorizontalList
        ? packages.Select(RowOf).Append(Picture)
        : [Picture];

    /// <summary>Beside the goods of a package that shares its page with others.</summary>
    public static string RowOf(PackageShopData package) => $"{Beginning}{package.PackageResource}_{package.PackagePageIndex}";

    /// <summary>Reads the page before somebody leafs to it.</summary>
    public Task ReadPageAsync() => LayoutLibrary.Has(Page) ? ResourceManager.LoadResourceAsync<Layout>(Page, ResourceManager.Bundle.ui_outgame, null) : Task.CompletedTask;

    /// <summary>Of a shelf on which each package has the whole page.</summary>
    public string PictureOf(int page) => packages[page] switch
    {
        { PackageLayoutType: PackageLayoutType.SeasonPass } pass =>
            Beginning + PackageshopMainContent.CurrSeasonPassData?.SeasonpassResource + (packages.Count == 1 ? "" : $"_{pass.PackagePageIndex}"),
        { PackageLayoutType: not PackageLayoutType.EventSeasonPass } package when packages.Count > 1 => RowOf(package),
        var package => Beginning + package.PackageResource,
    };
}
