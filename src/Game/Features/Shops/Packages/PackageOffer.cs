using Game.Services;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Packages;
using Game.Ui.Rows.Rewards;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Shops.Packages;

/// <summary>What one sees of a package wherever it is sold: goods, worth, limits, and the key with its price. A layout has places for what it wants to show.</summary>
public sealed class PackageOffer : ContentViewBase
{
    [Bind] private Text? _txtPackageName;
    [Bind] private RewardCells? _goods;
    [Bind] private RewardCells? _daily;
    [Bind] private Text? _txtLimit;
    [Bind] private Text? _txtSaleDate;
    [Bind] private GameObject? _goEfficiency;
    [Bind] private Text? _txtEfficiency;
    [Bind] private GameObject? _goTimeLimit;
    [Bind] private Countdown? _timeLimit;
    [Bind] private Button? _btnBuy;
    [Bind] private PackagePrice? _packagePrice;
    [Bind] private GameObject? _goBought;
    [Bind] private Button? _btnCannotBuy;

    /// <summary>Set by the layout of something that is not on sale yet.</summary>
    [Bind] private bool _devForceCannotBuy;

    private PackageshopMainContent? _shop;
    private PackageShopData? _package;

    /// <summary>What the key does instead of leading on to the purchase.</summary>
    [NotInLayout]
    public Action? BuyEvent { get; set; }

    public void Show(PackageshopMainContent shop, PackageShopData package)
    {
        (_shop, _package) = (shop, package);
        var stand = DataManager.Packageshop.GetDisplayStand(package.Id);
        bool canBuy = !_devForceCannotBuy && PackageshopMainContent.CanBuyItem(package);
        var period = DataManager.Packageshop.GetExpireItem(package.Id);
        if (_txtPackageName != null) _txtPackageName.Value = LocalText.GetString(package.StrLabelTitle);
        if (_goods != null) _goods.Show(PackageshopMainContent.GetProducts(package));
        if (_daily != null) _daily.Show(UIUtils.GetRewardData(RewardType.Currency, package.DailyRewardCurrencyId, package.DailyRewardAmount, 0) is { } cell ? [cell] : null);
        if (_txtLimit != null) _txtLimit.Value = PackageshopMainContent.GetBuyLimitString(package);
        if (_txtSaleDate != null) _txtSaleDate.Value = WriteSaleDate(stand?.EndDate ?? 0);
        ShowEfficiency(package.PackageEfficiency);
        ShowTime(canBuy ? PackageshopMainContent.GetEndDate(package) : 0, period?.ExpiryAt ?? 0);
        if (_btnBuy != null) _btnBuy.GameObject.SetActive(canBuy && period == null);
        if (_packagePrice != null) _packagePrice.Show(package.Id);

        // What has gone is not to be had any more, and was not bought either.
        bool isHere = stand != null || _devForceCannotBuy;
        if (_goBought != null) _goBought.SetActive(isHere && !canBuy && period == null && !PackageshopMainContent.IsAhead(package));
    }

    protected override void OnStarted()
    {
        if (_btnBuy != null) _btnBuy.Clicked += OnClick_Buy;
        if (_btnCannotBuy != null) _btnCannotBuy.Clicked += OnClick_CannotBuy;
    }

    private static string WriteSaleDate(long end) =>
        UIUtils.IsValidRestTime(end) && !Util.IsForGood(end) ? UIUtils.GetDateTimeString(Util.ToUtcDateTimeMilliseconds(end)) : "";

    /// <summary>Some countries want no such promise.</summary>
    private void ShowEfficiency(int efficiency)
    {
        if (_goEfficiency == null) return;
        _goEfficiency.SetActive(efficiency > 0 && ValidateNationLanguage.GetPackageEfficiencyOpen());
        if (_txtEfficiency != null) _txtEfficiency.Value = LocalText.GetStringFormat("Package_Shop_Preset_Efficiency", efficiency);
    }

    /// <summary>An offer that goes soon counts its seconds, a period that was bought its days.</summary>
    private void ShowTime(long saleEnd, long periodEnd)
    {
        if (_goTimeLimit == null || _timeLimit == null) return;
        long end = periodEnd > 0 ? periodEnd : saleEnd;
        _goTimeLimit.SetActive(end > 0);
        _timeLimit.Begin(end, () => _goTimeLimit.SetActive(false), periodEnd > 0 ? static left => UIUtils.GetRemainingDateString2(left) : Countdown.PlainHours);
    }

    private void OnClick_CannotBuy()
    {
        if (_devForceCannotBuy) ToastManager.ShowSystemMsgStringId("Sys_Msg_Development");
    }

    private void OnClick_Buy()
    {
        if (BuyEvent != null) BuyEvent();
        else if (_shop != null && _package != null) _shop.OnClick_CommonEvent(_package);
    }
}
