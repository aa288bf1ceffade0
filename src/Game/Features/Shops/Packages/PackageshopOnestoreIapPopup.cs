using Game.Ui.Popups;
using Game.Ui.Rows.Packages;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Shops.Packages;

/// <summary>For testers: buys each product of one store.</summary>
public sealed class PackageshopOnestoreIapPopup : Popup
{
    [Bind] private ListView _loopScroll;

    public void SetData()
    {
        var products = MetaTableManager.PackageShopRepository.GetValues().Where(static package => !string.IsNullOrEmpty(package.OneStore)).ToList();
        _loopScroll.Init<PackageshopOnestoreIapListItem>(products.Count, (row, index) =>
        {
            row.OnInitialize(Content!);
            row.UpdateView(new PackageshopOnestoreIapListItem.PackageshopOnestoreIapListItemData { Index = index, ShopId = products[index].Id });
        });
        _loopScroll.Refill();
    }
}
