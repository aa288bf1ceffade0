/*
 * Extends the weekly attendance row with a list of cells, for days that bring several rewards.
 * ItemData gathers them at construction, and UpdateView shows them after the base has filled the
 * rest.
 */
using Game.Ui.Rows.Rewards;
using QvApiModels.Event;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Events;

/// <summary>A day of a paid calendar, with several presents.</summary>
public sealed class EventPaymentAttendanceListItem : EventWeeklyAttendanceListItem
{
    [Bind] private RewardCells _items;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is ItemData data) _items.Show(data.RewardDatas);
    }

    public sealed class ItemData : EventListItemData
    {
        public ItemData(int index, EventWeeklyAttendanceData row, EventMission? mission, int currentDay) : base(index, row, mission, currentDay)
        {
            // Cleared after the base constructor has run, since the cells show the rewards
            // instead.
            RewardData = null;
            RewardDatas = UIUtils.GetRewardItemDatas(row.RewardId);
        }

        public IReadOnlyList<RewardListItem.RewardListItemData> RewardDatas { get; }
    }
}
