using QvApiModels.Event.Enums;
using QvApiModels.Mission.MiniGame;
using QvSdk;

namespace Game.Requests;

/// <summary>Ranking and rewards of the small games. Whoever waits gets null when there was no answer.</summary>
public sealed class MiniGameRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public Task<MiniGameLobbyResponse?> GetRankAsync(EventType eventType, int groupNum, Action<MiniGameLobbyResponse>? done) =>
        SendAsync(() => Client.Mission.GetRankAsync(eventType, groupNum), done);

    public Task<MiniGameRankRewardResponse?> GetRankRewardAsync(string? transactionId, EventType eventType, int groupNum, Action<MiniGameRankRewardResponse>? done) =>
        SendAsync(() => Client.Mission.GetRankRewardAsync(transactionId, eventType, groupNum), done);

    public Task<MiniGameAccumulateRewardResponse?> GetAccumulateRewardAsync(
        string? transactionId, int rewardTableId, EventType eventType, int groupNum, Action<MiniGameAccumulateRewardResponse>? done) =>
        SendAsync(() => Client.Mission.GetAccumulateRewardAsync(transactionId, rewardTableId, eventType, groupNum), done);

    public void ClientFindWayPrepareAsync(string? logTraceId, int groupNum, int gameCount) =>
        Report(() => Client.Mission.ClientFindWayPrepareAsync(logTraceId, groupNum, gameCount));

    /// <summary>How the game goes, now and then.</summary>
    public void ClientFindWayUpdateAsync(string? logTraceId, bool isClear, int recordTime, int inputCount, int correctCount, int maxCombo, int point) =>
        Report(() => Client.Mission.ClientFindWayUpdateAsync(logTraceId, isClear, recordTime, inputCount, correctCount, maxCombo, point));
}
