using Game.Services.Texts;
using Game.Ui.Rows;
using Game.Ui.Rows.Packages;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Shops.Packages;

/// <summary>The picture of a shelf, over its page.</summary>
public sealed class PackageshopSubCategoryListItem : ListItem
{
    [Bind] private Image _imgIcon;
    [Bind] private Text _txtTitle;
    [Bind] private UIBadge _uiBadge;
    [Bind] private GameObject _goNew;

    public void UpdateView(PackageShelf shelf, bool isSelected, bool isNew)
    {
        UpdateView(shelf);
        if (AtlasService.GetPackageShopSubCategoryByTableId(shelf.Name, isSelected) is { } sprite) _imgIcon.Sprite = sprite;
        else DataManager.Packageshop.ShowPicture(_imgIcon, $"packageshop_sub_category_{shelf.Name}_{(isSelected ? "selected" : "deselected")}");
        _txtTitle.Value = LocalText.GetString("Package_SubCategory_" + shelf.Name);
        _uiBadge.ClearFlags();
        foreach (var package in shelf.Packages) _uiBadge.SetFlag(PackageBadge.Of(package.Id));
        _goNew.SetActive(isNew);
        GameObject.GetOrAdd<Looks>().Turn("new", isNew);
    }
}
