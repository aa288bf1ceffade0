/*
 * Supplies the file name and the Id key for the calendar rows, and leaves loading and lookup to
 * the base class.
 */
using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The monthly attendance calendars.</summary>
public sealed class EventMonthlyAttendanceRepository : QvDictRepository<EventMonthlyAttendanceData, int>
{
    public override string TableFileName => "event_monthly_attendance_data";

    protected override int KeySelector(EventMonthlyAttendanceData row) => row.Id;
}
