using Game.Services;
using QvApiModels.Attendance;

namespace Game.Data;

/// <content>The attendance of the month.</content>
public sealed partial class EventDataManager
{
    private const int DaysOfWeek = 7;
    private const int LastWeek = 4;

    private int _rewardCount;

    public AttendanceInfoResponse? AttendanceInfoResponse { get; private set; }

    public void SetAttendanceInfoResponse(AttendanceInfoResponse? response)
    {
        if (response is null) return;
        response.AttendanceRewardIds?.Sort();
        AttendanceInfoResponse = response;
        _rewardCount = Tables.EventMonthlyAttendanceRepository.Get(response.AttendanceId) is { } month
            ? Tables.EventMonthlyAttendanceRewardRepository.GetRewardGroupDatas(month.RewardGroupNum).Count
            : 0;
    }

    /// <summary>After rewards were collected.</summary>
    public void SetAttendanceInfoResponse(AttendanceRewardRecvResponse? response)
    {
        if (response is null || AttendanceInfoResponse is not { } stored) return;
        response.AttendanceRewardIds?.Sort();
        stored.CurrentTime = response.CurrentTime;
        stored.AttendanceId = response.AttendanceId;
        stored.AttendanceCnt = response.AttendanceCnt;
        stored.AttendanceRewardIds = response.AttendanceRewardIds;
        stored.AttendanceTime = response.AttendanceTime;
        stored.AttendanceExpireTime = response.AttendanceExpireTime;
    }

    /// <summary>The week that is shown, from 1: the first that is not collected whole.</summary>
    public int GetAttendanceWeek() => Math.Min(((AttendanceInfoResponse?.AttendanceRewardIds?.Count ?? 0) / DaysOfWeek) + 1, LastWeek);

    public bool IsAttendanceRewarded(int id) => AttendanceInfoResponse?.AttendanceRewardIds?.Contains(id) == true;

    public bool IsAttendancePossibleReward(int id, int day) => !IsAttendanceEnd() && !IsAttendanceRewarded(id) && AttendanceInfoResponse!.AttendanceCnt >= day;

    public TimeSpan GetAttendanceTimeS() => AttendanceInfoResponse is { } stored ? Util.GetTimeS(stored.AttendanceExpireTime) : TimeSpan.Zero;

    public bool IsAttendanceEnd() => GetAttendanceTimeS() == TimeSpan.Zero;

    /// <summary>Whether a day's reward waits.</summary>
    public bool IsCheckedReward() =>
        AttendanceInfoResponse is { AttendanceRewardIds: { } received } stored && received.Count < _rewardCount && received.Count < stored.AttendanceCnt;
}
