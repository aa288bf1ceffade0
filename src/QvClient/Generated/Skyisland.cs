/*
 * Carries a sky island stage through the client: prepare it with a deck, then report it as cleared
 * or failed, with curses and a continue as separate calls. The stage id links these calls and is
 * passed each time, because nothing is remembered here between them. Decks can also be read and
 * updated apart from any stage.
 */
using QvApiModels.Endpoints;
using QvApiModels.InGameVerifier;
using QvApiModels.SkyIsland;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of the sky islands.</summary>
public sealed class Skyisland(QvClientImpl client)
{
    public Task<StageResponse> GetStageAsync() => client.CallAsync(SkyislandApi.GetStage);

    /// <summary>
    /// Sends the deck and the hero ids side by side; they are not compared here, so the caller must
    /// keep them in step.
    /// </summary>
    public Task<StagePrepareResponse> PrepareStageAsync(Deck? deck, List<int>? heroMetaIds, int stageId) =>
        client.SendAsync(SkyislandApi.PrepareStage, new() { Deck = deck, HeroMetaIds = heroMetaIds, StageId = stageId });

    public Task<StageClearResponse> ClearStageAsync(
        Deck? deck, int stageId, InGameVerificationLog? inGameVerificationLog, string? transactionId, List<CursedHero>? cursedHeroes) =>
        client.SendAsync(SkyislandApi.ClearStage, new()
        {
            Deck = deck,
            StageId = stageId,
            InGameVerificationLog = inGameVerificationLog,
            TransactionId = transactionId,
            CursedHeroes = cursedHeroes,
        });

    /// <summary>
    /// Sends the same fields as ClearStageAsync, verification log included, so the endpoint alone
    /// marks the stage as lost. A field added to one report probably belongs in the other too.
    /// </summary>
    public Task<StageFailResponse> FailStageAsync(
        Deck? deck, int stageId, InGameVerificationLog? inGameVerificationLog, string? transactionId, List<CursedHero>? cursedHeroes) =>
        client.SendAsync(SkyislandApi.FailStage, new()
        {
            Deck = deck,
            StageId = stageId,
            InGameVerificationLog = inGameVerificationLog,
            TransactionId = transactionId,
            CursedHeroes = cursedHeroes,
        });

    public Task<CursedHeroesResponse> CurseHeroAsync(int stageId, List<CursedHero>? cursedHeroes) =>
        client.SendAsync(SkyislandApi.CurseHero, new() { StageId = stageId, CursedHeroes = cursedHeroes });

    public Task<ContinueStageResponse> ContinueStageAsync(int stageId) => client.SendAsync(SkyislandApi.ContinueStage, new() { StageId = stageId });

    public Task<DecksResponse> DecksAsync() => client.CallAsync(SkyislandApi.Decks);

    /// <summary>
    /// Takes the same deck and hero ids as PrepareStageAsync but no stage id, so it is not tied to
    /// a stage.
    /// </summary>
    public Task<DeckResponse> UpdateDeckAsync(Deck? deck, List<int>? heroMetaIds) =>
        client.SendAsync(SkyislandApi.UpdateDeck, new() { Deck = deck, HeroMetaIds = heroMetaIds });

    public Task<SkyIslandLobbyResponse> GetLobbyAsync() => client.CallAsync(SkyislandApi.GetLobby);
}
