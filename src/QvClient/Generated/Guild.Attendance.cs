/*
 * Handles guild attendance: a seed is fetched, steps are reported with a verification log, and the
 * reward is claimed under a transaction id. The seed is returned and not stored, so the caller
 * keeps it.
 */
using QvApiModels.Endpoints;
using QvApiModels.Guild;
using QvApiModels.InGameVerifier;

namespace QvSdk.Generated;

public sealed partial class Guild
{
    public Task<AttendanceSeedResponse> GetAttendanceSeedAsync() => client.CallAsync(GuildApi.GetAttendanceSeed);

    /// <summary>
    /// The log is the whole body; no step number goes beside it.
    /// </summary>
    public Task<AttendanceStepResponse> MarkAttendanceStepAsync(InGameVerificationLog? log) =>
        client.SendAsync(GuildApi.MarkAttendanceStep, new() { Log = log });

    public Task<AttendanceRewardResponse> GetAttendanceRewardAsync(string? transactionId) =>
        client.SendAsync(GuildApi.GetAttendanceReward, new() { TransactionId = transactionId });

    public Task<AttendanceRewardLogResponse> GetAttendanceRewardLogAsync() => client.CallAsync(GuildApi.GetAttendanceRewardLog);

    public Task<ReadAttendanceRewardLogResponse> ReadAttendanceRewardLogAsync() => client.CallAsync(GuildApi.ReadAttendanceRewardLog);
}
