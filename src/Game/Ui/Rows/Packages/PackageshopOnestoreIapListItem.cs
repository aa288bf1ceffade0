/*
 * Looks up a package by its shop id and shows its store code, name and price. Show keeps the code
 * in a field, and the key hands it to the content that holds the row, provided that content is an
 * IPackageSeller.
 */
using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Rows.Packages;

/// <summary>For testers: a product of the other store, by its code there. Its key buys at once.</summary>
public sealed class PackageshopOnestoreIapListItem : ListItem<PackageshopOnestoreIapListItem.PackageshopOnestoreIapListItemData>
{
    [Bind] private Text _txtCode;
    [Bind] private Text _txtName;
    [Bind] private PackagePrice _packagePrice;
    [Bind] private Button _btnPurchase;

    private string _code = "";

    protected override void Show(PackageshopOnestoreIapListItemData data)
    {
        var row = MetaTableManager.PackageShopRepository.Get(data.ShopId);
        _txtCode.Value = _code = row?.OneStore ?? "";
        _txtName.Value = LocalText.GetString(row?.PackageName);
        _packagePrice.Show(data.ShopId);
    }

    protected override void OnStarted() => _btnPurchase.Clicked += OnClick_Purchase;

    private void OnClick_Purchase()
    {
        // Without a table row or a store code the field is empty, and a tap does nothing.
        if (_code.Length > 0 && Content is IPackageSeller seller) seller.PurchaseOneStoreIap(_code);
    }

    public sealed class PackageshopOnestoreIapListItemData : ListItemData
    {
        public int ShopId { get; set; }
    }
}
