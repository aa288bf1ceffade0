using QvApiModels.Common;

namespace Game.Ui.Rows.Rewards;

/// <content>An item as a reward.</content>
public partial class ItemListItem
{
    public class ItemListItemData : RewardListItem.RewardListItemData
    {
        public ItemListItemData() { }

        public ItemListItemData(int index, int itemId, int amount) : this(index, RewardListItem.RewardType.Item, itemId, amount) { }

        /// <summary>For kinds of items that have a row of their own.</summary>
        protected ItemListItemData(
            int index, RewardListItem.RewardType rewardType, int itemId, int amount, TransactionItemType reasonType = TransactionItemType.None, int reasonId = 0)
            : base(index, rewardType, itemId, amount, MetaTableManager.ItemRepository.Get(itemId), reasonType, reasonId) { }
    }
}
