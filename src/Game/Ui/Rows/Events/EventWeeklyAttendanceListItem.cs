using Game.Services.Texts;
using QvApiModels.Event;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Events;

/// <summary>A day on which the player comes, and its present.</summary>
public class EventWeeklyAttendanceListItem : EventRewardListItemBase
{
    [Bind] private GameObject? _goArrow;
    [Bind] private Text _txtDay;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not EventListItemData data) return;
        ShowGoal(data);
        if (_goArrow != null) _goArrow.SetActive(data.IsCurrentDay);
        _txtDay.Value = LocalText.GetStringFormat(data.StrDesc, data.Index + 1);
    }

    public class EventListItemData : EventViewItemDataBase
    {
        /// <param name="index">Its place, from which the day is numbered.</param>
        /// <param name="row">The day.</param>
        /// <param name="mission">What the server knows of it.</param>
        /// <param name="currentDay">The day on which the player came last.</param>
        public EventListItemData(int index, EventWeeklyAttendanceData row, EventMission? mission, int currentDay)
        {
            Initialize(index, row.Id, EventType.WeeklyAttendance, QuestObject.None, 0, row.AttendanceDay, mission, row.RewardId, row.StrDesc);
            IsCurrentDay = currentDay == row.AttendanceDay;
        }

        public bool IsCurrentDay { get; }
    }
}
