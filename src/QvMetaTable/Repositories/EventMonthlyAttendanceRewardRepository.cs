/*
 * Keeps the calendar days by Id and, grouped by RewardGroupNum, in Id order. The week and day
 * lookups both filter the list from GetRewardGroupDatas, so an unknown calendar gives an empty
 * list or null instead of an error.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The days of the monthly attendance calendars.</summary>
public sealed class EventMonthlyAttendanceRewardRepository : QvDictRepository<EventMonthlyAttendanceRewardData, int>
{
    private readonly RowGroups<EventMonthlyAttendanceRewardData, int> _groups = new(day => day.RewardGroupNum);

    public override string TableFileName => "event_monthly_attendance_reward_data";

    protected override int KeySelector(EventMonthlyAttendanceRewardData row) => row.Id;

    /// <summary>The days of a calendar, in the order of their ids.</summary>
    public IReadOnlyList<EventMonthlyAttendanceRewardData> GetRewardGroupDatas(int groupNum) => _groups.Get(groupNum) ?? [];

    public List<EventMonthlyAttendanceRewardData> GetWeekDatas(int groupNum, int week) =>
        [.. GetRewardGroupDatas(groupNum).Where(day => day.Week == week)];

    /// <summary>
    /// If a day number occurs twice in a calendar, the row with the lower Id wins.
    /// </summary>
    public EventMonthlyAttendanceRewardData? GetDayData(int groupNum, int day) =>
        GetRewardGroupDatas(groupNum).FirstOrDefault(row => row.Day == day);

    protected override void Postprocess(IReadOnlyList<EventMonthlyAttendanceRewardData> loaded)
    {
        base.Postprocess(loaded);
        // Sorting before grouping is what gives each calendar its Id order.
        _groups.Replace(Rows.OrderBy(day => day.Id));
    }
}
