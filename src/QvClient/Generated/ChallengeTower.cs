/*
 * Passes challenge tower calls to the client: argument-free reads through CallAsync, the others as
 * a request body through SendAsync. A run goes from PrepareAsync to UpdateClearAsync or FailAsync,
 * with ContinueStageAsync beside them, and the stage id is given anew to each because the class
 * remembers no run. Rewards for conquest and season rank are claimed by calls of their own.
 */
using QvApiModels.ChallengeTower;
using QvApiModels.Endpoints;
using QvApiModels.InGameVerifier;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of the challenge tower.</summary>
public sealed class ChallengeTower(QvClientImpl client)
{
    public Task<ConquerRewardResponse> ReceiveConquerRewardAsync(string? transactionId) =>
        client.SendAsync(ChallengeTowerApi.ReceiveConquerReward, new() { TransactionId = transactionId });

    public Task<DecksResponse> DecksAsync() => client.CallAsync(ChallengeTowerApi.Decks);

    public Task<DeckResponse> UpdateDeckAsync(Deck? deck, List<int>? heroMetaIds) =>
        client.SendAsync(ChallengeTowerApi.UpdateDeck, new() { Deck = deck, HeroMetaIds = heroMetaIds });

    public Task<LobbyResponse> GetLobbyAsync() => client.CallAsync(ChallengeTowerApi.GetLobby);

    public Task<StageResponse> GetStageAsync() => client.CallAsync(ChallengeTowerApi.GetStage);

    /// <summary>
    /// Takes no transaction id, unlike the campaign's PrepareStageAsync.
    /// </summary>
    public Task<StagePrepareResponse> PrepareAsync(Deck? deck, List<int>? heroMetaIds, int stageId) =>
        client.SendAsync(ChallengeTowerApi.Prepare, new() { Deck = deck, HeroMetaIds = heroMetaIds, StageId = stageId });

    /// <summary>
    /// Alone among the calls of a run, this one carries a transaction id; the verification log goes
    /// with it and may be null.
    /// </summary>
    public Task<StageClearResponse> UpdateClearAsync(Deck? deck, int stageId, InGameVerificationLog? inGameVerificationLog, string? transactionId) =>
        client.SendAsync(ChallengeTowerApi.UpdateClear, new()
        {
            Deck = deck,
            StageId = stageId,
            InGameVerificationLog = inGameVerificationLog,
            TransactionId = transactionId,
        });

    /// <summary>
    /// Sends the same verification log type as a clear, but no transaction id.
    /// </summary>
    public Task<StageFailResponse> FailAsync(Deck? deck, int stageId, InGameVerificationLog? inGameVerificationLog) =>
        client.SendAsync(ChallengeTowerApi.Fail, new() { Deck = deck, StageId = stageId, InGameVerificationLog = inGameVerificationLog });

    public Task<ContinueStageResponse> ContinueStageAsync(int stageId) =>
        client.SendAsync(ChallengeTowerApi.ContinueStage, new() { StageId = stageId });

    public Task<RankResponse> GetRanksAsync() => client.CallAsync(ChallengeTowerApi.GetRanks);

    public Task<SeasonRankRewardResponse> ReceiveSeasonRankRewardAsync(string? transactionId) =>
        client.SendAsync(ChallengeTowerApi.ReceiveSeasonRankReward, new() { TransactionId = transactionId });
}
