/*
 * Shows a mission of a multi-part event, with a lock over it while its part is closed. The caller
 * decides the lock and passes it to the row data, which combines the table row with the player's
 * progress. The base class draws the goal, the progress and the shortcut, and asks this class for
 * the shortcut's key.
 */
using QvApiModels.Event;
using QvEngine;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Events;

/// <summary>A mission of an event that comes in parts. Those of a later part are locked.</summary>
public sealed class EventPartMissionListItem : EventMissionListItemBase
{
    [Bind] private GameObject _goLock;

    protected override string? ShortCut => (Data as EventListItemData)?.ShortCut;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not EventListItemData data) return;
        ShowMission(data, data.IsLock);
        _goLock.SetActive(data.IsLock);
    }

    public sealed class EventListItemData : EventViewItemDataBase
    {
        public EventListItemData(int index, EventPartMissionData row, EventMission? mission, bool isLock)
        {
            Initialize(index, row.Id, EventType.PartMission, row.QuestObject, row.QuestObjectId, row.QuestObjectValue, mission, row.RewardId, row.StrDesc);
            // An id of 0 means the mission has no sub data.
            if (row.SubDataId != 0) SetSubDataID(row.SubDataId);
            (ShortCut, IsLock, BeforePartGroupNum) = (row.QuestShortCut ?? "", isLock, row.BeforePartGroupNum);
        }

        public string ShortCut { get; }

        public bool IsLock { get; }

        /// <summary>
        /// The lock overrides progress: even a finished mission yields nothing while its part is
        /// locked.
        /// </summary>
        public override bool CanReceive => !IsLock && base.CanReceive;

        /// <summary>The part that has to be done first.</summary>
        public int BeforePartGroupNum { get; }
    }
}
