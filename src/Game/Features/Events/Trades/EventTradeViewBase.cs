using Game.Data;
using Game.Services;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Events;
using Game.Ui.Tooltips;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Events.Trades;

/// <summary>An event with coins of its own. For a time they can be earned, and a little longer they can be swapped at the event's stall.</summary>
public abstract class EventTradeViewBase : EventViewBase
{
    [Bind] private GameObject _goView;
    [Bind] private EventTradeShopView _tradeShopView;
    [Bind] private Countdown _userEventTime;
    [Bind] private GameObject[] _goUserEventEnd = [];
    [Bind] private Text _txtUserEventEnd;
    [Bind] private UICurrencyIcon _imgHasTradePoint;
    [Bind] private Text _txtHasTradePointTitle;
    [Bind] private Text _txtHasTradePoint;
    [Bind] private Button _btnLimitPackageShop;
    [Bind] private Text _txtLimitPackage;
    [Bind] private Countdown _limitPackageTime;

    protected string StrTradeCurrencyName { get; private set; } = "";

    /// <summary>The event's coins, and how many of them one deed brings.</summary>
    protected (int CurrencyId, int Amount) RewardKeyValue { get; private set; }

    /// <summary>What brings the coins.</summary>
    protected List<EventRewardListItemBase.EventViewItemDataBase> Missions { get; private set; } = [];

    public override void UpdateView()
    {
        base.UpdateView();
        var deeds = MetaTableManager.EventTradeRepository;
        Missions = [.. (deeds.GetGroupDatas(GroupNum) ?? [])
            .Select((row, index) => new EventRewardListItemBase.EventViewItemDataBase(index, EventType, row, Info.FindMission(row.Id)))];
        RewardKeyValue = UIUtils.GetMainRewardItemData(deeds.GetRewardId(GroupNum), 0) is { } coins ? (coins.MetaId, coins.Amount) : (0, 0);
        int itemId = MetaTableManager.CurrencyRepository.Get(RewardKeyValue.CurrencyId)?.ItemId ?? 0;
        StrTradeCurrencyName = LocalText.GetString(MetaTableManager.ItemRepository.Get(itemId)?.StrName);
        _txtUserEventEnd.Value = LocalText.GetStringFormat("Event_End_Collection_Period", StrTradeCurrencyName);
        _txtHasTradePointTitle.Value = LocalText.GetStringFormat("Event_Collected_Currency", StrTradeCurrencyName);
        _imgHasTradePoint.SetIcon(RewardKeyValue.CurrencyId, UICurrencyIcon.CurrencyIconSize.Large, TooltipPivotType.Up);
        UpdateHasTradePoint();
        SetUserEventEnd(false);
        _userEventTime.Begin(Info.MissionEndAt ?? 0, () => SetUserEventEnd(true), left => LocalText.GetStringFormat(
            "Event_D_Day_Collection", StrTradeCurrencyName, UIUtils.GetRemainingDateString2(left)));
        UpdateLimitPackage();
    }

    /// <summary>The player comes to the event, and not to its stall.</summary>
    public override void Open() => OnClick_TradeShopClose();

    public override void Close() => _tradeShopView.Close();

    public override bool GoBack()
    {
        if (_goView.ActiveSelf) return false;
        OnClick_TradeShopClose();
        return true;
    }

    /// <summary>The stall takes the place of the event.</summary>
    internal void ShowTradeShop()
    {
        _goView.SetActive(false);
        _tradeShopView.Open(Info, RewardKeyValue.CurrencyId);
    }

    /// <summary>When no more coins can be earned.</summary>
    protected virtual void SetUserEventEnd(bool isEnd)
    {
        _userEventTime.GameObject.SetActive(!isEnd);
        foreach (var mark in _goUserEventEnd) mark.SetActive(isEnd);
    }

    private void UpdateHasTradePoint() => _txtHasTradePoint.Value = UIUtils.ToMonetary(DataManager.Inventory.GetCurrencyAmount(RewardKeyValue.CurrencyId));

    /// <summary>What the shop has for this event only.</summary>
    private void UpdateLimitPackage()
    {
        var package = MetaTableManager.PackageShopRepository.Get(Info.MetaData!.PackageShopId);
        var stand = package == null ? null : DataManager.Packageshop.GetDisplayStand(package.Id);
        _btnLimitPackageShop.GameObject.SetActive(package != null);
        if (package != null) _txtLimitPackage.Value = LocalText.GetString(package.StrLabelTitle);
        bool isSoldOut = stand != null && PackageshopDataManager.IsRemovableItem(package!, stand.PurchaseCount);
        bool hasNote = isSoldOut || (stand != null && !Util.IsForGood(stand.EndDate));
        SetPackageOpen(stand != null && !isSoldOut, hasNote);
        _limitPackageTime.Begin(hasNote ? stand!.EndDate : 0, () => SetPackageOpen(false, false), left =>
            isSoldOut ? LocalText.GetString("Common_Sold_Out") : UIUtils.GetRemainingDateString2(left, true));
    }

    /// <param name="hasNote">Whether the key says how long the package is on sale, or that it is sold out.</param>
    private void SetPackageOpen(bool isOpen, bool hasNote)
    {
        _btnLimitPackageShop.Interactable = isOpen;
        _limitPackageTime.GameObject.SetActive(hasNote);
    }

    [Bind]
    private void OnClick_TradeShop() => ContentBase.OfScene<EventTradeStall>().OnTradeShopView(Info, () =>
    {
        if (!IsGone) ShowTradeShop();
    });

    [Bind]
    private void OnClick_TradeShopClose()
    {
        UpdateHasTradePoint();
        _tradeShopView.Close();
        _goView.SetActive(true);
    }

    [Bind] private void OnClick_LimitPackageShop() => _content.OnShortCut(Info.MetaData!.ShortCutPackage ?? "");
}
