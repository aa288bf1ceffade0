using Game.Shell;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using QvApiModels.Common;
using QvApiModels.Store;

namespace Game.Features.Shops;

/// <summary>What stands in one place of a shop.</summary>
public sealed class ShopItemListItemData : ListItem.ListItemData
{
    public ShopItemListItemData(Stock stock, int index)
    {
        var inventory = GameService.Instance.DataManager.Inventory;
        (Index, ProductSlot, GoodsCurrencyId) = (index, stock.ProductSlot, stock.GoodsCurrencyId);
        (CurrencyId, CurrencyAmount) = (stock.CurrencyId, stock.CurrenyAmount);
        ListItemData = UIUtils.GetRewardData(stock.StockType, stock.GoodsCurrencyId, stock.GoodsAmount, index);
        IsSoldOut = stock.GoodsAmount == 0;
        AlreadyHasHelper = stock.StockType == TransactionItemType.Helper && inventory.GetHasItemCount(TransactionItemType.Helper, stock.GoodsCurrencyId) > 0;
    }

    public RewardListItem.RewardListItemData? ListItemData { get; }

    /// <summary>Counted from 1.</summary>
    public int ProductSlot { get; }

    public bool IsSoldOut { get; }

    public bool HasEnoughAmount => GameService.Instance.DataManager.Inventory.HasEnoughCurrency(CurrencyId, CurrencyAmount);

    public int CurrencyId { get; }

    public int CurrencyAmount { get; }

    public int GoodsCurrencyId { get; }

    /// <summary>Nobody needs the same helper twice.</summary>
    public bool AlreadyHasHelper { get; }
}
