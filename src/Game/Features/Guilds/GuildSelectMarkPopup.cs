/*
 * Draws the marks from the content's list and passes a tap back to it. The content moves the
 * selection and tells whoever opened it.
 */
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows;
using Game.Ui.Rows.Guilds;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Guilds;

/// <summary>All marks. It stays open, to try another.</summary>
public sealed class GuildSelectMarkPopup : Popup<GuildSelectMarkContent>
{
    [Bind] private ListView _loopScroll;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _loopScroll.Init<GuildMarkListItem>(_content.ListItemData.Count, UpdateScrollItem);
        _loopScroll.Refill();
    }

    private void UpdateScrollItem(GuildMarkListItem cell, int index)
    {
        cell.UpdateView(_content.ListItemData[index]);
        cell.ClickEvent = OnClick_ListItem;
    }

    private void OnClick_ListItem(ListItem.ListItemData data)
    {
        // A tap on the mark that is already selected ends here, so the choice is not reported
        // again.
        if (data is not GuildMarkListItem.GuildMarkListItemData { IsSelect: false } mark) return;
        _content.OnChangeMark(mark.MarkId);
        // OnChangeMark has changed IsSelect on the same objects the rows are drawn from, so a
        // refresh is enough.
        _loopScroll.Refresh();
    }
}
