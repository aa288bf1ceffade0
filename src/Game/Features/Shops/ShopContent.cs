using Game.Requests;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using QvApiModels.ErrorCodes;
using QvApiModels.Store;
using QvCore.Logics;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using ShopType = QvApiModels.Store.ShopType;
using TableShopType = QvMetaTable.Defines.ShopType;

namespace Game.Features.Shops;

/// <summary>The four shops of the town. Their shelves are filled anew from time to time, and for diamonds.</summary>
public sealed class ShopContent : ContentBase
{
    private ShopPage? _view;
    private bool _isBusy;

    /// <summary>What stands on the shelves, in the order of their places.</summary>
    public List<ShopItemListItemData> Goods { get; private set; } = [];

    public static ShopType CurrentShopType => DataManager.Shop.CurrentShopType;

    public static ShopData? CurrentShop => MetaTableManager.ShopRepository.Get((TableShopType)CurrentShopType);

    /// <summary>Looks what a shop has, and goes in.</summary>
    public async Task OpenAsync(ShopType type)
    {
        if (await NetworkHandler.Shop.DisplayAsync(type) is not { } stand || IsGone) return;

        // Whoever follows a thing out of another shop is in the page already, which does not open again.
        Show(stand);
        await OnStartContentAsync();
    }

    public override void OnStartContent()
    {
        SetData();
        PageManager.OpenPage(PageId.Shop, page =>
        {
            _view = (ShopPage)page;
            _view.OnInitialize(this);
        });
    }

    /// <summary>To another shop, or to the same one once its shelves are filled anew.</summary>
    public Task DisplayAsync(ShopType type) => Alone(async () =>
    {
        if (await NetworkHandler.Shop.DisplayAsync(type) is { } stand && !IsGone) Show(stand);
    });

    /// <summary>
    /// The shelves are filled anew by themselves. What the player was about to buy there is gone. While something is being paid, or without an
    /// answer, they are looked at again a little later.
    /// </summary>
    public async Task OnRefill()
    {
        if (PopupManager.GetTopPopup() is ShopBuyInfoPopup or CommonCurrencyPopup) PopupManager.GetTopPopup()!.Close();
        await DisplayAsync(CurrentShopType);
        if (!IsGone && _view != null && _view.IsOpened) _view.UpdateRefreshTime();
    }

    /// <summary>Asks whether other goods are worth their price.</summary>
    public void OnReset()
    {
        SoundManager.PlayUISound(SoundManager.Btn.Bell);
        if (CurrentShop is not { } shop || Logics.Prices.GetShopRenewal(MetaTableManager.ShopRenewCostRepository, shop, DataManager.Shop.RenewCount) is not { } price)
        {
            ToastManager.ShowSystemMsgStringId("Shop_Renew_Max_Count_Useup");
            return;
        }

        PopupManager.OpenMessageCurrencyPopup_ConfirmCancel(
            LocalText.GetString("Shop_Reset_List_Title"), LocalText.GetStringFormat("Shop_Reset_List_Body", price.Amount), price.Id, price.Amount, () => _ = RefreshAsync(),
            confirm: LocalText.GetString("Shop_Reset_List_Title"));
    }

    public void OpenShopBuyInfoPopup(ShopItemListItemData goods)
    {
        if (goods.AlreadyHasHelper) ToastManager.ShowSystemMsgStringId(nameof(QvErrorCode.ECH_HELPER_ALREADY_EXIST));
        else if (goods.IsSoldOut) ToastManager.ShowSystemMsgStringId("Advent_Shop_Sold_Out_Goods_Msg");
        else if (goods.ListItemData != null)
            PopupManager.OpenShopBuyInfoPopup(goods.ListItemData, RewardType.Currency, goods.CurrencyId, goods.CurrencyAmount, () => _ = PurchaseAsync(goods));
    }

    private Task RefreshAsync() => Alone(() => NetworkHandler.Shop.RefreshAsync(CurrentShopType, NetworkHandler.TransactionId, answer =>
    {
        DataManager.Inventory.UpdateReward(Data.InventoryUpdateType.Consume, answer.Consumes);
        if (answer.DisplayStand != null) Show(answer.DisplayStand);
        ToastManager.ShowSystemMsgStringId("Shop_Purchase_Reset_Done");
    }));

    private Task PurchaseAsync(ShopItemListItemData goods) =>
        Alone(() => NetworkHandler.Shop.PurchaseAsync(CurrentShopType, goods.GoodsCurrencyId, goods.ProductSlot, NetworkHandler.TransactionId, OnResPurchaseShopItem));

    /// <summary>What was paid and bought counts in any case. The shelf may hold something else by now.</summary>
    private void OnResPurchaseShopItem(PurchaseResponse answer)
    {
        DataManager.Inventory.UpdateReward(Data.InventoryUpdateType.Consume, answer.Consumes);
        DataManager.Inventory.UpdateReward(Data.InventoryUpdateType.Acquires, answer.Acquires);
        DataManager.Shop.RefreshShopItem(answer, (answer.Stock?.ProductSlot ?? 0) - 1);
        SetData();
        if (_view != null) _view.UpdateListView();
        PopupManager.OpenRewardPopup(UIUtils.GetRewardList(answer.Acquires), null, LocalText.GetString("Shop_Purchase_Done"));
    }

    private void Show(DisplayStand stand)
    {
        DataManager.Shop.SetDisplayStand(stand);
        SetData();
        if (_view != null && _view.IsOpened) _view.UpdateView();
    }

    private void SetData() => Goods = [.. (DataManager.Shop.ShopStocks ?? []).Select(static (stock, index) => new ShopItemListItemData(stock, index))];

    /// <summary>One thing at a time, and nobody leaves meanwhile.</summary>
    private async Task Alone(Func<Task> deal)
    {
        if (_isBusy) return;
        _isBusy = true;
        if (_view != null) _view.IsWaitEscape = true;
        try
        {
            await deal();
        }
        finally
        {
            _isBusy = false;
            if (_view != null) _view.IsWaitEscape = false;
        }
    }
}
