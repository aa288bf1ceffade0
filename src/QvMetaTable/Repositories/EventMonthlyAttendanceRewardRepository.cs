using QvMetaTable.Base;
using QvMetaTable.Tables;

namespace QvMetaTable.Repositories;

/// <summary>The days of the monthly attendance calendars.</summary>
public sealed class EventMonthlyAttendanceRewardRepository : QvDictRepository<EventMonthlyAttendanceRewardData, int>
{
    public override string TableFileName => "event_monthly_attendance_reward_data";

    protected override int KeySelector(EventMonthlyAttendanceRewardData row) => row.Id;
}
