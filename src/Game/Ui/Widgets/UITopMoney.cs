using Game.Lobby;
using Game.Ui.Tooltips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Ui.Widgets;

/// <summary>How much of one kind of money the player has, in the top bar. The plus leads to where diamonds are sold.</summary>
public abstract class UITopMoney : ContentViewBase
{
    private const float WidthWithKey = 90;
    private const float WidthWithoutKey = 130;

    [Bind] private UICurrencyIcon _icon;
    [Bind] private Text _txtCount;
    [Bind] private Button _btnAdd;

    protected abstract int CurrencyId { get; }

    protected abstract long Amount { get; }

    public void UpdateCount() => _txtCount.Value = UIUtils.ToMonetary(Amount);

    public void SetActiveAddBtn(bool isValue)
    {
        if (_btnAdd.GameObject.ActiveSelf == isValue) return;
        _btnAdd.GameObject.SetActive(isValue);
        _txtCount.Transform.Width = isValue ? WidthWithKey : WidthWithoutKey;
    }

    protected abstract void Listen(bool isOn);

    protected override void OnStarted() => _btnAdd.Clicked += OnClick_Add;

    protected override void OnShown()
    {
        _icon.SetIcon(CurrencyId, UICurrencyIcon.CurrencyIconSize.Medium, TooltipPivotType.Up);
        Listen(true);
        UpdateCount();
    }

    protected override void OnHidden() => Listen(false);

    private static void OnClick_Add() => LobbyScene.GoTo(LobbyScene.Inv_PackageShopBuyDia);
}
