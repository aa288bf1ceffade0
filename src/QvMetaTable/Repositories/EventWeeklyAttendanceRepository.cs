using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The days of weekly attendance events.</summary>
public sealed class EventWeeklyAttendanceRepository : QvDictRepository<EventWeeklyAttendanceData, int>
{
    public override string TableFileName => "event_weekly_attendance_data";

    protected override int KeySelector(EventWeeklyAttendanceData row) => row.Id;
}
