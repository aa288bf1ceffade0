/*
 * Keeps the attendance days by Id through the base class and by GroupNum in row groups.
 * Postprocess fills the groups from the loaded rows, and both group lookups depend on it.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The days of weekly attendance events.</summary>
public sealed class EventWeeklyAttendanceRepository : QvDictRepository<EventWeeklyAttendanceData, int>
{
    private readonly RowGroups<EventWeeklyAttendanceData, int> _groups = new(day => day.GroupNum);

    public override string TableFileName => "event_weekly_attendance_data";

    protected override int KeySelector(EventWeeklyAttendanceData row) => row.Id;

    /// <summary>The days of an event. Null when there are none.</summary>
    public IReadOnlyList<EventWeeklyAttendanceData>? GetGroupDatas(int groupNum) => _groups.Get(groupNum);

    public int GetGroupDataCount(int groupNum) => _groups.Count(groupNum);

    protected override void Postprocess(IReadOnlyList<EventWeeklyAttendanceData> loaded)
    {
        base.Postprocess(loaded);
        // The rows go in as loaded, without sorting, so the order of days comes from the table.
        _groups.Replace(loaded);
    }
}
