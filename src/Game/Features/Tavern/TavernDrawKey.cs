using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Tavern;

/// <summary>A key that calls somebody, with its price. On a sale the old price is struck out.</summary>
public sealed class TavernDrawKey : ContentViewBase
{
    [Bind] private Button _btn;
    [Bind] private Image _imgCurrency;
    [Bind] private Text _txtPrice;
    [Bind] private GameObject _goSaleLine;
    [Bind] private Text _txtSalePrice;
    [Bind] private GameObject? _goBadge;

    /// <summary>Also without enough money: whoever hears it says what is missing.</summary>
    public event Action? Clicked;

    /// <param name="hasBadge">Whether tickets for it are worth a mark.</param>
    public void Show(DrawPrice price, string text, bool hasBadge)
    {
        _btn.Text = text;
        _btn.LooksEnabled = price.IsEnough;
        _imgCurrency.Sprite = AtlasService.GetCurrencySmallIcon(price.Now.Id);
        _txtPrice.Value = UIUtils.ToMonetary(price.Usual.Amount);
        _goSaleLine.SetActive(price.IsSale);
        _txtSalePrice.Value = UIUtils.ToMonetary(price.Now.Amount);
        _txtSalePrice.GameObject.SetActive(price.IsSale);
        if (_goBadge != null) _goBadge.SetActive(hasBadge && price.HasFirst);
    }

    protected override void OnStarted() => _btn.Clicked += () => Clicked?.Invoke();
}
