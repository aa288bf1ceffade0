/*
 * Shows a season's stall, either as one full list or as a list beside a featured unit with its own
 * price and buy button. Open stores the stall, chooses the layout and fills it, and UpdateView
 * refreshes list and button after a purchase. Taps on a row and on the button meet in Buy, which
 * passes the goods and the stall's id to the content.
 */
using System.Globalization;
using Game.Data;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows.Advents;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Features.Advent.Shops;

/// <summary>What a season's tokens buy. The guest of honour stands in front of the goods.</summary>
public sealed class AdventShopLegendPieceView : ContentPart<AdventShopContent>
{
    /// <summary>Beside the guest of honour there is less room.</summary>
    [Bind] private ListView _allGoods;
    [Bind] private ListView _goodsBeside;
    [Bind] private GameObject _goHero;
    [Bind] private SkeletonGraphic _hero;
    [Bind] private Text _txtHeroName;
    [Bind] private Text _txtBuyLimit;
    [Bind] private Button _btnBuy;
    [Bind] private Image _imgPrice;
    [Bind] private Text _txtPrice;
    [Bind] private GameObject _goSoldOut;

    private AdventShopContent.Stall? _stall;

    /// <summary>
    /// Reads _stall, so the stall must be stored before the list is filled. The list chosen here is
    /// the one that Open makes visible.
    /// </summary>
    private ListView Goods => _stall?.Hero == null ? _allGoods : _goodsBeside;

    public void Open(AdventShopContent.Stall stall)
    {
        _stall = stall;
        _goHero.SetActive(stall.Hero != null);
        _allGoods.GameObject.SetActive(stall.Hero == null);
        _goodsBeside.GameObject.SetActive(stall.Hero != null);
        Goods.Init<AdventShopListItem>(stall.Goods.Count, (row, index) =>
        {
            row.UpdateView(stall.Goods[index]);
            row.ClickEvent = data => Buy((AdventShopListItem.ItemData)data);
        });
        Goods.Refill();
        // Everything below describes the hero, so a stall without one is finished here.
        if (stall.Hero is not { } hero) return;
        GameUtils.SetUnitSpine(_hero, hero.GoodsId, ResourceType.SD);
        GameUtils.SetUnitSpineShadow(_hero, false);
        AdventDataManager.SetSpinePosition(_hero, hero.SpinePositionId);
        _txtHeroName.Value = LocalText.GetString(MetaTableManager.UnitRepository.Get(hero.GoodsId)?.StrName);
        _imgPrice.Sprite = AtlasService.GetPriceMediumIcon(hero.PriceType, hero.PriceId);
        _txtPrice.Value = hero.PriceValue.ToString("n0", CultureInfo.InvariantCulture);
        UpdateBuy();
    }

    public void UpdateView()
    {
        Goods.Refresh();
        UpdateBuy();
    }

    protected override void OnStarted() => _btnBuy.Clicked += () =>
    {
        // Looks up the hero at the time of the tap, so this one handler serves whichever stall was
        // opened last.
        if (_stall?.HeroGoods is { } hero) Buy(hero);
    };

    private void UpdateBuy()
    {
        if (_stall?.HeroGoods is not { } hero) return;
        // A limit of 0 means no limit, and the text then gives the number bought. Otherwise it
        // gives what is left: a limit of 5 with 2 bought shows 3 and 5. Max keeps a count above
        // the limit from showing a negative number.
        _txtBuyLimit.Value = hero.BuyLimitCount == 0
            ? LocalText.GetStringFormat("Advent_Goods_Trade_Count_infinite", hero.BuyCount)
            : LocalText.GetStringFormat("Advent_Goods_Trade_Count", Math.Max(0, hero.BuyLimitCount - hero.BuyCount), hero.BuyLimitCount);
        _goSoldOut.SetActive(hero.IsSoldOut);
        _btnBuy.GameObject.SetActive(!hero.IsSoldOut);
        // Depends on what the player owns, so it has to be worked out again after each purchase,
        // even if the hero was not what was bought.
        _btnBuy.LooksEnabled = DataManager.Inventory.HasEnoughPrice(hero.PriceType, hero.PriceId, hero.Price);
    }

    private void Buy(AdventShopListItem.ItemData goods)
    {
        if (_stall != null) _content.OnShopBuyPopup(_stall.ViewId, goods);
    }
}
