/*
 * Shows a stack of the bag through a reward cell and reports taps with the bag's own record. The
 * constructor builds the reward data for the cell and copies from the item's table row what the
 * record offers besides, such as category, grade and popup type.
 */
using Game.Ui.Rows.Rewards;
using QvApiModels.Common;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Items;

/// <summary>A stack in the bag.</summary>
public sealed class InventoryItemListItem : ListItem<InventoryItemListItem.InventoryItemListItemData>
{
    [Bind] private RewardListItem _reward;

    protected override void Show(InventoryItemListItemData data)
    {
        if (data.RewardItemData != null) _reward.UpdateView(data.RewardItemData);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // The cell would hand over its reward record. That is dropped, and OnClick reports the
        // inventory record instead, which also carries InventoryId.
        _reward.ClickEvent = _ => OnClick();
    }

    public sealed class InventoryItemListItemData : ListItemData
    {
        public InventoryItemListItemData(long inventoryId, int itemId, int amount, DateTime createAt, ItemData item, RewardListItem.RewardType type, int index)
        {
            (Index, InventoryId, MetaId, CreateAt, PopupType, Grade) = (index, inventoryId, itemId, createAt, item.PopupType, item.ItemGrade);
            RewardItemData = UIUtils.GetRewardData(type, itemId, amount, 0, TransactionItemType.None, 0);
            // Converted through the name, so the numbers of the two enums need not agree, but a
            // category finds its shelf only if both spell it alike.
            Category = UIUtils.ToEnum<SortItemCategory>(item.Category.ToString());
        }

        public long InventoryId { get; }

        public int MetaId { get; }

        public RewardListItem.RewardListItemData? RewardItemData { get; }

        public DateTime CreateAt { get; }

        /// <summary>What has no shelf of its own lies with what can be used up.</summary>
        public SortItemCategory Category { get; }

        public ItemPopupType PopupType { get; }

        public QvMetaTable.Defines.ItemGrade Grade { get; }
    }
}
