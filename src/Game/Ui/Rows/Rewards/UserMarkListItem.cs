using QvApiModels.Common;

namespace Game.Ui.Rows.Rewards;

/// <summary>Something that players show themselves with.</summary>
public abstract class UserMarkListItem : SlotListItem
{
    private const string Frame = "itemslot_user_info";

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not RewardListItem.RewardListItemData data) return;
        if (data.ItemData == null) ShowNothing();
        else ShowThing(AtlasService.GetItemLargeIcon(data.ItemData.IconResource), AtlasService.GetItemFrame(Frame));
    }

    /// <summary>There is only one of each, so it has no amount.</summary>
    public abstract class MarkData(RewardListItem.RewardType kind, int index, int itemId, TransactionItemType reasonType, int reasonId)
        : RewardListItem.RewardListItemData(index, kind, itemId, 0, MetaTableManager.ItemRepository.Get(itemId), reasonType, reasonId);
}
