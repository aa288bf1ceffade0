using QvApiModels.ChallengeTower;
using QvApiModels.InGameVerifier;
using QvApiModels.LogMq.Common.ClientLog;
using QvSdk;

namespace Game.Requests;

/// <summary>The tower.</summary>
public sealed class ChallengeTowerRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    public void UpdateDeckAsync(Deck? deck, List<int>? heroMetaIds, Action<DeckResponse>? done) => Send(() => Client.ChallengeTower.UpdateDeckAsync(deck, heroMetaIds), done);

    public void PrepareAsync(Deck? deck, List<int>? heroMetaIds, int stageId, Action<StagePrepareResponse>? done) =>
        Send(new Order<StagePrepareResponse>(nameof(PrepareAsync), () => Client.ChallengeTower.PrepareAsync(deck, heroMetaIds, stageId), done)
        {
            IsGuarded = true,
        });

    public void UpdateClearAsync(
        Deck? deck, int stageId, InGameVerificationLog? inGameVerificationLog, string? transactionId, Action<StageClearResponse>? done, Action? donStageError) =>
        Send(new Order<StageClearResponse>(nameof(UpdateClearAsync), () => Client.ChallengeTower.UpdateClearAsync(deck, stageId, inGameVerificationLog, transactionId), done)
        {
            IsGuarded = true,
            AsksToResend = true,
            Refused = StageError(donStageError),
        });

    public void FailAsync(Deck? deck, int stageId, InGameVerificationLog? inGameVerificationLog, Action<StageFailResponse?>? done, Action? donStageError) =>
        Send(new Order<StageFailResponse>(nameof(FailAsync), () => Client.ChallengeTower.FailAsync(deck, stageId, inGameVerificationLog), done)
        {
            IsGuarded = true,
            Refused = StageErrorOrNothing(donStageError, done),
        });

    /// <inheritdoc cref="GetLobbyAsync"/>
    public Task<DecksResponse?> DecksAsync() => SendAsync(() => Client.ChallengeTower.DecksAsync());

    public void ContinueStageAsync(int stageId, Action<ContinueStageResponse>? done, Action? donStageError) =>
        Send(new Order<ContinueStageResponse>(nameof(ContinueStageAsync), () => Client.ChallengeTower.ContinueStageAsync(stageId), done)
        {
            Refused = StageError(donStageError),
        });

    /// <returns>Null when it could not be fetched.</returns>
    public Task<LobbyResponse?> GetLobbyAsync(Action<LobbyResponse>? done) => SendAsync(() => Client.ChallengeTower.GetLobbyAsync(), done);

    /// <inheritdoc cref="GetLobbyAsync"/>
    public Task<RankResponse?> GetRankAsync() => SendAsync(() => Client.ChallengeTower.GetRanksAsync());

    public Task<ConquerRewardResponse?> ReceiveConquerRewardAsync(Action<ConquerRewardResponse>? done) =>
        SendAsync(id => Client.ChallengeTower.ReceiveConquerRewardAsync(id), done);

    public Task<SeasonRankRewardResponse?> ReceiveSeasonRankRewardAsync(Action<SeasonRankRewardResponse>? done) =>
        SendAsync(id => Client.ChallengeTower.ReceiveSeasonRankRewardAsync(id), done);

    public void ClientPrepareAsync(LogInit? logInit, int stageId) => Report(() => Client.Campaign.ClientChallengeTowerPrepareAsync(logInit, stageId));

    public void ClientWaveAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.Campaign.ClientChallengeTowerWaveAsync(logUpdate, logEnemy));

    public void ClientResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.Campaign.ClientChallengeTowerResultAsync(isClear, logUpdate, logEnemy));
}
