using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Advents;

/// <summary>Something on a season's stall, until there are none left.</summary>
public sealed class AdventShopListItem : ListItem<AdventShopListItem.ItemData>
{
    [Bind] private RewardListItem _reward;
    [Bind] private Image _imgPrice;
    [Bind] private Text _txtPrice;
    [Bind] private Text _txtLimit;
    [Bind] private GameObject _goSoldOut;
    [Bind] private Button _btnBuy;

    protected override void Show(ItemData data)
    {
        RewardCells.Show(_reward, data.RewardListItemData);
        _imgPrice.Sprite = AtlasService.GetPriceMediumIcon(data.PriceType, data.PriceId);
        _txtPrice.Value = data.Price.ToString("n0", CultureInfo.InvariantCulture);
        _txtLimit.Value = data.BuyLimitCount == 0
            ? LocalText.GetStringFormat("Advent_Goods_Trade_Count_infinite", data.BuyCount)
            : LocalText.GetStringFormat("Advent_Goods_Trade_Count", Math.Max(0, data.BuyLimitCount - data.BuyCount), data.BuyLimitCount);
        _goSoldOut.SetActive(data.IsSoldOut);
        _btnBuy.GameObject.SetActive(!data.IsSoldOut);
        _btnBuy.LooksEnabled = DataManager.Inventory.HasEnoughPrice(data.PriceType, data.PriceId, data.Price);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _btnBuy.Clicked += OnClick;
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(AdventShopProductData row, int buyCount, int index)
        {
            (Index, MetaId, PriceType, PriceId, Price, BuyLimitCount) = (index, row.Id, row.PriceType, row.PriceId, row.PriceValue, row.GoodsExchangeCount);
            RewardListItemData = UIUtils.GetRewardData(row.GoodsType, row.GoodsId, row.GoodsAmount, 0);
            UpdateBuyCount(buyCount);
        }

        public int MetaId { get; }

        public RewardListItem.RewardListItemData? RewardListItemData { get; }

        public RewardType PriceType { get; }

        public int PriceId { get; }

        public int Price { get; }

        public int BuyCount { get; private set; }

        /// <summary>0 for as many as one likes.</summary>
        public int BuyLimitCount { get; }

        public bool IsSoldOut => BuyLimitCount != 0 && BuyCount >= BuyLimitCount;

        public void UpdateBuyCount(int buyCount) => BuyCount = buyCount;
    }
}
