using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Shops;

/// <summary>A thing on a shelf, its price below. The board under all four belongs to the first of them.</summary>
public sealed class ShopItemListItem : ListItem<ShopItemListItemData>
{
    private const int ShelfWidth = 4;
    private const float GoneAlpha = 0.5f;

    [Bind] private GameObject _goLeather;
    [Bind] private RewardListItem _reward;
    [Bind] private CanvasGroup _rewardGroup;
    [Bind] private GameObject _goSoldOut;
    [Bind] private GameObject _goOwned;
    [Bind] private Button _btnBuy;
    [Bind] private Image _imgCurrency;
    [Bind] private Text _txtPrice;

    protected override void Show(ShopItemListItemData data)
    {
        _goLeather.SetActive(data.Index % ShelfWidth == 0);
        _reward.GameObject.SetActive(data.ListItemData != null);
        if (data.ListItemData != null) _reward.UpdateView(data.ListItemData);
        _reward.ClickEvent = _ => OnClick();
        _rewardGroup.Alpha = data.IsSoldOut || data.AlreadyHasHelper ? GoneAlpha : 1;
        _goSoldOut.SetActive(data.IsSoldOut && !data.AlreadyHasHelper);
        _goOwned.SetActive(data.AlreadyHasHelper);
        _btnBuy.LooksEnabled = !data.AlreadyHasHelper && !data.IsSoldOut && data.HasEnoughAmount;
        _imgCurrency.Sprite = AtlasService.GetCurrencySmallIcon(data.CurrencyId);
        _txtPrice.Value = UIUtils.ToMonetary(data.CurrencyAmount);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnBuy.Clicked += OnClick;
    }
}
