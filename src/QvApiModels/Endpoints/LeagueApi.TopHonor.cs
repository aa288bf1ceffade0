using QvApiModels.League.TopHonor;

namespace QvApiModels.Endpoints;

public static partial class LeagueApi
{
    public static readonly Endpoint<TopHonorLeagueBattlePrepareRequest, TopHonorLeagueBattlePrepareResponse> TopHonorLeaguePrepare =
        new("POST", "/league/top-honor/battle/league/prepare");

    public static readonly Endpoint<TopHonorLeagueBattleFinishRequest, TopHonorLeagueBattleFinishResponse> TopHonorLeagueFinish =
        new("POST", "/league/top-honor/battle/league/finish");

    public static readonly Endpoint<Nothing, TopHonorPrepareInfoResponse> GetTopHonorLeaguePrepareInfo =
        new("GET", "/league/top-honor/prepare/info");

    public static readonly Endpoint<Nothing, TopHonorLeaguePrepareResponse> GetTopHonorLeaguePrepareDeckInfo =
        new("GET", "/league/top-honor/prepare/deck");

    public static readonly Endpoint<TopHonorLeaguePrepareRequest, TopHonorLeaguePrepareResponse> TopHonorPrepare =
        new("POST", "/league/top-honor/prepare");

    public static readonly Endpoint<Nothing, TopHonorLeagueResponse> TopHonorLeague =
        new("GET", "/league/top-honor/league");

    public static readonly Endpoint<TopHonorLeagueSearchOpponentRequest, SearchLeagueOpponentResponse> TopHonorLeagueSearchOpponent =
        new("POST", "/league/top-honor/league/find-opponent");

    public static readonly Endpoint<Nothing, TopHonorLeagueDefenceDeckResponse> TopHonorLeagueDefenceDeck =
        new("GET", "/league/top-honor/league/deck/defence");

    public static readonly Endpoint<Nothing, TopHonorLeagueAttackerDecksResponse> TopHonorLeagueAttackDeck =
        new("GET", "/league/top-honor/league/deck/attack");

    public static readonly Endpoint<Nothing, TopHonorLeagueRankResponse> TopHonorRank =
        new("GET", "/league/top-honor/league/ranking");

    public static readonly Endpoint<Nothing, TopHonorLeagueRecordResponse> TopHonorLeagueHistory =
        new("GET", "/league/top-honor/league/history");

    public static readonly Endpoint<Nothing, TopHonorRewardInfoResponse> GetRewardInfo =
        new("GET", "/league/top-honor/reward/info");

    public static readonly Endpoint<TopHonorRewardRequest, TopHonorRewardResponse> GetReward =
        new("POST", "/league/top-honor/reward/");
}
