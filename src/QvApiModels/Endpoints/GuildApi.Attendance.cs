using QvApiModels.Guild;

namespace QvApiModels.Endpoints;

public static partial class GuildApi
{
    public static readonly Endpoint<Nothing, AttendanceSeedResponse> GetAttendanceSeed =
        new("GET", "/guild/attendance/");

    public static readonly Endpoint<AttendanceStepRequest, AttendanceStepResponse> MarkAttendanceStep =
        new("POST", "/guild/attendance/step");

    public static readonly Endpoint<AttendanceRewardRequest, AttendanceRewardResponse> GetAttendanceReward =
        new("POST", "/guild/attendance/reward");

    public static readonly Endpoint<Nothing, AttendanceRewardLogResponse> GetAttendanceRewardLog =
        new("GET", "/guild/attendance/reward-log");

    public static readonly Endpoint<Nothing, ReadAttendanceRewardLogResponse> ReadAttendanceRewardLog =
        new("DELETE", "/guild/attendance/reward-log");
}
