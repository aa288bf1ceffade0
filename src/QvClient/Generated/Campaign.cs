/*
 * Wraps campaign endpoints as typed methods that hand back the client's own task, so nothing here
 * catches or alters a failure. Reads without arguments go through CallAsync, while calls with
 * values fill a request body for SendAsync. The endpoint constant fixes the types of body and
 * answer, which is why a bare new() is enough. No state is kept from a prepare to the clear, fail
 * or continue after it: the caller must hold the stage id and transaction id.
 */
using QvApiModels.Campaign;
using QvApiModels.Endpoints;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of the campaign: decks, stages, ranking and first clears.</summary>
public sealed partial class Campaign(QvClientImpl client)
{
    public Task<DecksResponse> DecksAsync() => client.CallAsync(CampaignApi.Decks);

    public Task<DeckResponse> UpdateDeckAsync(Deck? deck, List<int>? heroMetaIds) =>
        client.SendAsync(CampaignApi.UpdateDeck, new() { Deck = deck, HeroMetaIds = heroMetaIds });

    public Task<StageResponse> GetCurrentClearedStageAsync() => client.CallAsync(CampaignApi.GetCurrentClearedStage);

    /// <summary>
    /// Sends the hero list beside the deck; the clear and fail calls take the deck alone.
    /// </summary>
    public Task<StagePrepareResponse> PrepareStageAsync(Deck? deck, List<int>? heroMetaIds, int stageId, string? transactionId) =>
        client.SendAsync(CampaignApi.PrepareStage, new() { Deck = deck, HeroMetaIds = heroMetaIds, StageId = stageId, TransactionId = transactionId });

    public Task<StageClearResponse> ClearStageAsync(Deck? deck, int stageId, string? transactionId) =>
        client.SendAsync(CampaignApi.ClearStage, new() { Deck = deck, StageId = stageId, TransactionId = transactionId });

    public Task<StageFailResponse> FailStageAsync(Deck? deck, int stageId, string? transactionId) =>
        client.SendAsync(CampaignApi.FailStage, new() { Deck = deck, StageId = stageId, TransactionId = transactionId });

    public Task<ContinueStageResponse> ContinueStageAsync(string? transactionId, int stageId) =>
        client.SendAsync(CampaignApi.ContinueStage, new() { TransactionId = transactionId, StageId = stageId });

    public Task<RankResponse> GetRanksAsync() => client.CallAsync(CampaignApi.GetRanks);

    public Task<StageFirstClearResponse> GetFirstClearListAsync() => client.CallAsync(CampaignApi.GetFirstClearList);

    public Task<StageFirstClearRewardResponse> FirstClearRewardAsync(string? transactionId, int stageId) =>
        client.SendAsync(CampaignApi.FirstClearReward, new() { TransactionId = transactionId, StageId = stageId });
}
