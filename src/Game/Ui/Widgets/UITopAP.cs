using Game.Data;
using Game.Ui.Tooltips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>What one plays with: how much there is, and when the next point comes.</summary>
public sealed class UITopAP : ContentViewBase
{
    private const float WidthWithKey = 90;
    private const float WidthWithoutKey = 130;

    [Bind] private UICurrencyIcon _icon;
    [Bind] private Text _txtCount;
    [Bind] private Text? _txtTime;
    [Bind] private Button? _btnCharge;

    private long _shownRemainTime = -1;

    /// <summary>Where the count stands while the time is below it.</summary>
    private float _countAboveTime;

    [NotInLayout]
    public int ApCurrencyID { get; set; } = ApDataManager.DefaultApId;

    /// <summary>A kind that the player has none of shows the usual one.</summary>
    public ApDataManager.ApItemInfo? ApItemInfo => DataManager.Ap.GetApItem(ApCurrencyID) ?? DataManager.Ap.GetApItem(ApDataManager.DefaultApId);

    /// <summary>Shows the kind that the current game mode is played with.</summary>
    public void SetData(int apCurrencyId)
    {
        ApCurrencyID = apCurrencyId;
        ShowChargeKey(DataManager.GameMode.GameModeData?.CanApCharge == true);
        UpdateApCount();
    }

    public void UpdateApCount()
    {
        if (ApItemInfo is not { } item) return;
        UpdateApIcon();
        _txtCount.Value = item.GetApCountString();
        if (!item.CanBeOffered) ShowChargeKey(false);
    }

    public void UpdateApIcon()
    {
        if (ApItemInfo is not { } info) return;
        var (name, desc) = ApDataManager.GetWords(info.GetApCurrencyId()) ?? ("", "");
        _icon.SetIcon(info.GetApIconName(), name, desc, UICurrencyIcon.CurrencyIconSize.Medium, TooltipPivotType.Up);
    }

    protected override void OnStarted()
    {
        _countAboveTime = _txtCount.Transform.AnchoredPosition.Y;
        if (_btnCharge != null) _btnCharge.Clicked += OnClick_Add;
    }

    protected override void OnShown()
    {
        DataManager.Ap.ApCountChanged += UpdateApCount;
        UpdateApCount();
    }

    protected override void OnHidden()
    {
        // At the end of the game the counter may be gone already.
        if (DataManager.Ap != null) DataManager.Ap.ApCountChanged -= UpdateApCount;
    }

    protected override void OnFrame()
    {
        if (_txtTime == null) return;
        var item = ApItemInfo;
        long seconds = item is { IsChargeType: true, IsMaxAp: false } ? item.RemainTime / 1000 : -2;
        if (seconds == _shownRemainTime) return;
        _shownRemainTime = seconds;
        _txtTime.Value = item is { IsChargeType: true } ? item.GetRemainTime() : "";
        _txtCount.Transform.AnchoredPosition = _txtCount.Transform.AnchoredPosition with { Y = _txtTime.Value.Length > 0 ? _countAboveTime : 0 };
    }

    private void ShowChargeKey(bool isShown)
    {
        if (_btnCharge == null) return;
        _btnCharge.GameObject.SetActive(isShown);
        _txtCount.Transform.Width = isShown ? WidthWithKey : WidthWithoutKey;
    }

    private void OnClick_Add() => DataManager.Ap.OpenApChargingPopup(ApCurrencyID, ChargeApOpenType.Recharge);
}
