/*
 * Shows an event's banner picture and a badge when its missions have a reward waiting. ItemData
 * copies what it needs from the event's table row, while the badge is asked for afresh on each
 * Show. The tap itself is not handled here; the class only lets its owner enable or disable the
 * button.
 */
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Game.Ui.Rows.Events;

/// <summary>An event that calls for a visit, at the side of the lobby.</summary>
public sealed class EventBannerButtonListItem : ListItem<EventBannerButtonListItem.ItemData>
{
    [Bind] private Image _imgBg;
    [Bind] private GameObject _geBadge;
    [Bind] private Button _btnBanner;

    protected override void Show(ItemData data)
    {
        DataManager.Event.LoadImgBg(_imgBg, data.IconImgName);
        _geBadge.SetActive(DataManager.Mission.HasEventReward(data.MetaId));
    }

    /// <summary>Off while the menu is busy.</summary>
    public void SetActiveButton(bool isActive) => _btnBanner.Interactable = isActive;

    public sealed class ItemData : ListItemData
    {
        public ItemData(int index, int eventId)
        {
            (Index, MetaId) = (index, eventId);
            // For an unknown event only Index and MetaId are set; the icon name stays empty and
            // the other values keep their defaults.
            if (MetaTableManager.EventRepository.Get(eventId) is not { } row) return;
            (GroupNum, EventType, BannerOrderNum, IconImgName) = (row.GroupNum, row.EventType, row.OrderNum, row.SideIconImage ?? "");
        }

        public int MetaId { get; }

        public int GroupNum { get; }

        public EventType EventType { get; }

        public int BannerOrderNum { get; }

        public string IconImgName { get; } = "";
    }
}
