using QvApiModels.Advent.ClientLog;
using QvApiModels.Endpoints;
using QvApiModels.LogMq.Common.ClientLog;

namespace QvSdk.Generated;

public sealed partial class Helper
{
    public Task<bool> ClientAdventFieldPrepareAsync(LogInit? logInit, int adventLobbyId, long seasonId) =>
        client.SendAsync(HelperApi.ClientAdventFieldPrepare, new() { LogInit = logInit, AdventLobbyId = adventLobbyId, SeasonId = seasonId });

    public Task<bool> ClientAdventFieldWaveAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(HelperApi.ClientAdventFieldWave, new() { LogUpdate = logUpdate, LogEnemy = logEnemy });

    public Task<bool> ClientAdventFieldResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(HelperApi.ClientAdventFieldResult, new() { IsClear = isClear, LogUpdate = logUpdate, LogEnemy = logEnemy });

    public Task<bool> ClientAdventRaidPrepareAsync(LogInit? logInit, int adventLobbyId, long seasonId) =>
        client.SendAsync(HelperApi.ClientAdventRaidPrepare, new() { LogInit = logInit, AdventLobbyId = adventLobbyId, SeasonId = seasonId });

    public Task<bool> ClientAdventRaidUpdateAsync(LogUpdate? logUpdate, LogAdventRaid? logAdventRaid) =>
        client.SendAsync(HelperApi.ClientAdventRaidUpdate, new() { LogUpdate = logUpdate, LogAdventRaid = logAdventRaid });

    public Task<bool> ClientAdventRaidResultAsync(bool isClear, LogUpdate? logUpdate, LogAdventRaid? logAdventRaid) =>
        client.SendAsync(HelperApi.ClientAdventRaidResult, new() { IsClear = isClear, LogUpdate = logUpdate, LogAdventRaid = logAdventRaid });
}
