using QvApiModels.Campaign;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of the campaign: decks, stages, ranking and first clears.</summary>
public static partial class CampaignApi
{
    public static readonly Endpoint<Nothing, DecksResponse> Decks =
        new("GET", "/campaign/deck/decks");

    public static readonly Endpoint<DeckUpdateRequest, DeckResponse> UpdateDeck =
        new("POST", "/campaign/deck/");

    public static readonly Endpoint<Nothing, StageResponse> GetCurrentClearedStage =
        new("GET", "/campaign/stage/");

    public static readonly Endpoint<StagePrepareRequest, StagePrepareResponse> PrepareStage =
        new("POST", "/campaign/stage/prepare");

    public static readonly Endpoint<StageClearRequest, StageClearResponse> ClearStage =
        new("POST", "/campaign/stage/clear");

    public static readonly Endpoint<StageFailRequest, StageFailResponse> FailStage =
        new("POST", "/campaign/stage/fail");

    public static readonly Endpoint<ContinueStageRequest, ContinueStageResponse> ContinueStage =
        new("POST", "/campaign/stage/continue");

    public static readonly Endpoint<Nothing, RankResponse> GetRanks =
        new("GET", "/campaign/stage/ranks");

    public static readonly Endpoint<Nothing, StageFirstClearResponse> GetFirstClearList =
        new("GET", "/campaign/stage/first-clear");

    public static readonly Endpoint<StageFirstClearRewardRequest, StageFirstClearRewardResponse> FirstClearReward =
        new("POST", "/campaign/stage/first-clear");
}
