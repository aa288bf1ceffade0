/*
 * Draws one stall with its name, picture, buff and customers, and turns taps on its keys and
 * customer icons into callbacks for the owner. Show fills what describes the stall and leaves to
 * ShowKeys the choice between three states: owned, for sale, or locked. OnStarted connects the
 * keys once; the handlers read Data at the time of the tap, so they report whatever the row shows
 * then. The row itself neither buys nor opens anything.
 */
using Game.Services.Texts;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Market;

/// <summary>A stall: to open, to buy, or what it waits for.</summary>
public sealed class FleaMarketStallListItem : ListItem<FleaMarketStallListItem.FleaMarketStallListItemData>
{
    [Bind] private Image _imgStallTexture;
    [Bind] private Text _txtStallName;
    [Bind] private Text _txtGlobalBuff;
    [Bind] private FleaMarketCustomerIcon[] _customerIcons = [];
    [Bind] private Button _btnEquip;
    [Bind] private GameObject _goEquip;
    [Bind] private GameObject _goMain;
    [Bind] private GameObject _goNotPossible;
    [Bind] private Text _txtLockString;
    [Bind] private Button _btnPurchase;
    [Bind] private GameObject _goCost;
    [Bind] private Image _imgCurrency;
    [Bind] private Text _txtCurrency;
    [Bind] private GameObject _goFree;

    /// <summary>The player wants to open this stall.</summary>
    [NotInLayout]
    public Action<FleaMarketStallListItemData>? ClickEventEquip { get; set; }

    /// <summary>
    /// Gets the row's current data, for a free stall as well, since both kinds share one key.
    /// </summary>
    [NotInLayout]
    public Action<FleaMarketStallListItemData>? ClickEventPurchase { get; set; }

    [NotInLayout]
    public Action<FleaMarketCustomerData>? ClickEventCustomer { get; set; }

    protected override void Show(FleaMarketStallListItemData data)
    {
        _txtStallName.Value = LocalText.GetString(data.StallData.StrName);
        // The value put into the buff's words belongs to the stall's level, not to the buff;
        // without level data the lookup is made with id 0.
        _txtGlobalBuff.Value = LocalText.GetStringFormat(data.BuffData?.StrDesc, MetaTableManager.FleaMarketStallLvRepository.GetGlobalBuffValue(data.LvData?.Id ?? 0));
        _imgStallTexture.Sprite = SpriteService.GetFleaMarketImg(data.LvData?.ResourceName);
        // The number of icons in the layout decides. With three icons and two customers the last
        // icon gets null, and customers beyond the icons are not shown.
        for (int i = 0; i < _customerIcons.Length; i++) _customerIcons[i].UpdateView(data.CustomerDatas.ElementAtOrDefault(i), true);
        // Greys the row for each stall not owned, whether it can be bought or is still locked.
        SetUIEffectModeInGroup(data.IsGet ? UIEffectMode.None : UIEffectMode.GrayScale);
        ShowKeys(data);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnEquip.Clicked += () => Report(ClickEventEquip);
        _btnPurchase.Clicked += () => Report(ClickEventPurchase);
        for (int i = 0; i < _customerIcons.Length; i++)
        {
            // The handler needs its own copy: a for loop has a single i, which would equal the
            // array's length by the time of a tap.
            int place = i;
            _customerIcons[i].ClickEvent = () =>
            {
                if (Data is FleaMarketStallListItemData data) ClickEventCustomer?.Invoke(data.CustomerDatas[place]);
            };
        }
    }

    private void ShowKeys(FleaMarketStallListItemData data)
    {
        var stall = data.StallData;
        _btnEquip.GameObject.SetActive(data.IsGet);
        _goEquip.SetActive(!data.IsMain);
        _goMain.SetActive(data.IsMain);
        // Owning wins over the lock: an owned stall shows its open key even if IsLock is still
        // set. Not owned and locked gives the notice, not owned and unlocked the purchase key.
        bool isOutOfReach = !data.IsGet && data.IsLock;
        _goNotPossible.SetActive(isOutOfReach);
        _txtGlobalBuff.Effect = isOutOfReach ? GreyEffect.Full : null;
        _txtLockString.Value = LocalText.GetString(stall.StrBuyUnlockCondition);
        _btnPurchase.GameObject.SetActive(!data.IsGet && !data.IsLock);
        // A price below 1 counts as free: the key then looks enabled without a question to the
        // inventory, and the free label replaces the cost.
        bool isFree = stall.BuyCurrencyAmount < 1;
        _btnPurchase.LooksEnabled = isFree || DataManager.Inventory.HasEnoughCurrency(stall.BuyCurrencyId, stall.BuyCurrencyAmount);
        _goFree.SetActive(isFree);
        _goCost.SetActive(!isFree);
        _imgCurrency.Sprite = AtlasService.GetCurrencySmallIcon(stall.BuyCurrencyId);
        _txtCurrency.Value = UIUtils.ToMonetary(stall.BuyCurrencyAmount);
    }

    private void Report(Action<FleaMarketStallListItemData>? listener)
    {
        if (Data is FleaMarketStallListItemData data) listener?.Invoke(data);
    }

    public sealed class FleaMarketStallListItemData : ListItemData
    {
        public required FleaMarketStallData StallData { get; init; }

        public FleaMarketStallLvData? LvData { get; set; }

        public GlobalBuffData? BuffData { get; set; }

        /// <summary>Who comes to this stall.</summary>
        public IReadOnlyList<FleaMarketCustomerData> CustomerDatas { get; set; } = [];

        public int Level { get; set; }

        /// <summary>It is the one that is open.</summary>
        public bool IsMain { get; set; }

        public bool IsGet { get; set; }

        /// <summary>It cannot be bought yet.</summary>
        public bool IsLock { get; set; }
    }
}
