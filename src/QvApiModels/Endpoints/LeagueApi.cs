using QvApiModels.League;
using QvApiModels.League.TopHonor;

namespace QvApiModels.Endpoints;

/// <summary>The endpoints of the league and the top-honor competition.</summary>
public static partial class LeagueApi
{
    public static readonly Endpoint<LeaguePrepareRequest, ChallengeResponse> LeaguePrepare =
        new("POST", "/league/battle/prepare");

    public static readonly Endpoint<LeagueResultRequest, ChallengeResultResponse> LeagueResult =
        new("POST", "/league/battle/result");

    public static readonly Endpoint<Nothing, DecksResponse> Decks =
        new("GET", "/league/deck/decks");

    public static readonly Endpoint<DeckUpdateRequest, DeckResponse> UpdateDeck =
        new("POST", "/league/deck/");

    public static readonly Endpoint<Nothing, UnAvailableHeroResetList> UnAvailableHeroResetList =
        new("GET", "/league/deck/unavailable/hero-list");

    public static readonly Endpoint<Nothing, FirstAchievedResponse> GetFirstAchievedWin =
        new("GET", "/league/first-achieved/win");

    public static readonly Endpoint<FirstAchievedRewardReceiveRequest, FirstAchievedRewardReceiveResponse> ReceiveFirstAchievedWinReward =
        new("POST", "/league/first-achieved/win/reward/receive");

    public static readonly Endpoint<Nothing, RankingResponse> GetRankingUsers =
        new("GET", "/league/ranking/users");

    public static readonly Endpoint<Nothing, LeagueLobby> GetLobbyV2 =
        new("GET", "/league/v2/lobby", "transactionId");

    public static readonly Endpoint<Nothing, RewardByTypeResponse> GetRewardByTypeV2 =
        new("GET", "/league/v2/reward/{0}");

    public static readonly Endpoint<Nothing, Season> GetSeasonV2 =
        new("GET", "/league/v2/season");

    public static readonly Endpoint<Nothing, MatchedInfoResponse> GetMatchedInfo =
        new("GET", "/league/v2/matched-info");

    public static readonly Endpoint<MatchMakeRequest, MatchMakeResponse> MatchMake =
        new("POST", "/league/v2/match-make");

    public static readonly Endpoint<Nothing, LobbyResponse> GetLeagueLobby =
        new("GET", "/league/lobby/info");

    public static readonly Endpoint<Nothing, TopHonorLobby> GetTopHonorLobby =
        new("GET", "/league/lobby/info/tophonor");

    public static readonly Endpoint<Nothing, SelectResponse> GetLeagueSelectInfo =
        new("GET", "/league/select/info", "transactionId");

    public static readonly Endpoint<Nothing, SelectTopHonorResponse> GetTopHonorInfo =
        new("GET", "/league/select/info/top-honor");
}
