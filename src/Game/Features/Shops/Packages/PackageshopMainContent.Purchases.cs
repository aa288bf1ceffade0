using Game.Data;
using Game.Features.Shops.Pass;
using Game.Requests;
using Game.Services;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvApiModels.Common;
using QvApiModels.Store;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <content>Buying. Whatever a key says is what its package costs: the server has the last word on both.</content>
public sealed partial class PackageshopMainContent
{
    private bool _isBuying;

    /// <summary>The key of a package: first what is in it, where the player does not see that yet.</summary>
    public void OnClick_CommonEvent(PackageShopData package)
    {
        if (package.ShowProductList) OpenPopup_ProductList(package, null);
        else if (package.PackagePurchaseLimitType == PackagePurchaseLimitType.PerPeriod)
            PopupManager.OpenPopup(PopupId.PackageshopPerPeriodInfo, popup => ((PackageshopPerPeriodInfoPopup)popup).SetData(this, package));
        else _ = ReqBuyItem(package.Id, null, null);
    }

    /// <param name="package">The package.</param>
    /// <param name="picks">What the player has put into a basket; null for a package that is as it is.</param>
    /// <param name="closed">When the player has seen it, or bought the package there.</param>
    public void OpenPopup_ProductList(PackageShopData package, List<CustomPick>? picks, Action? closed = null) => PopupManager.OpenPopup(PopupId.PackageshopProductList, popup =>
    {
        ((PackageshopProductListPopup)popup).SetData(this, package, picks);
        if (closed != null) popup.AddCloseAction(closed);
    });

    /// <summary>Buys a package, one at a time.</summary>
    /// <param name="tableId">The package.</param>
    /// <param name="productNums">What the player has picked for it.</param>
    /// <param name="popup">Where it was asked for. It closes once all is done.</param>
    public async Task ReqBuyItem(int tableId, List<int>? productNums, Popup? popup)
    {
        if (_isBuying || MetaTableManager.PackageShopRepository.Get(tableId) is not { } package) return;
        _isBuying = true;
        try
        {
            switch (package.PriceType)
            {
                case PriceType.Currency or PriceType.CurrencyAndCharge when DataManager.Inventory.GetCurrencyAmount(package.PriceTypeId) < package.PriceAmount:
                    ToastManager.ShowSystemMsgGetSystemStringId("Sys_Msg_Require_Currency");
                    break;
                case PriceType.Currency or PriceType.CurrencyAndCharge or PriceType.Free:
                    await BuyWithCurrency(package, popup);
                    break;
                case PriceType.Cash:
                    await BuyWithMoney(package, productNums, popup);
                    break;
            }
        }
        finally
        {
            _isBuying = false;
        }
    }

    private async Task BuyWithCurrency(PackageShopData package, Popup? popup)
    {
        var today = Util.GetCurrentDateTime();
        var order = new PackagePurchaseRequest { PackageProductId = package.Id, TransactionId = NetworkHandler.TransactionId, StoreType = Platform.StoreType };
        await NetworkHandler.PackageShop.PurchaseCurrencyTypeAsync(order, answer =>
        {
            if (answer != null) Complete(answer.ShopId, answer.PurchaseCount, answer.Consumes, answer.Acquires, popup, today);
        });
        if (package.PriceType == PriceType.Free) NetworkHandler.InBackground(() => DataManager.Packageshop.RequestDailyFree(ViewRefresh));
    }

    /// <summary>
    /// What was paid and bought counts at once, whether or not anybody still looks at the shop. An answer that was lost may come the day after: then
    /// its count is yesterday's, and only the server knows today's.
    /// </summary>
    private void Complete(int tableId, int purchaseCount, List<RewardItem>? consumes, List<RewardItem>? acquires, Popup? popup, DateTime askedOn)
    {
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Consume, consumes);
        DataManager.Inventory.UpdateReward(InventoryUpdateType.Acquires, acquires);
        if (Util.IsSameDay(askedOn)) DataManager.Packageshop.UpdateDisplayStand(tableId, purchaseCount);
        else _ = FetchAsync();

        // One that was paid for the season before does not hold in this one.
        if (purchaseCount > 0 && MetaTableManager.PackageShopRepository.Get(tableId) is { PackagePurchaseLimitType: PackagePurchaseLimitType.SeasonPass }) ActivateSeasonPass();
        RefreshExpiries();
        if (IsGone) return;
        ViewRefresh();
        PopupManager.OpenMessagePopup(LocalText.GetString("Package_Buy_Complete"), () => PopupManager.OpenRewardPopup(UIUtils.GetRewardList(acquires), () =>
        {
            if (popup != null && popup.IsOpened) popup.Close();
        }));
    }

    private static void ActivateSeasonPass()
    {
        DataManager.Mission.SetSeaonPassActive();
        DataManager.Mission.SetSeasonPointRewardCount();
        OfScene<SeasonPassContent>().OnActiveSeasonPass();
    }
}
