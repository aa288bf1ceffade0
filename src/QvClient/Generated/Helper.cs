using QvApiModels.Attendance;
using QvApiModels.ContentsUnlock;
using QvApiModels.Endpoints;
using QvApiModels.Helper;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of helpers, the advent, daily attendance and the unlocking of contents.</summary>
public sealed partial class Helper(QvClientImpl client)
{
    public Task<AttendanceInfoResponse> AttendanceInfoAsync() => client.CallAsync(HelperApi.AttendanceInfo);

    public Task<AttendanceRewardRecvResponse> AttendanceRewardRecvAsync(List<int>? recvIds) =>
        client.SendAsync(HelperApi.AttendanceRewardRecv, new() { RecvIds = recvIds });

    public Task<ContentsUnlockResponse> ContentsInfoAsync() => client.CallAsync(HelperApi.ContentsInfo);

    public Task<AllHelperResponse> GetAllHelperAsync() => client.CallAsync(HelperApi.GetAllHelper);

    public Task<HelperResponse> GetHelperAsync(int helperId) => client.CallAsync(HelperApi.GetHelper, helperId);

    public Task<UseSuppliesResponse> UseSuppliesAsync(string? transactionId, ConsumeTrace? consumeTrace) =>
        client.SendAsync(HelperApi.UseSupplies, new() { TransactionId = transactionId, ConsumeTrace = consumeTrace });
}
