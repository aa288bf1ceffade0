/*
 * Adds a localized description to the goal that the base class shows; data that is not an event
 * view record leaves the description untouched.
 */
using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Events;

/// <summary>A league to reach.</summary>
public sealed class EventLeagueWarTierListItem : EventRewardListItemBase
{
    [Bind] private Text _txtDesc;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not EventViewItemDataBase data) return;
        ShowGoal(data);
        _txtDesc.Value = LocalText.GetString(data.StrDesc);
    }
}
