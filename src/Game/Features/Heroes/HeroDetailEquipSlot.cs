using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Heroes;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Features.Heroes;

/// <summary>A place for a piece of the hero's equipment.</summary>
public sealed class HeroDetailEquipSlot : ContentViewBase
{
    [Bind] private GameObject _goSelect;
    [Bind] private EquipListItem _item;

    /// <summary>The player tapped the piece.</summary>
    [NotInLayout]
    public Action<ListItem.ListItemData>? ClickEvent
    {
        get => _item.ClickEvent;
        set => _item.ClickEvent = value;
    }

    public void UpdateView(EquipListItem.EquipListItemData? data, bool isSelect)
    {
        _item.UpdateView(data);
        _goSelect.SetActive(isSelect);
    }
}
