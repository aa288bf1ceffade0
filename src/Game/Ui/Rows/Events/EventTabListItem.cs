/*
 * Shows an event as a tab with its banner and three marks: selected, new and red dot. Show sets
 * them from the data, and the public Update methods let the owner change a single mark without
 * binding the row again.
 */
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Rows.Events;

/// <summary>An event among others.</summary>
public sealed class EventTabListItem : ListItem<EventTabListItem.EventTabListItemData>
{
    [Bind] private GameObject _goSelect;
    [Bind] private GameObject _goRedDot;
    [Bind] private GameObject _goNew;
    [Bind] private Image _img;

    protected override void Show(EventTabListItemData data)
    {
        UpdateBadge(data.IsBadge);
        UpdateSelect(data.IsSelect);
        UpdateNew(data.IsNew);
        DataManager.Event.LoadImgBg(_img, data.TabBannerImage);
    }

    /// <summary>
    /// Like the two below, it changes only the view. The flag in the data must be set as well, or
    /// the next Show brings the old mark back.
    /// </summary>
    public void UpdateBadge(bool isBadge) => _goRedDot.SetActive(isBadge);

    public void UpdateSelect(bool isSelect) => _goSelect.SetActive(isSelect);

    public void UpdateNew(bool isNew) => _goNew.SetActive(isNew);

    public sealed class EventTabListItemData : ListItemData
    {
        public int MetaId { get; set; }

        public EventType EventType { get; set; }

        public bool IsSelect { get; set; }

        public bool IsNew { get; set; }

        public bool IsBadge { get; set; }

        public string TabBannerImage { get; set; } = "";
    }
}
