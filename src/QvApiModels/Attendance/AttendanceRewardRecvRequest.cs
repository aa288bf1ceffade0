namespace QvApiModels.Attendance;

/// <summary>The body of POST /attendance/AttendanceRewardRecv.</summary>
public sealed class AttendanceRewardRecvRequest
{
    public List<int>? RecvIds { get; set; }
}
