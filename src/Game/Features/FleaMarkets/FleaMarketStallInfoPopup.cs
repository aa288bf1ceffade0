/*
 * Shows one stall with its buff, goods, regular customers and their gifts, and lets the player
 * equip or buy it. SetData must come first: it stores the content and the stall's data, picks the
 * buttons for the stall's state and selects the first customer. A click on another customer runs
 * Select again, which redraws the places and the gifts. Equipping and buying are handed to the
 * content.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Market;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using static Game.Ui.Rows.Market.FleaMarketStallListItem;

namespace Game.Features.FleaMarkets;

/// <summary>All about one stall: who comes and what they leave, and the key that opens or buys it.</summary>
public sealed class FleaMarketStallInfoPopup : Popup<FleaMarketCollectionContent>
{
    [Bind] private Text _txtTitle;
    [Bind] private Image _imgStallTexture;
    [Bind] private Text _txtStallName;
    [Bind] private Text _txtGlobalBuff;
    [Bind] private Text _txtSellGoods;
    [Bind] private UICurrency _uiCurrency;
    [Bind] private FleaMarketStallCustomer[] _customerInfos = [];
    [Bind] private Image _imgCustomerIcon;
    [Bind] private Text _txtCustomerInventoryTitle;
    [Bind] private FleaMarketStallCustomerGiftListItem[] _customerGifts = [];
    [Bind] private Button _btnEquip;
    [Bind] private Button _btnPurchase;
    [Bind] private GameObject _goCost;
    [Bind] private Image _imgCurrency;
    [Bind] private Text _txtCurrency;
    [Bind] private GameObject _goFree;
    [Bind] private GameObject _goLock;
    [Bind] private Text _txtLock;

    /// <summary>
    /// Stays null until SetData has run, and the click handlers read it without a check.
    /// </summary>
    private FleaMarketStallListItemData _data = null!;

    public void SetData(FleaMarketCollectionContent content, FleaMarketStallListItemData data)
    {
        (_content, _data) = (content, data);
        var stall = data.StallData;
        // A stall is in one of three states: owned shows the equip button, not owned but locked
        // shows the lock, and neither of these means it is for sale.
        bool isForSale = data is { IsGet: false, IsLock: false };
        _txtTitle.Value = LocalText.GetString(isForSale ? "Fleamarket_Stall_Info_Title_Buy" : "Fleamarket_Stall_Info_Title");
        _imgStallTexture.Sprite = SpriteService.GetFleaMarketImg(data.LvData?.ResourceName);
        _txtStallName.Value = LocalText.GetString(stall.StrName);
        // Without level data the buff value is looked up for id 0.
        _txtGlobalBuff.Value = LocalText.GetStringFormat(data.BuffData?.StrDesc, MetaTableManager.FleaMarketStallLvRepository.GetGlobalBuffValue(data.LvData?.Id ?? 0));
        _txtSellGoods.Value = LocalText.GetString(stall.StrSaleGoods);
        _btnEquip.GameObject.SetActive(data.IsGet);
        // The main stall keeps its button but looks disabled. A click on it gives a message
        // instead of a change.
        _btnEquip.LooksEnabled = !data.IsMain;
        _goLock.SetActive(data is { IsGet: false, IsLock: true });
        _txtLock.Value = LocalText.GetString(stall.StrBuyUnlockCondition);
        _btnPurchase.GameObject.SetActive(isForSale);
        // A free stall needs no balance beside it, so the currency shows only for a price above 0.
        _uiCurrency.SetActive(isForSale && stall.BuyCurrencyAmount > 0);
        if (isForSale) ShowPrice(stall.BuyCurrencyId, stall.BuyCurrencyAmount);
        Select(0);
    }

    protected override void OnStarted()
    {
        _btnEquip.Clicked += OnClick_Equip;
        _btnPurchase.Clicked += OnClick_Purchase;
        for (int i = 0; i < _customerInfos.Length; i++)
        {
            // Each handler needs its own copy. The loop variable is shared by all of them, and
            // after the loop it would equal the length of the array.
            int place = i;
            _customerInfos[i].ClickEvent = () => Select(place);
        }
    }

    private void ShowPrice(int currencyId, int amount)
    {
        _uiCurrency.SetData(currencyId, RewardType.Currency);
        _goFree.SetActive(amount < 1);
        _goCost.SetActive(amount > 0);
        _imgCurrency.Sprite = AtlasService.GetCurrencySmallIcon(currencyId);
        _txtCurrency.Value = UIUtils.ToMonetary(amount);
        // A free stall can be bought whatever the player owns. OnClick_Purchase relies on this
        // look to decide between buying and the message.
        _btnPurchase.LooksEnabled = amount < 1 || DataManager.Inventory.HasEnoughCurrency(currencyId, amount);
    }

    /// <summary>Shows the basket of one of the regulars.</summary>
    private void Select(int place)
    {
        // Places beyond the number of customers get null and hide themselves. Customers beyond the
        // number of places are not shown.
        for (int i = 0; i < _customerInfos.Length; i++) _customerInfos[i].UpdateView(_data.CustomerDatas.ElementAtOrDefault(i), i == place);
        // For a stall without customers this ends the selection before the basket is touched.
        if (_data.CustomerDatas.ElementAtOrDefault(place) is not { } customer) return;
        _imgCustomerIcon.Sprite = AtlasService.GetCustomerSmall(customer.ResourceName ?? "");
        _txtCustomerInventoryTitle.Value = LocalText.GetStringFormat("Fleamarket_Customer_Inventory_Name", LocalText.GetString(customer.StrName));
        // The sum of all rates goes to each gift's row, which could not know the others by itself.
        // Rates of 50, 30 and 20 give 100.
        int total = customer.GiftRewards.Sum(static gift => gift.Rate);
        for (int i = 0; i < _customerGifts.Length; i++)
        {
            // Cells without a gift are hidden, as they may still show one of the customer chosen
            // before.
            _customerGifts[i].GameObject.SetActive(i < customer.GiftRewards.Length);
            if (i < customer.GiftRewards.Length) _customerGifts[i].UpdateView(new FleaMarketStallCustomerGiftListItem.ItemData(customer.GiftRewards[i], total, i));
        }
    }

    private void OnClick_Equip()
    {
        if (_data.IsMain)
        {
            ToastManager.ShowSystemMsgStringId("Fleamarket_Main_Stall_Already_Apply");
            return;
        }

        Close();
        _content.OnChangeMainStall(_data.StallData.Id);
    }

    private void OnClick_Purchase()
    {
        // Close is passed on as a callback, so the popup stays open until the content calls it.
        if (!_btnPurchase.LooksEnabled) ToastManager.ShowSystemMsgStringId("Sys_Msg_Require_Currency");
        else _content.OnPurchase(_data, Close);
    }
}
