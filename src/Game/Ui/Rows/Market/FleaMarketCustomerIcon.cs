/*
 * Shows a customer's face with a frame and a sign for VIPs, and offers the VIP and ownership rules
 * to other views. The overload with an id looks up the table row and passes it on; a customer who
 * is not found hides the whole icon.
 */
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Market;

/// <summary>The face of a customer. Heroes come once they have joined the player.</summary>
public sealed class FleaMarketCustomerIcon : ContentViewBase
{
    [Bind] private Image _imgIcon;
    [Bind] private Image _imgFrame;
    [Bind] private GameObject _goVip;
    [Bind] private Graphic[] _uiEffects = [];
    [Bind] private Button? _btn;

    [NotInLayout]
    public Action? ClickEvent { get; set; }

    public static bool IsVip(CustomerType type) => type is CustomerType.PublicVip or CustomerType.HeroVip;

    /// <summary>
    /// A hero id below 1 means the customer is no hero; such a customer counts as owned and is not
    /// greyed.
    /// </summary>
    public static bool IsOwned(FleaMarketCustomerData customer) => customer.ReferenceHeroId < 1 || DataManager.Hero.ContainsUnitMetaId(customer.ReferenceHeroId);

    public void UpdateView(int customerId, bool isCheckGrayscale) => UpdateView(MetaTableManager.FleaMarketCustomerRepository.Get(customerId), isCheckGrayscale);

    public void UpdateView(FleaMarketCustomerData? customer, bool isCheckGrayscale)
    {
        // Comes before the return so that an icon hidden for one customer appears again for the
        // next.
        GameObject.SetActive(customer != null);
        if (customer == null) return;
        _imgIcon.Sprite = AtlasService.GetCustomerSmall(customer.ResourceName ?? "");
        bool isVip = IsVip(customer.CustomerType);
        _goVip.SetActive(isVip);
        _imgFrame.Sprite = AtlasService.GetCustomerFrame(isVip);
        // The mode is set in either case, which takes the grey off an icon used again. Ownership
        // matters only if the caller asks for the check.
        UIUtils.SetUIEffectModeInGroup(_uiEffects, isCheckGrayscale && !IsOwned(customer) ? UIEffectMode.GrayScale : UIEffectMode.None);
    }

    protected override void OnStarted()
    {
        if (_btn != null) _btn.Clicked += () => ClickEvent?.Invoke();
    }
}
