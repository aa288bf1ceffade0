/*
 * Draws one customer in the row of a stall's regulars: picture, VIP sign, highlight and the time
 * between gifts. The owner calls UpdateView for each place and sets ClickEvent to learn of a
 * click.
 */
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Market;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.FleaMarkets;

/// <summary>A regular of a stall, and how often they leave something.</summary>
public sealed class FleaMarketStallCustomer : ContentViewBase
{
    [Bind] private Button _btn;
    [Bind] private Image _img;
    [Bind] private GameObject _goVip;
    [Bind] private GameObject _goHighlight;
    [Bind] private Text _txtTime;

    [NotInLayout]
    public Action? ClickEvent { get; set; }

    public void UpdateView(FleaMarketCustomerData? customer, bool isChosen)
    {
        // An empty place is hidden whole, and its old picture and text are left as they were.
        GameObject.SetActive(customer != null);
        if (customer == null) return;
        _img.Sprite = AtlasService.GetCustomerLarge(customer.ResourceName ?? "");
        UIUtils.SetUIEffectModeInGroup([_img], FleaMarketCustomerIcon.IsOwned(customer) ? UIEffectMode.None : UIEffectMode.GrayScale);
        _goVip.SetActive(FleaMarketCustomerIcon.IsVip(customer.CustomerType));
        _goHighlight.SetActive(isChosen);
        _txtTime.Value = UIUtils.GetTimeString(customer.GiftRewardPerMinute);
    }

    /// <summary>
    /// ClickEvent is read at the click, so it may be set or replaced later. Without one, the click
    /// does nothing.
    /// </summary>
    protected override void OnStarted() => _btn.Clicked += () => ClickEvent?.Invoke();
}
