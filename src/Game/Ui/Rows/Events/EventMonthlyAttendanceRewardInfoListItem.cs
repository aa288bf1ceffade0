/*
 * Shows a day of the attendance calendar and its main reward, for information only: nothing can be
 * claimed from it. ItemData resolves the row id through the meta table once, and Show displays the
 * result.
 */
using Game.Services.Texts;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Events;

/// <summary>A day of the month, and what it brings. The last of each week stands out.</summary>
public sealed class EventMonthlyAttendanceRewardInfoListItem : ListItem<EventMonthlyAttendanceRewardInfoListItem.ItemData>
{
    private const int DaysOfWeek = 7;

    [Bind] private Text _txtDay;
    [Bind] private RewardListItem _rewardItem;
    [Bind] private GameObject _goWeekLastDay;

    protected override void Show(ItemData data)
    {
        _goWeekLastDay.SetActive(data.IsWeekLastDay);
        _txtDay.Value = LocalText.GetStringFormat("Monthly_Attendance_Day_Text", data.Day);
        RewardCells.Show(_rewardItem, data.RewardData);
    }

    public sealed class ItemData : ListItemData
    {
        public ItemData(int rewardDataId, int index)
        {
            Index = index;
            // An id without a table row leaves Day at 0 and RewardData null.
            if (MetaTableManager.EventMonthlyAttendanceRewardRepository.Get(rewardDataId) is not { } row) return;
            (Day, RewardData) = (row.Day, UIUtils.GetMainRewardItemData(row.RewardId, 0));
        }

        public int Day { get; }

        /// <summary>
        /// Counted from the first day of the calendar, not by weekday: 7, 14, 21 and 28 are marked,
        /// 8 is not.
        /// </summary>
        public bool IsWeekLastDay => Day % DaysOfWeek == 0;

        public RewardListItem.RewardListItemData? RewardData { get; }
    }
}
