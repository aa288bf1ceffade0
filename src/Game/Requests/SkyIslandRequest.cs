/*
 * Carries a sky island stage from preparation through cursed heroes and continuing to its clear or
 * failure, and fetches the stage, the decks and the lobby. Plain reads and the deck update pass a
 * bare call to the inherited Send or SendAsync. Calls that shape a battle build an Order, whose
 * flags decide on guarding, resending and who hears of a refusal first. Client reports go through
 * Report, and one refusal code gets its own popup below.
 */
using QvApiModels.ErrorCodes;
using QvApiModels.InGameVerifier;
using QvApiModels.LogMq.Common.ClientLog;
using QvApiModels.SkyIsland;
using QvSdk;

namespace Game.Requests;

/// <summary>The islands in the sky.</summary>
public sealed class SkyIslandRequest(NetworkHandler handler, QvClient client) : NetworkRequestBase(handler, client)
{
    /// <returns>Null when it could not be fetched.</returns>
    public Task<StageResponse?> GetStageAsync(Action<StageResponse>? done) => SendAsync(() => Client.Skyisland.GetStageAsync(), done);

    public void UpdateDeckAsync(Deck? deck, List<int>? heroMetaIds, Action<DeckResponse>? done) => Send(() => Client.Skyisland.UpdateDeckAsync(deck, heroMetaIds), done);

    /// <summary>
    /// A second tap is dropped while the first preparation is under way.
    /// </summary>
    public void PrepareStageAsync(Deck? deck, List<int>? heroMetaIds, int stageId, Action<StagePrepareResponse>? done) =>
        Send(new Order<StagePrepareResponse>(nameof(PrepareStageAsync), () => Client.Skyisland.PrepareStageAsync(deck, heroMetaIds, stageId), done)
        {
            IsGuarded = true,
        });

    /// <summary>
    /// The result of a won stage must not be lost, so a refusal that is shown has one button that
    /// sends the same again. The caller's transaction id is captured in the call and stays equal on
    /// each resend. donStageError goes into the Refused hook, which hears of the refusal before
    /// anything is shown.
    /// </summary>
    public void ClearStageAsync(
        Deck? deck, int stageId, InGameVerificationLog? inGameVerificationLog, string? transactionId, List<CursedHero>? cursedHeroes,
        Action<StageClearResponse>? done, Action? donStageError) =>
        Send(new Order<StageClearResponse>(nameof(ClearStageAsync), () => Client.Skyisland.ClearStageAsync(deck, stageId, inGameVerificationLog, transactionId, cursedHeroes), done)
        {
            IsGuarded = true,
            AsksToResend = true,
            Refused = StageError(donStageError),
        });

    /// <summary>
    /// Unlike a clear, a refusal brings no resend button. The hook also takes done, whose parameter
    /// may be null, so callers must cope with a null answer.
    /// </summary>
    public void FailAsync(
        Deck? deck, int stageId, InGameVerificationLog? inGameVerificationLog, string? transactionId, List<CursedHero>? cursedHeroes,
        Action<StageFailResponse?>? done, Action? donStageError) =>
        Send(new Order<StageFailResponse>(nameof(FailAsync), () => Client.Skyisland.FailStageAsync(deck, stageId, inGameVerificationLog, transactionId, cursedHeroes), done)
        {
            IsGuarded = true,
            Refused = StageErrorOrNothing(donStageError, done),
        });

    /// <inheritdoc cref="GetStageAsync"/>
    public Task<DecksResponse?> DecksAsync() => SendAsync(() => Client.Skyisland.DecksAsync());

    public void ContinueStageAsync(int stageId, Action<ContinueStageResponse>? done, Action? donStageError) =>
        Send(new Order<ContinueStageResponse>(nameof(ContinueStageAsync), () => Client.Skyisland.ContinueStageAsync(stageId), done)
        {
            Refused = StageError(donStageError),
        });

    /// <summary>
    /// Runs beside the battle without a sign of waiting or a word of failure. It is sent again by
    /// itself, up to BackOffTries times with growing pauses, when the line fails.
    /// </summary>
    public void CursedHerosAsync(int stageId, List<CursedHero>? cursedHeroes, Action<CursedHeroesResponse>? done, Action? donStageError) =>
        Send(new Order<CursedHeroesResponse>(nameof(CursedHerosAsync), () => Client.Skyisland.CurseHeroAsync(stageId, cursedHeroes), done)
        {
            IsSilent = true,
            Repeats = BackOffTries,
            Refused = StageError(donStageError),
        });

    public void GetLobbyAsync(Action<SkyIslandLobbyResponse>? done) => Send(() => Client.Skyisland.GetLobbyAsync(), done);

    /// <summary>
    /// The reports of the sky island go through the campaign client, and the caller gets neither a
    /// task nor a callback to learn their outcome.
    /// </summary>
    public void ClientPrepareAsync(LogInit? logInit, int stageId) => Report(() => Client.Campaign.ClientSkyIslandPrepareAsync(logInit, stageId));

    public void ClientWaveAsync(LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.Campaign.ClientSkyIslandWaveAsync(logUpdate, logEnemy));

    public void ClientResultAsync(bool isClear, LogUpdate? logUpdate, LogEnemy? logEnemy) =>
        Report(() => Client.Campaign.ClientSkyIslandResultAsync(isClear, logUpdate, logEnemy));

    /// <summary>The rewards did not get through: the same may be sent again.</summary>
    protected override void OpenPopupPerApiExceptionErrorCode(int resultCode, string log, Retry retry)
    {
        // The log text becomes the popup's message, and its retry button sends the failed call
        // again. Other codes keep the base handling.
        if (resultCode == QvErrorCode.ECS_SKYISLAND_GET_REWARDS_FAIL) retry.Offer(log);
        else base.OpenPopupPerApiExceptionErrorCode(resultCode, log, retry);
    }
}
