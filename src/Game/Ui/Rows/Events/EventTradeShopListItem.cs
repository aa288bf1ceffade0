/*
 * Shows one ware of an event's stall: its picture, how many are left, and its price. The picture
 * is either a reward cell or a skeleton figure, chosen by the display type of the table row. Stock
 * and sold-out state come from ItemData, whose UpdateData must run after a purchase and before the
 * row is shown again.
 */
using System.Globalization;
using System.Numerics;
using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Events;

/// <summary>Goods of an event's stall, for its own kind of money and only so many.</summary>
public sealed partial class EventTradeShopListItem : ListItem<EventTradeShopListItem.ItemData>
{
    private const float StallScale = 0.4f;

    [Bind] private Text _txtTitle;
    [Bind] private GameObject _goSpine;
    [Bind] private SkeletonGraphic _spine;
    [Bind] private RewardListItem _item;
    [Bind] private Text[] _txtBuyCounts = [];
    [Bind] private GameObject _goTradeDone;
    [Bind] private Button _btnBuy;
    [Bind] private Image _imgCurrency;
    [Bind] private Text[] _txtCurrencies = [];
    [Bind] private GameObject _goLimitBadge;

    protected override void Show(ItemData data)
    {
        var row = data.MetaData;
        _txtTitle.Value = data.RewardData?.GetName() ?? "";
        bool isItem = row.ItemDisplayType == ItemDisplayType.Default;
        // The cell gets null when a figure takes its place, so that a reused row does not show
        // both.
        RewardCells.Show(_item, isItem ? data.RewardData : null);
        _goSpine.SetActive(!isItem);
        if (!isItem) ShowFigure(row);
        _goLimitBadge.SetActive(row.LimitedBadge);
        // Left over, then the limit: with 2 of 5 bought the values are 3 and 5. Sold-out data sets
        // BuyCount to the limit, so clothes already owned show 0 left.
        foreach (var text in _txtBuyCounts) text.Value = LocalText.GetStringFormat("Event_Trade_Count", row.TradeMaxAmount - data.BuyCount, row.TradeMaxAmount);
        ShowPrice(row, data.BuyState == BuyState.Done);
    }

    private void ShowFigure(EventTradeShopData row)
    {
        switch (row.ItemDisplayType)
        {
            case ItemDisplayType.SpineStall:
                GameUtils.SetFleaMarketStallSpine(_spine, row.ResourceName ?? "", StallScale);
                break;
            // For a costume ProductId names the clothes, so the wearer is looked up in the costume
            // table; an unknown costume gives unit 0. In the default case ProductId is itself
            // passed as the unit.
            case ItemDisplayType.SpineSd when row.ProductType == ProductType.HeroCostume:
                GameUtils.SetUnitSpine(_spine, MetaTableManager.UnitCostumeRepository.Get(row.ProductId)?.UnitId ?? 0, ResourceType.SD, row.ProductId);
                break;
            default:
                GameUtils.SetUnitSpine(_spine, row.ProductId, ResourceType.SD);
                break;
        }

        // Place and size come from the table for each ware, and are set again each time because
        // the skeleton is shared by whatever the row shows next.
        _spine.Transform.AnchoredPosition = new Vector2(row.PosX, row.PosY);
        _spine.Transform.Scale = new Vector2(row.Scale);
    }

    private void ShowPrice(EventTradeShopData row, bool isSoldOut)
    {
        _goTradeDone.SetActive(isSoldOut);
        _btnBuy.GameObject.SetActive(!isSoldOut);
        // Too little money changes only the look of the button. Being sold out hides it
        // altogether.
        _btnBuy.LooksEnabled = DataManager.Inventory.HasEnoughCurrency(row.TradeCurrencyId, row.TradeAmount);
        _imgCurrency.Sprite = AtlasService.GetCurrencyMediumIcon(row.TradeCurrencyId);
        foreach (var text in _txtCurrencies) text.Value = row.TradeAmount.ToString("n0", CultureInfo.InvariantCulture);
    }
}
