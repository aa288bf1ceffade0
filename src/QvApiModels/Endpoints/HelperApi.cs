using QvApiModels.Attendance;
using QvApiModels.ContentsUnlock;
using QvApiModels.Helper;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of helpers, the advent, daily attendance and the unlocking of contents.</summary>
public static partial class HelperApi
{
    public static readonly Endpoint<Nothing, AttendanceInfoResponse> AttendanceInfo =
        new("GET", "/attendance/AttendanceInfo");

    public static readonly Endpoint<AttendanceRewardRecvRequest, AttendanceRewardRecvResponse> AttendanceRewardRecv =
        new("POST", "/attendance/AttendanceRewardRecv");

    public static readonly Endpoint<Nothing, ContentsUnlockResponse> ContentsInfo =
        new("GET", "/contents-unlock/ContentsInfo");

    public static readonly Endpoint<Nothing, AllHelperResponse> GetAllHelper =
        new("GET", "/helper/helpers");

    public static readonly Endpoint<Nothing, HelperResponse> GetHelper =
        new("GET", "/helper/{0}");

    public static readonly Endpoint<UseSuppliesRequest, UseSuppliesResponse> UseSupplies =
        new("POST", "/helper/supplies");
}
