using QvApiModels.ChallengeTower;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of the challenge tower.</summary>
public static class ChallengeTowerApi
{
    public static readonly Endpoint<ConquerRewardRequest, ConquerRewardResponse> ReceiveConquerReward =
        new("POST", "/challenge-tower/conquer/reward");

    public static readonly Endpoint<Nothing, DecksResponse> Decks =
        new("GET", "/challenge-tower/deck/decks");

    public static readonly Endpoint<DeckUpdateRequest, DeckResponse> UpdateDeck =
        new("POST", "/challenge-tower/deck/");

    public static readonly Endpoint<Nothing, LobbyResponse> GetLobby =
        new("GET", "/challenge-tower/lobby/");

    public static readonly Endpoint<Nothing, StageResponse> GetStage =
        new("GET", "/challenge-tower/stage/clear");

    public static readonly Endpoint<StagePrepareRequest, StagePrepareResponse> Prepare =
        new("POST", "/challenge-tower/stage/prepare");

    public static readonly Endpoint<StageClearRequest, StageClearResponse> UpdateClear =
        new("POST", "/challenge-tower/stage/clear");

    public static readonly Endpoint<StageFailRequest, StageFailResponse> Fail =
        new("POST", "/challenge-tower/stage/fail");

    public static readonly Endpoint<ContinueStageRequest, ContinueStageResponse> ContinueStage =
        new("POST", "/challenge-tower/stage/continue");

    public static readonly Endpoint<Nothing, RankResponse> GetRanks =
        new("GET", "/challenge-tower/stage/ranks");

    public static readonly Endpoint<SeasonRankRewardRequest, SeasonRankRewardResponse> ReceiveSeasonRankReward =
        new("POST", "/challenge-tower/stage/ranks/season-reward");
}
