namespace Game.Ui.Rows;

/// <summary>An entry that shows one kind of record. One of another kind leaves it as it looks.</summary>
public abstract class ListItem<TData> : ListItem where TData : ListItem.ListItemData
{
    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is TData data) Show(data);
    }

    protected abstract void Show(TData data);
}
