using QvApiModels.Common;

namespace QvApiModels.Attendance;

/// <summary>The answer to POST /attendance/AttendanceRewardRecv. All its times are Unix seconds.</summary>
public sealed class AttendanceRewardRecvResponse
{
    public long CurrentTime { get; set; }
    public int AttendanceId { get; set; }
    public int AttendanceCnt { get; set; }
    public List<int>? AttendanceRewardIds { get; set; }
    public long AttendanceTime { get; set; }
    public long AttendanceExpireTime { get; set; }
    public List<RewardItem>? RewardItems { get; set; }
}
