/*
 * Adds a story mark and a grey look to an attendance day. The base UpdateView fills in the day and
 * its present first; this class then applies what only its own ItemData knows.
 */
using QvApiModels.Event;
using QvEngine;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Events;

/// <summary>A day that tells a story before it gives its present.</summary>
public sealed class EventWeeklyAttendanceStoryListItem : EventWeeklyAttendanceListItem
{
    [Bind] private GameObject? _imgStory;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not ItemData data) return;
        // A StoryGroupId of 0 means that the day has no story.
        if (_imgStory != null) _imgStory.SetActive(data.StoryGroupId != 0);
        // None is set explicitly, so that a row that was grey gets its colours back with new data.
        SetUIEffectModeInGroup(data.IsGrayScale ? UIEffectMode.GrayScale : UIEffectMode.None);
    }

    public sealed class ItemData(int index, EventWeeklyAttendanceData row, EventMission? mission, int currentDay) : EventListItemData(index, row, mission, currentDay)
    {
        public int StoryGroupId { get; } = row.StoryGroupId;

        /// <summary>The day is still to come.</summary>
        public bool IsGrayScale => !IsPossibleReward;
    }
}
