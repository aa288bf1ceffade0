namespace QvApiModels.Attendance;

/// <summary>The answer to GET /attendance/AttendanceInfo. All its times are Unix seconds.</summary>
public sealed class AttendanceInfoResponse
{
    public long CurrentTime { get; set; }
    public int AttendanceId { get; set; }
    public int AttendanceCnt { get; set; }
    public List<int>? AttendanceRewardIds { get; set; }
    public long AttendanceTime { get; set; }
    public long AttendanceExpireTime { get; set; }
}
