using Game.Data;
using Game.Services;
using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Rows;
using Game.Ui.Rows.Packages;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <summary>An offer that comes to the lobby by itself. A chain or a basket is only shown here: its key leads to the shop.</summary>
public sealed class PackageshopTriggerPopup : Popup
{
    [Bind] private PackageOffer _offer;
    [Bind] private Image _imgTrigger;
    [Bind] private ListView _products;
    [Bind] private GameObject _boardDiamond;
    [Bind] private Text _txtDiamond;
    [Bind] private ListView _steps;
    [Bind] private CustomPackageProductList[] _choices = [];
    [Bind] private Transform _rtBoard;
    [Bind] private Countdown _restTime;
    [Bind] private GameObject _goBuy;
    [Bind] private GameObject _goEnded;
    [Bind] private GameObject _goGotoShortCut;
    [Bind] private GameObject _goDetail;
    [Bind] private RefundKeys _refunds;

    // The board is as high as what it shows: things or steps side by side, or a basket's places below each other.
    [Bind] private float _usualHeight;
    [Bind] private float _basketHeight;

    /// <summary>The lists in which an offer can show what it holds, by their numbers in the table of packages.</summary>
    private enum Preset
    {
        None,
        Products,
        Steps,
        Choices,
    }

    private PackageshopMainContent? _shop;
    private PackageShopData? _package;

    public static string PictureOf(PackageShopData package)
    {
        var steps = StepsOf(package);
        if (steps.Count > 0) package = steps[0];
        bool hasPage = steps.Count == 0 && package.PackagePageIndex != 0;
        return "packageshop_trigger_popup_" + (hasPage ? $"{package.PackageResource}_{package.PackagePageIndex}" : package.PackageResource);
    }

    public void SetData(PackageshopMainContent shop, PackageShopData package)
    {
        DataManager.Packageshop.ShowPicture(_imgTrigger, PictureOf(package));
        bool isChain = PackageshopDataManager.IsRelayPackage(package.Id);
        var steps = StepsOf(package);
        if (steps.Count > 0) package = steps[0];
        (_shop, _package) = (shop, package);
        bool isBasket = PackageshopDataManager.IsCustomPackage(package.Id), leadsOn = isChain || isBasket;
        _offer.BuyEvent = () =>
        {
            // Somebody whose tap has done nothing, and who taps there again sooner, has not looked why.
            if (HasBeenSeen && TouchDispatcher.RestBefore >= TouchDispatcher.ChangeSeconds) _ = shop.ReqBuyItem(package.Id, null, this);
        };
        _offer.Show(shop, package);
        var preset = (Preset)package.PopupResourcePresetNum;
        ShowProducts(PackageshopMainContent.GetProducts(package), preset == Preset.Products);
        ShowSteps(preset == Preset.Steps ? steps : []);
        ShowChoices(preset == Preset.Choices ? DataManager.Packageshop.GetCustomPackageGroup(package.Id) : []);
        _boardDiamond.SetActive(preset == Preset.Products && !string.IsNullOrEmpty(package.StrDia));
        _txtDiamond.Value = LocalText.GetString(package.StrDia);
        _refunds.UpdateView();
        _goGotoShortCut.SetActive(leadsOn);
        _goBuy.SetActive(!leadsOn);
        _goEnded.SetActive(false);

        // Of a basket not all comes home, and nothing is picked yet.
        _goDetail.SetActive(package.ShowProductList && !isBasket);
        _restTime.Begin(DataManager.Packageshop.GetDisplayStand(package.Id)?.EndDate ?? Util.GetCurrentTimeStampMilliseconds(), End, Countdown.PlainHours);
    }

    /// <summary>It is shown only once: a tap that was meant for something else does not take it away unread.</summary>
    public override void OnClick_Beside()
    {
        if (HasBeenSeen) base.OnClick_Beside();
    }

    /// <summary>None unless the offer is a chain.</summary>
    private static List<PackageShopData> StepsOf(PackageShopData package) =>
        PackageshopDataManager.IsRelayPackage(package.Id) ? DataManager.Packageshop.GetRelayPackageGroup(package.Id).ConvertAll(static step => step.PackageShopData) : [];

    private void ShowProducts(List<RewardListItem.RewardListItemData> rewards, bool isShown)
    {
        _products.GameObject.SetActive(isShown);
        if (!isShown) return;
        _products.Init<PackageshopTriggerProductInfoListItem>(rewards.Count, (row, index) =>
            row.UpdateView(new PackageshopTriggerProductInfoListItem.PackageshopTriggerProductInfoListItemData { Index = index, RewardListItemData = rewards[index] }));
        _products.Refill();
    }

    private void ShowSteps(List<PackageShopData> steps)
    {
        _steps.GameObject.SetActive(steps.Count > 0);
        if (steps.Count == 0) return;
        _steps.Init<PackageshopRelayPackageListItem>(steps.Count, (row, index) => row.UpdateView(new PackageData(_shop!, steps[index], index)));
        _steps.Refill();
    }

    private void ShowChoices(List<PackageshopDataManager.CustomPackageProductData> groups)
    {
        _rtBoard.Height = groups.Count > 0 ? _basketHeight : _usualHeight;
        Slots.Fill(_choices, groups, static (list, group) => list.Init(group, isOffer: true));
    }

    /// <summary>Whoever waited too long sees why nothing can be bought any more.</summary>
    private void End()
    {
        _goBuy.SetActive(false);
        _goGotoShortCut.SetActive(false);
        _goEnded.SetActive(true);
    }

    [Bind]
    private void OnClick_Detail()
    {
        if (_shop != null && _package != null) _shop.OpenPopup_ProductList(_package, null, OnDetailClosed);
    }

    /// <summary>It may have been bought there.</summary>
    private void OnDetailClosed()
    {
        if (!IsOpened || _shop == null || _package == null) return;
        if (PackageshopMainContent.CanBuyItem(_package)) _offer.Show(_shop, _package);
        else Close();
    }

    [Bind]
    private void OnClick_GotoShortCut()
    {
        Close();
        if (_shop != null && _package != null) _shop.TriggerPopupGotoShortCut(_package.Id);
    }
}
