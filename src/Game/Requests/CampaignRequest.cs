using QvApiModels.Campaign;
using QvApiModels.ErrorCodes;
using QvApiModels.LogMq.Common.ClientLog;
using QvSdk;

namespace Game.Requests;

/// <summary>The stages of the road.</summary>
public sealed class CampaignRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    /// <returns>Null when they could not be fetched, of which the player was told.</returns>
    public Task<DecksResponse?> DecksAsync() => SendAsync(() => Client.Campaign.DecksAsync());

    /// <param name="onInvalidDeck">Hears of it when the stored troop cannot fight; without it the player is told.</param>
    public void DecksAsync(Action<DecksResponse>? done, Action<QvApiException>? onInvalidDeck) =>
        Send(new Order<DecksResponse>(nameof(DecksAsync), () => Client.Campaign.DecksAsync(), done)
        {
            Refused = refusal => onInvalidDeck != null && When(refusal, QvErrorCode.ECC_CAMPAIGN_INVALID_DECK, () => onInvalidDeck(refusal)),
        });

    public void PrepareStageAsync(
        Deck? deck, List<int>? heroMetaIds, int stageId, string? transactionId, Action<StagePrepareResponse>? done, Action? doneError = null, bool asksToResend = false) =>
        Send(new Order<StagePrepareResponse>(nameof(PrepareStageAsync), () => Client.Campaign.PrepareStageAsync(deck, heroMetaIds, stageId, transactionId), done)
        {
            IsGuarded = true,
            AsksToResend = asksToResend,
            Failed = doneError,
        });

    public void GetCurrentClearedStageAsync(Action<StageResponse>? done) => Send(() => Client.Campaign.GetCurrentClearedStageAsync(), done);

    public void ClearStageAsync(Deck? deck, int stageId, string? transactionId, Action<StageClearResponse>? done, Action? donStageError) =>
        Send(new Order<StageClearResponse>(nameof(ClearStageAsync), () => Client.Campaign.ClearStageAsync(deck, stageId, transactionId), done)
        {
            IsGuarded = true,
            AsksToResend = true,
            Refused = StageError(donStageError),
        });

    public void FailStageAsync(Deck? deck, int stageId, string? transactionId, Action<StageFailResponse?>? done, Action? donStageError) =>
        Send(new Order<StageFailResponse>(nameof(FailStageAsync), () => Client.Campaign.FailStageAsync(deck, stageId, transactionId), done)
        {
            IsGuarded = true,
            Refused = StageErrorOrNothing(donStageError, done),
        });

    public void ContinueStageAsync(string? transactionId, int stageId, Action<ContinueStageResponse>? done, Action? donStageError) =>
        Send(new Order<ContinueStageResponse>(nameof(ContinueStageAsync), () => Client.Campaign.ContinueStageAsync(transactionId, stageId), done)
        {
            Refused = StageError(donStageError),
        });

    /// <returns>Null when it could not be fetched.</returns>
    public Task<RankResponse?> GetRanksAsync() => SendAsync(() => Client.Campaign.GetRanksAsync());

    public void GetFirstClearListAsync(Action<StageFirstClearResponse>? done) => Send(() => Client.Campaign.GetFirstClearListAsync(), done);

    public void FirstClearRewardAsync(int stageId, Action<StageFirstClearRewardResponse>? done) =>
        Send(id => Client.Campaign.FirstClearRewardAsync(id, stageId), done);

    public void ClientPrepareAsync(LogInit? logInit, int stageId) => Report(() => Client.Campaign.ClientCampaignPrepareAsync(logInit, stageId));

    public void ClientWaveAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.Campaign.ClientCampaignWaveAsync(logUpdate, logEnemy));

    public void ClientResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.Campaign.ClientCampaignResultAsync(isClear, logUpdate, logEnemy));
}
