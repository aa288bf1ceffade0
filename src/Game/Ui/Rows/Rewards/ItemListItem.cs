namespace Game.Ui.Rows.Rewards;

/// <summary>An item in its slot.</summary>
public partial class ItemListItem : SlotListItem
{
    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not ItemListItemData { ItemData: var item } data) return;
        if (item == null)
        {
            ShowNothing();
            return;
        }

        // Without an id only the number is new: the slot counts up what it shows.
        if (data.MetaId != 0) ShowThing(AtlasService.GetItemLargeIcon(item.IconResource), AtlasService.GetItemFrame(item.ItemGrade), item);
        ShowCount(data.Amount);
    }
}
