using Game.Data;
using Game.Features.Bag;
using Game.Requests;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Tooltips;
using Game.Ui.Widgets;
using QvApiModels.Store;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Refills;

/// <summary>Offers more energy: for diamonds, dearer each time, or out of the bag.</summary>
public sealed class ChargeApPopup : Popup, IPopupFor<ApCharge>
{
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtMainDesc;
    [Bind] private Text _txtSubDesc;
    [Bind] private Text _txtRemainingCount;
    [Bind] private Text _txtPrice;
    [Bind] private Image _imgPrice;
    [Bind] private UICurrencyIcon _currencyIcon;
    [Bind] private Button _btnPurchase;
    [Bind] private GameObject _goSoldOut;
    [Bind] private GameObject _goInven;
    [Bind] private Image _imgInven;
    [Bind] private Button _btnInven;
    [Bind] private Text _txtItemCount;

    private ApCharge? _offer;

    public Task ShowAsync(ApCharge offer)
    {
        _offer = offer;
        _txtTitle.Value = offer.Title;
        _txtMainDesc.Value = offer.MainDesc.Replace("{0}", UIUtils.ToMonetary(offer.ChargeApAmount), StringComparison.Ordinal);
        _txtSubDesc.Value = offer.SubDesc;
        int left = offer.PurchaseLimitCount - offer.TodayChargeCount;
        _txtRemainingCount.Value = LocalText.GetStringFormat("BuyAP_AP_RemainingChargeCount", Math.Max(left, 0));
        var (name, desc) = ApDataManager.GetWords(offer.Data.Id) ?? ("", "");
        _currencyIcon.SetIcon(offer.Data.IconResource ?? "", name, desc, UICurrencyIcon.CurrencyIconSize.Large, TooltipPivotType.Up);

        var (refill, owned) = ApDataManager.GetBestRefill(offer.Data.Id);
        _goInven.SetActive(offer.Data.CanUseItem);
        _imgInven.Sprite = AtlasService.GetPriceLargeIcon(RewardType.Item, refill);
        _txtItemCount.Value = LocalText.GetStringFormat("BuyAP_Bag_Count", UIUtils.ToMonetary(owned));
        _btnInven.LooksEnabled = owned > 0;

        _btnPurchase.GameObject.SetActive(left > 0);
        _goSoldOut.SetActive(left <= 0);
        if (left > 0 && MetaTableManager.PackageShopRepository.Get(offer.Data.PackageShopId) is { } package) ShowPrice(package, offer.TodayChargeCount);
        return Task.CompletedTask;
    }

    protected override void OnStarted()
    {
        _btnPurchase.Clicked += OnClick_Purchase;
        _btnInven.Clicked += () => _ = Hold(OnClick_ShortCutInven);
    }

    private void ShowPrice(PackageShopData package, int boughtToday)
    {
        var prices = MetaTableManager.PackageShopCustomRepository;
        _imgPrice.GameObject.SetActive(package.PriceType != PriceType.Cash);
        _imgPrice.Sprite = AtlasService.GetPriceSmallIcon(RewardType.Currency, package.PriceTypeId);
        _txtPrice.Value = prices.GetApChargePrice(package.Id, boughtToday);
        _btnPurchase.LooksEnabled = package.PriceType is not (PriceType.Currency or PriceType.CurrencyAndCharge)
            || DataManager.Inventory.GetCurrencyAmount(package.PriceTypeId) >= prices.GetIntApChargePrice(package.Id, boughtToday);
    }

    private void OnClick_Purchase()
    {
        if (_offer == null) return;
        if (!_btnPurchase.LooksEnabled)
        {
            ToastManager.ShowSystemMsgStringId("Sys_Msg_Require_Currency");
            return;
        }

        var order = new PackagePurchaseRequest
        {
            PackageProductId = _offer.Data.PackageShopId,
            TransactionId = NetworkHandler.TransactionId,
            StoreType = GameService.Instance.PlatformService.StoreType,
        };
        GameService.Instance.NetworkHandler.PackageShop.PurchaseCurrencyTypeAsync(order, OnPurchased);
    }

    private void OnPurchased(PackagePurchaseResponse? answer)
    {
        if (answer == null) return;
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, answer.Consumes);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, answer.Acquires);
        ToastManager.ShowSystemMsgGetSystemStringId("BuyAP_Purchase_Done");
        if (!IsGone && IsOpened) Close();
    }

    /// <summary>What is in the bag is used up in a popup of its own, which takes this one's place.</summary>
    private async Task OnClick_ShortCutInven()
    {
        if (_offer == null) return;
        bool isOpen = await ContentBase.OfScene<InventoryItemUseContent>().OpenRefillAsync(_offer.Data.Id, _offer.DefaultCount, _offer.NeedApCount, Manager!);
        if (isOpen && !IsGone && IsOpened) Close();
    }
}
