using QvApiModels.Endpoints;
using QvApiModels.LogMq.Common.ClientLog;

namespace QvSdk.Generated;

public sealed partial class League
{
    public Task<bool> ClientLeaguePrepareAsync(LogInit? logInit, long opponentId) =>
        client.SendAsync(LeagueApi.ClientLeaguePrepare, new() { LogInit = logInit, OpponentId = opponentId });

    public Task<bool> ClientLeagueUpdateAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(LeagueApi.ClientLeagueUpdate, new() { LogUpdate = logUpdate, LogEnemy = logEnemy });

    public Task<bool> ClientLeagueResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(LeagueApi.ClientLeagueResult, new() { IsClear = isClear, LogUpdate = logUpdate, LogEnemy = logEnemy });

    public Task<bool> ClientTopHonorLeaguePrepareAsync(LogInit? logInit, long opponentId) =>
        client.SendAsync(LeagueApi.ClientTopHonorLeaguePrepare, new() { LogInit = logInit, OpponentId = opponentId });

    public Task<bool> ClientTopHonorLeagueUpdateAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(LeagueApi.ClientTopHonorLeagueUpdate, new() { LogUpdate = logUpdate, LogEnemy = logEnemy });

    public Task<bool> ClientTopHonorLeagueResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(LeagueApi.ClientTopHonorLeagueResult, new() { IsClear = isClear, LogUpdate = logUpdate, LogEnemy = logEnemy });

    public Task<bool> ClientTopHonorTournamentPrepareAsync(LogInit? logInit, long opponentId) =>
        client.SendAsync(LeagueApi.ClientTopHonorTournamentPrepare, new() { LogInit = logInit, OpponentId = opponentId });

    public Task<bool> ClientTopHonorTournamentUpdateAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(LeagueApi.ClientTopHonorTournamentUpdate, new() { LogUpdate = logUpdate, LogEnemy = logEnemy });

    public Task<bool> ClientTopHonorTournamentResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        client.SendAsync(LeagueApi.ClientTopHonorTournamentResult, new() { IsClear = isClear, LogUpdate = logUpdate, LogEnemy = logEnemy });
}
