/*
 * Reports a round of the find-way game to the server's log, once when it is prepared and once with
 * its figures. Both calls carry a log trace id chosen by the caller, and both use the client held
 * by the rest of the class.
 */
using QvApiModels.Endpoints;

namespace QvSdk.Generated;

public sealed partial class Mission
{
    public Task<bool> ClientFindWayPrepareAsync(string? logTraceId, int groupNum, int gameCount) =>
        client.SendAsync(MissionApi.ClientFindWayPrepare, new() { LogTraceId = logTraceId, GroupNum = groupNum, GameCount = gameCount });

    /// <summary>
    /// The figures go out just as the caller counted them, so keeping them consistent with one
    /// another is the caller's part.
    /// </summary>
    public Task<bool> ClientFindWayUpdateAsync(
        string? logTraceId, bool isClear, int recordTime, int inputCount, int correctCount, int maxCombo, int point) =>
        client.SendAsync(MissionApi.ClientFindWayUpdate, new()
        {
            LogTraceId = logTraceId,
            IsClear = isClear,
            RecordTime = recordTime,
            InputCount = inputCount,
            CorrectCount = correctCount,
            MaxCombo = maxCombo,
            Point = point,
        });
}
