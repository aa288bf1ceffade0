using Game.Ui.Rows.Rewards;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Events;

/// <content>Goods and how many the player has had.</content>
public sealed partial class EventTradeShopListItem
{
    public enum BuyState
    {
        None,

        /// <summary>There is none left for the player.</summary>
        Done,
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(EventTradeShopData row, int buyCount, int index)
        {
            (Index, MetaData) = (index, row);
            RewardData = UIUtils.GetRewardData(row.ProductType, row.ProductId, row.ProductAmount, 0);
            UpdateData(buyCount);
        }

        public EventTradeShopData MetaData { get; }

        public RewardListItem.RewardListItemData? RewardData { get; }

        public int BuyCount { get; private set; }

        public BuyState BuyState { get; private set; }

        /// <summary>After a purchase. Clothes that a hero has already are as good as bought.</summary>
        public void UpdateData(int buyCount)
        {
            bool isDone = buyCount >= MetaData.TradeMaxAmount || RewardData?.HasItem(RewardListItem.RewardType.HeroCostume, MetaData.ProductId) == true;
            (BuyCount, BuyState) = isDone ? (MetaData.TradeMaxAmount, BuyState.Done) : (buyCount, BuyState.None);
        }
    }
}
