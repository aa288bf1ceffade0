using QvApiModels.Event.Enums;
using QvApiModels.Mission.MiniGame;
using QvSdk;

namespace Game.Requests;

/// <summary>The game "Which Way?".</summary>
public sealed class FindWayRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    /// <returns>Null when nobody may play now.</returns>
    public Task<FindWayPrepareResponse?> GetPrepareAsync(EventType eventType, int groupNum, Action<FindWayPrepareResponse>? done = null) =>
        SendAsync(() => Client.Mission.GetPrepareAsync(eventType, groupNum), done);

    /// <returns>Null when the score did not arrive or was not believed.</returns>
    public Task<FindWayResultResponse?> GetResultAsync(string? transactionId, string? rsaPoint, EventType eventType, int groupNum, Action<FindWayResultResponse>? done) =>
        SendAsync(() => Client.Mission.GetResultAsync(transactionId, rsaPoint, eventType, groupNum), done);
}
