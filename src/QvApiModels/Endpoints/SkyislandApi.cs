/*
 * Describes the sky island calls for the lobby, the decks and the stages. A stage has separate
 * calls to prepare, clear, fail, continue and curse heroes, each with its own request and answer
 * type. Only the state of the stage, the decks and the lobby are read with GET.
 */
using QvApiModels.SkyIsland;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of the sky islands.</summary>
public static class SkyislandApi
{
    public static readonly Endpoint<Nothing, StageResponse> GetStage =
        new("GET", "/skyisland/stage/");

    public static readonly Endpoint<StagePrepareRequest, StagePrepareResponse> PrepareStage =
        new("POST", "/skyisland/stage/prepare");

    public static readonly Endpoint<StageClearRequest, StageClearResponse> ClearStage =
        new("POST", "/skyisland/stage/clear");

    public static readonly Endpoint<StageFailRequest, StageFailResponse> FailStage =
        new("POST", "/skyisland/stage/fail");

    public static readonly Endpoint<CursedHeroesRequest, CursedHeroesResponse> CurseHero =
        new("POST", "/skyisland/stage/curse");

    public static readonly Endpoint<ContinueStageRequest, ContinueStageResponse> ContinueStage =
        new("POST", "/skyisland/stage/continue");

    public static readonly Endpoint<Nothing, DecksResponse> Decks =
        new("GET", "/skyisland/deck/decks");

    /// <summary>
    /// Posts to the deck folder itself and answers with a DeckResponse, whereas Decks reads from a
    /// longer path and answers with a DecksResponse.
    /// </summary>
    public static readonly Endpoint<DeckUpdateRequest, DeckResponse> UpdateDeck =
        new("POST", "/skyisland/deck/");

    public static readonly Endpoint<Nothing, SkyIslandLobbyResponse> GetLobby =
        new("GET", "/skyisland/lobby/");
}
