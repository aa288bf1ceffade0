using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <summary>One of the lists in which a row can show what is in its package. The table of packages says which of them, or that there is none.</summary>
public sealed class PackageshopProductListItemView : ContentViewBase
{
    [Bind] private RewardCells _goods;
    [Bind] private GameObject? _boardDiamond;
    [Bind] private Text? _txtDiamond;

    /// <param name="lists">All that the row has; the first has number 1.</param>
    /// <param name="package">What is sold.</param>
    public static void ShowOneOf(PackageshopProductListItemView[] lists, PackageShopData package)
    {
        for (int i = 0; i < lists.Length; i++)
        {
            lists[i].GameObject.SetActive(package.ShowProductList && i == package.PageResourcePresetNum - 1);
            if (lists[i].GameObject.ActiveSelf) lists[i].Show(package);
        }
    }

    private void Show(PackageShopData package)
    {
        _goods.Show(PackageshopMainContent.GetProducts(package));
        if (_boardDiamond != null) _boardDiamond.SetActive(!string.IsNullOrEmpty(package.StrDia));
        if (_txtDiamond != null) _txtDiamond.Value = LocalText.GetString(package.StrDia);
    }
}
