using Game.Services.Texts;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Shops.Packages;

/// <summary>A step of several: behind one, next, or still to come.</summary>
public sealed class PackageshopRelayPackageListItem : ListItem<PackageData>
{
    private const float DoneAlpha = 0.6f;

    [Bind] private PackageOffer _offer;
    [Bind] private Text _txtStep;
    [Bind] private Text _txtBuyLimit;
    [Bind] private GameObject? _goNext;
    [Bind] private GameObject? _goCannotBuy;
    [Bind] private GameObject? _goComplete;
    [Bind] private GameObject? _goGround;
    [Bind] private CanvasGroup? _canvasGroup;

    protected override void Show(PackageData data)
    {
        var package = data.Package;
        bool canBuy = PackageshopMainContent.CanBuyItem(package);
        bool isBought = DataManager.Packageshop.IsBoughtRelayPackage(package.Id);
        _offer.Show(data.Shop, package);
        _txtStep.Value = LocalText.GetStringFormat("Package_Shop_Step", data.Index + 1);
        _txtBuyLimit.Value = _goCannotBuy == null ? PackageshopMainContent.GetLimitString(package) : PackageshopMainContent.GetBuyLimitString(package);
        if (_goNext != null) _goNext.SetActive(data.Index > 0);
        if (_goGround != null) _goGround.SetActive(canBuy);
        if (_goCannotBuy != null) _goCannotBuy.SetActive(!canBuy && !isBought);
        if (_goComplete != null) _goComplete.SetActive(isBought);
        if (_canvasGroup != null) _canvasGroup.Alpha = isBought ? DoneAlpha : 1;
    }
}
