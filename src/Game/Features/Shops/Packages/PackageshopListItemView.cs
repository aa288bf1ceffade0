using Game.Ui.Popups;
using Game.Shell;
using Game.Ui.Rows;
using Game.Ui.Rows.Packages;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <summary>Several packages on one page: below each other, side by side, as a grid, or as steps that follow one another. The layout says which row they have.</summary>
public sealed class PackageshopListItemView : PackageshopItemView
{
    [Bind] private ListView _loopScroll;

    /// <summary>What is to be said of all packages together, such as the end of a chain.</summary>
    [Bind] private PackageOffer? _offer;

    public override void SetData(PackageshopMainContent shop, PackageShelf shelf)
    {
        base.SetData(shop, shelf);
        if (Packages[0].PackageLayoutType == PackageLayoutType.RelayPackage)
            Packages.Sort(static (one, other) => one.RelayPackageGroupOrderNum.CompareTo(other.RelayPackageGroupOrderNum));
    }

    public override void UpdateView(int moveTableId)
    {
        bool isNew = _loopScroll.Count != Packages.Count;
        if (isNew) _loopScroll.Init<ListItem>(Packages.Count, UpdateItem);
        if (_offer != null) _offer.Show(_content, Packages[0]);
        int wanted = Packages.FindIndex(package => package.Id == moveTableId);
        if (wanted < 0 && isNew && Packages[0].PackageLayoutType == PackageLayoutType.RelayPackage) wanted = Packages.FindIndex(PackageshopMainContent.CanBuyItem);
        if (isNew || wanted >= 0) _loopScroll.Refill();
        else _loopScroll.Refresh();
        if (wanted > 0) _loopScroll.CenterOn(wanted);
    }

    private void UpdateItem(ListItem row, int index)
    {
        if (index >= Packages.Count) return;
        var package = Packages[index];
        if (row is not PackageshopCellListItem)
        {
            row.UpdateView(new PackageData(_content, package, index));
            row.ClickEvent = _ => OnClickRow(package);
            return;
        }

        string picture = $"{package.PackageResource}_{package.PackagePageIndex}";
        row.UpdateView(new PackageshopCellListItem.PackageshopCellListItemData { Index = index, TableId = package.Id, IsActive = true, ResourceName = picture });
        row.ClickEvent = cell => OnClickItem((PackageshopCellListItem.PackageshopCellListItemData)cell, package);
    }

    /// <summary>The whole row is a key. What is bought, or still to come, only tells what is in it.</summary>
    private void OnClickRow(PackageShopData package)
    {
        bool canBuy = PackageshopMainContent.CanBuyItem(package) && DataManager.Packageshop.GetExpireItem(package.Id) == null;
        if (canBuy || package.ShowProductList) _content.OnClick_CommonEvent(package);
    }

    /// <summary>Money for money: the player sees first how much there will be.</summary>
    private void OnClickItem(PackageshopCellListItem.PackageshopCellListItemData cell, PackageShopData package) =>
        GameService.Instance.PopupManager.OpenPopup(
            PopupId.ShopBuyInfo, popup => ((ShopBuyInfoPopup)popup).UpdateView(cell, () => _ = _content.ReqBuyItem(package.Id, null, null)));
}
